using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Levels.Spawn;
using Brevane.Tarnwick.Saves.Run;

namespace Brevane.Tarnwick.Runs;

internal interface ISegmentProvider
{
    int CurrentSegmentIndex { get; }

    /// <summary>The floors of this run. Null while the save names none that the content has.</summary>
    ISegmentSpawnModel? CurrentSegment { get; }
}

internal sealed class SegmentProvider(ILevelParametersSaveProvider run, ILevelGameEntitiesProvider content) : ISegmentProvider
{
    public int CurrentSegmentIndex => run.CurrentSegmentIndex;

    public ISegmentSpawnModel? CurrentSegment =>
        content.GetLevelGameEntities().SegmentsModels.FirstOrDefault(segment => segment.Id == run.CurrentSegmentId);
}
