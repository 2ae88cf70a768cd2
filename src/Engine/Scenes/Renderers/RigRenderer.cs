using Brevane.Engine.Animation;
using Brevane.Engine.Composition;
using Brevane.Engine.Drawing;

namespace Brevane.Engine.Scenes;

/// <summary>Shows a figure of parts that stands still.</summary>
public sealed class RigRenderer : Renderer
{
    private Rig _rig = null!;
    private Pose _pose = null!;

    /// <summary>Its name in the art.</summary>
    public required string Picture { get; init; }

    protected override void Draw(QuadList quads) => _rig.Draw(quads, _pose, Sprite.InWorld(SceneObject.ToWorld), Paint);

    [Inject]
    private void Find(ArtLibrary? art)
    {
        _rig = art!.Rig(Picture);
        _pose = new(_rig);
    }
}
