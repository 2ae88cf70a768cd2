using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Cameras;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Props;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Sprites;
using R3;

namespace Brevane.Tarnwick.Loot;

internal interface IDroppedLootItemDropSystem
{
    /// <summary>The player has it at once. It lies there until the fight is over, and then flies to the hero.</summary>
    /// <param name="isTreasure">From a boss: larger, thrown higher and further, towards the hero, and it shines. The camera looks at it until he has it.</param>
    void Drop(IReadOnlyList<IRewardModelLootInfo> loot, Vector2 position, bool isTreasure = false);
}

internal sealed class DroppedLootItemDropSystem : IDroppedLootItemDropSystem, IDisposable
{
    private const float DropDelay = 1.5f, LootItemsDropDegreesStep = 18, MaxTrajectoryDeviation = 2.5f;

    /// <summary>How much of a treasure the camera shows above the floor, and which part of the way to it that goes.</summary>
    private const float TreasureHeight = 1, TreasureInterest = .5f;

    private readonly ILevelContainer _floor;
    private readonly ILevelLootContainer _ledger;
    private readonly ICharactersContainer _characters;
    private readonly IHeroSafeModeProvider _safeMode;
    private readonly DroppedLootPrefabsMapperProvider _looks;
    private readonly LootPlaces _places;
    private readonly ArtLibrary _art;
    private readonly IExceptionHandler _exceptions;
    private readonly Tweens _tweens;
    private readonly IMainCameraService _camera;
    private readonly Random _dice = new(1);   // of its own: what is seen never changes what happens
    private readonly List<DroppedLootItem> _waiting = [], _released = [], _flying = [];
    private readonly CompositeDisposable _life = [];

    public DroppedLootItemDropSystem(
        ILevelContainer floor, ILevelLootContainer ledger, ICharactersContainer characters, IHeroSafeModeProvider safeMode,
        DroppedLootPrefabsMapperProvider looks, LootPlaces places, ArtLibrary art, IExceptionHandler exceptions, Tweens tweens, IMainCameraService camera, SignalBus signals)
    {
        (_floor, _ledger, _characters, _safeMode) = (floor, ledger, characters, safeMode);
        (_looks, _places, _art, _exceptions, _tweens, _camera) = (looks, places, art, exceptions, tweens, camera);
        signals.SubscribeRx<BattleRoomClearedSignal>(() => _tweens.Start(this).Wait(DropDelay).OnEnd(Release)).AddTo(_life);
        signals.SubscribeRx<EndLevelSignal>(Hurry).AddTo(_life);
        signals.SubscribeRx<StartLevelSignal>(Forget).AddTo(_life);
        signals.SubscribeRx<MoveToHubSignal>(Dissolve).AddTo(_life);
    }

    public void Drop(IReadOnlyList<IRewardModelLootInfo> loot, Vector2 position, bool isTreasure = false)
    {
        if (loot.Count == 0) return;
        _ledger.GiveDroppedLoot(loot);
        if (_characters.HeroRx.CurrentValue is not { } hero) return;
        var away = position - hero.Center;
        var thrown = Throw(loot, position, away == Vector2.Zero ? Vector2.UnitY : isTreasure ? -away : away, isTreasure);
        if (isTreasure && thrown.Count > 0) _camera.LeanTowards(new(thrown[thrown.Count / 2].SceneObject, TreasureHeight, TreasureInterest));
        if (away is { X: <= 0, Y: <= 0 }) thrown.Reverse();   // who arrives first depends on the side
        _waiting.AddRange(thrown);
        if (_safeMode.SafeMode.CurrentValue && _waiting.Count == thrown.Count) Release();
    }

    public void Dispose()
    {
        _life.Dispose();
        _tweens.Kill(this);
    }

    /// <summary>They fan out, in any order.</summary>
    private List<DroppedLootItem> Throw(IReadOnlyList<IRewardModelLootInfo> loot, Vector2 position, Vector2 middle, bool isTreasure)
    {
        var (lines, thrown) = (loot.ToArray(), new List<DroppedLootItem>());
        var furniture = _floor.EnvironmentContainer.FindAllBelow<SeeThrough>();
        _dice.Shuffle(lines);
        var angle = float.RadiansToDegrees(MathF.Atan2(middle.Y, middle.X)) - (lines.Length - 1) * LootItemsDropDegreesStep / 2;
        foreach (var line in lines)
        {
            if (LookOf(line.Id) is not { } look) continue;
            var item = _floor.InteractiveObjectsContainer.CreateAt<DroppedLootItem>(position, look.Template);
            var (y, x) = MathF.SinCos(float.DegreesToRadians(angle));
            item.Throw(look.Picture, new(x, y), isTreasure, furniture, _places);
            (item.Landed, item.Arrived) = (TakeOffTogether, () => Arrive(item));
            thrown.Add(item);
            angle += LootItemsDropDegreesStep;
        }
        return thrown;
    }

    private (string Template, Sprite Picture)? LookOf(string loot)
    {
        if (_looks.GetById(loot) is { } row && ItemIcons.AddressOf(row.IconPath) is var icon && _art.HasSprite(icon))
            return (DroppedLootItem.Folder + (row.PrefabName.Length > 0 ? row.PrefabName : DroppedLootItem.BasePrefab), _art.Sprite(icon));
        _exceptions.Handle(new ArgumentNullException(
            "itemIcon",
            $"Невозможно загрузить иконку для лут-предмета! Путь: {PictureFolders.DroppedLoot}/{loot}. " +
            "Лут-предмет заспаунен не будет! Give it a row in DroppedLootPrefabsMapper, with a picture that the art has."));
        return null;
    }

    private void Release()
    {
        _released.AddRange(_waiting);
        _waiting.Clear();
        TakeOffTogether();
    }

    /// <summary>Nothing flies while something else still bounces. All throws together make one row, in which they arrive one by one.</summary>
    private void TakeOffTogether()
    {
        if (_characters.HeroRx.CurrentValue is not { } hero || !_released.TrueForAll(static item => item.HasLanded)) return;
        for (var turn = 0; turn < _released.Count; turn++)
        {
            var (wait, seconds) = FlightPlan.Of(turn);
            _released[turn].FlyTo(() => hero.Center, seconds, bend: (_dice.NextSingle() * 2 - 1) * MaxTrajectoryDeviation, wait);
        }
        _flying.AddRange(_released);
        _released.Clear();
    }

    private void Arrive(DroppedLootItem item)
    {
        _flying.Remove(item);
        if (_flying.Count == 0) _ledger.ShowAcquiredSoftQuantity();
    }

    /// <summary>The floor ends, and what lies on it goes to the hero at once.</summary>
    private void Hurry()
    {
        foreach (var item in _waiting.Concat(_released)) item.EndBounces();
        Release();
    }

    /// <summary>What was still on the way has gone with its floor.</summary>
    private void Forget()
    {
        _released.Clear();
        _flying.Clear();
    }

    private void Dissolve()
    {
        foreach (var item in _waiting.Concat(_released)) item.Dissolve();
        _waiting.Clear();
        _released.Clear();
    }
}
