namespace Brevane.Balance;

/// <param name="Health">A share of the standard hero's, as all that follow up to the power attack.</param>
/// <param name="Base">Of an arrow or fireball.</param>
/// <param name="Fire">Of the part that burns.</param>
/// <param name="Special">Of the power attack.</param>
internal sealed record Hero(string Id, string Template, double Health, double Base, double Fire, double Special, double Speed, double Range);

/// <summary>How heroes grow, and what it costs.</summary>
internal static class Heroes
{
    public const int Levels = 50, LevelsPerRank = 10;

    /// <summary>Of the rating from level to level. Health and damage follow its square root.</summary>
    public const double Growth = 1.1;

    /// <summary>Of the standard hero at level 1.</summary>
    public const double Health = 210, Damage = 20;

    /// <summary>
    /// The share of his health that a cleared room gives back. It helps whoever is hurt, and nobody else: so fights are a danger for those who play
    /// well, and others get through.
    /// </summary>
    public const double Recovery = 0.2;

    public static readonly Hero[] All =
    [
        new("player.crossbowman", "Crossbowman", 1.00, 1.0, 0.0, 1.5, 4.9, 7.0),
        new("player.sorceress", "Sorceress", 1.00, 0.84, 0.37, 3.0, 4.8, 6.0),
    ];

    public static double GrowthAt(int level) => Math.Pow(Growth, (level - 1) / 2.0);

    public static int RankOf(int level) => 1 + (level - 1) / LevelsPerRank;

    /// <summary>The price of reaching a level.</summary>
    public static int LevelGold(int level) => Neat(100 * Math.Pow(1.115, level - 2));

    /// <summary>Of the level's rank.</summary>
    public static int LevelExperience(int level) =>
        RankOf(level) == 1 ? 60 + 30 * (level - 1) : 60 + 12 * ((level - 1) % LevelsPerRank) + 20 * (RankOf(level) - 2);

    /// <summary>Asked for at each new rank.</summary>
    public static int LevelScrolls(int level) =>
        level % LevelsPerRank != 1 ? 0 : RankOf(level) switch { 2 => 5, 3 => 10, 4 => 25, _ => 40 };
}
