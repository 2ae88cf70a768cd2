using System.Numerics;
using Brevane.Engine.Drawing;
using Brevane.Engine.Scenes;

namespace Brevane.Toolkit;

/// <summary>Breaks the picture on its object into pieces. Those at its foot stay lying, the others fly off.</summary>
public sealed class Explodable : SceneComponent
{
    private const int LeastPieces = 6;
    private const float Push = 7, Reach = 1.5f;

    private readonly List<PieceMovementController> _fragments = [];

    /// <summary>More make smaller pieces.</summary>
    public int ExtraPoints { get; init; } = 8;

    /// <summary>What is to be seen afterwards in place of the pieces at its foot.</summary>
    public Renderer? Rubble { get; init; }

    /// <summary>Those that still fly.</summary>
    public IReadOnlyList<PieceMovementController> Fragments => _fragments;

    /// <param name="onCompleted">Told once when no piece flies any more.</param>
    public void Explode(Action? onCompleted = null)
    {
        var whole = SceneObject.Get<SpriteRenderer>();
        if (whole.Sprite is not { } sprite || !whole.IsEnabled) return;
        whole.IsEnabled = false;
        if (Rubble is not null) Rubble.IsEnabled = true;
        var random = new Random(SceneObject.InstanceId);   // no business of the rules
        foreach (var corners in FragmentGenerator.Cut(sprite.Bounds, LeastPieces + ExtraPoints, random))
            _fragments.Add(AddFragment(whole, sprite, corners, (random.NextSingle() - .5f) * 800));
        foreach (var fragment in _fragments.ToArray()) fragment.Run(() => OnFragmentExploded(fragment, onCompleted));
    }

    private PieceMovementController AddFragment(SpriteRenderer whole, Sprite sprite, Vector2[] corners, float spin)
    {
        var centre = corners.Aggregate(Vector2.Add) / corners.Length;
        var place = new Vector2(centre.X, -centre.Y) / Sprite.UnitsPerCell;
        var (away, middle) = (place, -sprite.Bounds.Centre.Y / Sprite.UnitsPerCell);
        away.Y -= middle;
        var speed = away == Vector2.Zero ? Vector2.Zero : Vector2.Normalize(away) * MathF.Max(.2f, 1 - away.Length() / Reach) * Push;
        return SceneObject.AddChild("Fragment", place).Add(new PieceMovementController(sprite, corners, centre)
        {
            Speed = speed, Spin = spin, Plane = whole.Plane, Layer = whole.Layer, Order = whole.Order, Paint = whole.Paint,
        });
    }

    private void OnFragmentExploded(PieceMovementController fragment, Action? onCompleted)
    {
        _fragments.Remove(fragment);
        fragment.IsEnabled = Rubble is null;
        if (_fragments.Count == 0) onCompleted?.Invoke();
    }
}
