using Brevane.Engine.Composition;
using Brevane.Engine.Signals;
using Brevane.Tarnwick.Installers;

namespace Brevane.Tarnwick.LevelGeneration;

[InstalledIn("LevelScene")]
internal sealed class LevelGenerationInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<ILevelGridsContainer, LevelGridsContainer>();
        services.Bind<IGridHelperService, GridHelperService>();
    }
}
