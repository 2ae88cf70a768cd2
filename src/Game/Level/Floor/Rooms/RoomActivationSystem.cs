namespace Brevane.Tarnwick.Activation;

/// <summary>Wakes what is in the room that the hero enters, and lets the room sleep that he leaves. Between rooms he does not attack.</summary>
internal sealed class RoomActivationSystem : EntitySystem
{
    private readonly Query _entered = Query.All<ActivateByRoomId>().None<DisposeTag>();
    private readonly Query _left = Query.All<DeactivationByRoomId>().None<DisposeTag>();
    private readonly Query _hero = Query.All<MainPlayerTag>().None<DeadTag, DisposeTag>();
    private readonly Query _residents = Query.All<RoomInstanceId>().None<DeadTag, DisposeTag>();

    protected override void Update()
    {
        foreach (var trigger in _entered)
        {
            foreach (var hero in _hero) hero.Remove<AutoAttackPauseTag>();
            foreach (var resident in _residents)
                if (resident.Read<RoomInstanceId>() == trigger.Read<ActivateByRoomId>().RoomId) resident.Remove<InActiveTag>();
            trigger.Add<DisposeTag>();
        }
        foreach (var trigger in _left)
        {
            foreach (var hero in _hero) hero.Add<AutoAttackPauseTag>();
            foreach (var resident in _residents)
                if (resident.Read<RoomInstanceId>() == trigger.Read<DeactivationByRoomId>().RoomId) resident.Add<InActiveTag>();
            trigger.Add<DisposeTag>();
        }
    }
}
