using Brevane.Engine.Physics;
using Brevane.Tarnwick.Abilities;

namespace Brevane.Tarnwick.Contacts;

/// <summary>Tells whom its object touches.</summary>
internal sealed class Collision2dDetector : SceneComponent
{
    [Inject] private readonly ICollisionEventBus _bus = null!;

    private ICollisionEntity _source = null!;

    protected override void OnCreated()
    {
        _source = SceneObject.Get<ICollisionEntity>();
        SceneObject.Get<Body>().Touched += OnTouched;
    }

    private void OnTouched(Contact contact)
    {
        if (contact.Other.Owner is SceneObject { IsDestroyed: false } other && FindEntity(other) is { } entry) _bus.Call(new(_source, entry, contact));
    }

    private static ICollisionEntity? FindEntity(SceneObject other) =>
        other.Find<ICollisionEntity>() ?? other.FindBelow<ICollisionEntity>() ?? other.FindAbove<ICollisionEntity>();
}
