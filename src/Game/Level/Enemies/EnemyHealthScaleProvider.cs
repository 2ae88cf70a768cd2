using Brevane.Tarnwick.Saves.Run;

namespace Brevane.Tarnwick.Enemies;

/// <summary>How much hardier enemies become from mission to mission.</summary>
internal interface IEnemyHealthScaleProvider
{
    float Multiplier { get; }

    float Additional { get; }
}

internal sealed class EnemyHealthScaleProvider(ILevelParametersSaveProvider run) : IEnemyHealthScaleProvider
{
    private const float StageGrowth = 1.15f;

    public float Multiplier => MathF.Pow(StageGrowth, run.CurrentSegmentIndex) + MathF.Pow(StageGrowth, run.CurrentSegmentIndex + 1);

    public float Additional => 0;
}
