using Brevane.Tarnwick.Data.Content;

namespace Brevane.Tarnwick.Progress;

/// <summary>Knows how many runs each act of the balance lasts. These acts count from 0, and are not those of the story.</summary>
internal interface IActDataProvider
{
    /// <returns>The act in which so many runs are won; 0 beyond the last one.</returns>
    int GetActIndex(int segmentIndex);

    /// <summary>The runs of this act and all before it.</summary>
    int GetActLastSegmentIndex(int actIndex);
}

internal sealed class ActDataProvider(IGameParametersProvider parameters) : IActDataProvider
{
    public int GetActIndex(int segmentIndex) =>
        parameters.GetActBalances().FirstOrDefault(act => GetActLastSegmentIndex(act.ActIndex) > segmentIndex)?.ActIndex ?? 0;

    public int GetActLastSegmentIndex(int actIndex) =>
        parameters.GetActBalances().Where(act => act.ActIndex <= actIndex).Sum(act => act.SegmentQuantity);
}
