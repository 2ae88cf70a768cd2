namespace Brevane.Tarnwick.Loot;

/// <summary>What luck adds to the chances of loot, in points of per cent, by the kind of loot.</summary>
internal sealed class LootChanceModifierProvider
{
    private readonly Dictionary<string, float> _chanceModifier = [];

    public void Add(string lootId, float bonus) => _chanceModifier[lootId] = bonus;

    public float Get(string lootId) => _chanceModifier.GetValueOrDefault(lootId);
}
