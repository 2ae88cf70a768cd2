namespace Brevane.Tarnwick.Loot;

/// <summary>Loot that is waiting to be handed out, share by share.</summary>
internal sealed class LevelLootDeposit(Random chance)
{
    private readonly List<LevelLootDepositItem> _items = [];

    public void Add(IRewardModelLootInfo line, uint quantity) => _items.Add(new(line, quantity, chance));

    /// <summary>Divides what is left among so many.</summary>
    public void InjectDynamic(int draws)
    {
        foreach (var item in _items) item.InjectDynamic(draws);
    }

    /// <summary>What the next one gets.</summary>
    public IReadOnlyList<RewardModelLootInfo> WithdrawDepositItems() => [.. _items.Select(item => item.Draw()).OfType<RewardModelLootInfo>()];
}

/// <summary>One line of a deposit. Where there is less than one for each, chance decides who gets it, and misses make hits likelier.</summary>
internal sealed class LevelLootDepositItem(IRewardModelLootInfo line, uint quantity, Random chance)
{
    private uint _left = quantity;
    private uint[] _shares = [];
    private int _next;
    private float _baseChance, _chance;

    /// <summary>Equal shares, rounded. The last gets what remains.</summary>
    public static uint[] Split(uint quantity, int parts)
    {
        var share = (uint)MathF.Round(quantity / (float)parts);
        var shares = new uint[parts];
        for (var part = 0; part < parts; part++)
        {
            shares[part] = part == parts - 1 ? quantity : Math.Min(share, quantity);
            quantity -= shares[part];
        }
        return shares;
    }

    public void InjectDynamic(int draws)
    {
        _next = 0;
        _shares = _left < draws ? [.. Enumerable.Repeat(1u, draws)] : Split(_left, draws);
        _chance = _baseChance = _left < draws ? 1f / draws : 1;
    }

    public RewardModelLootInfo? Draw()
    {
        if (_left == 0 || _next >= _shares.Length) return null;
        var share = Math.Min(_shares[_next++], _left);
        if (chance.NextSingle() >= _chance)
        {
            _chance *= 2;
            return null;
        }
        _chance = _baseChance;
        _left -= share;
        return share > 0 ? new(share, line.LootRewardModel) : null;
    }
}
