using System.Reflection;

namespace Brevane.Tarnwick.Installers;

/// <summary>Finds the installers of all features.</summary>
internal static class FeatureInstallers
{
    /// <summary>Stands for the whole game where others name a scene.</summary>
    public const string Game = "Game";

    /// <summary>
    /// Whose bindings come first. It matters where several features serve one contract, as the renderers of popups do. The others follow by
    /// name.
    /// </summary>
    internal static readonly string[] Order =
    [
        "JsonInstaller", "DataProviderInstaller", "SaveInstaller", "CrossScenesInstaller", "LocalizationProvidersInstaller", "PopupSystemInstaller",
        "AnalyticsInstaller", "LoadSaveLevelSceneInstaller", "SkillsInstaller", "QuestsInstaller", "AbilitySystemInstaller",
        "AbilitySystemDomainInstaller",
    ];

    public static void Run(Scene scene) => Run(scene.Name, scene.Services, scene.Signals);

    public static void Run(string scene, Container services, SignalBus signals)
    {
        foreach (var type in In(scene)) ((IInstaller)Activator.CreateInstance(type)!).Install(services, signals);
    }

    private static IEnumerable<Type> In(string scene) =>
        from type in typeof(FeatureInstallers).Assembly.GetTypes()
        where type.GetCustomAttribute<InstalledInAttribute>()?.Scenes.Contains(scene) == true
        let place = Array.IndexOf(Order, type.Name)
        orderby place < 0 ? Order.Length : place, type.Name
        select type;
}
