using System.Numerics;
using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Artifacts;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Interactions;
using Brevane.Tarnwick.ItemShops;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.LootBoxes;
using Brevane.Tarnwick.MiniMaps;
using Brevane.Tarnwick.Ui.Popups;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Play;

/// <summary>Knows what is worth leaving the way for: chests, artifacts, and what the merchant sells. A wish that cannot be met is dropped.</summary>
/// <param name="beside">Whether he also goes into rooms beside the way, or only takes what lies on it.</param>
internal sealed class Detours(GameHost game, bool beside = true)
{
    /// <summary>Seconds in one room for one wish.</summary>
    private const double Patience = 10;

    private readonly HashSet<SceneObject> _settled = [];
    private Wish? _wish;
    private bool _hasReached;
    private int _room;
    private double _since;

    public Pocket Pocket { get; } = new(game);

    public int Chests { get; private set; }

    public int Artifacts { get; private set; }

    public int Purchases { get; private set; }

    public int Dropped { get; private set; }

    public int Questions { get; private set; }

    /// <summary>When a wish was last met or dropped, in real time.</summary>
    public double LastSettled { get; private set; }

    private double Now => game.Scene.Loop.RealTime.Seconds;

    /// <summary>Where he has to stand for what he would like next. Null when nothing is worth the way.</summary>
    public Vector2? NextPlace(IHeroController hero)
    {
        if (hero.CurrentRoomInstanceId != _room) (_room, _since) = (hero.CurrentRoomInstanceId, Now);
        if (_wish is { } wish && (wish.Thing.IsDestroyed || _hasReached || wish.IsMet() || Now - _since > Patience)) Settle(wish);
        if (_wish is null) Choose(hero.Position);
        return _wish?.Thing.Position - Vector2.UnitY;
    }

    /// <summary>Whether he stands at it, and one press is enough.</summary>
    public bool Reaches() =>
        _hasReached = _wish is { } wish && Get<ICurrentInteractiveObjectContainer>().CurrentRx.CurrentValue?.SceneObject.Parent == wish.Thing;

    /// <summary>His answer when the game asks whether he leaves behind what he carries. Null when it asks nothing.</summary>
    public Button? Answer()
    {
        if (!_hasReached || game.Scene.Root.FindAllBelow<ButtonPopupComponent>() is not [var no, var yes]) return null;
        Questions++;
        return (Pocket.CanSpare ? yes : no).Button;
    }

    public string Describe() =>
        $"{Artifacts} artifacts, {Chests} chests, {Purchases} purchases, {Questions} questions answered, {Dropped} wishes dropped, used " +
        string.Join(", ", Pocket.Used.CountBy(item => item).Select(item => $"{item.Value} {item.Key}"));

    private void Settle(Wish wish)
    {
        if (!wish.Thing.IsDestroyed && wish.IsMet()) wish.Count();
        else Dropped++;
        _settled.Add(wish.Thing);
        (_wish, _hasReached, LastSettled) = (null, false, Now);
    }

    private void Choose(Vector2 place)
    {
        _wish = Wishes().Where(wish => !_settled.Contains(wish.Thing) && IsOnMap(wish.Thing.Position)).MinBy(wish => Vector2.Distance(wish.Thing.Position, place));
        _since = Now;
    }

    private IEnumerable<Wish> Wishes()
    {
        foreach (var chest in game.Scene.Root.FindAllBelow<LevelLootBox>())
            if (!chest.IsOpen) yield return new(chest.SceneObject, () => chest.IsOpen, () => Chests++);
        foreach (var stand in game.Scene.Root.FindAllBelow<ArtifactStand>())
            if (stand.Artifact is { } artifact) yield return new(stand.SceneObject, () => stand.Artifact != artifact, () => Artifacts++);
        foreach (var podium in game.Scene.Root.FindAllBelow<ShopPodium>())
            if (podium.SceneObject.FindBelow<InteractionArea>() is { } goods && goods.Subject == Pocket.Wish && CanPay(goods.Subject))
                yield return new(podium.SceneObject, () => goods.IsDestroyed, () => Purchases++);
    }

    private bool CanPay(string item)
    {
        var offers = Get<ILevelGameEntitiesProvider>().GetShopGameEntities().ShopItemModels;
        return offers.First(offer => offer.SaleItem.Id == item).Price.Quantity <= Get<ISoftMoneyProvider>().Quantity;
    }

    /// <summary>Whether he has been there, or the map says that something waits.</summary>
    private bool IsOnMap(Vector2 place) => Get<MiniMapController>().Cells.Any(cell => (cell.IsVisited || (beside && cell.IsKnown && Promises(cell.Type))) && IsIn(cell.RoomId, place));

    private static bool Promises(RoomType type) => type is RoomType.Lootbox or RoomType.Artifact or RoomType.ItemShop;

    private bool IsIn(int roomId, Vector2 place) =>
        Get<IFloorSpawnContainer>().FindRoom(roomId) is { } room && new Rect(room.SpawnPosition.X, room.SpawnPosition.Y, room.RoomSize.X, room.RoomSize.Y).Contains(place);

    private T Get<T>() => game.Get<T>();

    private sealed record Wish(SceneObject Thing, Func<bool> IsMet, Action Count);
}
