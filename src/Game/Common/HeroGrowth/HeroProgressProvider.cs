using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Data.Models;
using R3;

namespace Brevane.Tarnwick.HeroGrowth;

/// <summary>How far one hero has come.</summary>
internal sealed class HeroProgressProvider(HeroProgressSaveRecord record)
{
    private readonly Rx<uint> _level = new(record.Level);

    public event Action<HeroProgressSaveRecord>? ProgressChanged;

    public string HeroId => record.HeroId;

    public int Rank => record.Rank;

    /// <summary>The player has the hero.</summary>
    public bool IsOpen => record.IsOpen;

    public ReadOnlyReactiveProperty<uint> LevelRx => _level;

    /// <param name="rank">What the new level raises the rank to. A hero of a higher one keeps it.</param>
    public void LevelUp(int rank)
    {
        (record.Level, record.Rank) = (record.Level + 1, Math.Max(record.Rank, rank));
        _level.Value = record.Level;
        ProgressChanged?.Invoke(record);
    }

    public void UnlockHero()
    {
        record.IsOpen = true;
        ProgressChanged?.Invoke(record);
    }
}
