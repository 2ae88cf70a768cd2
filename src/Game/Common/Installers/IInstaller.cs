namespace Brevane.Tarnwick.Installers;

/// <summary>
/// Binds the services of one feature and declares its signals. It lies in the feature's folder, marked with the scenes that it is for,
/// and is found by itself.
/// </summary>
internal interface IInstaller
{
    void Install(Container services, SignalBus signals);
}

/// <param name="scenes">Names of scenes, or <see cref="FeatureInstallers.Game"/> for what outlives them.</param>
[AttributeUsage(AttributeTargets.Class)]
internal sealed class InstalledInAttribute(params string[] scenes) : Attribute
{
    public string[] Scenes => scenes;
}
