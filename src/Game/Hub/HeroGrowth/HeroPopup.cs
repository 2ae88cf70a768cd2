/*
 * Builds the hero popup from a screen layout and runs it. The presenter opens a window with
 * HeroPopupElement, whose Build method lays out the screen, hides some parts and adds a HeroPopup
 * with its main controls. From then on _hero is the record on view: Turn changes it, Choose makes
 * it active, LevelUp pays for its next level, and each calls Show to draw everything again,
 * LevelUp only if it was paid. Prices come from the level-up service, the active hero from the
 * save container.
 */
using System.Globalization;
using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Sprites;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.HeroGrowth;

internal interface IHeroPopupPresenter
{
    void Show();
}

internal sealed class HeroPopupPresenter(IPopupSystem popups) : IHeroPopupPresenter
{
    public void Show() => popups.ForceShow(WindowPopup.With(new HeroPopupElement()));
}

[PopupElementRender(typeof(SetupLessPopupElementRender), Template)]
internal sealed class HeroPopupElement : IPopupElement
{
    private const string Template = "Prefabs/UI/HubScene/Popups/Hero/HeroPopupElement";

    /// <summary>What of the screen belongs to equipment, which is still to come.</summary>
    private static readonly string[] StillToCome =
    [
        "HeroPopupInventoryButton", "_textNotification", "HeroCharacteristicPopupButton", "_selectHeroArrowNotification", "_levelUpButtonNotification",
    ];

    [Template(Template)]
    private static void Build(SceneObject popup)
    {
        // Comes first, since the children looked up below belong to this layout.
        popup.BuildAs("Screens/04-hero");
        foreach (var name in StillToCome) popup.FindChild(name)!.IsActive = false;
        popup.HidePlus();
        popup.Add(new HeroPopup
        {
            Figure = popup.FindChild("heroPreview")!.Get<LivingFigure>(),
            LevelUpPanel = popup.FindChild("levelUp")!,
            Back = popup.FindChild("backButton")!.Get<Button>(),
            Arrows = [popup.FindChild("previousButton")!.Get<Button>(), popup.FindChild("nextButton")!.Get<Button>()],
        });
    }
}

/// <summary>Shows the player's heroes one by one, chooses who goes on the next run, and lets them grow.</summary>
internal sealed class HeroPopup : SceneComponent
{
    private const string Gold = "SoftMoney", Short = "short";

    private static readonly string[] Qualities = ["ordinary", "uncommon", "rare", "epic", "legendary"];

    [Inject] private readonly IHeroLevelUpService _levels = null!;
    [Inject] private readonly HeroesSaveContainer _heroes = null!;
    [Inject] private readonly IHubEntitiesProvider _entities = null!;
    [Inject] private readonly ArtLibrary _art = null!;
    [Inject] private readonly IPopupSystem _popups = null!;
    [Inject] private readonly IBasePopupsPresenter _messages = null!;
    [Inject] private readonly SignalBus _signals = null!;

    private HeroProgressSaveRecord _hero = null!;

    public required LivingFigure Figure { get; init; }

    public required SceneObject LevelUpPanel { get; init; }

    public required Button Back { get; init; }

    /// <summary>To the hero before, and to the next.</summary>
    public required IReadOnlyList<Button> Arrows { get; init; }

    /// <summary>
    /// A fresh list at each read, with open heroes only. Turn takes it once, so that index and
    /// count belong together.
    /// </summary>
    private List<HeroProgressSaveRecord> Owned => [.. _heroes.AvailableHeroes.Values.Where(hero => hero.IsOpen)];

    protected override void OnCreated()
    {
        Back.Clicked += _popups.CloseLast;
        Arrows[0].Clicked += () => Turn(-1);
        Arrows[1].Clicked += () => Turn(1);
        // Decided once at creation: with one open hero there is nowhere to turn.
        foreach (var arrow in Arrows) arrow.SceneObject.IsActive = Owned.Count > 1;
        Find<Button>("_selectHeroButton").Clicked += Choose;
        Find<Button>("_levelUpButton").Clicked += LevelUp;
        _hero = _heroes.Active;
        Show();
    }

    private void Turn(int step)
    {
        var owned = Owned;
        // Adding the count keeps a step back from going below zero. With three heroes, back from
        // index 0 gives (0 - 1 + 3) % 3 = 2, and on from index 2 gives (2 + 1 + 3) % 3 = 0.
        _hero = owned[(owned.IndexOf(_hero) + step + owned.Count) % owned.Count];
        Show();
    }

