using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Abilities;
using Brevane.Tarnwick.Characters;

namespace Brevane.Tarnwick.Heroes;

/// <summary>What a dash leaves behind: sparks, and fading copies of the hero.</summary>
internal sealed class DashTrail : Renderer, IVfxController
{
    /// <summary>How a hero looks whom nothing can hurt.</summary>
    public static readonly Paint Pale = new(Colour.Parse("#9FE0FF"), Flash: .6f);

    private HeroFigure _figure = null!;
    private FadingCopies _copies = null!;
    private bool _isPlaying;

    public required ParticleRenderer Sparks { get; init; }

    public bool IsLooping => true;

    public void Play()
    {
        _isPlaying = true;
        _copies.Begin(SceneObject.Position);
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
        _copies = new(_figure);
    }

    protected override void Animate()
    {
        _copies.Fade(Time.Delta);
        if (_isPlaying) _copies.Follow(SceneObject.Position);
    }

    protected override void LateUpdate() => Order = _figure.Order - 1;

    protected override void Draw(QuadList quads) => _copies.Draw(quads, Pale);
}
