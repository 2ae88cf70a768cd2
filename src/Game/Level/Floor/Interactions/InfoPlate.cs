using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves.Run;

namespace Brevane.Tarnwick.Interactions;

/// <summary>Tells whoever stands before it something worth knowing. Each place has its own text, also when the run goes on.</summary>
internal sealed class InfoPlate : SceneComponent
{
    /// <summary>Of most missions.</summary>
    private const int Floors = 3;

    /// <summary>The texts in the order in which they help a new player, and those that need a pit to be understood.</summary>
    private static readonly int[] Texts = [5, 2, 6, 8, 4, 7, 3], OfPits = [1, 9];

    [Inject] private readonly IFloorSpawnContainer _floor = null!;
    [Inject] private readonly IStoryModeProgressProvider _story = null!;
    [Inject] private readonly ILevelParametersSaveProvider _run = null!;

    public static void AddTo(SceneObject plate)
    {
        plate.AddInteraction(reach: 1.3f, new() { Verb = null, Above = new(0, 1) });
        plate.Add<InfoPlate>();
    }

    // The floor is known once all of it is built.
    protected override void OnStarted()
    {
        var place = SceneObject.Position;
        var room = _floor.AllRooms.FirstOrDefault(room => new Rect(room.SpawnPosition.X, room.SpawnPosition.Y, room.RoomSize.X, room.RoomSize.Y).Contains(place));
        var isAtPit = room?.CurrentTemplate.TrapsSpawnPoints.Any(trap => trap.TrapType != TrapType.SpikesTrap) == true;
        var texts = isAtPit ? OfPits : Texts;
        var passed = Floors * Math.Max(0, _story.CurrentMissionIndex - 1) + _run.CurrentLevelIndex + _floor.AllRooms.TakeWhile(other => other != room).Count();
        SceneObject.Get<InteractionArea>().Text = $"plate.{texts[passed % texts.Length]}";
    }
}
