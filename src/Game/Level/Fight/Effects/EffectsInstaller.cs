/*
 * Binds EffectScheduler for the level scene, where EffectAnnihilationSystem takes it in its
 * constructor.
 */
using Brevane.Tarnwick.Effects.Visuals;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Effects;

[InstalledIn(GameScenes.Level)]
internal sealed class EffectsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) => services.Bind<EffectScheduler>();
}
