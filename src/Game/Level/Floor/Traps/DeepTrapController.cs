using Brevane.Engine.Drawing;
using Brevane.Engine.Physics;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Contacts;
using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.Entities;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Progress;

namespace Brevane.Tarnwick.Traps;

/// <summary>
/// A pit: a rectangle of cells that stops whoever walks, or lets him fall, as its model says. The hero dashes over it, if he comes down clear of it.
/// </summary>
internal sealed class DeepTrapController(IReadOnlyList<TrapSpawnPoint> cells, string tiles, ITrapModel model) : SceneComponent, IEntityConverter
{
    private const float DeepestPull = 1.4f;   // nobody is drawn farther than this towards the middle
    private const float Rim = .6f;   // so far beyond the pit a dash must end
    private const float Foothold = .35f;   // who only brushes the edge of a hole does not fall

    private readonly (Sprite Sprite, Rect Place)[] _tiles = new (Sprite, Rect)[cells.Count];

    [Inject] private readonly ICharactersContainer _characters = null!;
    [Inject] private readonly IDungeonSegmentStatisticsProvider _statistics = null!;
    [Inject] private readonly IEntitySetupManager _manager = null!;
    [Inject] private readonly ISetupActionsConverter _converter = null!;

    private Collider _hole = null!;
    private bool _isTouched;

    public required int RoomId { get; init; }

    private bool LetsFall => model.TrapType == TrapType.DeepTrap;

    /// <summary>Beside a wall it reaches up to it: a strip of half a cell would be a way from which only a dash leads back.</summary>
    /// <param name="room">What the cells count from.</param>
    /// <param name="tiles">The folder of its pictures.</param>
    public static DeepTrapController Dig(IRoomSpawnHelper room, IReadOnlyList<TrapSpawnPoint> cells, string tiles, ITrapModel model)
    {
        var (lowest, highest) = (cells[0].Position, cells[0].Position);
        foreach (var (cell, _, _) in cells)
        {
            lowest = new(Math.Min(lowest.X, cell.X), Math.Min(lowest.Y, cell.Y));
            highest = new(Math.Max(highest.X, cell.X), Math.Max(highest.Y, cell.Y));
        }
        var low = lowest - new Vector2(Reach(cell => cell.X == lowest.X, new(-1, 0)), Reach(cell => cell.Y == lowest.Y, new(0, -1)));
        var high = highest + new Vector2(Reach(cell => cell.X == highest.X, new(1, 0)), Reach(cell => cell.Y == highest.Y, new(0, 1)));
        var pit = room.LevelObject.InteractiveObjects.AddChild("Pit", (low + high) / 2);
        var isHole = model.TrapType == TrapType.DeepTrap;
        pit.Add(new Body(new() { HalfSize = (high - low) / 2 - new Vector2(isHole ? Foothold : 0), IsCircle = false }));
        if (isHole)
        {
            pit.Add<DeepTrapFallingAnimationController>();
            pit.AddChild("Draught").Add(new ParticleRenderer { EffectName = "hole.draught", Layer = Layers.BelowUnits });
        }
        return pit.Add(new DeepTrapController(cells, tiles, model) { RoomId = room.InstanceId });

        // Walls end half-way through their cells.
        float Reach(Func<Cell, bool> isAtSide, Cell outward) =>
            cells.All(cell => !isAtSide(cell.Position) || room.CurrentTemplate.Matrix[cell.Position + outward] == GridNodeType.Wall) ? 1 : .5f;
    }

    public void Convert(Entity entity)
    {
        _manager.Setup(entity, SceneObject, "archetype.trap.deep", _converter.Convert(model.Components));
        entity.Set(new RoomInstanceId(RoomId));
    }

    protected override void OnCreated()
    {
        var body = SceneObject.Get<Body>();
        _hole = body.Collider;
        body.Touched += Touch;
        SceneObject.ConvertToEntity();
    }

    protected override void Update()
    {
        if (_characters.HeroRx.CurrentValue is not { } hero) return;
        _hole.IsTrigger = model.IsWalkableByPlayer || _hole.Contains(hero.Position) || IsDashedOver(hero);
        if (!LetsFall || !_isTouched || hero.Entity.Has<IgnoreTrapsTag>() || hero.Entity.Has<DeadTag>()) return;
        var way = _hole.Position - hero.Position;
        SceneObject.Get<DeepTrapFallingAnimationController>().StartFalling(
            hero, hero.Position + (way.Length() > DeepestPull ? Vector2.Normalize(way) * DeepestPull : way));
    }

    protected override void Draw(Stage stage)
    {
        stage.Ground.PlaceAt(Layers.Floor, order: 1);
        foreach (var (sprite, place) in _tiles) stage.Ground.Add(sprite, place, Paint.Plain);
    }

    private void Touch(Contact contact)
    {
        if (!contact.IsOfHero()) return;
        _isTouched = contact.Phase != ContactPhase.Exit;
        var isDashing = _characters.HeroRx.CurrentValue?.Entity.Has<IgnoreTrapsTag>() ?? false;
        if (contact.Phase == ContactPhase.Enter && !isDashing) _statistics.DeepTrapsCollisions++;   // one who stops at its edge has seen it
    }

    private bool IsDashedOver(IHeroController hero) =>
        hero.Entity.Has<IgnoreTrapsTag>() && hero.IsWalkableEndShiftPosition && !IsAtRim(hero.EndShiftPosition);

    private bool IsAtRim(Vector2 place)
    {
        var way = Vector2.Abs(place - _hole.Position);
        return way.X <= _hole.HalfSize.X + Rim && way.Y <= _hole.HalfSize.Y + Rim;
    }

    [Inject]
    private void Find(ArtLibrary art)
    {
        var room = SceneObject.Parent!.Position;
        for (var index = 0; index < cells.Count; index++)
        {
            var (cell, _, look) = cells[index];
            var corner = room + cell - new Vector2(.5f);
            _tiles[index] = (art.TileFor($"{tiles}/{look}", cell), new(corner.X, corner.Y + 1, 1, -1));
        }
    }
}
