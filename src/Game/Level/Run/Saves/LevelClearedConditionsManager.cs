namespace Brevane.Tarnwick.Saves.Run;

/// <summary>For what is to be kept once a floor is cleared. So far that is nothing.</summary>
internal sealed class LevelClearedConditionsManager;
