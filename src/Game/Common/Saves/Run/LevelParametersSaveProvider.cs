/*
 * Stands between the game and the LevelParametersSave record: reads and writes go straight to the
 * record, and no second copy of the plain settings is held. Five settings also feed a stream,
 * which their setters push to and OnSaveLoaded brings up to date after a load. A write to the
 * record that goes past this class does not reach the streams. Nothing here asks for a save, so
 * whoever changes a setting has to see to that.
 */
using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Saves.Records;
using R3;

namespace Brevane.Tarnwick.Saves.Run;

/// <summary>Where the run is, how it stands, and what its present floor has.</summary>
internal interface ILevelParametersSaveProvider
{
    bool IsOnLevel { get; set; }

    /// <summary>The rooms of the present floor.</summary>
    List<PlacedRoom> Rooms { get; }

    int LevelGenerationSeed { get; set; }

    /// <summary>Places that the quest needed when the floor was first built. Null in saves of older versions.</summary>
    int? QuestPoints { get; set; }

    /// <summary>Set when the player has said that the run begins or goes on, cleared once the level has it.</summary>
    bool IsOnLevelConfirmed { get; set; }

    /// <summary>
    /// LevelSaveManager sets it together with IsOnLevelConfirmed: true when an interrupted run goes
    /// on, false when a new one begins.
    /// </summary>
    bool IsLevelRestored { get; set; }

    bool IsLevelCompleted { get; set; }

    /// <summary>From the chests of this run.</summary>
    uint ChestGold { get; set; }

    EndSegmentWay EndSegmentWay { get; set; }

    /// <summary>However the hero leaves now, he has won.</summary>
    bool IsWon { get; set; }

    bool IsLevelCleared { get; set; }

    string? CurrentSegmentId { get; set; }

    string? CurrentEnvironmentId { get; set; }

    int CurrentSegmentIndex { get; set; }

    int CurrentLevelIndex { get; set; }

    IEnumerable<InteractiveObject> LootBoxes { get; }

    ReadOnlyReactiveProperty<bool> IsLevelClearedRx { get; }

    ReadOnlyReactiveProperty<string?> CurrentSegmentIdRx { get; }

    ReadOnlyReactiveProperty<int> CurrentSegmentIndexRx { get; }

    ReadOnlyReactiveProperty<int> CurrentLevelIndexRx { get; }

    ReadOnlyReactiveProperty<bool> IsAlreadyGetShopItemRx { get; }

    void AddLootBox(string id, Vector3 lootBoxPosition);

    /// <summary>What is known of the thing that stands there.</summary>
    InteractiveObject? FindLootBox(Vector2 position);

    List<string> ShopItemsIds { get; }

    List<string> SelectedEnemiesPools { get; }

    bool IsAlreadyGetShopItem { get; set; }
}

