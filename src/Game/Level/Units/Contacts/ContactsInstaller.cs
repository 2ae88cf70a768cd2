using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Contacts;

[InstalledIn(GameScenes.Level)]
internal sealed class ContactsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<ICollisionEventBus, CollisionEventBus>();
        services.BindAll<ICollisionEventHandler>(typeof(ContactsInstaller).Assembly);
    }
}
