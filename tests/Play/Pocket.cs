using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Items;
using Brevane.Tarnwick.Saves.Run;

namespace Brevane.Tarnwick.Play;

/// <summary>The one item that he carries: which he would like, and when he uses it.</summary>
internal sealed class Pocket(GameHost game)
{
    private const string Potion = "item.heal", Scroll = "item.stun.scroll";
    private const float Hurt = .7f, BadlyHurt = .4f;
    private const int Crowd = 3;

    private (string? Item, uint Left) _before;

    /// <summary>What he has used, in this order.</summary>
    public List<string> Used { get; } = [];

    /// <summary>What he would buy now: a potion when he is hurt, and after the first floor for the boss, beside whom nobody sells.</summary>
    public string Wish => Health < Hurt || Get<ILevelParametersSaveProvider>().CurrentLevelIndex > 0 ? Potion : Scroll;

    /// <summary>Whether he would leave it behind for something else.</summary>
    public bool CanSpare => Carried != Wish;

    /// <summary>Whether to use it now. The button shows when it would do nothing.</summary>
    /// <param name="near">How many enemies are near.</param>
    public bool IsNeeded(int near)
    {
        if (_before is { Item: { } used } before && Left < before.Left) Used.Add(used);
        var isNeeded = Carried is { } item && Get<IItemUsePredicatesService>().CanUse(item) && (item == Potion ? Health < BadlyHurt : near >= Crowd);
        _before = isNeeded ? (Carried, Left) : default;
        return isNeeded;
    }

    private string? Carried => Get<IPlayerActiveItemProvider>().ActiveSlotItemRx.CurrentValue?.Id;

    private uint Left => Get<IPlayerActiveItemProvider>().ActiveSlotItemRx.CurrentValue?.Quantity ?? 0;

    /// <summary>As a share of all that he can have.</summary>
    private float Health
    {
        get
        {
            var health = game.Hero.Entity.Read<Health>();
            return health.Value / health.Max;
        }
    }

    private T Get<T>() => game.Get<T>();
}