/// <summary>Its streams tell of every setting, also of the same value again.</summary>
internal sealed class LevelParametersSaveProvider(LevelParametersSave save)
    : ILevelParametersSaveProvider, ISaveProvider, ISavePostLoadHandler
{
    /// <summary>
    /// The streams start with false, null and 0, whatever the record holds. Who subscribes before
    /// OnSaveLoaded gets these first and the saved values afterwards.
    /// </summary>
    private readonly Rx<bool> _isLevelCleared = new(false), _isAlreadyGetShopItem = new(false);
    private readonly Rx<string?> _currentSegmentId = new(null);
    private readonly Rx<int> _currentSegmentIndex = new(0), _currentLevelIndex = new(0);

    public ReadOnlyReactiveProperty<bool> IsLevelClearedRx => _isLevelCleared;

    public ReadOnlyReactiveProperty<string?> CurrentSegmentIdRx => _currentSegmentId;

    public ReadOnlyReactiveProperty<int> CurrentSegmentIndexRx => _currentSegmentIndex;

    public ReadOnlyReactiveProperty<int> CurrentLevelIndexRx => _currentLevelIndex;

    public ReadOnlyReactiveProperty<bool> IsAlreadyGetShopItemRx => _isAlreadyGetShopItem;

    public IEnumerable<InteractiveObject> LootBoxes => save.LootBoxes;

    /// <summary>
    /// This is the list of the record itself, so adding or clearing changes what is saved next, and
    /// no stream tells of it. It is asked of the record at each call because a load can put another
    /// list there; do not keep it across a load.
    /// </summary>
    public List<PlacedRoom> Rooms => save.Rooms;

    public List<string> ShopItemsIds => save.ShopItemsIds;

    public List<string> SelectedEnemiesPools => save.SelectedEnemiesPools;

    public bool IsOnLevel { get => save.IsOnLevel; set => save.IsOnLevel = value; }

    public int LevelGenerationSeed { get => save.LevelGenerationSeed; set => save.LevelGenerationSeed = value; }

    public int? QuestPoints { get => save.QuestPoints; set => save.QuestPoints = value; }

    public bool IsOnLevelConfirmed { get => save.IsOnLevelConfirmed; set => save.IsOnLevelConfirmed = value; }

    public bool IsLevelRestored { get => save.IsLevelRestored; set => save.IsLevelRestored = value; }

    public uint ChestGold { get => save.ChestGold; set => save.ChestGold = value; }

    public bool IsLevelCompleted { get => save.IsLevelCompleted; set => save.IsLevelCompleted = value; }

    public EndSegmentWay EndSegmentWay { get => save.EndSegmentWay; set => save.EndSegmentWay = value; }

    public bool IsWon { get => save.IsWon; set => save.IsWon = value; }

    public string? CurrentEnvironmentId { get => save.CurrentEnvironmentId; set => save.CurrentEnvironmentId = value; }

    /// <summary>
    /// The record is written first and the same value is pushed after it, so a subscriber that
    /// reads the property back already finds the new value. The other setters with a stream keep
    /// this order too.
    /// </summary>
    public bool IsLevelCleared { get => save.IsLevelCleared; set => _isLevelCleared.OnNext(save.IsLevelCleared = value); }

    public string? CurrentSegmentId { get => save.CurrentSegmentId; set => _currentSegmentId.OnNext(save.CurrentSegmentId = value); }

    public int CurrentSegmentIndex { get => save.CurrentSegmentIndex; set => _currentSegmentIndex.OnNext(save.CurrentSegmentIndex = value); }

    public int CurrentLevelIndex { get => save.CurrentLevelIndex; set => _currentLevelIndex.OnNext(save.CurrentLevelIndex = value); }

    public bool IsAlreadyGetShopItem { get => save.IsAlreadyGetShopItem; set => _isAlreadyGetShopItem.OnNext(save.IsAlreadyGetShopItem = value); }

    /// <summary>
    /// Each call adds an entry, without a look for one at the same place. Of two boxes with equal X
    /// and Y both are saved, but FindLootBox returns the one added first.
    /// </summary>
    public void AddLootBox(string id, Vector3 lootBoxPosition) =>
        save.LootBoxes.Add(new()
        {
            Id = id,
            IsActive = true,
            PositionX = lootBoxPosition.X,
            PositionY = lootBoxPosition.Y,
            PositionZ = lootBoxPosition.Z,
        });

    /// <summary>
    /// X and Y must match exactly, without tolerance, and Z plays no part. A box added at (3, 4, 1)
    /// is found with (3, 4) but not with (3.5, 4). The result is null if nothing matches; otherwise
    /// it is the entry of the record, so a change to it is saved.
    /// </summary>
    public InteractiveObject? FindLootBox(Vector2 position) =>
        save.LootBoxes.Find(box => box.PositionX == position.X && box.PositionY == position.Y);

    /// <summary>
    /// The argument says whether a stored save was found. It makes no difference here: without one
    /// the record is new, and the streams get its starting values.
    /// </summary>
    public void OnSaveLoaded(bool success)
    {
        _isLevelCleared.OnNext(save.IsLevelCleared);
        _currentSegmentId.OnNext(save.CurrentSegmentId);
        // The record is complete by now, but the streams change one by one. If segment index 2 and
        // level index 3 are loaded first, a subscriber to the level index hears 3 while
        // CurrentSegmentIndexRx still has 0. The properties of this class already give both.
        _currentLevelIndex.OnNext(save.CurrentLevelIndex);
        _currentSegmentIndex.OnNext(save.CurrentSegmentIndex);
        _isAlreadyGetShopItem.OnNext(save.IsAlreadyGetShopItem);
    }
}
