using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Tutorials;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Sprites;
using Brevane.Tarnwick.Tutorials;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.HeroGrowth;

/// <summary>Tells what a hero's next level brings and costs, and sells it.</summary>
internal sealed class LevelUpOffer : SceneComponent
{
    [Required] private readonly Label _descriptionText = null!, _softCostText = null!, _source = null!;
    [Required] private readonly Listing _materialsContainer = null!;
    [Required] private readonly Button _levelUpButton = null!;

    [Inject] private readonly IHeroLevelUpService _levels = null!;
    [Inject] private readonly IGeneralGameEntitiesProvider _content = null!;
    [Inject] private readonly IBasePopupsPresenter _messages = null!;
    [Inject] private readonly StatText _numbers = null!;

    private LevelUpPriceCurrencyComponent _softCost = null!;
    private HeroProgressProvider _hero = null!;

    /// <summary>The hero has grown.</summary>
    public event Action? Taken;

    protected override void OnCreated()
    {
        _softCost = _softCostText.SceneObject.Add<LevelUpPriceCurrencyComponent>();
        _levelUpButton.Clicked += Take;
        _levelUpButton.SceneObject.Add(new TutorialAreaView(TutorialIdConstants.MoveHub2, 2) { CanBeDone = () => _levels.CanLevelUp(_hero.HeroId), Context = SceneObject.Get<Element>() });
    }

    /// <summary>The last level has no price, and each tenth one leads to a new rank.</summary>
    public void Show(HeroProgressProvider hero)
    {
        _hero = hero;
        var cost = _levels.GetLevelUpCost(hero.HeroId);
        var (isLast, isRank) = (cost.Count == 0, hero.LevelRx.CurrentValue % HeroPassiveProvider.LevelsInRank == 0);
        if (isLast) _descriptionText.Show("ui.popup.hero.maxLevel.description");
        else ShowGain(isRank ? "ui.popup.hero.breakLimit.description" : "ui.popup.hero.upgrade.description");
        _levelUpButton.IsInteractable = !isLast;
        // While the hero is short of something the button looks shut, but it tells of what.
        _levelUpButton.SceneObject.Get<Piece>()
            .Set("text", isLast ? "ui.popup.hero.maxLevel" : isRank ? "ui.popup.hero.breakLimit" : "ui.popup.hero.levelUp")
            .SetState("disabled", isLast || cost.Any(payment => !payment.IsEnough));
        _softCostText.SceneObject.IsActive = !isLast;
        _materialsContainer.Clear();
        foreach (var payment in cost)
            if (payment.Item is { } item) _materialsContainer.AddCost(_numbers, item, payment.Owned, payment.Needed);
            else _softCost.Show(payment);
        ShowSource(cost.FirstOrDefault(payment => payment is { IsEnough: false, Item: not null })?.Item);
    }

    private void ShowGain(string key)
    {
        var (content, level) = (_content.GetGeneralsGameEntities(), _hero.LevelRx.CurrentValue);
        var (now, next) = (new HeroStrength(content.RowOf(_hero.HeroId, level)!), new HeroStrength(content.RowOf(_hero.HeroId, level + 1)!));
        _descriptionText.Show(key, _numbers.OfChange(next.Health - now.Health), _numbers.OfChange(next.Attack - now.Attack));
    }

    /// <summary>Whoever is short of something reads where more of it comes from.</summary>
    private void ShowSource(IConsumableItemModel? missing)
    {
        _source.SceneObject.IsActive = missing is not null;
        if (missing is null) return;
        _source.Show(missing.Id + ".description");
        var (list, entries) = (_materialsContainer, _materialsContainer.SceneObject.Children.Count(entry => entry.IsActive));
        var left = list.Place.X + entries * (list.Cell.X + list.Gap.X);
        _source.Place = _source.Place with { X = left, Width = _source.Place.Right - left };
    }

    private void Take()
    {
        if (_levels.TryLevelUp(_hero.HeroId)) Taken?.Invoke();
        else if (_levels.GetLevelUpCost(_hero.HeroId).FirstOrDefault(payment => !payment.IsEnough) is { } price)
            _messages.ShowErrorMissing(price.Item is { } item ? ItemIcons.AddressOf(item.Icon) : nameof(CurrencyType.SoftMoney), price.Needed - price.Owned);
    }
}
