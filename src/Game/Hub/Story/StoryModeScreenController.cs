/*
 * Draws the act's progress as a scrolling line and picks the mode of the start button to match.
 * Changes of the mission or of the act's completion, and rewards taken here, all end in Refresh,
 * which reads the current state again. Draw first fixes the length of the line, then rebuilds the
 * marks and reward pictures from nothing. Everything on the line gets its place through PlaceOf,
 * so the length has to be set before anything is put there.
 */
using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Analytics;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Data.Models.Missions;
using Brevane.Tarnwick.Data.Models.Tutorials;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Tutorials;
using Brevane.Tarnwick.Ui;
using R3;

namespace Brevane.Tarnwick.Hub;

/// <summary>The way through the act as a line, with a mark at each threshold and the player's own place on it.</summary>
internal sealed class StoryModeScreenController : SceneComponent
{
    private const float LineStart = 28, LineMiddle = 140, LineBeyond = 50, LeastLength = 950;

    /// <summary>Between the two thresholds that lie nearest to each other.</summary>
    private const float RewardStep = 190;

    private const float AboveLine = 34, SmallReward = 68, BigReward = 84;

    [Required] private readonly ScrollArea _contentTransform = null!;
    [Required] private readonly Bar _progressLineTransform = null!;
    [Required] private readonly Element _current = null!;
    [Required] private readonly Label _act = null!;
    [Required] private readonly StartSmMissionButton _startSmMissionButton = null!;

    [Inject] private readonly IStoryModeProgressProvider _progress = null!;
    [Inject] private readonly ActRewards _rewards = null!;
    [Inject] private readonly ILocalizationProvider _texts = null!;
    [Inject] private readonly AnalyticsLogger _records = null!;
    [Inject] private readonly ArtLibrary _art = null!;
    [Inject] private readonly IUserHeroesProvider _heroes = null!;

    /// <summary>
    /// Holds threshold marks and reward pictures alike, so that the next Draw can destroy them all.
    /// </summary>
    private readonly List<SceneObject> _marks = [];

    /// <summary>
    /// Length from the act's first threshold to its last, without the margins or the piece beyond.
    /// PlaceOf depends on it.
    /// </summary>
    private float _length;

    private bool IsActCompleted => _progress.IsActComplectedRx.CurrentValue;

    protected override void OnCreated()
    {
        var face = new HeroFace(_art, _heroes);
        _current.SceneObject.FindChild("hero")!.Get<Artwork>().Painting =
            (quads, frame) => face.Draw(quads, frame.OnCanvas.Centre, frame.OnCanvas.Width, frame.Alpha);
        // The act can become complete while the mission stays the same, so both are watched. The
        // value itself is dropped, as Refresh reads the state anew.
        _progress.CurrentMissionModelRx.CombineLatest(_progress.IsActComplectedRx, (mission, _) => mission).Subscribe(_ => Refresh()).AddTo(this);
    }

    private void Refresh()
    {
        Draw(_progress.CurrentMissionModelRx.CurrentValue);
        // A new act begins without what was earned in this one.
        if (!IsActCompleted) _startSmMissionButton.StartMissionMode();
        else if (_progress.ActProgressRewards.Any(_rewards.IsReady)) _startSmMissionButton.ClaimRewardsMode(TakeAll);
        else _startSmMissionButton.MoveToNextActMode();
    }

