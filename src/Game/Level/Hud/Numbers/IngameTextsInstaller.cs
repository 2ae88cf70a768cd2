using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.IngameTexts;

[InstalledIn(GameScenes.Level)]
internal sealed class IngameTextsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<IngameTextService>();
        services.BindNewEach<IFormattableBuffer<float>, FloatFormattableBuffer>();
        services.BindNewEach<IFormattableBuffer<uint>, UintFormattableBuffer>();
    }
}
