/*
 * Builds the popup shown after a won run and runs it. The element attaches the view to its
 * template, and OnCreated then offers the loot once, starts the confetti and lets the hero jump. A
 * watched advert leads back through Double, which takes the same loot again and draws the offer
 * anew at twice the amount. Offer keeps the rewards, the advert button and its note in step.
 */
using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Adverts;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Runs;

[PopupElementRender(typeof(SetupLessPopupElementRender), Template)]
internal sealed class VictoryPopupElement : IPopupElement
{
    private const string Template = "Prefabs/UI/LevelScene/Popups/Reward/StageCompleteRewardScreen";

    [Template(Template)]
    private static void Build(SceneObject popup) => popup.BuildAs("Screens/40-victory").AddView<VictoryScreen>();
}

/// <summary>Shows what the run has paid, and for an advert pays it once more.</summary>
internal sealed class VictoryScreen : RewardPopup
{
    private const float Twice = 2;

    /// <summary>
    /// In seconds, but for the height. The jump starts at .35, is highest at .6, touches down at
    /// .85 and has settled at 1.05.
    /// </summary>
    private const float JumpAfter = .35f, JumpSeconds = .25f, LandSeconds = .2f, JumpHeight = 64;

    private const string Confetti = "victory.confetti";

    [Required] private readonly Button _adButton = null!;
    [Required] private readonly SceneObject _note = null!;
    [Required] private readonly LivingFigure _hero = null!;

    [Inject] private readonly ILevelLootContainer _loot = null!;
    [Inject] private readonly LevelParametersSave _run = null!;
    [Inject] private readonly IAdsService _adverts = null!;
    [Inject] private readonly IUserHeroesProvider _heroes = null!;
    [Inject] private readonly ArtLibrary _art = null!;
    [Inject] private readonly Tweens _tweens = null!;
    [Inject] private readonly StoryEnd _story = null!;

    /// <summary>
    /// Read anew at each use, so Double takes what the containers hold at that moment.
    /// </summary>
    protected override IReadOnlyCollection<IRewardLootInfo> Loot => [.. _loot.WonLoot, .. _run.EarnedChests];

    protected override void OnCreated()
    {
        base.OnCreated();
        _adButton.Clicked += () => _adverts.ShowRewardedVideo(Double, "StageCompleteScreen");
        // The advert is on offer only if one is loaded and there is loot to double. Otherwise this
        // first showing is already the last.
        Offer(multiplier: 1, canDouble: _adverts.IsLoaded && _loot.AllLoot.Count > 0);
        Celebrate();
        ShowVictor();
        if (_story.IsHere) TellEnd();
    }

    /// <summary>
    /// The steps of the jump write to the hero's figure, so they must not go on once the screen is
    /// off.
    /// </summary>
    protected override void OnDisabled() => _tweens.Kill(this);

    /// <summary>The run itself has given it.</summary>
    protected override void OnCollect() => Popups.CloseLast();

    private void Celebrate()
    {
        var confetti = SceneObject.AddChild(Confetti).Add<ParticleLayer>();
        confetti.Fill();
        // Moves the confetti from the end of the children to the ribbon's place among them. The
        // layout must have a child named "ribbon".
        confetti.SceneObject.IndexInParent = SceneObject.FindChild("ribbon")!.IndexInParent;
        confetti.Play(_art.Effect(Confetti));
    }

    private void ShowVictor()
    {
        var victor = _hero.SceneObject;
        victor.IsActive = true;
        _hero.Rig = "hero-preview." + _heroes.ActiveHeroId.CurrentValue;
        // Lift goes from 0 to 64 and back to 0. On landing the figure is 1.12 wide and .86 high,
        // and as share reaches 1 both return to 1.
        _tweens.Start(this).Wait(JumpAfter)
            .Then(JumpSeconds, share => _hero.Lift = JumpHeight * share)
            .Then(JumpSeconds, share => _hero.Lift = JumpHeight * (1 - share), Ease.In)
            .Then(LandSeconds, share => victor.LocalScale = new(1 + .12f * (1 - share), 1 - .14f * (1 - share)));
    }

    private void TellEnd()
    {
        SceneObject.FindChild("title")!.Get<Label>().Show("ui.story.told");
        SceneObject.FindChild("glow")!.Get<Picture>().Tint = Sunrise.Gold;
    }

    private void Double(bool isWatched)
    {
        // An advert that was not watched to its end pays nothing and leaves the offer as it
        // stands.
        if (!isWatched) return;
        Taking.TakeLoot(Loot);
        // Only the shown amount is multiplied here: the run gave the loot once and the line above
        // gave it again. With canDouble false it cannot be claimed a third time.
        Offer(Twice, canDouble: false);
    }

    private void Offer(float multiplier, bool canDouble)
    {
        Show(multiplier, isLast: !canDouble);
        _adButton.SceneObject.IsActive = _note.IsActive = canDouble;
    }
}
