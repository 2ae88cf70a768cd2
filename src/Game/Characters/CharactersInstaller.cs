using Brevane.Engine.Composition;
using Brevane.Engine.Signals;
using Brevane.Tarnwick.Installers;

namespace Brevane.Tarnwick.Characters;

[InstalledIn("LevelScene")]
internal sealed class CharactersInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) => services.Bind<ICharactersContainer, CharactersContainer>();
}
