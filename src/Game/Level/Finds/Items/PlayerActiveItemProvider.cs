using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using R3;

namespace Brevane.Tarnwick.Items;

/// <summary>The one item that the hero carries to use in a run.</summary>
internal interface IPlayerActiveItemProvider
{
    /// <summary>Null while the slot is empty. Told of each change, also when only the quantity is another.</summary>
    ReadOnlyReactiveProperty<ItemInfo?> ActiveSlotItemRx { get; }

    /// <summary>More of the same adds up; anything else takes the place of what was there.</summary>
    void ChangeActiveItem(ItemInfo? item);

    /// <summary>Takes one away, if it is this item that the hero carries.</summary>
    void DecreaseItem(string itemId);
}

/// <param name="content">Missing in the hub, where nobody uses items.</param>
internal sealed class PlayerActiveItemProvider(PlayerItemsLevelSave save, ILevelGameEntitiesProvider? content = null)
    : IPlayerActiveItemProvider, ISaveProvider, ISavePostLoadHandler, IDisposable
{
    private readonly Rx<ItemInfo?> _item = new(null);

    public ReadOnlyReactiveProperty<ItemInfo?> ActiveSlotItemRx => _item;

    public void ChangeActiveItem(ItemInfo? item)
    {
        if (item is not null && save.ActiveSlotItem is { } carried && carried.Id == item.Id) carried.Quantity += item.Quantity;
        else save.ActiveSlotItem = item;
        Tell();
    }

    public void DecreaseItem(string itemId)
    {
        if (save.ActiveSlotItem is not { } item || item.Id != itemId) return;
        if (item.Quantity > 0) item.Quantity--;
        if (item.Quantity == 0) save.ActiveSlotItem = null;
        Tell();
    }

    public void OnSaveLoaded(bool success)
    {
        if (save.ActiveSlotItem is { } item && (item is { Id: null or "" } or { Quantity: 0 } || !HasSkill(item))) save.ActiveSlotItem = null;
        Tell();
    }

    public void Dispose() => _item.Dispose();

    /// <summary>An item of another version may have none any more. It would only lie in the way.</summary>
    private bool HasSkill(ItemInfo item) => content?.GetLevelGameEntities().SkillModels.Any(skill => skill.Id == item.SkillId) ?? true;

    private void Tell() => _item.OnNext(save.ActiveSlotItem);
}
