namespace Brevane.Tarnwick.Signals;

internal sealed record OpenShopChestSignal;

/// <summary>The player has taken a currency, in the hub or in a level.</summary>
internal sealed record TakeCurrencySignal;

internal sealed record TakeDailyRewardSignal;

internal sealed record CompleteDailyQuestSignal;

internal sealed record HubPopupClosedSignal;