    private void Choose()
    {
        _heroes.ActiveHeroId = _hero.HeroId;
        _signals.Fire(UpdateSaveSignal.Immediately);
        Show();
    }

    private void LevelUp()
    {
        // The service checks and pays in one call. False means that nothing was paid, so no redraw
        // is needed and only the message comes up.
        if (_levels.TryLevelUp(_hero.HeroId)) Show();
        else _messages.ShowErrorNotEnoughCurrency();
    }

    private void Show()
    {
        // The id player.x becomes hero.x for the skill texts; name, icon and descriptions use the
        // id itself.
        var (id, kind) = (_hero.HeroId, _hero.HeroId.Replace("player.", "hero."));
        Figure.Rig = "hero-preview." + id;
        Find<Picture>("_heroIcon").Sprite = _art.Sprite("icon.ability.power." + id);
        Find<Label>("_heroName").Show(id + ".name");
        Find<Label>("_heroShortDescription").Show(id);
        Find<Label>("_heroLongDescription").Show(id + ".long.description");
        Find<Label>("_playerLevelNumber").Show("ui.popup.hero.playerLevel.number.format", _hero.Level);
        Find<Piece>("_powerAbilitySkillComponent").Set("icon", "icon.ability.power." + id).Set("text", kind + ".AmmoSkill.description");
        Find<Piece>("_shiftAbilitySkillComponent").Set("text", kind + ".skill.description");
        var isChosen = _heroes.Active == _hero;
        Find<Piece>("_selectHeroButton").Set("text", isChosen ? "ui.label.selected" : "ui.label.select").SetState("disabled", isChosen);
        Find<Button>("_selectHeroButton").IsInteractable = !isChosen;
        ShowStats(_entities.GetGeneralsGameEntities().RowOf(_hero));
        ShowCost();
    }

    private void ShowStats(IHeroTestBalanceModel row)
    {
        Find<Piece>("_playerHealth").Set("value", Text(row.Health));
        Find<Piece>("_attackValue").Set("value", Text(row.BaseDamage));
        var list = Find<Listing>("_passiveContainer");
        // Show runs again for another hero or level, so the lines from before must go first.
        list.Clear();
        Add("SpecialDamage", Text(row.SpecialDamage));
        // The chance is a fraction: 0.25 shows as 25%.
        Add("CritChance", Text(row.CritChance * 100) + "%");
        Add("CritMultiplier", row.CritMultiplier.ToString("0.##", CultureInfo.InvariantCulture));
        Add("HealthRecovery", "+" + Text(row.HealthRecovery));
        Add("MoveSpeed", row.MoveSpeed.ToString("0.#", CultureInfo.InvariantCulture));

        void Add(string name, string value) => list.Add().Set("text", "ui.characteristics." + name).Set("value", value);
    }

    private void ShowCost()
    {
        var cost = _levels.GetLevelUpCost(_hero.HeroId);
        // At the last level the cost is empty, and the whole panel goes.
        LevelUpPanel.IsActive = cost.Count > 0;
        var list = Find<Listing>("_materialsContainer");
        list.Clear();
        // A payment without an item is gold and goes to its own label; the others become lines.
        // Ranks count from 1, so rank 1 takes ordinary and rank 5 legendary, and a rank outside
        // that range would throw.
        foreach (var payment in cost)
            if (payment.Item is { } item)
                list.Add().Set("icon", ItemIcons.AddressOf(item.Icon)).Set("quality", Qualities[item.Rank - 1])
                    .Set("amount", $"{payment.Owned}/{payment.Needed}").SetState(Short, !payment.IsEnough);
            else
                Find<Label>("_softCostText").Show(
                    payment.IsEnough ? "ui.popup.hero.upgrade.enough.money" : "ui.popup.hero.upgrade.not.enough.money", Gold, payment.Needed);
    }

    /// <summary>
    /// Halves go to the even neighbour: 12.5 gives 12 and 13.5 gives 14.
    /// </summary>
    private static string Text(float value) => MathF.Round(value).ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// The name must be that of a child in the layout; a null from FindChild is not handled here.
    /// </summary>
    private T Find<T>(string name) where T : class => SceneObject.FindChild(name)!.Get<T>();
}
