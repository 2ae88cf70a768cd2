using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Saves;

/// <summary>Each scene has records of its own, so nothing passes from one to the next but by the save.</summary>
[InstalledIn(GameScenes.Hub, GameScenes.Level)]
internal sealed class SaveInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<SaveReader>();
        services.Bind<ISaveManager, SaveManager>();
        services.BindAll<ISave>(typeof(SaveInstaller).Assembly, allInterfaces: true);
        services.BindAll<ISaveProvider>(typeof(SaveInstaller).Assembly, allInterfaces: true);
        services.Bind<ILevelSaveManager, LevelSaveManager>();
        services.BindInterfaces<SavedHeroesRepair>();
        services.BindInterfaces<FixConsumableItemsNegativeAmountService>();
        services.Bind<SaveRecovery>();
        services.Bind<SaveMessages>(eager: true);
    }
}
