/*
 * Shows loot falling from a place and later flying to the hero, while the ledger gives it to the
 * player at the moment of the drop. Drop spreads the items in a fan and keeps them in a list; a
 * cleared room, or safe mode, starts a wait after which Collect sends off the whole list. The end
 * of the level destroys what still lies there. What is seen therefore never decides what the
 * player owns.
 */
using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Sprites;
using R3;

namespace Brevane.Tarnwick.Loot;

internal interface IDroppedLootItemDropSystem
{
    /// <summary>The player has it at once. It lies there until the fight is over, and then flies to the hero.</summary>
    void Drop(IReadOnlyList<IRewardModelLootInfo> loot, Vector2 position);
}

internal sealed class DroppedLootItemDropSystem : IDroppedLootItemDropSystem, IDisposable
{
    private const float SecondsOnFloor = 1.5f, FlightSeconds = .5f, SlowerEach = 1.2f, SlowestFlight = 1.5f;
    private const float AngleBetween = MathF.PI / 10;

    private readonly Scene _scene;
    private readonly ILevelLootContainer _ledger;
    private readonly ICharactersContainer _characters;
    private readonly IHeroSafeModeProvider _safeMode;
    private readonly ILevelGameEntitiesProvider _content;
    private readonly ArtLibrary _art;
    private readonly Tweens _tweens;
    private readonly List<DroppedLootItem> _onFloor = [];
    private readonly CompositeDisposable _life = [];

    public DroppedLootItemDropSystem(
        Scene scene, ILevelLootContainer ledger, ICharactersContainer characters, IHeroSafeModeProvider safeMode,
        ILevelGameEntitiesProvider content, ArtLibrary art, Tweens tweens, SignalBus signals)
    {
        (_scene, _ledger, _characters, _safeMode) = (scene, ledger, characters, safeMode);
        (_content, _art, _tweens) = (content, art, tweens);
        signals.SubscribeRx<BattleRoomClearedSignal>(CollectSoon).AddTo(_life);
        signals.SubscribeRx<EndLevelSignal>(Clear).AddTo(_life);
    }

    public void Drop(IReadOnlyList<IRewardModelLootInfo> loot, Vector2 position)
    {
        if (loot.Count == 0) return;
        _ledger.GiveDroppedLoot(loot);
        // Points from the hero to the drop, so loot jumps away from him. Without a hero the
        // difference is (0, 1), straight up.
        var away = position - (_characters.HeroRx.CurrentValue?.Position ?? position - Vector2.UnitY);
        // Half the fan is taken off first, so that it is centred on that direction: three items go
        // at -18, 0 and +18 degrees from it.
        var angle = MathF.Atan2(away.Y, away.X) - AngleBetween * (loot.Count - 1) / 2;
        foreach (var line in loot)
        {
            var (y, x) = MathF.SinCos(angle);
            Place(line, position, new(x, y));
            angle += AngleBetween;
        }
        // In safe mode the drop itself starts the wait, without a cleared room.
        if (_safeMode.SafeMode.CurrentValue) CollectSoon();
    }

    public void Dispose() => _life.Dispose();

    private void Place(IRewardModelLootInfo line, Vector2 position, Vector2 way)
    {
        var kind = WithoutNumbers(line.Id);
        // Loot without a row for its kind is simply not shown; the ledger has already given it.
        if (_content.GetLevelGameEntities().DroppedLootPrefabMapperModels.FirstOrDefault(row => row.Id == kind) is not { } look) return;
        var item = _scene.Root.CreateAt<DroppedLootItem>(position, DroppedLootItem.Folder + look.PrefabName);
        item.Jump(_art.Sprite(ItemIcons.AddressOf(look.IconPath)), way);
        _onFloor.Add(item);
    }

    /// <summary>
    /// The list is read only when the wait is over, so things dropped in the meantime fly along.
    /// </summary>
    private void CollectSoon() => _tweens.Start(_scene.Root).Wait(SecondsOnFloor).OnEnd(Collect);

    private void Collect()
    {
        // Without a hero the items stay in the list, for a later collection or for Clear.
        if (_characters.HeroRx.CurrentValue is not { } hero) return;
        var seconds = FlightSeconds;
        foreach (var item in _onFloor)
        {
            item.FlyTo(() => hero.Center, seconds);
            // Each flight takes longer than the one before, so the items arrive one by one: .5,
            // .6, .72 seconds and so on, up to 1.5.
            seconds = MathF.Min(seconds * SlowerEach, SlowestFlight);
        }
        // From here on the items destroy themselves on arrival, and Clear must not touch them
        // again.
        _onFloor.Clear();
        _ledger.ShowAcquiredSoftQuantity();
    }

    private void Clear()
    {
        foreach (var item in _onFloor) item.SceneObject.Destroy();
        _onFloor.Clear();
    }

    /// <summary>All levels and ranks of a thing look alike: "id.scroll.1.2" becomes "id.scroll".</summary>
    private static string WithoutNumbers(string id) => id.TrimEnd('.', '0', '1', '2', '3', '4', '5', '6', '7', '8', '9');
}
