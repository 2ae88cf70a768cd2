namespace Brevane.Tarnwick.Signals;

public sealed record OpenShopChestSignal;

/// <summary>The player has taken a currency, in the hub or in a level.</summary>
public sealed record TakeCurrencySignal;

public sealed record TakeDailyRewardSignal;

public sealed record CompleteDailyQuestSignal;

public sealed record HubPopupClosedSignal;
