using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Rooms;

/// <summary>A door that slides down as it closes. While it is open, only its frame is to be seen.</summary>
internal sealed class Exit : SceneComponent, IExit
{
    private const float SlideSeconds = .2f, SlideHeight = .6f, HalfThickness = .25f;

    /// <summary>What a door raises as it hits the ground, one cloud on each cell.</summary>
    private const string Dust = "door.dust";

    [Inject] private readonly ISpawnVfxService _vfx = null!;

    private Paint _paint;
    private Vector2 _place;
    private float _closed;   // from 0, gone, to 1

    public bool IsClosed { get; private set; }

    public required ExitType ExitType { get; init; }

    public required SpriteRenderer Door { get; init; }

    public required SceneObject Blocker { get; init; }

    // Each environment has a door for each side.
    private static Dictionary<string, DoorLook> Doors => new(
        from environment in LevelEnvironment.All
        from type in Enum.GetValues<ExitType>()
        where type != ExitType.None
        let path = PathOf(environment, type)
        select KeyValuePair.Create(path, new DoorLook(path, type)));

    public static string PathOf(string environment, ExitType type) =>
        $"Assets/AddressedResources/Prefabs/Environment/{environment}/{type}Exit.prefab";

    public void Open() => Blocker.IsActive = IsClosed = false;

    public void Close() => Blocker.IsActive = IsClosed = true;

    protected override void OnCreated()
    {
        (_paint, _place) = (Door.Paint, Door.SceneObject.LocalPosition);
        Door.IsEnabled = false;
    }

    protected override void Animate()
    {
        if (_closed == (IsClosed ? 1 : 0)) return;
        var step = Time.Delta / SlideSeconds;
        _closed = Math.Clamp(_closed + (IsClosed ? step : -step), 0, 1);
        Door.IsEnabled = _closed > 0;
        Door.SceneObject.LocalPosition = _place + new Vector2(0, (1 - _closed) * SlideHeight);
        Door.Paint = _paint.Fade(_closed);
        if (_closed == 1) RaiseDust();
    }

    private void RaiseDust()
    {
        var half = HalfSizeOf(ExitType);
        var along = half.Y > half.X ? Vector2.UnitY : Vector2.UnitX;
        var reach = MathF.Max(half.X, half.Y) - .5f;
        for (var cell = -reach; cell <= reach; cell++) _vfx.ShowBurst(Dust, Blocker.Position + along * cell);
    }

    [Template("{0}", Rows = nameof(Doors))]
    private static void Build(SceneObject exit, DoorLook look)
    {
        var (isSide, isNear) = (look.Type.Outward.Y == 0, look.Type == ExitType.HorizontalBottom);
        var middle = new Vector2(look.Type.Outward.X * HalfThickness, 0);   // of the wall
        exit.AddChild("Frame", middle).Add(new SpriteRenderer { Picture = look.Path + "#frame", Plane = Plane.Ground, Layer = Layers.OnWalls });
        var door = exit.AddChild("Door", middle).Add(isNear
            ? new SpriteRenderer { Picture = look.Path, Paint = Paint.Lit, Order = 1 }   // it stands between us and the room
            : new SpriteRenderer { Picture = look.Path, Plane = Plane.Ground, Layer = Layers.OnWalls, Order = 1 });
        if (isSide || isNear) exit.AddChild("Near", middle).Add(new SpriteRenderer { Picture = look.Path + "#near", Paint = Paint.Lit, Order = 2 });
        var end = isSide ? -1 : 0;   // of the wall that the near post belongs to
        exit.Add(new PositionRendererSorter { RunOnlyOnce = true, Offset = (end + NearWalls.Gap) * DepthOrder.StepsPerUnit });
        var blocker = exit.AddChild("Blocker", MiddleOf(look.Type));
        blocker.Add(new Body(new() { HalfSize = HalfSizeOf(look.Type), IsCircle = false }));
        blocker.IsActive = false;
        exit.Add<SuitedPicture>();
        exit.Add(new Exit { ExitType = look.Type, Door = door, Blocker = blocker });
    }

    /// <summary>The opening of a side door begins one unit below its lower cell, the others begin at their left cell.</summary>
    private static Vector2 MiddleOf(ExitType type) =>
        (type.Outward.Y == 0 ? new Vector2(0, .5f) : new Vector2(1, 0)) + (Vector2)type.Outward * HalfThickness;

    private static Vector2 HalfSizeOf(ExitType type) => type.Outward.Y == 0 ? new(HalfThickness, 1.5f) : new(1, HalfThickness);

    private sealed record DoorLook(string Path, ExitType Type);
}
