/*
 * Holds the heroes' ids; the first is a new progress record's default.
 */
namespace Brevane.Tarnwick.Data.Models;

public static class HeroIdProvider
{
    public const string CrossbowmanBram = "player.crossbowman", Selma = "player.sorceress";
}
