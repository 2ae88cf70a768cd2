using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Ui;

/// <summary>Plays short effects over the screens of the hub.</summary>
internal interface IScreenParticlesPresenter
{
    void Present(string effect);

    /// <summary>Plays an effect of the art where an element is.</summary>
    void PresentAt(Element element, string effect);
}

internal sealed class ScreenParticlesPresenter(Scene scene, ArtLibrary art) : IScreenParticlesPresenter
{
    private const string Folder = "Prefabs/Ui/General/Particles/";

    private readonly Lazy<ParticleLayer> _layer = new(() =>
    {
        var layer = scene.Root.TopLayer().AddChild("Particles").Add<ParticleLayer>();
        layer.Fill();
        return layer;
    });

    public void Present(string effect) => _layer.Value.Play(art.Effect(Folder + effect));

    public void PresentAt(Element element, string effect) =>
        _layer.Value.Play(art.Effect(effect), fromMiddle: element.Frame.OnCanvas.Centre - element.SceneObject.GetAbove<Canvas>().Size / 2);
}
