namespace Brevane.Tarnwick.LevelItems;

/// <summary>Bombs hurt everybody around them, friend and foe.</summary>
internal sealed class LevelItemBombSystem : EntitySystem
{
    private readonly Query _bombs = Query.All<CultistBombLevelItemTag, Damage, LevelItem, Position>().Added<ActiveTag>().None<DisposeTag>();
    private readonly Query _targets = Query.All<CanReceiveDamage, Damage, Position>();

    protected override void Update()
    {
        foreach (var bomb in _bombs)
        {
            var hits = bomb.Buffer<Damage>();
            if (hits.IsEmpty) continue;
            foreach (var target in _targets)
                if (Vector2.Distance(target.WorldPosition(), bomb.WorldPosition()) <= bomb.Read<LevelItem>().ActivationDistance) hits.CopyTo(target);
            hits.Clear();
            bomb.Add<DisposeTag>();
        }
    }
}
