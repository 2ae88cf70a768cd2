using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Inventory;

/// <summary>Shows items in their order. A full bag holds hundreds: those that can be seen come at once, the others a few in each frame.</summary>
internal sealed class ItemList : SceneComponent
{
    private const int AtOnce = 32, InFrame = 4;

    private readonly List<GachaSlot> _slots = [];
    private readonly Queue<IInventoryItem> _waiting = [];

    /// <summary>Told of each slot as it comes.</summary>
    public event Action<GachaSlot>? Filled;

    public event Action<GachaSlot>? Clicked;

    public IReadOnlyList<GachaSlot> Slots => _slots;

    public void Show(IEnumerable<IInventoryItem> items)
    {
        SceneObject.Get<Listing>().Clear();
        _slots.Clear();
        _waiting.Clear();
        foreach (var item in items.OrderByDescending(item => item, new InventoryItemComparer())) _waiting.Enqueue(item);
        Add(AtOnce);
    }

    /// <summary>Lets all others come now, since the items are about to change.</summary>
    public void ShowRest() => Add(_waiting.Count);

    public void Remove(GachaSlot slot)
    {
        _slots.Remove(slot);
        slot.SceneObject.IsActive = false;
        slot.SceneObject.Destroy();
    }

    protected override void Update() => Add(InFrame);

    private void Add(int most)
    {
        for (; most > 0 && _waiting.TryDequeue(out var item); most--)
        {
            var slot = SceneObject.CreateSlot(item);
            slot.Button.Clicked += () => Clicked?.Invoke(slot);
            _slots.Add(slot);
            Filled?.Invoke(slot);
        }
    }
}
