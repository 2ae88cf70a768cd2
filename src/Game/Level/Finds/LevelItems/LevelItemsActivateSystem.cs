namespace Brevane.Tarnwick.LevelItems;

/// <summary>Wakes the items that the hero comes near to, at once or after their delay, and ends those that have lain long enough.</summary>
internal sealed class LevelItemsActivateSystem : EntitySystem
{
    private readonly Query _new = Query.All<LevelItemLifeTime, LevelItem>().None<ActiveTag, ActivationItemCooldown>();
    private readonly Query _idle = Query.All<LevelItem, Position>().None<ActiveTag, ActivationItemCooldown>();
    private readonly Query _armed = Query.All<ActivationItemCooldown, LevelItem>().None<ActiveTag>();
    private readonly Query _aging = Query.All<LifeTimeValue, LevelItem>().None<ActiveTag>();

    protected override void Update()
    {
        if (Entities.GetMainPlayerEntityOrDefault() is not { IsNull: false } hero) return;
        foreach (var item in _new)
        {
            AtFrameEnd.Set(item, new LifeTimeValue(item.Read<LevelItemLifeTime>().Value, Time.Now));
            AtFrameEnd.Remove<LevelItemLifeTime>(item);
        }
        foreach (var item in _idle) Meet(item, Vector2.Distance(item.WorldPosition(), hero.WorldPosition()));
        foreach (var item in _armed)
            if (item.Read<ActivationItemCooldown>().IsEnded(Time.Now)) AtFrameEnd.Add<ActiveTag>(item);
        foreach (var item in _aging)
            if (item.Read<LifeTimeValue>().IsEnded(Time.Now)) AtFrameEnd.Add<DisposeTag>(item);
    }

    /// <summary>Towards the hero, until he has left it behind: through walls it would still be after him when he needs nothing.</summary>
    private void Lead(Entity item, bool isNear)
    {
        if (isNear) AtFrameEnd.Add<MoveToPlayerDirectionTag>(item);
        else if (item.Has<MoveToPlayerDirectionTag>())
        {
            AtFrameEnd.Remove<MoveToPlayerDirectionTag>(item);
            AtFrameEnd.Set(item, new MoveDirection());
        }
    }

    private void Meet(Entity item, float distance)
    {
        var rule = item.Read<LevelItem>();
        if (rule.MoveToPlayerOnActivate) Lead(item, isNear: distance <= 2 * rule.ActivationDistance);
        if (distance > rule.ActivationDistance) return;
        if (rule.CoolDown == 0) AtFrameEnd.Add<ActiveTag>(item);
        else AtFrameEnd.Set(item, new ActivationItemCooldown(rule.CoolDown, Time.Now));
    }
}
