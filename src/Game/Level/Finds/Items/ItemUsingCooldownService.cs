using System.Collections;
using Brevane.Engine.Loop;
using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Items;
using R3;

namespace Brevane.Tarnwick.Items;

/// <summary>Knows how long each item still rests after its use, in game time.</summary>
internal interface IItemUsingCooldownService
{
    /// <summary>The seconds left, exactly 0 once the item can be used again. Null for an item that one gets nowhere.</summary>
    ReadOnlyReactiveProperty<float>? TryGetItemCooldown(string itemId);

    void RunCooldown(string itemId);
}

internal sealed class ItemUsingCooldownService(ILevelGameEntitiesProvider content, GameLoop loop) : IItemUsingCooldownService, IDisposable
{
    private readonly Dictionary<string, Cooldown> _cooldowns = content.GetShopGameEntities().ShopItemModels.Select(offer => offer.SaleItem)
        .Concat(content.GetLevelGameEntities().ArtifactModels.OfType<IActivatableArtifact>().Select(artifact => artifact.ItemModel))
        .ToDictionary(item => item.Id, item => new Cooldown(item.Cooldown));

    public ReadOnlyReactiveProperty<float>? TryGetItemCooldown(string itemId) => _cooldowns.GetValueOrDefault(itemId)?.Left;

    public void RunCooldown(string itemId)
    {
        if (!_cooldowns.TryGetValue(itemId, out var cooldown)) return;
        loop.Routines.StopAll(cooldown);
        loop.Routines.Start(Run(cooldown), cooldown);
    }

    public void Dispose()
    {
        foreach (var cooldown in _cooldowns.Values) loop.Routines.StopAll(cooldown);
    }

    private IEnumerator Run(Cooldown cooldown)
    {
        var end = loop.GameTime.Seconds + cooldown.Whole;
        while (end - loop.GameTime.Seconds is > 1e-6 and var left)
        {
            cooldown.Left.Value = (float)left;
            yield return null;
        }
        cooldown.Left.Value = 0;
    }

    private sealed record Cooldown(float Whole)
    {
        public Rx<float> Left { get; } = new(0);
    }
}
