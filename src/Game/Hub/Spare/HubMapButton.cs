using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Hub;

/// <summary>A way to a place that opens once a hero has come far enough.</summary>
/// <param name="isActive">Whether there is such a place yet. If not, the button says so from then on.</param>
internal sealed class HubMapButton(bool isActive, uint requiredLvl) : SceneComponent
{
    private const string RequiredLvlLocalizationKey = "ui.hub.requiredLvl", ComingSoonLocalizationKey = "ui.hub.comingSoon";

    [Inject] private readonly IHeroProgressesBank _heroes = null!;
    [Inject] private readonly ILocalizationProvider _texts = null!;
    [Inject] private readonly SignalBus _signals = null!;

    protected override void OnCreated()
    {
        SceneObject.Get<Button>().IsInteractable = false;
        Tell($"{_texts.Get(RequiredLvlLocalizationKey)} {requiredLvl}");
        _signals.SubscribeRx<HubStartSignal>(() =>
        {
            foreach (var hero in _heroes.All) hero.LevelRx.Subscribe(OnLevelChanged).AddTo(this);
        }).AddTo(this);
    }

    private void OnLevelChanged(uint level)
    {
        if (level < requiredLvl) return;
        SceneObject.Get<Button>().IsInteractable = isActive;
        Tell(isActive ? null : _texts.Get(ComingSoonLocalizationKey));
    }

    private void Tell(string? why) => SceneObject.Get<Piece>().Set("value", why);
}
