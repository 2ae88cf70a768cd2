/*
 * Keeps the player's lasting statistics in PlayerStatisticSave: how far segments and levels are
 * open, the passes, and the environment level. TryCompleteSegment books a won run and pays
 * experience for the battle rooms counted in the run's own record, so it must be called while that
 * record still holds them. Both Try methods answer whether progress moved or was confirmed, and
 * change no frontier for older segments.
 */
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;

namespace Brevane.Tarnwick.Progress;

/// <summary>How far the player has come in all runs.</summary>
internal interface IStatisticProvider
{
    int MaxOpenedSegmentIndex { get; }

    int MaxClearedLevelIndexOnOpenedSegment { get; }

    int EnvironmentLvl { get; }

    int DungeonPasses { get; }

    /// <returns>Whether the next segment is open now.</returns>
    bool TryCompleteSegment(int segmentIndex, string? segmentId);

    bool TryCompleteLevel(int segmentIndex, int levelIndex);

    int SegmentPassesNumber(string segmentId);

    /// <summary>The hub stays closed until the first run is won.</summary>
    bool IsFirstTutorSegment { get; }
}

internal sealed class StatisticProvider(
    PlayerStatisticSave save, DungeonSegmentStatisticsSave run, IGeneralGameEntitiesProvider entities) : IStatisticProvider, ISaveProvider
{
    public int MaxOpenedSegmentIndex => save.MaxOpenedSegmentIndex;

    public int MaxClearedLevelIndexOnOpenedSegment => save.MaxClearedLevelIndexOnOpenedSegment;

    public int EnvironmentLvl => save.EnvironmentsLvl;

    public int DungeonPasses => save.DungeonPasses;

    public bool IsFirstTutorSegment => !save.IsHubOpen;

    public bool TryCompleteSegment(int segmentIndex, string? segmentId)
    {
        if (!string.IsNullOrEmpty(segmentId)) save.SegmentStatistics[segmentId] = SegmentPassesNumber(segmentId) + 1;
        // A level below 0 means that no run was won yet: the first win only lifts it to 0 and pays
        // no experience.
        if (save.EnvironmentsLvl < 0) save.EnvironmentsLvl = 0;
        else AddDungeonExp(run.CompletedBattleRooms);
        save.DungeonPasses++;
        if (segmentIndex < save.MaxOpenedSegmentIndex) return false;
        // Winning segment 3 while 3 is the highest open one opens 4, and -1 says that no level of
        // it is cleared.
        save.MaxOpenedSegmentIndex = segmentIndex + 1;
        save.MaxClearedLevelIndexOnOpenedSegment = -1;
        return true;
    }

    public bool TryCompleteLevel(int segmentIndex, int levelIndex)
    {
        if (segmentIndex < save.MaxOpenedSegmentIndex || levelIndex < save.MaxClearedLevelIndexOnOpenedSegment) return false;
        save.MaxClearedLevelIndexOnOpenedSegment = levelIndex;
        return true;
    }

    public int SegmentPassesNumber(string segmentId) => save.SegmentStatistics.GetValueOrDefault(segmentId);

    /// <summary>One level at most, however much is left over.</summary>
    private void AddDungeonExp(int battleRooms)
    {
        var levels = entities.GetGeneralsGameEntities().LevelProgressionModels;
        // Without a row for the next level the top is reached, and no more experience is gathered.
        if (levels.FirstOrDefault(level => level.Lvl == save.EnvironmentsLvl + 1) is not { } next) return;
        save.CurrentDungeonExp += battleRooms;
        if (save.CurrentDungeonExp < next.Exp) return;
        // With 8 points, 5 rooms and a price of 10, the level rises and 3 points stay for the next
        // win.
        save.CurrentDungeonExp -= next.Exp;
        save.EnvironmentsLvl++;
    }
}
