/*
 * Holds the stage the player has picked and starts a run in it. Index begins at the highest opened
 * one and SelectSegment moves it within that range. Segment maps it to a model, and Play writes
 * both to the level save behind the load screen.
 */
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Levels.Spawn;
using Brevane.Tarnwick.Loading;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Sounds;

namespace Brevane.Tarnwick.Hub;

/// <summary>Turns the stages that the player has reached, and begins the chosen one. The newest comes first.</summary>
internal sealed class SelectSegmentPopupComponent(
    IHubEntitiesProvider entities, IStatisticProvider statistics, ILevelSaveManager levelSaves, IStartSegmentService startSegment,
    ILoadScreen loadScreen, ISoundEffectPlayer sounds)
{
    public int Index { get; private set; } = statistics.MaxOpenedSegmentIndex;

    public bool IsNewest => Index == statistics.MaxOpenedSegmentIndex;

    /// <summary>They come again in turn.</summary>
    public ISegmentSpawnModel Segment
    {
        get
        {
            var segments = entities.GetHubGameEntities().SegmentsModels.Where(segment => segment.IsIssuance).ToArray();
            // With five segments, index 7 gives the one at 2. At least one must have IsIssuance
            // set.
            return segments[Index % segments.Length];
        }
    }

    public void SelectSegment(int index) => Index = Math.Clamp(index, 0, statistics.MaxOpenedSegmentIndex);

    public void Play(string environmentId) => loadScreen.Cover(() =>
    {
        // Stores Index unwrapped, so a repeated segment still keeps its higher number.
        levelSaves.SetSegment(Index, Segment.Id, environmentId);
        sounds.PlayEvent("PortalUse");
        startSegment.StartSegment();
    }, environmentId);
}
