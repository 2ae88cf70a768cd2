using Brevane.Tarnwick.Abilities;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.Saves.Records;
using R3;

namespace Brevane.Tarnwick.Items;

/// <summary>Knows whether the item that the hero carries would do anything now.</summary>
internal interface IItemUsePredicatesService
{
    bool CanUse(string itemId);
}

internal sealed class ItemUsePredicatesService : IItemUsePredicatesService, IDisposable
{
    private const string HealItemId = "item.heal";

    private readonly ICharactersContainer _characters;
    private readonly IHeroSafeModeProvider _safeMode;
    private readonly IItemUsingCooldownService _cooldowns;
    private readonly IPredicateControllerFactory _predicates;
    private readonly IDisposable _slot;
    private readonly SerialDisposable _conditions = new();
    private ItemInteractor? _active;

    public ItemUsePredicatesService(
        ICharactersContainer characters, IHeroSafeModeProvider safeMode, IItemUsingCooldownService cooldowns,
        IPredicateControllerFactory predicates, IPlayerActiveItemProvider items)
    {
        (_characters, _safeMode, _cooldowns, _predicates) = (characters, safeMode, cooldowns, predicates);
        _slot = items.ActiveSlotItemRx.Subscribe(Watch);
    }

    public bool CanUse(string itemId) => _active is { CanUse.CurrentValue: true } active && active.Item.Id == itemId;

    public void Dispose()
    {
        _slot.Dispose();
        _conditions.Dispose();
    }

    private void Watch(ItemInfo? item)
    {
        if (item == _active?.Item) return;
        _conditions.Disposable = null;
        _active = null;
        if (item is null) return;
        var active = _active = new ItemInteractor(item, ConditionsOf(item).Select(_predicates.Create));
        var life = new CompositeDisposable(active);
        _conditions.Disposable = life;
        _safeMode.SafeMode.Subscribe(isSafe => active.ChangeCastPredicateState<SafeModePredicateController>(
            item.ItemUsingRule.HasFlag(isSafe ? ItemUsingRule.InSafe : ItemUsingRule.InBattle))).AddTo(life);
        _cooldowns.TryGetItemCooldown(item.Id ?? "")?
            .Subscribe(left => active.ChangeCastPredicateState<CooldownCastPredicateController>(left == 0)).AddTo(life);
        _characters.HeroRx.Select(hero => hero is null ? Observable.Return(false) : hero.Health.Current.Select(_ => !hero.Health.IsFull())).Switch()
            .Subscribe(isHurt => active.ChangeCastPredicateState<NotFullHpPredicateController>(isHurt)).AddTo(life);
    }

    private static IEnumerable<IUsingPredicateModel> ConditionsOf(ItemInfo item)
    {
        yield return new ZeroCooldownPredicateModel();
        yield return new SafeModePredicateModel();
        if (item.Id == HealItemId) yield return new NotFullHpPredicateModel();
    }
}
