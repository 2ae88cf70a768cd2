namespace Brevane.Balance;

/// <summary>A row of the table below.</summary>
internal sealed record Enemy(
    string Kind, string Class, int[] Steps, string Where, double Health, double Damage, string? Element, double Speed, string Mode, string Ammo,
    string? Brain, double Reach, int[] Shots, int ShotPause)
{
    public string Id => "enemy." + Kind;

    public bool IsMetIn(string place) => Where == "any" || Where == place;
}

/// <summary>Who fights against heroes, and how strong they are.</summary>
internal static class Enemies
{
    /// <summary>An enemy met at strength step s has level s + 1.</summary>
    public const int Levels = 22;

    /// <summary>The others are met by heroes who go on after the last mission.</summary>
    private const int StoryLevels = 14;

    /// <summary>Of a rat at level 1.</summary>
    private const double Health = 54;

    /// <summary>What each further level makes of it.</summary>
    public const double HealthGrowth = 1.24;

    /// <summary>From level 2 on they meet heroes with a weapon.</summary>
    private const double AgainstWeapons = 1.12;

    private const double Damage = 34;

    /// <summary>How much more health than damage a rat has at level 1.</summary>
    public const double HealthOverDamage = Health / Damage;

    // Steps: where in the campaign the kind appears (act 1: steps 0-4, act 2: 3-7, act 3: 6-10, last act: 9-13).
    // Health and damage: times a rat of the same step. Element: half of the damage, and a resistance of 40 %.
    // Brain: how the state machine moves it, its attack distance, and its shots with the milliseconds between them; "-" for kinds with a behaviour
    // of their own.
    public static readonly Enemy[] All = TextTable.Read("""
        id                             class         steps where  health damage element speed mode         ammo               brain reach shots
        imp.up.miniboss                MiniBoss      1     any    5      0.9    Fire    4.0   Single       FireAmmo           -     0     -
        dog.miniboss                   MiniBoss      5     any    6      1.1    -       3.2   Single       InvisibleAmmo      -     0     -
        skeleton.stormtrooper.miniboss MiniBoss      3     any    7      1.2    -       2.8   Single       InvisibleAmmo      -     0     -
        cultist.mage.miniboss          MiniBoss      2     any    5      0.8    Fire    2.0   Single       FireAmmo           -     0     -
        golem.miniboss                 MiniBoss      0     any    8      1.2    Heavy   2.0   Single       GolemStoneAmmo     -     0     -
        golem.red.miniboss             MiniBoss      4     any    8      0.8    Fire    2.0   Radial       GolemRedSphereAmmo -     0     -
        rat                            Usual         0-1   any    1.0    1.0    -       4.0   Single       InvisibleAmmo      bite  1.4   -
        alpha.rat                      Usual         2-6   garden 1.1    1.0    -       4.3   Single       InvisibleAmmo      bite  1.7   -
        shaggy.rat                     Usual         2-4   castle 1.1    1.1    -       4.0   Single       InvisibleAmmo      bite  1.7   -
        shaggy.rat.warrior             Usual         4-9   any    1.2    1.2    -       4.0   Single       InvisibleAmmo      bite  1.7   -
        rat.tutorial                   Tutorial      0     any    0.8    0.51   -       2.8   Single       InvisibleAmmo      bite  1.4   -
        shaggy.rat.tutorial            Tutorial      1     any    0.8    0.51   -       2.8   Single       InvisibleAmmo      bite  1.7   -
        shaggy.rat.warrior.tutorial    Tutorial      2     any    0.8    0.51   -       2.8   Single       InvisibleAmmo      bite  1.7   -
        slime                          Tank          0-4   any    1.8    1.1    Acid    3.5   Single       InvisibleAmmo      bite  1.4   -
        slime.red                      Tank          4-6   any    1.9    1.2    Acid    3.6   Single       InvisibleAmmo      bite  1.4   -
        slime.boss.red                 SlimeRedBoss  0     any    34     0.85   Acid    3.1   Single       InvisibleAmmo      bite  1.7   -
        slimesmall                     Charger       0-4   any    0.7    0.8    Acid    2.8   Single       InvisibleAmmo      leap  4     -
        slime.big                      SlimeBig      0     any    7      1.3    Acid    2.8   Single       InvisibleAmmo      leap  5     -
        slime.small.red                Charger       3-6   castle 0.8    0.9    Acid    2.9   Single       InvisibleAmmo      leap  4     -
        slime.big.red                  SlimeBigRed   0     any    7      0.9    Acid    2.9   Single       InvisibleAmmo      leap  5     -
        dog                            Charger       3-9   garden 1.0    1.4    -       4.1   Single       InvisibleAmmo      -     0     -
        cultist.assassin               Usual         7-13  any    1.0    1.1    -       3.2   Single       InvisibleAmmo      -     0     -
        cultist                        Caster        5-9   any    1.0    0.22   Fire    2.0   CastToTarget FireCastAmmo       -     0     -
        cultist.healer                 Caster        4-9   any    0.6    0.4    Fire    2.0   Single       HealerFireAmmo     -     0     -
        cultist.mage                   Caster        0-5   any    0.8    0.75   Fire    2.0   Single       FireAmmo           shoot 8     1
        cultist.high.mage              Caster        6-9   any    0.9    0.38   Fire    2.0   RandomAmount FireAmmo           shoot 8     2-3
        cultist.elder.mage             Caster        8-11  any    0.9    0.27   Fire    2.1   RandomAmount FireAmmo           shoot 8     3-5
        cultist.avatar                 Caster        9-13  any    1.0    0.38   Fire    2.2   ConsecutiveN FireAmmo           shoot 9     3-5/220
        cultist.boss.avatar            AvatarBoss    0     any    32     0.12   Fire    2.4   ConsecutiveN FireAmmo           shoot 9     5-8/200
        imp                            Charger       5-9   castle 0.9    0.7    Fire    4.0   Single       FireAmmo           dash  5     -
        imp.black                      Charger       8-11  any    1.0    0.58   -       4.0   None         FireAmmo           dash  5     -
        imp.black.boss                 BlackImpBoss  0     any    36     0.21   -       4.2   None         FireAmmo           dash  8     -
        imp.up                         Ranger        0-8   any    0.8    0.75   Fire    3.0   Single       FireAmmo           shoot 7     1
        imp.sublime                    Ranger        7-13  any    0.9    0.6    Fire    3.2   Single       FireAmmo           shoot 7     1
        skeleton                       Usual         4-6   garden 1.1    1.1    -       3.8   Simple       SkeletonAoeAmmo    blade 1.8   -
        skeleton.warrior               Usual         6-8   any    1.1    1.07   -       3.8   Simple       SkeletonAoeAmmo    blade 2.0   -
        skeleton.ancient.warrior       Usual         8-10  any    1.2    1.07   -       3.8   Simple       SkeletonAoeAmmo    blade 2.0   -
        skeleton.titan                 Usual         10-12 any    1.2    1.03   -       3.8   Simple       SkeletonAoeAmmo    blade 2.1   -
        skeleton.god.bones             Usual         10-13 any    1.2    0.95   -       3.9   Simple       SkeletonAoeAmmo    blade 2.2   -
        skeleton.stormtrooper          Tank          6-13  any    1.8    1.3    -       3.8   Simple       SkeletonAoeAmmo    blade 2.0   -
        golem                          Tank          6-9   any    2.2    0.9    Heavy   2.0   Single       GolemStoneAmmo     -     0     -
        golem.red                      Tank          10-13 any    2.2    0.9    Fire    2.0   Radial       GolemRedSphereAmmo -     0     -
        golem.boss                     Boss          1     any    32     0.19   Heavy   3.0   Random       GolemBossRockAmmo  -     0     -
        knight.boss                    Boss          0     castle 34     0.19   -       4.2   Single       BossSimpleAttack   -     0     -
        knight.king.boss               Boss          0     garden 34     0.2    -       4.2   Single       BossSimpleAttack   -     0     -
        knight                         Charger       8-13  any    1.5    0.41   -       4.2   Single       FireAmmo           dash  6     -
        knight.lord                    Charger       10-13 any    1.5    0.41   -       4.2   None         FireAmmo           dash  6     -
        """,
        row => new Enemy(
            row["id"], row["class"], TextTable.Range(row["steps"]), row["where"], double.Parse(row["health"]), double.Parse(row["damage"]),
            TextTable.Word(row["element"]), double.Parse(row["speed"]), row["mode"], row["ammo"], TextTable.Word(row["brain"]), double.Parse(row["reach"]),
            TextTable.Range(row["shots"].Split('/')[0]), row["shots"].Split('/') is [_, var pause] ? int.Parse(pause) : 0));

