using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.HeroGrowth;

internal static class HeroRows
{
    /// <summary>What a hero can do at a level, or at the nearest one that the tables know. None for a hero whom they do not.</summary>
    public static IHeroTestBalanceModel? RowOf(this IGeneralGameEntities content, string heroId, uint level) =>
        content.CharactersModels.Where(row => row.Id == heroId).MinBy(row => Math.Abs(row.Lvl - level));
}