    private void Draw(IStoryModeMissionModel? mission)
    {
        if (mission is null) return;
        // With the act done or the story told the line is shown full, whatever the mission's own
        // progress says.
        var reached = IsActCompleted || _progress.IsStoryTold ? _progress.MaxActProgressPoint : mission.Progress;
        var span = Math.Max(1, _progress.MaxActProgressPoint - _progress.StartActProgressPoint);
        // Stretches the line until the smallest step between thresholds spans RewardStep. A span
        // of 100 with a smallest step of 10 gives 190 * 100 / 10 = 1900; with a step of 25 it
        // would be 760, so LeastLength raises it to 950. The lower bound of 1 avoids a division by
        // zero.
        _length = MathF.Max(LeastLength, RewardStep * span / Math.Max(1, _progress.MinActProgressStep));
        var line = _progressLineTransform.Place;
        _progressLineTransform.Place = line with { Width = _length + LineBeyond };
        _contentTransform.Extent = new(LineStart + _length + LineBeyond + LineStart, 0);
        _act.Write($"{_texts.Get("ui.label.act")} {mission.Act}");
        // The bar is longer than the way by LineBeyond, so the share is scaled down to end at the
        // right mark. Halfway along 1900 this is 0.5 * 1900 / 1950, about 0.487, which is 950 of
        // the bar's 1950.
        _progressLineTransform.Value = ShareOf(reached) * _length / (_length + LineBeyond);
        foreach (var mark in _marks) mark.Destroy();
        _marks.Clear();
        // The act's start is no reward threshold, so it is put in front to get a mark of its own.
        foreach (var threshold in _progress.ActProgressRewards.Select(reward => reward.ProgressRequired).Prepend(_progress.StartActProgressPoint))
            AddMark(threshold, isReached: threshold <= reached);
        foreach (var reward in _progress.ActProgressRewards) AddReward(reward);
        // The marks were just created anew, so the player's place is moved behind them in the
        // order of siblings again.
        _current.SceneObject.IndexInParent = int.MaxValue;
        Put(_current, reached);
        // Scrolls so that the player's place lies in the middle of the visible width: at 978 in an
        // area 600 wide, to 678.
        _contentTransform.ScrollTo(new(PlaceOf(reached) - _contentTransform.Place.Width / 2, 0));
    }

    private void AddMark(int threshold, bool isReached)
    {
        var mark = _contentTransform.SceneObject.Create("Pieces/mark");
        mark.Get<Piece>().Set("value", $"{threshold}").SetState("reached", isReached);
        Put(mark.Get<Element>(), threshold);
        _marks.Add(mark);
    }

    private void AddReward(IStoryModeProgressRewardModel reward)
    {
        // Without loot there is no picture, but the threshold keeps the mark that Draw gave it.
        if (_rewards.Find(reward) is not { } loot) return;
        var (isReady, size) = (_rewards.IsReady(reward), reward.IsBigReward ? BigReward : SmallReward);
        var picture = _contentTransform.SceneObject.Create("Pieces/actReward");
        picture.Get<Piece>().Named(loot.NameKey()).Set("icon", _rewards.IconOf(reward)).Set("pin", isReady)
            .SetState("ready", isReady).SetState("claimed", _progress.IsClaimed(reward.Id));
        // Centred over its threshold, with its lower edge at 106 for both sizes: a small one spans
        // 38 to 106, a big one 22 to 106.
        picture.Get<Element>().Place = new(
            PlaceOf(reward.ProgressRequired) - size / 2, LineMiddle - AboveLine - size, size, size);
        picture.Get<Button>().IsInteractable = isReady;
        // The picture is new at each draw, so its tutorial parts have to be added each time too.
        if (isReady) Teach(picture, loot is IModeRewardModel ? TutorialIdConstants.OpenAssignments : TutorialIdConstants.MoveHub1);
        picture.Get<Button>().Clicked += () => Take([reward]);
        _marks.Add(picture);
    }

    private void TakeAll()
    {
        // Counted before Take, because taking rewards can change which of them are ready.
        _records.UseButtonGetAll(_progress.ActProgressRewards.Count(_rewards.IsReady));
        Take(_progress.ActProgressRewards);
    }

    private static void Teach(SceneObject reward, string tutorialId)
    {
        reward.Add(new HubButton { ParticipatingTutorialsIds = [tutorialId] });
        reward.Add(new TutorialAreaView(tutorialId, 1));
    }

    private void Take(IReadOnlyList<IStoryModeProgressRewardModel> rewards)
    {
        // Rewards are taken first, so that Refresh finds the new state for both the pictures and
        // the button.
        _rewards.Take(rewards);
        Refresh();
    }

    /// <summary>
    /// Centres the element on the line and keeps its size.
    /// </summary>
    private void Put(Element element, int progress) =>
        element.Place = Rect.Around(new(PlaceOf(progress), LineMiddle), element.Place.Width, element.Place.Height);

    private float PlaceOf(int progress) => LineStart + _length * ShareOf(progress);

    /// <summary>
    /// 0 at the act's start and 1 at its end: with an act from 100 to 200, progress 150 gives 0.5.
    /// The cast keeps the division from being one of integers, and the bound of 1 covers an act
    /// without any span.
    /// </summary>
    private float ShareOf(int progress) =>
        (progress - _progress.StartActProgressPoint) / (float)Math.Max(1, _progress.MaxActProgressPoint - _progress.StartActProgressPoint);
}
