using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.Props;

namespace Brevane.Tarnwick.Rooms;

/// <summary>The lower post of a side door. It hides the feet of those who pass behind it, but no face of whoever stands before it.</summary>
internal sealed class NearPost : SceneComponent
{
    /// <summary>How far a figure reaches beyond its trunk.</summary>
    private const float Shoulder = .25f;

    [Inject] private readonly ICharactersContainer _characters = null!;

    private Sprite _whole, _outerHalf;
    private Rect _place;

    /// <summary>What lies over everybody.</summary>
    public required SpriteRenderer Picture { get; init; }

    /// <summary>The way out of the room: 1 to the right, -1 to the left.</summary>
    public required int Outward { get; init; }

    public static void AddTo(SceneObject post, string picture, int outward)
    {
        post.AddChild("Below").Add(new SpriteRenderer { Picture = picture, Plane = Engine.Drawing.Plane.Ground, Layer = Layers.BlockTops, Order = 1 });
        post.Add(new NearPost { Picture = post.Add(new SpriteRenderer { Picture = picture, Layer = Layers.NearWalls, Order = 1 }), Outward = outward });
    }

    /// <summary>By now the picture suits the floor.</summary>
    protected override void OnStarted()
    {
        _whole = Picture.Sprite!.Value;
        _place = _whole.AreaAt(SceneObject.Position);
        var inner = -_whole.Bounds.X / _whole.Bounds.Width;
        _outerHalf = _whole.Piece(Outward > 0 ? new(inner, 0, 1 - inner, 1) : new(0, 0, inner, 1));
    }

    /// <summary>The outer half stays, or the end of the wall would lie over it.</summary>
    protected override void Update() => Picture.Sprite = IsSomebodyBefore() ? _outerHalf : _whole;

    private bool IsSomebodyBefore()
    {
        if (_characters.HeroRx.CurrentValue is not HeroController hero || !SeeThrough.IsInView(SceneObject, hero)) return false;
        if (IsBefore(hero.Position, hero.Figure.Trunk)) return true;
        foreach (var (_, room) in _characters.EnemiesRx)
            for (var index = 0; index < room.Count; index++)
                if (room[index] is Enemy enemy && IsBefore(enemy.Position, enemy.Trunk)) return true;
        return false;
    }

    private bool IsBefore(Vector2 feet, Rect trunk) => feet.Y < _place.Y && trunk.Grow(Shoulder).Cut(_place) is { Width: > 0, Height: > 0 };
}
