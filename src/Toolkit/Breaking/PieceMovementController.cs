using System.Numerics;
using Brevane.Engine.Drawing;
using Brevane.Engine.Scenes;

namespace Brevane.Toolkit;

/// <summary>One piece of a broken picture.</summary>
public sealed class PieceMovementController(Sprite whole, Vector2[] corners, Vector2 centre) : Renderer
{
    private const float FlyingTime = .3f, LongFlyingTime = .36f, LargeHeight = .7f;
    private const float FadeShare = .7f, LeastAlpha = .1f;
    private const float FootShare = .3f;

    private Action? _onCompleted;
    private Paint _paint;
    private float _currentTime;

    public Vector2 Speed { get; init; }

    /// <summary>Degrees in a second.</summary>
    public float Spin { get; init; }

    /// <summary>Whether it has come to rest.</summary>
    public bool IsStatic { get; private set; }

    private float Height => (corners.Max(corner => corner.Y) - corners.Min(corner => corner.Y)) / Sprite.UnitsPerCell;

    /// <summary>Whether it belongs to the foot of the whole, which stays where it is.</summary>
    private bool IsBottomFragment => whole.Bounds.Bottom - centre.Y < whole.Bounds.Height * FootShare;

    /// <param name="onCompleted">Told when it lies or is gone, which may be at once.</param>
    public void Run(Action onCompleted)
    {
        (_onCompleted, _paint) = (onCompleted, Paint);
        if (IsBottomFragment) Complete();
    }

    protected override void Animate()
    {
        if (IsStatic || _onCompleted is null) return;
        var flyingTime = Height > LargeHeight ? LongFlyingTime : FlyingTime;
        _currentTime += Time.Delta;
        SceneObject.Position += Speed * Time.Delta;
        SceneObject.Rotation += Spin * Time.Delta;
        if (_currentTime > flyingTime * FadeShare) Paint = _paint.Fade(float.Lerp(LeastAlpha, 1, 1 - _currentTime / flyingTime));
        if (_currentTime < flyingTime) return;
        SceneObject.Destroy();
        Complete();
    }

    protected override void Draw(QuadList quads) =>
        quads.Add(whole, corners, Matrix3x2.CreateTranslation(-centre) * Sprite.InWorld(SceneObject.ToWorld), Paint);

    private void Complete()
    {
        IsStatic = true;
        _onCompleted?.Invoke();
    }
}