    /// <summary>Beyond the story a hero gains less with each level.</summary>
    public static double HealthAt(int level) =>
        Health * (level > 1 ? AgainstWeapons : 1) * Math.Pow(HealthGrowth, Math.Min(level, StoryLevels) - 1)
        * Math.Pow(1.1, Math.Max(level, StoryLevels) - StoryLevels);

    /// <summary>The damage of a rat. A hero wears more and more from the second act on: until then he catches up, and so do they.</summary>
    public static double Bite(int level) =>
        Damage * Math.Pow(1.34, Math.Min(level, 6) - 1) * Math.Pow(1.1, Math.Clamp(level, 6, StoryLevels) - 6)
        * Math.Pow(1.12, Math.Max(level, StoryLevels) - StoryLevels);

    /// <summary>
    /// Only missions 1 to 3 meet enemies of level 1. Their share of the damage leads from young rats (17) over slimelings (20), rats (21), imps (26)
    /// and slimes (27) to level 2 (37).
    /// </summary>
    public static double FirstBite(string enemyClass, int level) => (enemyClass, level) switch { ("Usual", 1) => 0.62, ("Tank" or "Charger", 1) => 0.73, _ => 1 };

    /// <summary>Whom a group may consist of, and their level: the same choice as in the game.</summary>
    public static IEnumerable<(Enemy Enemy, int Level)> In(Group group, Mission mission)
    {
        var ofClass = All.Where(enemy => enemy.Class == group.Class).ToArray();
        var step = mission.Step + group.Strength - 1;
        var steps = ofClass.SelectMany(enemy => enemy.Steps).Max() + 1;
        return ofClass.Where(enemy => enemy.Steps.Contains(step % steps) && enemy.IsMetIn(mission.Place)).Select(enemy => (enemy, step + 1));
    }
}
