using Brevane.Tarnwick.Analytics;
using Brevane.Tarnwick.Data.Models.Levels.Spawn;

namespace Brevane.Tarnwick.Hub;

/// <summary>The hub has a floor like any other place. Nobody walks on it yet, so there is nothing to build.</summary>
internal interface IHubSpawnSystem
{
    /// <summary>Null before the hub is open.</summary>
    IFloorModel? FloorSpawnModel { get; }

    void Spawn(ISegmentSpawnModel segment);
}

internal sealed class HubSpawnSystem(HubAnalyticsLogger records) : IHubSpawnSystem
{
    public IFloorModel? FloorSpawnModel { get; private set; }

    public void Spawn(ISegmentSpawnModel segment)
    {
        FloorSpawnModel = segment.Floors[0];
        records.HubOpen();
    }
}
