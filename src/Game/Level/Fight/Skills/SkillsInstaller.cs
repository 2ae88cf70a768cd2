/*
 * Binds skill casting, effect triggers and the effect maker for the level scene, where
 * SkillCastSystem receives them through its constructor.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Skills;

[InstalledIn(GameScenes.Level)]
internal sealed class SkillsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<ISkillCastSystem, SkillCastSystem>();
        services.Bind<IEffectTriggerService, EffectTriggerService>();
        services.Bind<EffectMaker>();
    }
}
