using System.Numerics;
using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Abilities;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Heroes;

/// <summary>What a dash leaves behind: sparks, and fading copies of the hero.</summary>
public sealed class DashTrail : Renderer, IVfxController
{
    private const float Gap = .04f, FadeSeconds = .24f;

    /// <summary>Nobody walks so far within a gap.</summary>
    private const float LeastWay = .4f;

    private static readonly Paint Pale = new(Colour.Parse("#9FE0FF"), Flash: .6f);

    private readonly Copy[] _copies = new Copy[7];
    private HeroFigure _figure = null!;
    private Vector2 _last;
    private float _sinceLast;
    private int _next;
    private bool _isPlaying;

    public required ParticleRenderer Sparks { get; init; }

    public bool IsLooping => true;

    public void Play()
    {
        (_isPlaying, _last, _sinceLast) = (true, SceneObject.Position, 0);
        Sparks.SceneObject.LocalRotation = MathHelper.Vector2ToDegrees(SceneObject.Entity.Read<MoveDirection>().Value);
        Sparks.Play();
    }

    public void Stop()
    {
        _isPlaying = false;
        Sparks.Stop();
    }

    protected override void OnCreated()
    {
        _figure = SceneObject.Get<HeroFigure>();
        for (var index = 0; index < _copies.Length; index++) _copies[index] = new(_figure.MakePose()) { Age = FadeSeconds };
    }

    protected override void Animate()
    {
        foreach (var copy in _copies) copy.Age += Time.Delta;
        _sinceLast += Time.Delta;
        if (!_isPlaying || _sinceLast < Gap) return;
        if (Vector2.Distance(SceneObject.Position, _last) > LeastWay) Leave(_copies[_next++ % _copies.Length]);
        (_last, _sinceLast) = (SceneObject.Position, 0);
    }

    protected override void LateUpdate() => Order = _figure.Order - 1;

    protected override void Draw(QuadList quads)
    {
        foreach (var copy in _copies)
            if (copy.Age < FadeSeconds) copy.Rig!.Draw(quads, copy.Pose, copy.Place, Pale.Fade(.5f * (1 - copy.Age / FadeSeconds)));
    }

    private void Leave(Copy copy)
    {
        (copy.Rig, copy.Place) = _figure.CopyTo(copy.Pose);
        copy.Age = 0;
    }

    private sealed class Copy(Pose pose)
    {
        public Pose Pose => pose;

        public Rig? Rig { get; set; }

        public Matrix3x2 Place { get; set; }

        public float Age { get; set; }
    }
}
