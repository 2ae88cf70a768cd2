/*
 * Binds the container of hero and enemies for the level scene only.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Characters;

[InstalledIn(GameScenes.Level)]
internal sealed class CharactersInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) => services.Bind<ICharactersContainer, CharactersContainer>();
}
