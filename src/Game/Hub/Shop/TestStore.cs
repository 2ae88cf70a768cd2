using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Shop;

/// <summary>Whether the game was started with its test store.</summary>
internal sealed record StoreSettings(bool HasTestStore);

/// <summary>Where packs are sold for money.</summary>
internal interface IStoreController
{
    bool IsConnected { get; }

    /// <param name="onDone">Told the number of the payment, or none if nothing was paid.</param>
    void Purchase(string productId, Action<string?> onDone);

    /// <summary>The player has what he paid for. Until then the store would offer it to the game again.</summary>
    void Confirm(string productId);
}

/// <summary>Takes no money: it only asks, so that the way to the reward can be tried. Without it nothing is sold.</summary>
internal sealed class TestStore(StoreSettings settings, IPopupSystem popups) : IStoreController
{
    public bool IsConnected => settings.HasTestStore;

    public void Purchase(string productId, Action<string?> onDone)
    {
        var popup = new SimplePopupConfig();
        popup.AddYellowText("ui.shop.test.title", fontSize: 32).AddWhiteText("ui.shop.test.text", fontSize: 32);
        popup.AddAnswers(popups, onYes: () => onDone($"test.{Guid.NewGuid()}"), onNo: () => onDone(null));
        popups.ForceShow(popup);
    }

    public void Confirm(string productId)
    {
    }
}
