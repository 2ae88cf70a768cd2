using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Saves.Records;

namespace Brevane.Tarnwick.HeroGrowth;

internal static class HeroRows
{
    /// <summary>What a hero can do at its level, or at the nearest one that the tables know.</summary>
    public static IHeroTestBalanceModel RowOf(this IGeneralGameEntities content, HeroProgressSaveRecord hero) =>
        content.CharactersModels.Where(row => row.Id == hero.HeroId).MinBy(row => Math.Abs(row.Lvl - hero.Level))!;
}
