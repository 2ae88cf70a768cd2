/*
 * Stores two numbers per enemy class in the save: its step, and how many full rounds through the
 * steps are done. EnemyPartySelectService reads both to choose enemies and their level, and moves
 * them on when an act ends. With 5 steps, step 4 plus 3 makes 7, stored as step 2 and one more
 * round.
 */
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;

namespace Brevane.Tarnwick.Progress;

/// <summary>How strong the enemies have become, class by class, from act to act.</summary>
internal interface IActParametersProvider
{
    void SetStrengthIndexForClass(EnemyClass enemyClass, int newIndex);

    int GetStrengthIndexForClass(EnemyClass enemyClass);

    void SetCycleIndexForClass(EnemyClass enemyClass, int newLvl);

    int GetCycleIndexForClass(EnemyClass enemyClass);
}

internal sealed class ActParametersProvider(ActParametersSave save) : IActParametersProvider, ISaveProvider
{
    public void SetStrengthIndexForClass(EnemyClass enemyClass, int newIndex) => save.LastStrengthIndex[enemyClass] = newIndex;

    /// <summary>
    /// A class that was never stored reads as 0.
    /// </summary>
    public int GetStrengthIndexForClass(EnemyClass enemyClass) => save.LastStrengthIndex.GetValueOrDefault(enemyClass);

    public void SetCycleIndexForClass(EnemyClass enemyClass, int newLvl) => save.TotalCycleIndex[enemyClass] = newLvl;

    public int GetCycleIndexForClass(EnemyClass enemyClass) => save.TotalCycleIndex.GetValueOrDefault(enemyClass);
}
