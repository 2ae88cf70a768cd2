using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Vfx;

/// <summary>All sparks, flashes and blasts of the scene. They come and go all the time, so none has an object of its own.</summary>
internal sealed class Bursts : SceneComponent
{
    // Just in front of what stands at their place
    private const float InFront = -1;

    [Inject] private readonly ArtLibrary _art = null!;

    private readonly ParticleField _among = new(keepsRoom: true), _above = new(keepsRoom: true);

    /// <param name="turn">In degrees, against the clock.</param>
    /// <param name="isAboveAll">Or units that stand nearer cover it.</param>
    public void Show(string effect, Vector2 at, float turn, float scale, bool isAboveAll) =>
        (isAboveAll ? _above : _among).Play(_art.Effect(effect), at, turn, scale).Order = DepthOrder.At(NearWalls.DepthAt(at, Scene.Physics), InFront);

    public bool IsSeen(string effect) => _art.Effect(effect) is var sought && (_among.Has(sought) || _above.Has(sought));

    // After all animators, so that a shot flashes in its own frame.
    protected override void LateUpdate()
    {
        _among.Update(Time.Delta);
        _above.Update(Time.Delta);
    }

    protected override void Draw(Stage stage)
    {
        _among.Draw(stage.Figures, Layers.BelowUnits, Layers.Units);
        _above.Draw(stage.Figures, Layers.Glows, Layers.AboveUnits);
    }
}
