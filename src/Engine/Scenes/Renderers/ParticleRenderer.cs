using System.Numerics;
using Brevane.Engine.Composition;
using Brevane.Engine.Drawing;

namespace Brevane.Engine.Scenes;

/// <summary>Plays an effect where its object is. A loop goes with the object.</summary>
public sealed class ParticleRenderer(Effect? effect = null) : Renderer
{
    private Effect _effect = effect!;
    private PlayingEffect? _playing;
    private bool _isPlaying;
    private Vector2 _start;

    /// <summary>Told when it has stopped and its last particle is gone.</summary>
    public event Action? Ended;

    /// <summary>Its name in the art. Templates have no art at hand, so they give this.</summary>
    public string? EffectName { get; init; }

    public bool PlaysAtOnce { get; init; } = true;

    /// <summary>Whether also what has been sent goes with the object.</summary>
    public bool CarriesAll { get; init; }

    public bool IsLooping => _effect.Loop;

    private Matrix3x2 Carried => CarriesAll ? Matrix3x2.CreateTranslation(SceneObject.Position - _start) : Matrix3x2.Identity;

    // Or all sparks of a fight would fly the same way.
    private ParticleField Field => field ??= new(seed: SceneObject.InstanceId);

    public void Play()
    {
        _playing?.Stop();
        var place = SceneObject.ToWorld;
        _playing = Field.Play(_effect, place.Translation, SceneObject.Rotation, MathF.Abs(SceneObject.Scale.Y));
        (_isPlaying, _start) = (true, place.Translation);
    }

    /// <summary>Sends nothing more. What flies already, flies on, and what goes with the object fades.</summary>
    public void Stop() => _playing?.Stop();

    protected override void OnStarted()
    {
        if (PlaysAtOnce && !_isPlaying) Play();
    }

    protected override void Animate()
    {
        if (IsLooping && _playing is { } playing)
            (playing.Place, playing.Turn, playing.Scale) = (SceneObject.Position, SceneObject.Rotation, MathF.Abs(SceneObject.Scale.Y));
        Field.Update(Time.Delta);
        if (!_isPlaying || Field.IsAlive) return;
        _isPlaying = false;
        Ended?.Invoke();
    }

    protected override void OnDestroyed()
    {
        (_playing, _isPlaying) = (null, false);
        Field.Clear();
    }

    protected override void Draw(QuadList quads) => Field.Draw(quads, under: false, Carried);

    protected override void DrawUnder(QuadList quads) => Field.Draw(quads, under: true, Carried);

    [Inject]
    private void Find(ArtLibrary? art)
    {
        if (EffectName is not null) _effect ??= art!.Effect(EffectName);
    }
}
