namespace Brevane.Tarnwick.Notifications;

/// <param name="Id">Of the reminder that has led the player into the game, if one has.</param>
internal sealed record OpenedByReminder(string? Id);
