namespace Brevane.Tarnwick.Data.Models.Settings;

public interface IActBalance
{
    int ActIndex { get; }
    int SegmentQuantity { get; }
    int Rating { get; }

    /// <summary>Gold for enhancing within the act.</summary>
    int EnhanceSoft { get; }
}

/// <summary>The size of an act. The rows stand in the order of the acts.</summary>
public sealed record ActBalance : IActBalance
{
    public int ActIndex { get; init; }
    public int SegmentQuantity { get; init; }
    public int Rating { get; init; }
    public int EnhanceSoft { get; init; }
}
