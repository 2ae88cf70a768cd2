using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Installers;

/// <summary>Adds all systems to a level by themselves: to write one, and its place in <see cref="FrameOrder"/>, is enough.</summary>
[InstalledIn(GameScenes.Level)]
internal sealed class SystemsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) => services.BindSystems(typeof(GameHost).Assembly, static _ => true);
}

/// <summary>The hub has no fights, only the systems that need none of a level's services.</summary>
[InstalledIn(GameScenes.Hub)]
internal sealed class HubSystemsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) => services.BindSystems(typeof(GameHost).Assembly, NeedsNoService);

    private static bool NeedsNoService(Type system) => system.GetConstructor(Type.EmptyTypes) is not null;
}
