using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Sprites;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Hub;

/// <summary>Offers assignments, tells all about the chosen one, and lets the hero set out on it.</summary>
[Screen("16-assignments")]
internal sealed class AssignmentsPage(
    IDungeonMissionsProvider missions, IDungeonMissionLootService loot, SetOutService setOut, IStoryModeProgressProvider story,
    IHubEntitiesProvider entities, ILocalizationProvider texts, ArtLibrary art) : Page
{
    private const string Icons = PictureFolders.Missions + "/", Places = PictureFolders.Places + "/",
        AnyScroll = "Assets/AddressedResources/Sprites/Items/Consumable/Scrolls/ScrollsPlaceholder.png", StartSound = "ClickStart";

    [Required] private readonly Artwork _background = null!, _environmentImage = null!;
    [Required] private readonly Listing _dungeonMissionsList = null!, _rewardContainer = null!;
    [Required] private readonly SceneObject _dungeonMissionDescription = null!;
    [Required] private readonly Picture _missionIcon = null!;
    [Required] private readonly Label _missionTitle = null!, _duration = null!, _longDescription = null!, _goal = null!;
    [Required] private readonly Button _startButton = null!;

    private readonly Dictionary<DungeonMissionInfo, Piece> _entries = [];
    private DungeonMissionInfo? _selected;

    public override string TutorialName => "QuestModeScreen";

    protected override void OnCreated()
    {
        if (entities.GetHubGameEntities().BackgroundOf(story.CurrentAct) is { } place)
            _background.Backdrop = art.Sprite("scenes/" + Path.GetFileNameWithoutExtension(place.AssignmentSpriteName));
        _startButton.SceneObject.Get<PlayClickSound>().ClickSoundEventName = StartSound;
        _startButton.Clicked += () => setOut.SetOut(_selected!);
    }

    public override void Refresh()
    {
        _dungeonMissionsList.Clear();
        _entries.Clear();
        foreach (var mission in missions.DungeonMissions.Where(missions.IsPlayable))
        {
            var entry = _entries[mission] = _dungeonMissionsList.Add();
            entry.Set("text", mission.Id + ".title").Set("short", mission.Id + ".description.short").Set("length", LengthOf(mission))
                .Set("icon", Icons + mission.Model!.IconName);
            entry.SceneObject.Get<Button>().Clicked += () => Select(mission);
        }
        _dungeonMissionDescription.IsActive = _entries.Count > 0;
        if (_entries.Count > 0) Select(_selected is { } last && _entries.ContainsKey(last) ? last : _entries.Keys.First());
    }

    private static string LengthOf(DungeonMissionInfo mission) => $"id.{mission.SegmentSpawnModel!.Duration}".ToLowerInvariant();

    private void Select(DungeonMissionInfo mission)
    {
        _selected = mission;
        foreach (var (other, entry) in _entries) entry.SetState("selected", other == mission);
        _environmentImage.Backdrop = art.Sprite(Places + mission.EnvironmentModel!.PreviewArt);
        _missionIcon.Sprite = art.Sprite(Icons + mission.Model!.IconName);
        _missionTitle.Show(mission.Id + ".title");
        _duration.Show(LengthOf(mission));
        var goal = mission.QuestInfo!.CurrentGoal!;
        _longDescription.Write(goal.FillDescription(texts.Get(mission.Id + ".description.long"), texts));
        _goal.Write($"{goal.FillDescription(texts.Get(goal.Id + ".description"), texts)} <color=#F6E19C>{(mission.FloorsToClear is { } floors ? $"0 / {floors}" : goal.ProgressText())}</color>");
        ShowReward(loot.GetDungeonMissionReward(mission));
    }

    /// <summary>Which scrolls they are is drawn anew as the run begins, so one stands for all.</summary>
    private void ShowReward(IReadOnlyList<IRewardModelLootInfo> reward)
    {
        _rewardContainer.Clear();
        foreach (var line in reward)
            if (line.LootRewardModel is ICurrencyModel currency)
                Add(line, $"{PictureFolders.Currencies}/{currency.CurrencyType}", "empty", $"{line.Quantity}");
            else if (line.LootRewardModel is IConsumableRewardModel { ConsumableItemModel: { Type: not ConsumableType.ItemScroll } item })
                Add(line, ItemIcons.AddressOf(item.Icon), Qualities.Of(item.Rank).Key, $"×{line.Quantity}");
        if (reward.Any(line => line.LootRewardModel is IConsumableRewardModel)) _rewardContainer.Add().Named("ui.label.scrolls").Set("icon", AnyScroll);
    }

    private void Add(IRewardModelLootInfo line, string icon, string quality, string amount) =>
        _rewardContainer.Add().Named(line.LootRewardModel.NameKey()).Set("icon", icon).Set("quality", quality).Set("amount", amount);
}
