// The numbers of the game. Change a number in the first half of this file and run it again; BALANCE.md tells the intent.
//   dotnet run tools/balance.cs             write the tables that follow a rule, play the campaign
//   dotnet run tools/balance.cs -- check    write nothing, only prove the numbers, and that no table was edited by hand
using System.Globalization;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
var home = Path.GetFullPath((string?)AppContext.GetData("EntryPointFileDirectoryPath") ?? ".");
while (!Directory.Exists(Path.Combine(home, "content", "Json")))
    home = Path.GetDirectoryName(home) ?? throw new DirectoryNotFoundException("There is no folder content/Json above this file.");
home = Path.Combine(home, "content");
var json = Path.Combine(home, "Json");

// ==== Heroes ========================================================================================================

const int HeroLevels = 50, LevelsPerRank = 10;
const double HeroGrowth = 1.1;                  // rating from level to level; health and damage follow its square root
const double HeroHealth = 210, HeroDamage = 20; // the standard hero at level 1

// shares of the standard hero: health, arrow or fireball, fire part, power attack; then speed and range
Hero[] heroes =
[
    new("player.crossbowman", "Crossbowman", 1.00, 1.0, 0.0, 1.5, 4.9, 7.0),
    new("player.sorceress", "Sorceress", 0.85, 0.7, 0.4, 3.0, 4.8, 6.0)
];

double Step(int level) => Math.Pow(HeroGrowth, (level - 1) / 2.0);
int Rank(int level) => 1 + (level - 1) / LevelsPerRank;

// price of reaching a level: gold, experience of the level's rank, hero scrolls at each new rank
int LevelGold(int level) => Neat(100 * Math.Pow(1.115, level - 2));
int LevelExperience(int level) => Rank(level) == 1 ? 60 + 30 * (level - 1) : 60 + 12 * ((level - 1) % LevelsPerRank) + 20 * (Rank(level) - 2);
int LevelScrolls(int level) => level % LevelsPerRank != 1 ? 0 : Rank(level) switch { 2 => 5, 3 => 10, 4 => 25, _ => 40 };

// ==== Enemies =======================================================================================================

const int EnemyLevels = 14;                                  // an enemy met at strength step s has level s + 1
const double EnemyHealth = 48, EnemyHealthGrowth = 1.22;     // a rat, and each further step
const double EnemyDamage = 29;

// A hero wears more and more from the second act on: until then he catches up, and so do they.
double Bite(int level) => EnemyDamage * Math.Pow(1.27, Math.Min(level, 6) - 1) * Math.Pow(1.115, Math.Max(level, 6) - 6);

// Only missions 1 to 3 meet enemies of level 1. Their share of the damage leads from young rats (17) over rats (21) and slimes (25) to level 2 (33).
double FirstBite(string enemyClass, int level) => (enemyClass, level) switch { ("Usual", 1) => 0.72, ("Tank", 1) => 0.86, _ => 1 };

// Steps: where in the campaign the kind appears (act 1: steps 0-4, act 2: 3-7, act 3: 6-10, last act: 9-13).
// Health and damage: times a rat of the same step. Element: half of the damage, and a resistance of 40 %.
// Brain: how the state machine moves it, its attack distance and its shots; "-" for kinds with a behaviour of their own.
var enemies = Table("""
    id                             class         steps where  health damage element speed mode         ammo               brain reach shots
    imp.up.miniboss                MiniBoss      1     any    5      0.9    Fire    4.0   Single       FireAmmo           -     0     -
    dog.miniboss                   MiniBoss      5     any    6      1.1    -       3.2   Single       InvisibleAmmo      -     0     -
    skeleton.stormtrooper.miniboss MiniBoss      3     any    7      1.2    -       2.8   Single       FireAmmo           -     0     -
    cultist.mage.miniboss          MiniBoss      2     any    5      0.8    Fire    2.0   Single       FireAmmo           -     0     -
    golem.miniboss                 MiniBoss      0     any    8      1.2    Heavy   2.0   Single       GolemStoneAmmo     -     0     -
    golem.red.miniboss             MiniBoss      4     any    8      0.8    Fire    2.0   Radial       GolemRedSphereAmmo -     0     -
    rat                            Usual         0-1   any    1.0    1.0    -       4.0   Single       InvisibleAmmo      bite  1.4   -
    alpha.rat                      Usual         2-6   garden 1.1    1.0    -       4.3   Single       InvisibleAmmo      bite  1.7   -
    shaggy.rat                     Usual         2-4   castle 1.1    1.1    -       4.0   Single       InvisibleAmmo      bite  1.7   -
    shaggy.rat.warrior             Usual         4-9   any    1.2    1.2    -       4.0   Single       InvisibleAmmo      bite  1.7   -
    rat.tutorial                   Tutorial      0     any    0.8    0.6    -       2.8   Single       InvisibleAmmo      bite  1.4   -
    shaggy.rat.tutorial            Tutorial      1     any    0.8    0.6    -       2.8   Single       InvisibleAmmo      bite  1.7   -
    shaggy.rat.warrior.tutorial    Tutorial      2     any    0.8    0.6    -       2.8   Single       InvisibleAmmo      bite  1.7   -
    slime                          Tank          0-4   any    1.8    1.1    Acid    3.5   Single       InvisibleAmmo      bite  1.4   -
    slime.red                      Tank          4-6   any    1.9    1.2    Acid    3.6   Single       InvisibleAmmo      bite  1.4   -
    slime.boss.red                 SlimeRedBoss  0     any    17     1.7    Acid    3.1   Single       InvisibleAmmo      bite  1.7   -
    slimesmall                     Charger       0-4   any    0.7    0.8    Acid    2.8   Single       InvisibleAmmo      leap  4     -
    slime.big                      SlimeBig      0     any    7      1.3    Acid    2.8   Single       InvisibleAmmo      leap  5     -
    slime.small.red                Charger       3-6   castle 0.8    0.9    Acid    2.9   Single       InvisibleAmmo      leap  4     -
    slime.big.red                  SlimeBigRed   0     any    7      0.9    Acid    2.9   Single       InvisibleAmmo      leap  5     -
    dog                            Charger       3-9   garden 1.0    1.4    -       4.1   Single       InvisibleAmmo      -     0     -
    cultist.assassin               Usual         7-13  any    1.0    1.1    -       3.2   Single       InvisibleAmmo      -     0     -
    cultist                        Caster        5-9   any    1.0    0.22   Fire    2.0   CastToTarget FireCastAmmo       -     0     -
    cultist.healer                 Caster        4-9   any    0.9    0.5    Fire    2.0   Single       HealerFireAmmo     -     0     -
    cultist.mage                   Caster        0-5   any    0.8    0.75   Fire    2.0   Single       FireAmmo           shoot 8     1
    cultist.high.mage              Caster        6-9   any    0.9    0.38   Fire    2.0   RandomAmount FireAmmo           shoot 8     2-3
    cultist.elder.mage             Caster        8-11  any    0.9    0.27   Fire    2.1   RandomAmount FireAmmo           shoot 8     3-5
    cultist.avatar                 Caster        11-13 any    1.0    0.38   Fire    2.2   ConsecutiveN FireAmmo           shoot 9     3-5/220
    cultist.boss.avatar            AvatarBoss    0     any    16     0.22   Fire    2.4   ConsecutiveN FireAmmo           shoot 9     5-8/200
    imp                            Charger       5-9   castle 0.9    0.7    Fire    4.0   Single       FireAmmo           dash  5     -
    imp.black                      Charger       8-11  any    1.0    0.58   -       4.0   None         FireAmmo           dash  5     -
    imp.black.boss                 BlackImpBoss  0     any    18     0.42   -       4.2   None         FireAmmo           dash  8     -
    imp.up                         Ranger        0-8   any    0.8    0.75   Fire    3.0   Single       FireAmmo           shoot 7     1
    imp.sublime                    Ranger        7-13  any    0.9    0.6    Fire    3.2   Single       FireAmmo           shoot 7     1
    skeleton                       Usual         4-6   garden 1.1    1.2    -       3.8   Simple       SkeletonAoeAmmo    blade 1.8   -
    skeleton.warrior               Usual         6-8   any    1.1    1.15   -       3.8   Simple       SkeletonAoeAmmo    blade 2.0   -
    skeleton.ancient.warrior       Usual         8-10  any    1.2    1.15   -       3.8   Simple       SkeletonAoeAmmo    blade 2.0   -
    skeleton.titan                 Usual         10-12 any    1.2    1.1    -       3.8   Simple       SkeletonAoeAmmo    blade 2.1   -
    skeleton.god.bones             Usual         12-13 any    1.2    1.0    -       3.9   Simple       SkeletonAoeAmmo    blade 2.2   -
    skeleton.stormtrooper          Tank          6-13  any    1.8    1.4    -       3.8   Simple       SkeletonAoeAmmo    blade 2.0   -
    golem                          Tank          6-9   any    2.2    0.9    Heavy   2.0   Single       GolemStoneAmmo     -     0     -
    golem.red                      Tank          10-13 any    2.2    0.9    Fire    2.0   Radial       GolemRedSphereAmmo -     0     -
    golem.boss                     Boss          1     any    16     0.5    Heavy   3.0   Random       GolemBossRockAmmo  -     0     -
    knight.boss                    Boss          0     any    17     0.36   -       4.2   Single       BossSimpleAttack   -     0     -
    knight                         Charger       10-13 any    1.5    0.41   -       4.2   Single       FireAmmo           dash  6     -
    knight.lord                    Charger       12-13 any    1.5    0.41   -       4.2   None         FireAmmo           dash  6     -
    """);

// A shot sounds when it leaves; a blow when it lands.
JsonObject Sounds(string id, string ammo, string brain) => (id.Split('.')[0], ammo) switch
{
    (_, "GolemRedSphereAmmo") => new() { ["OnSpawn"] = "SphereHum", ["OnHit"] = "StoneHit" },
    (_, "GolemStoneAmmo" or "GolemBossRockAmmo") => new() { ["OnSpawn"] = "RockFall", ["OnHit"] = "StoneHit" },
    ("knight", _) or (_, "SkeletonAoeAmmo") => new() { ["OnSpawn"] = "SwordSwing", ["OnHit"] = "SwordHit" },
    _ when ammo.Contains("Fire") && brain != "dash" => new() { ["OnSpawn"] = "FireBall", ["OnHit"] = "FireHit" },
    ("cultist", _) => new() { ["OnHit"] = "DaggerHit" },
    ("slime" or "slimesmall", _) => new() { ["OnHit"] = "SlimeHit" },
    ("golem", _) => new() { ["OnHit"] = "StoneHit" },
    _ => new() { ["OnHit"] = "BiteHit" },
};

// ==== Equipment =====================================================================================================

double[] rankPower = [1, 1.6, 2.5, 3.8, 5.6];   // of ranks 1 to 5 at level 1
const double LevelPower = 0.06;                 // of the level 1 value, added by each level

// stats of rank 1, level 1; chances, multipliers and resistances grow with the square root of the rest, in whole per cent
var equipment = Table("""
    id                 hero               type   slot             icon           stats
    crossbowman.weapon player.crossbowman Weapon WeaponFirstSlot  crossbow       BaseDamage=4,SpecialDamage=6
    crossbowman.heavy  player.crossbowman Weapon WeaponFirstSlot  crossbow_heavy BaseDamage=3,SpecialDamage=12
    crossbowman.blade  player.crossbowman Weapon WeaponSecondSlot blade          BaseDamage=2,CritChance=0.02
    sorceress.weapon   player.sorceress   Weapon WeaponFirstSlot  staff          BaseDamage=2.8,FireDamage=1.6,SpecialDamage=12
    sorceress.storm    player.sorceress   Weapon WeaponFirstSlot  staff_storm    BaseDamage=1.5,ElectricityDamage=3.4,SpecialDamage=9
    sorceress.rune     player.sorceress   Weapon WeaponSecondSlot rune           FireDamage=2.2,CritChance=0.02
    helmet.guard       -                  Helmet Helmet           helmet_guard   Health=14,BaseResist=0.02
    helmet.hood        -                  Helmet Helmet           helmet_hood    Health=8,CritChance=0.02,HealthRecovery=1.5
    armor.mail         -                  Armor  Armor            armour_mail    Health=24,HeavyResist=0.04
    armor.leather      -                  Armor  Armor            armour_leather Health=17,AcidResist=0.05,HealthRecovery=1
    amulet.heart       -                  Amulet Amulet           amulet_heart   Health=10,HealthRecovery=2
    amulet.ember       -                  Amulet Amulet           amulet_ember   Health=6,FireResist=0.06,FireDamage=1
    amulet.fang        -                  Amulet Amulet           amulet_fang    Health=4,CritChance=0.02,CritMultiplier=0.05
    """);

int EnhanceGold(int rank, int level) => Neat(35 * Math.Pow(1.1, level - 2) * Math.Pow(1.5, rank - 1));
int EnhanceScrolls(int rank, int level) => 1 + (level - 1) / 10 + (rank - 1) / 2;
int EnhanceTokens(int level) => level % 10 == 1 ? 1 + level / 10 : level == 8 ? 1 : 0;

// ==== Campaign ======================================================================================================

// A floor: its rooms (start and exit included, "-" without side rooms), then who fights there, strength 1-3 behind each letter.
// U1+R1*8: fights of about eight enemies, all of them different; who stands last is met last, and by twos and threes.
// U1+R1*8<: the second fight and the fifth come from two sides.
// 3U1/4U1,5U1: these waves in the first room, those in the second, and so on again. 3U1<2R1: the second wave does not wait, but comes behind the hero. The boss floor: start, a room to rest, the boss.
// Letters: X tutorial, U usual, T tank, H charger, C caster, R ranger, M mini-boss, S Z big slimes, B L I A bosses.
Mission[] missions = [.. """
    1 castle Easy    5- 2X1/3X1,4X1,2X1/3X1      | 5 3X1/2X1+1X2+1X3,5X1,2X1/2X1/2X2
    1 castle Easy    6 3U1/3U1,5U1,2U1/2U1/3U1,4U1/4U1 | 6 3U1/4U1,6U1,3U1/3U1/3U1,4U1/4U1
    1 castle Easy    6 U1+T1*5                   | 7 U1+T1*6
    1 castle Middle  6 U1+H1*7                   | 7 H1+U1+T1*7
    1 castle Middle  6 U1+H1+T1*7                | 6 H1+T1+U1*7         | 3- 3U1/1S1
    1 castle Middle  6 U1+R1*7                   | 7 U2+R1+H1*7
    1 castle Middle  7 U2+T1+R1*8                | 7 H1+U2+R1*8<
    1 castle Hard    6 U1+C1*7                   | 7 U2+T1+C1*8<
    1 castle Hard    6 U2+T1+R1*8                | 6 U2+H1+C1*8<        | 3- 5U1/1M1
    1 castle Hard    6 U2+H1+C1*7                | 6 U2+T1+R1*8<        | boss 1L2+4H1
    2 garden Easy    6 U2+T1*8                   | 6 U1+R1+T1*9<        | 5 U1+T1+U2*9<
    2 garden Easy    6 U1+R1*8                   | 7 U2+T1+R1*9<        | 5 U2+H1+C1*8<
    2 garden Easy    6 U2+H1*9<                  | 6 U2+T1+R1*9<        | 6 H1+U2+C1*9<
    2 garden Middle  6 U1+T1*8                   | 7 U1+H1+T1*8<        | 3- 5U1/1Z1+2R1
    2 garden Middle  6 U1+C1*8                   | 6 H1+U2+C1*8<        | 6 U2+T1+R1*9<
    2 garden Middle  6 U1+H1+R1*8                | 6 U1+T1+C1*9<        | boss 1I2
    2 garden Middle  6 U1+R1*9<                  | 6 U2+T1+R1*9<        | 6 U1+H2+C1*9<
    2 garden Middle  7 H1+U2+R1*8                | 7 U2+T1+C1*9<        | 3- 5U2/1M2<2U1
    2 garden Hard    6 U1+H2*8                   | 7 U1+H2+T1*8<        | 6 U2+H2+C1*9<
    2 garden Hard    7 U1+T2*8                   | 7 U2+H1+T2*8<        | 6 U2+T2+C2*8<
    2 garden Hard    7 U2+H2+C1*8                | 7 U2+T2+C2*8<        | 3- 6U2/1M1+3H1
    2 garden Hard    7 U2+H2+C1*9<               | 7 H1+T2+U2*9<        | boss 1B3
    3 castle Easy    7 U1+H1*7                   | 7 U1+H1+C1*6<        | 6 U1+T1+R1*7<
    3 castle Easy    7 U1+T1*8                   | 7 U1+H1+T1*8<        | 3- 4U2/1M1+1U1
    3 garden Easy    7 U2+H1+R1*9<               | 7 U2+H1+T1*8<        | 6 U2+T1+C1*8<
    3 castle Middle  7 U1+H1+C1*5                | 7 U1+T1+H1*6<        | 3- 4U1/1M1
    3 castle Middle  6 U1+T1+H1*7                | 6 U2+H1+C1*6<        | 6 H1+T1+R1*6<
    3 garden Middle  7 U2+R1+C1*8                | 7 H1+T1+C1*9<        | 6 U2+H1+T1*8<
    3 castle Middle  6 U1+H1+T1*8                | 5 U2+R1+C1*8<        | boss 1A1+4U1<4U1
    3 castle Middle  6 U2+T2+C1*6                | 6 U2+H2+R1*7<        | 6 H1+T1+C1*8<
    3 castle Hard    6 U1+H1+T1*7                | 6 H1+U1+R1*7<        | 3- 5U1/1M2+1R1
    3 garden Hard    7 U1+H1+C2*7                | 7 U2+H1+T1*7<        | 6 U2+T1+C1*7<
    3 castle Hard    6 U1+T1+H1*7                | 6 U2+T2+H1*7<        | 6 U1+H2+C1*7<
    3 castle Hard    6 U2+T1+C1*6                | 7 U2+H1+T1*7<        | 6 U2+H1+C1*7<
    3 castle Hard    6 U2+H1+C1*7                | 6 U2+H2+T1*8<        | boss 1B3
    4 castle Easy    7 U1+T1+H1*6                | 7 U2+H1+T1*6<        | 6 U2+T2+C1*6< | 3- 4U1/1M2+1C1
    4 garden Middle  5 U1+H1+C1*5                | 5 U1+T1+R1*5<        | 4 2U3/1U3+1H2,1H3/2U2+1C2 | boss 1B1
    """.Split('\n', StringSplitOptions.RemoveEmptyEntries).Select((line, i) => Mission.Parse(i + 1, line))];

// Assignments, the runs beside the campaign, each in both environments. An offer never shows one icon twice.
(string Kind, string Icon, string Quest, string[] Segments)[] assignments =
[
    ("purge", "sword", "quest.purge", ["short", "middle", "long"]),
    ("scout", "map", "quest.scout", ["short", "middle", "long"]),
    ("search", "scroll", "quest.search", ["short", "middle"]),
    ("destroy", "rune", "quest.destroy", ["short", "middle"]),
    ("light", "light", "quest.light", ["short", "middle"]),
    ("hunt", "daily-cup", "quest.hunt", ["hunt"])
];
var assignmentSegments = new Dictionary<string, (string Duration, string Floors)>
{
    ["short"] = ("Short", "5 U1+T1*7 | 5 U2+H1+R1*7"),
    ["middle"] = ("Middle", "5 U1+T1*7 | 6 U2+H1+C1*7< | 5 U2+H2+R1*7"),
    ["long"] = ("Long", "6 U1+T1*7 | 6 U2+H1+C1*7< | 6 U2+H2+R1*7 | 5 U2+T2+C2*7"),
    ["hunt"] = ("Middle", "4 3U1/1M1 | 4 3H1/1M2")
};

string[] Rooms(string set) => set switch
{
    "first" => ["Castle_Court", "Castle_Pillars", "Castle_Keep"], // the very first floor, in this order
    "castle.1" => ["Castle_Court", "Castle_Pillars", "Castle_Cross", "Castle_Stores", "Castle_Steps"],
    "castle" => ["Castle_Court", "Castle_Pillars", "Castle_Passages", "Castle_Chasm", "Castle_Cross", "Castle_Hook", "Castle_Keep", "Castle_Bridge", "Castle_Stores", "Castle_Steps"],
    "garden" => ["Garden_Glade", "Garden_Ponds", "Garden_Hedges", "Garden_Orchard", "Garden_Cliff", "Garden_Terrace", "Castle_Court", "Castle_Chasm", "Castle_Cross", "Castle_Keep", "Castle_Bridge"],
    "rest" => ["Rest_Chapel", "Rest_Library"],
    "start" => ["Start_Hall"],
    "exit" => ["Exit_Gatehouse", "Exit_Crypt"],
    "side" => ["Lootbox_Vault", "Lootbox_Cellar", "Artifact_Shrine", "Artifact_Reliquary", "Shop_Parlour"],
    "quest" => ["Quest_Altar", "Quest_Archive"],
    "hunt" => ["MiniBoss_Den"],
    _ => [set]
};

// Whose fights get most out of a shape: cover against casters, pits over which rangers shoot, narrow places for a crowd, open ground for whoever rushes or is slow.
string[] Suits(string room) => room switch
{
    "Castle_Pillars" or "Castle_Passages" or "Castle_Hook" or "Garden_Hedges" or "Garden_Orchard" => ["Caster"],
    "Castle_Chasm" or "Castle_Bridge" or "Garden_Ponds" or "Garden_Terrace" => ["Ranger"],
    "Castle_Cross" or "Castle_Stores" or "Castle_Keep" => ["Usual"],
    "Castle_Court" or "Castle_Steps" or "Garden_Glade" or "Garden_Cliff" => ["Charger", "Tank"],
    _ => []
};
// Whom one may meet in quiet rooms. Which of them it is follows from the look of the floor.
string[] People() => ["npc.cook", "npc.beekeeper", "npc.lamplighter", "npc.jester"];
string HallOf(string boss, string place) => (boss, place) switch
{
    ("enemy.slime.boss.red", _) => "Boss_Kitchen",
    ("enemy.imp.black.boss", _) => "Boss_Kiln",
    ("enemy.golem.boss", _) => "Boss_Quarry",
    ("enemy.cultist.boss.avatar", _) => "Boss_Temple",
    (_, "garden") => "Boss_Graves",
    _ => "Boss_Throne"
};
string RoomType(string room) => room.Split('_')[0] switch
{
    "Castle" or "Garden" or "Boss" => "Battle",
    "Exit" or "Rest" => "Simple",
    "Shop" => "ItemShop",
    var kind => kind
};

// ==== Economy =======================================================================================================

const double LevelsPerMission = 0.85;                                      // hero levels that the campaign pays for
int MissionGold(int mission) => Neat(175 * Math.Pow(1.062, mission - 1));
int ExpectedLevel(int mission) => (int)(2 + LevelsPerMission * (mission - 1)); // the level a mission's reward aims at
int Fights(int mission) => missions[Math.Min(mission, missions.Length) - 1].Floors.Sum(f => f.Fights);
int ChestGold(int mission) => Neat(1.25 * MissionGold(mission) / Fights(mission)); // a detour pays more than a fight
int ProgressPoint(int mission) => 10 * (mission - 1);

// Chests draw one line from every slot until the stock is used up: times x what, rank, amount. The second pool then serves for good.
// No chest holds gold or crystals, so none can pay for itself.
(string Id, bool Repeats, string[] Slots)[] chests =
[
    ("id.soft.lootbox.pool.1", false, ["14 Item 1 1, 6 Item 2 1", "5 ScrollWeapon 1 2, 5 ScrollArmor 1 2, 5 ScrollHelmet 1 2, 5 ScrollAmulet 1 2", "20 Experience 1 25"]),
    ("id.soft.lootbox.pool.2", true, ["18 Item 1 1, 18 Item 2 1, 4 Item 3 1", "10 ScrollWeapon 1 3, 10 ScrollArmor 1 3, 10 ScrollHelmet 1 3, 10 ScrollAmulet 1 3", "20 Experience 2 20, 20 Experience 3 20"]),
    ("id.hard.lootbox.pool.1", false, ["7 Item 2 1, 3 Item 3 1", "3 ScrollWeapon 1 6, 3 ScrollArmor 1 6, 2 ScrollHelmet 1 6, 2 ScrollAmulet 1 6", "5 Experience 1 60, 5 Experience 2 50", "5 Jeton 1 2, 5 Jeton 2 1"]),
    ("id.hard.lootbox.pool.2", true, ["6 Item 2 1, 10 Item 3 1, 3 Item 4 1, 1 Item 5 1", "5 ScrollWeapon 1 8, 5 ScrollArmor 1 8, 5 ScrollHelmet 1 8, 5 ScrollAmulet 1 8", "4 Experience 2 60, 5 Experience 3 60, 6 Experience 4 60, 5 Experience 5 60", "6 Jeton 2 2, 6 Jeton 3 1, 2 Jeton 4 1, 2 Jeton 5 1, 4 HeroScroll 1 2"])
];

// Won runs. The ends are the long-term goals, and pay ten crystals for each run since the first: chapters must grow with that, and never end.
int[] chapters = [3, 4, 5, 5, 6, 6, 7, 9, 11, 14, 18, 22, 28, 35, 43, 54, 68, 85, 105, 130, 165, 205, 255, 320, 400, 500, 625, 780, 975, 1220];

// ==== The tables ====================================================================================================

const string Data = "Brevane.Tarnwick.Data", Models = Data + ".Models.";
string Class(string name) => $"{Models}{name}, {Data}";
JsonObject Resource(string type, double quantity, int rank = 1) =>
    new() { ["$type"] = Class("Items.ResourceModel"), ["ConsumableType"] = type, ["TargetRank"] = rank, ["Quantity"] = quantity };
JsonObject Reward(string loot, int quantity, int rank = 1) =>
    new() { ["$type"] = Class("Loot.FixRewardLootModel"), ["Id"] = loot, ["LootId"] = loot, ["MinQuantity"] = quantity, ["MaxQuantity"] = quantity, ["Rank"] = rank };

var enemyRows = new Dictionary<(string Id, int Level), JsonObject>();
foreach (var e in enemies)
    for (var level = 1; level <= EnemyLevels; level++)
    {
        var health = EnemyHealth * Math.Pow(EnemyHealthGrowth, level - 1) * Number(e["health"]);
        var damage = Bite(level) * Number(e["damage"]) * FirstBite(e["class"], level);
        var row = new JsonObject { ["Id"] = "enemy." + e["id"], ["Prefab"] = Template(e["id"]), ["Lvl"] = level, ["Rank"] = Rank(level) };
        Add(row, "Power", Math.Round(Math.Sqrt(health * damage)));
        Add(row, "BaseDamage", e["element"] == "-" ? damage : damage / 2);
        if (e["element"] != "-") Add(row, e["element"] + "Damage", damage / 2);
        Add(row, "CritChance", 0.05);
        Add(row, "CritMultiplier", 1.5);
        Add(row, "Health", Math.Round(health));
        if (e["element"] != "-") Add(row, e["element"] + "Resist", 0.4);
        Add(row, "MoveSpeed", Number(e["speed"]));
        enemyRows.Add((e["id"], level), row);
    }

var heroRows = new Dictionary<(string Id, int Level), JsonObject>();
foreach (var hero in heroes)
    for (var level = 1; level <= HeroLevels; level++)
    {
        var (health, damage, rank) = (HeroHealth * Step(level), HeroDamage * Step(level), Rank(level));
        var row = new JsonObject { ["Id"] = hero.Id, ["Prefab"] = hero.Template, ["Rank"] = rank, ["Lvl"] = level };
        Add(row, "Power", Math.Round(Math.Sqrt(health * damage)));
        Add(row, "BaseDamage", damage * hero.Base);
        Add(row, "FireDamage", damage * hero.Fire);
        Add(row, "SpecialDamage", damage * hero.Special);
        Add(row, "CritChance", 0.05 + 0.02 * (rank - 1));
        Add(row, "CritMultiplier", 1.5 + 0.1 * (rank - 1));
        Add(row, "Health", Math.Round(health * hero.Health));
        Add(row, "HealthRecovery", health * hero.Health * 0.02);
        Add(row, "FireResist", hero.Fire > 0 ? 0.1 + 0.05 * (rank - 1) : 0.04 * (rank - 1));
        Add(row, "AcidResist", 0.04 * (rank - 1));
        Add(row, "JumpReCharge", 3);
        Add(row, "JumpDuration", 0.25);
        Add(row, "JumpSpeedMultiplier", 3);
        Add(row, "MoveSpeed", hero.Speed);
        Add(row, "AttackRange", hero.Range);
        heroRows.Add((hero.Id, level), row);
    }

var itemRows = new Dictionary<(string Id, int Rank, int Level), JsonObject>();
foreach (var e in equipment)
    for (var rank = 1; rank <= rankPower.Length; rank++)
        for (var level = 1; level <= rank * LevelsPerRank; level++)
        {
            var row = new JsonObject { ["Id"] = "id.equipment." + e["id"], ["ItemType"] = e["type"], ["SlotType"] = e["slot"], ["Icon"] = $"{e["icon"]}_{rank}", ["Rank"] = rank, ["Lvl"] = level };
            if (e["hero"] != "-") row["OnlyForHeroId"] = e["hero"];
            var power = rankPower[rank - 1] * (1 + LevelPower * (level - 1));
            foreach (var stat in e["stats"].Split(',').Select(s => s.Split('=')))
                Add(row, stat[0], stat[0].StartsWith("Crit") || stat[0].EndsWith("Resist") ? Math.Round(Number(stat[1]) * Math.Sqrt(power), 2) : Number(stat[1]) * power);
            itemRows.Add((e["id"], rank, level), row);
        }

// The enemy that a group meets: the same choice as in the game.
List<(string Id, int Level)> Kinds(string enemyClass, int strength, Mission mission)
{
    var step = 3 * (mission.Act - 1) + mission.Difficulty + strength - 1;
    var steps = enemies.Where(e => e["class"] == enemyClass).SelectMany(e => Range(e["steps"])).Max() + 1;
    return [.. enemies.Where(e => e["class"] == enemyClass && Range(e["steps"]).Contains(step % steps) && e["where"] is var place && (place == "any" || place == mission.Place))
        .Select(e => (e["id"], step + 1))];
}

JsonObject Segment(string id, string duration, string place, string rooms, string floors, Mission mission, string questRooms)
{
    JsonObject Pool(string set) => new()
    {
        ["$type"] = Class("Levels.Rooms.RoomPool"), ["Id"] = "pool." + set,
        ["RoomModels"] = List(Rooms(set).Select(room => new JsonObject { ["$type"] = Class("Levels.Rooms.RoomModel"), ["Id"] = room, ["PrefabName"] = room, ["RoomType"] = RoomType(room) }.With("Suits", set is "first" or "castle.1" ? [] : Suits(room))))
    };
    return new()
    {
        ["Id"] = id, ["IsIssuance"] = char.IsDigit(id[^1]), ["Duration"] = duration,
        ["Floors"] = List(Floor.Parse(floors).Select((floor, i) =>
        {
            var name = $"{id}.{i + 1}";
            var kinds = List(floor.Groups.SelectMany(g => Kinds(g.Class, g.Strength, mission)).Select(k => "enemy." + k.Id).Distinct().Select(k => (JsonNode)k));
            return new JsonObject
            {
                ["$type"] = Class("Levels.Spawn.FloorModel"), ["Id"] = name, ["GeneralRoomsQuantity"] = floor.Rooms, ["IsRandomMiddleRoomOrder"] = name != "segment.01.1",
                ["StartRooms"] = Pool("start"),
                ["MiddleRooms"] = List([Pool(floor.IsBoss ? "rest" : name == "segment.01.1" ? "first" : rooms)]),
                ["MiddleParties"] = List([new JsonObject
                {
                    ["$type"] = Class("Levels.Rooms.PartyPool"), ["Id"] = name + ".parties",
                    ["PartyModels"] = List(floor.Parties.Select((party, p) => new JsonObject
                    {
                        ["$type"] = Class("Levels.Rooms.PartyModel"), ["Id"] = $"{name}.party.{p + 1}",
                        ["WavesParameters"] = List(party.Select((wave, w) => new JsonObject
                        {
                            ["$type"] = Class("Levels.Rooms.WaveModel"), ["Id"] = $"{name}.party.{p + 1}.wave.{w + 1}",
                            ["Configs"] = List(wave.Groups.Select(g => new JsonObject { ["$type"] = Class("Levels.Rooms.WaveConfig"), ["Class"] = g.Class, ["Quantity"] = g.Count, ["Strength"] = g.StrengthName }))
                        }.With("ArrivesBehind", wave.ArrivesBehind)))
                    }))
                }]),
                ["EndRooms"] = Pool(floor.IsBoss ? HallOf(kinds[0]!.ToString(), place) : "exit"),
                ["AdditionalRooms"] = floor.HasSideRooms ? Pool("side") : null,
                ["QuestRooms"] = Pool(questRooms),
                ["EnemiesPool"] = List([new JsonObject
                {
                    ["$type"] = Class("Levels.Rooms.EnemiesPool"), ["Id"] = name + ".enemies",
                    ["EnemiesCastle"] = place == "castle" ? kinds : new JsonArray(), ["EnemiesGarden"] = place == "garden" ? kinds : new JsonArray()
                }]),
                ["NpcPool"] = new JsonObject { ["$type"] = Class("Levels.Rooms.NpcPool"), ["Id"] = name + ".npc", ["Npc"] = List(["npc.itemsshop", .. People()]) }
            };
        }))
    };
}

JsonObject State(string kind, string id, JsonObject logic, params (string Key, JsonNode? Value)[] more)
{
    var state = new JsonObject
    {
        ["$type"] = Class($"EnemyBehavior.{kind}StateModel"), ["Id"] = id + "." + kind.ToLowerInvariant(), ["Logic"] = logic,
        ["OnEnterHandlers"] = new JsonArray(), ["OnExitHandlers"] = new JsonArray(), ["CanTerminate"] = true
    };
    foreach (var (key, value) in more) state[key] = value;
    return state;
}
JsonObject Logic(string name, params (string Key, JsonNode? Value)[] more)
{
    var logic = new JsonObject { ["$type"] = Class("EnemyBehavior." + name) };
    foreach (var (key, value) in more) logic[key] = value;
    return logic;
}

JsonObject Behaviour(Dictionary<string, string> e)
{
    var id = "enemy." + e["id"];
    var (prepare, attack, pause, sees) = e["brain"] switch
    {
        "bite" => ("Complex", "Complex", (0.6, 1.4), 14),
        "blade" => ("Complex", "Complex", (0.9, 1.8), 14),
        "leap" => ("Jump", "Jump", (0.8, 1.6), 13),
        "dash" => ("Dash", "Dash", (1.0, 2.0), 13),
        _ => ("Complex", "Projectile", (1.4, 2.4), 13)
    };
    var shots = e["shots"].Split('/');
    var amount = Range(shots[0]);
    JsonObject Mark(string moment) => new() { ["$type"] = Class("EnemyBehavior.StateEventHandlerModel"), ["Id"] = $"{id}.{moment}", ["Logic"] = Logic("Parameters.ShowExclamationMarkStateModel", ("Duration", 0.6)) };
    return new JsonObject
    {
        ["Id"] = id,
        ["Behaviors"] = List([new JsonObject
        {
            ["$type"] = Class("EnemyBehavior.BehaviorModel"), ["Id"] = id + ".behavior",
            ["PatrolState"] = State("Patrol", id, Logic("StatesLogic.RandomPatrolLogic", ("MinCells", 2), ("MaxCells", 5), ("RotationMin", -90), ("RotationMax", 90), ("MinCooldown", 0.8), ("MaxCooldown", 2.2)),
                ("ViewingAngle", 360), ("AggressiveOnDamage", true)),
            ["PursuitState"] = State("Pursuit", id, Logic(e["id"] is "alpha.rat" or "imp.up" or "imp.sublime" ? "StatesLogic.ZigzagPursuitLogic" : "StatesLogic.ShortestPathPursuitLogic"),
                ("OnEnterHandlers", List([Mark("notice")])), ("PursuitDistance", sees)),
            ["AttackPrepareState"] = State("AttackPrepare", id, Logic($"StatesLogic.{prepare}AttackPrepareLogic"),
                ("OnEnterHandlers", List(prepare == "Dash" ? [Mark("warning")] : [])), ("AttackDistance", Number(e["reach"])), ("RememberTargetPositionAfterPrepare", prepare != "Complex")),
            ["AttackState"] = State("Attack", id, attack == "Projectile"
                ? Logic("StatesLogic.ProjectileAttackLogic", ("MinValue", amount[0]), ("MaxValue", amount[^1]), ("SpawnDelayIntervalMs", shots.Length > 1 ? int.Parse(shots[1]) : 0))
                : Logic($"StatesLogic.{attack}AttackLogic"), ("DamageRadius", e["id"].Contains("big") || e["id"].Contains("boss") ? 1.8 : 1.1)),
            ["PostAttackState"] = State("PostAttack", id, attack == "Projectile"
                ? Logic("StatesLogic.PostAttack.MoveAwayLogic", ("MinCells", 4), ("MaxCells", 7), ("MinCooldown", 0.4), ("MaxCooldown", 1.2))
                : Logic("StatesLogic.SimplePostAttackLogic"),
                ("SwitchLogic", Logic("Switch.CooldownSwitchLogic", ("Min", pause.Item1), ("Max", pause.Item2)))),
            ["StartTrigger"] = Logic("Parameters.EnemyInstantiateStartTrigger")
        }])
    };
}

string MissionId(int mission) => $"mission.{mission:00}";
Dictionary<string, Func<JsonNode>> tables = new()
{
    ["Characters"] = () => List(heroRows.Values),
    ["LevelUp"] = () => List(Enumerable.Range(2, HeroLevels - 1).Select(level =>
    {
        var resources = new JsonObject { ["Soft"] = LevelGold(level), ["Experience"] = LevelExperience(level) };
        if (LevelScrolls(level) > 0) resources["HeroScroll"] = LevelScrolls(level);
        return new JsonObject { ["Id"] = $"level.{level}", ["Rank"] = Rank(level), ["Level"] = level, ["Resources"] = resources };
    })),
    ["Enemies(val)"] = () => List(enemyRows.Values),
    ["EnemiesVisual"] = () => List(enemies.Select(e => new JsonObject
    {
        ["Id"] = "enemy." + e["id"], ["Prefab"] = Template(e["id"]),
        ["EnemyType"] = e["id"].EndsWith("miniboss") ? "MiniBoss" : e["id"].Contains("boss") ? "Boss" : "Simple", ["Class"] = e["class"],
        ["AttackDistanceType"] = e["id"].StartsWith("cultist") && e["id"] != "cultist.assassin" ? "Caster" : e["brain"] == "shoot" ? "Distant" : "Neighbor",
        ["AttackMode"] = e["mode"], ["AmmoPrefab"] = e["ammo"], ["Strength"] = List(Range(e["steps"]).Select(s => (JsonNode)s)),
        ["Environments"] = List(e["where"] == "any" ? [] : [(JsonNode)("dungeon." + e["where"])]),
        ["AmmoSounds"] = Sounds(e["id"], e["ammo"], e["brain"])
    })),
    ["EnemyBehaviorModels"] = () => List(enemies.Where(e => e["brain"] != "-").Select(Behaviour)),
    ["Equipment"] = () => List(itemRows.Values),
    ["Enhance"] = () => List(ItemLevels().Where(i => i.Level > 1).Select(i =>
    {
        var resources = new JsonObject { ["Soft"] = EnhanceGold(i.Rank, i.Level), ["ItemScroll"] = EnhanceScrolls(i.Rank, i.Level) };
        if (EnhanceTokens(i.Level) > 0) resources["Jeton"] = EnhanceTokens(i.Level);
        return new JsonObject { ["Id"] = $"enhance.{i.Rank}.{i.Level}", ["ItemRank"] = i.Rank, ["ItemLvl"] = i.Level, ["Resources"] = resources };
    })),
    ["Breakdown"] = () => List(ItemLevels().Select(i => new JsonObject // one token, and a third of the scrolls spent
    {
        ["Id"] = $"breakdown.{i.Rank}.{i.Level}", ["ItemRank"] = i.Rank, ["ItemLvl"] = i.Level,
        ["Resources"] = new JsonObject { ["ItemScroll"] = i.Rank + Enumerable.Range(2, i.Level - 1).Sum(l => EnhanceScrolls(i.Rank, l)) / 3, ["Jeton"] = 1 }
    })),
    ["Level"] = () => List(Enumerable.Range(1, missions.Length + 4).Select(level =>
    {
        var mission = missions[Math.Min(level, missions.Length) - 1];
        return new JsonObject
        {
            ["Id"] = $"dungeon.level.{level}", ["Lvl"] = level, ["EnvironmentLevel"] = level, ["Power"] = Neat(5 * RatPower(mission)),
            ["Exp"] = mission.Floors.Sum(f => f.Fights), ["PowAdd"] = 1
        };
    })),
    ["DungeonRewards"] = () => List(Enumerable.Range(1, missions.Length + 5).Select(level => new JsonObject
    {
        ["Level"] = level,
        ["EndDungeonReward"] = List([Resource("Soft", Neat(1.6 * MissionGold(level))), Resource("Experience", Neat(1.2 * LevelExperience(ExpectedLevel(level))), Rank(ExpectedLevel(level))),
            Resource("ItemScroll", 6), Resource("HeroScroll", 2), Resource("Hard", 20)]),
        ["SoftChests"] = ChestGold(level)
    })),
    ["MissionsModels"] = () => List(missions.Select(m => new JsonObject
    {
        ["Id"] = MissionId(m.Index), ["MissionIndex"] = m.Index, ["Act"] = m.Act, ["LevelModelId"] = $"level.{m.Index:00}", ["DifficultyLevel"] = m.Index,
        ["QuestModeDifficulty"] = Math.Max(1, m.Index - 1), ["Progress"] = ProgressPoint(m.Index), ["RequiredHero"] = "Any", ["EnvironmentId"] = "dungeon." + m.Place,
        ["Difficulty"] = m.DifficultyName
    })),
    ["LevelsModels"] = () => List(missions.Select(m => new JsonObject { ["Id"] = $"level.{m.Index:00}", ["DungeonMissionPool"] = List([$"story.{m.Index:00}"]), ["ProgressPoints"] = 10 })),
    ["StoryModeQuestsModels"] = () => List(missions.Select(m => new JsonObject
    {
        ["Id"] = $"story.{m.Index:00}", ["IconName"] = m.HasBoss ? "daily-cup" : "sword", ["IsNeedComplete"] = true, ["MainQuestId"] = m.HasBoss ? "quest.story.boss" : "quest.story",
        ["EnvironmentIds"] = List(["dungeon." + m.Place]), ["DungeonMissionType"] = m.HasBoss ? "Boss" : "Usual", ["LocationPatternPool"] = List([$"segment.{m.Index:00}"]), ["AdditionalDifficultyId"] = ""
    })),
    ["MissionRewards"] = () => List(missions.Select(m =>
    {
        var (level, lines) = (ExpectedLevel(m.Index), new List<JsonNode?> { Reward("currency.soft", MissionGold(m.Index)) });
        var experience = m.Index == 1 ? LevelExperience(2) : Neat(LevelsPerMission * LevelExperience(level)); // the first run always brings a level
        lines.Add(Reward($"experience.{Rank(level)}", experience, Rank(level)));
        if (level % LevelsPerRank is > 0 and < 5 && level > LevelsPerRank) // those who lag behind still need the lower rank
            lines.Add(Reward($"experience.{Rank(level) - 1}", Neat(0.3 * LevelExperience(level - LevelsPerRank / 2)), Rank(level) - 1));
        if (m.HasBoss) lines.Add(Reward("currency.hard", 50));
        if (m.Index > 5) lines.Add(Reward("scroll.hero.crossbowman", m.HasBoss ? 2 : 1));
        if (m.Index > 5) lines.Add(Reward("scroll.hero.sorceress", m.HasBoss ? 2 : 1));
        return new JsonObject
        {
            ["Id"] = $"reward.{m.Index:00}", ["MissionIndex"] = m.Index, ["MissionReward"] = List(lines),
            ["RandomScrollsReward"] = List([new JsonObject
            {
                ["$type"] = Class("Loot.ParameterizedConsumableLootModel"), ["Id"] = "scroll.item", ["Type"] = "ItemScroll", ["HeroClass"] = "",
                ["MinRank"] = 1, ["MaxRank"] = 1, ["MinQuantity"] = 1, ["MaxQuantity"] = 1
            }]),
            ["RandomScrollsMinMaxAmount"] = new JsonObject { ["Min"] = 1 + m.Act, ["Max"] = 2 + 2 * m.Act }
        };
    })),
    ["SegmentModels"] = () => List(
        missions.Select(m => Segment($"segment.{m.Index:00}", m.Floors.Length > 2 ? "Middle" : "Short", m.Place, m is { Act: 1, Index: < 7 } ? "castle.1" : m.Place, m.Text, m, "quest"))
        .Concat(from place in new[] { "castle", "garden" }
                from s in assignmentSegments
                select Segment($"segment.{place}.{s.Key}", s.Value.Duration, place, place, s.Value.Floors, missions.First(m => m.Place == place && m.Act > 1), s.Key == "hunt" ? "hunt" : "quest"))
        .Append(Segment("segment.hub", "Short", "castle", "castle.1", "3- 1U1", missions[0], "quest"))),
    ["DungeonMissions"] = () => List(from a in assignments
                                     from place in new[] { "castle", "garden" }
                                     select new JsonObject
                                     {
                                         ["Id"] = $"assignment.{a.Kind}.{place}", ["IconName"] = a.Icon, ["IsNeedComplete"] = true, ["MainQuestId"] = a.Quest, ["EnvironmentIds"] = List(["dungeon." + place]),
                                         ["DungeonMissionType"] = a.Kind == "hunt" ? "MiniBoss" : "Usual", ["LocationPatternPool"] = List(a.Segments.Select(s => (JsonNode)$"segment.{place}.{s}")), ["AdditionalDifficultyId"] = ""
                                     }),
    ["Lootboxes"] = () => List(chests.SelectMany(chest =>
    {
        var slots = chest.Slots.Select(slot => slot.Split(", ").Select(line => line.Split(' ')).ToArray()).ToArray();
        JsonObject Row(string type, int slot, IEnumerable<JsonNode> rewards) => new()
        {
            ["Id"] = chest.Id, ["PoolType"] = type, ["PoolNumber"] = chest.Id[^1] - '0', ["IsRepeat"] = chest.Repeats, ["Slot"] = slot, ["RewardsPools"] = List(rewards)
        };
        return slots.Select((slot, i) => Row("Slot", i + 1, slot.Select(l => Resource(l[1], int.Parse(l[3]), int.Parse(l[2])))))
            .Prepend(Row("All", 0, slots.SelectMany(slot => slot).Select(l => Resource(l[1], int.Parse(l[0]) * int.Parse(l[3]), int.Parse(l[2])))));
    })),
    ["ActBalance"] = () => List(chapters.Select((count, i) => new JsonObject
    {
        ["ActIndex"] = i, ["SegmentQuantity"] = count, ["Rating"] = Neat(Rating() * Math.Pow(HeroGrowth, ExpectedLevel(First(i)) - 2)), ["EnhanceSoft"] = Neat(count * MissionGold(First(i)) / 2.0)
    })),
    ["Settings"] = () => new JsonObject
    {
        ["Coefficients"] = new JsonObject
        {
            ["GrowthMultiplier"] = HeroGrowth, ["LvlUpQuantityPerAct"] = 9, ["HpDps"] = HealthPerDamage(), ["PowerGrowth"] = EnemyHealthGrowth, ["GlobalCalculationScale"] = 1,
            ["EnemyHpOverDmg"] = Short(EnemyHealth / EnemyDamage), ["EnemyBossHpOverDmg"] = 45, ["EnemyMiniBossHpOverDmg"] = 15
        },
        ["RatingPercentage"] = new JsonObject { ["Equip"] = 0.4, ["LvlUp"] = 0.6 },
        ["GachaItemStartRating"] = Ranks(0, 100, 250, 380, 560), ["GachaItemEnhanceRating"] = Ranks(null, 6, 15, 23, 34), ["GachaItemEnhancePrice"] = Ranks(null, 40, 90, 135, 200),
        ["EnemyBuildsHpCoefficients"] = new JsonObject { ["Warrior"] = 1, ["Tank"] = 1.9, ["Archer"] = 0.8 },
        ["EnemyBuildsDamageCoefficients"] = new JsonObject { ["Warrior"] = 1, ["Tank"] = 1.2, ["Archer"] = 0.8 }
    }
};

int First(int chapter) => Math.Min(chapters.Take(chapter).Sum() + 1, missions.Length);

// The hero's level rating turns back into the table of heroes: health = 0.6 x root(HpDps x rating).
int HealthPerDamage() => (int)Math.Round(HeroHealth / HeroDamage / 1.5);
double Rating() => Math.Pow(HeroHealth / 0.6, 2) / HealthPerDamage();
JsonObject Ranks(double? none, double common, double rare, double epic, double legendary)
{
    var ranks = new JsonObject();
    if (none != null) ranks["None"] = none;
    foreach (var (name, value) in new[] { ("Common", common), ("Rare", rare), ("Epic", epic), ("Legendary", legendary) }) ranks[name] = value;
    return ranks;
}
IEnumerable<(int Rank, int Level)> ItemLevels() => from rank in Enumerable.Range(1, rankPower.Length) from level in Enumerable.Range(1, rank * LevelsPerRank) select (rank, level);
int StepOf(Mission mission) => 3 * (mission.Act - 1) + mission.Difficulty;
double RatPower(Mission mission) => Math.Sqrt(EnemyHealth * Math.Pow(EnemyHealthGrowth, StepOf(mission)) * Bite(StepOf(mission) + 1));

var texts = tables.ToDictionary(table => Path.Combine(json, table.Key + ".json"), table => Pretty(table.Value()));
Dictionary<string, JsonArray> read = [];
JsonArray All(string table) => read.TryGetValue(table, out var rows) ? rows
    : read[table] = JsonNode.Parse(Path.Combine(json, table + ".json") is var file && texts.TryGetValue(file, out var text) ? text : File.ReadAllText(file))!.AsArray();

// What a sensible player has when he comes to a mission: tests/Play measures with it, and ./play --game 19 begins with it.
const int Players = 600;
const double GiftCrystals = 60, GiftExperience = 75; // of the calendar and the daily tasks, for each run from the second day on
var random = new Random(1);
var purses = missions.Select(_ => new Purse()).ToArray();
for (var i = 0; i < Players; i++) PlayCampaign(new Player(), (mission, player) => purses[mission.Index - 1].Add(player));
string[] usual = ["crossbowman.weapon", "crossbowman.blade", "helmet.guard", "armor.mail", "amulet.heart"];
texts[Path.Combine(json, "Campaign.json")] = Pretty(List(missions.Zip(purses, (mission, purse) => new JsonObject
{
    ["MissionIndex"] = mission.Index, ["HeroLevel"] = purse.HeroLevel,
    ["Worn"] = List(usual.Select((id, place) => (Id: id, Item: purse.Item(place))).Where(worn => worn.Item.Rank > 0)
        .Select(worn => new JsonObject { ["Id"] = "id.equipment." + worn.Id, ["Rank"] = worn.Item.Rank, ["Lvl"] = worn.Item.Level }))
})));

if (!args.Contains("check"))
{
    Directory.CreateDirectory(json);
    foreach (var (file, text) in texts) File.WriteAllText(file, text);
    Console.WriteLine($"{texts.Count} tables written");
}
IEnumerable<string> EditedByHand() => texts.Where(table => File.ReadAllText(table.Key) != table.Value).Select(table => Path.GetFileName(table.Key));

// ==== The proof =====================================================================================================

// Whether the tables fit together, tools/Content proves. These are the rules of the numbers themselves.
(string Rule, Func<IEnumerable<string>> Faults)[] rules =
[
    ("written by this program, which would undo what was edited by hand", EditedByHand),
    ("no enemy above the last level", () => missions.SelectMany(m => m.Floors.SelectMany(f => f.Groups).SelectMany(g => Kinds(g.Class, g.Strength, m)).Where(k => k.Level > EnemyLevels).Select(k => $"mission {m.Index}: {k}"))),
    ("every kind is met in the campaign", () => enemies.Select(e => e["id"])
        .Except(missions.SelectMany(m => m.Floors.SelectMany(f => f.Groups).SelectMany(g => Kinds(g.Class, g.Strength, m))).Select(k => k.Id))),
    ("missions count up, acts follow each other", () => missions.Zip(missions.Skip(1)).Where(p => p.Second.Act - p.First.Act is < 0 or > 1 || p.First.Act != p.Second.Act && !p.First.HasBoss).Select(p => $"mission {p.First.Index}")),
    ("rewards of an act lie within it, at a point that is reached", () => All("ProgressRewards")
        .Where(r => !missions.Any(m => ProgressPoint(m.Index) == (int)r!["ProgressRequired"]!)).Select(r => $"{r!["Id"]}")),
    ("the slots of a chest run out together, and hold no money", () => chests.SelectMany(c =>
    {
        var slots = c.Slots.Select(s => s.Split(", ").Select(l => l.Split(' ')).ToArray()).ToArray();
        return slots.Select(s => s.Sum(l => int.Parse(l[0]))).Distinct().Count() == 1 && slots.SelectMany(s => s.Select(l => l[1]).Distinct()).GroupBy(t => t).All(g => g.Count() == 1 && g.Key is not ("Soft" or "Hard")) ? [] : new[] { c.Id };
    }))
];

var faults = 0;
foreach (var (rule, find) in rules)
{
    var found = find().ToList();
    faults += found.Count;
    if (found.Count > 0) Console.WriteLine($"NOT {rule}: {string.Join(", ", found.Take(12))}{(found.Count > 12 ? $" and {found.Count - 12} more" : "")}");
}
Console.WriteLine($"{rules.Length} rules, {faults} faults");
if (args.Contains("purse"))
    foreach (var (m, purse) in missions.Zip(purses))
        Console.WriteLine($"{m.Index,2}: level {purse.HeroLevel}, {string.Join(" ", Enumerable.Range(0, 5).Select(purse.Item))}, {purse.Left}");
return faults > 0 ? 1 : 0;

// ==== What the campaign pays ========================================================================================

void PlayCampaign(Player player, Action<Mission, Player> arrive)
{
    foreach (var mission in missions)
        for (var isFirst = true; ; isFirst = false)
        {
            Spend(player);
            if (isFirst) arrive(mission, player);
            var won = random.NextDouble() < (mission.Index <= 5 ? 0.97 : mission.Index <= 18 ? 0.87 : 0.75); // as BALANCE.md wants it
            var share = won ? 1 : random.NextDouble();
            foreach (var floor in mission.Floors)
                player.Gold += share * ChestGold(mission.Index) * (1 + (floor.HasSideRooms ? floor.Fights / 2.0 : 0)); // beside the exit, and half of those beside the way
            Earn(player, mission, won, share);
            if (won) break;
        }
}

void Earn(Player player, Mission mission, bool won, double share)
{
    share = won ? 1 : 0.8 * share;
    if (mission.Index > 5) (player.Crystals, player.Experience[1]) = (player.Crystals + GiftCrystals, player.Experience[1] + GiftExperience);
    foreach (var line in All("MissionRewards")[mission.Index - 1]!["MissionReward"]!.AsArray())
    {
        var (loot, quantity) = ($"{line!["LootId"]}", share * (int)line["MinQuantity"]!);
        if (loot == "currency.soft") player.Gold += quantity;
        else if (loot == "currency.hard") player.Crystals += quantity;
        else if (loot.StartsWith("experience")) player.Experience[(int)line["Rank"]!] += quantity;
        else if (loot.EndsWith("crossbowman")) player.HeroScrolls += quantity;
    }
    player.Scrolls += share * (1.5 + 1.5 * mission.Act);
    if (!won) return;
    foreach (var reward in All("ProgressRewards").Where(r => (int)r!["ProgressRequired"]! == ProgressPoint(mission.Index + 1)))
    {
        var (loot, quantity) = ($"{reward!["LootModel"]!["LootId"]}", (int)reward["LootModel"]!["MinQuantity"]!);
        if (loot == "currency.soft") player.Gold += quantity;
        else if (loot == "currency.hard") player.Crystals += quantity;
        else if (loot.StartsWith("scroll")) player.Scrolls += quantity;
        else if (loot == "chest.first") { player.Items[0] = (equipment[0]["id"], 1, 1); player.Scrolls += 5; }
        else if (loot.StartsWith("chest")) Open(player, loot == "chest.common" ? 0 : 2);
    }
}

void Spend(Player player)
{
    for (var busy = true; busy;)
    {
        busy = false;
        var next = player.Level + 1;
        if (player.Gold >= LevelGold(next) && player.Experience[Rank(next)] >= LevelExperience(next) && player.HeroScrolls >= LevelScrolls(next))
        {
            player.Gold -= LevelGold(next);
            player.Experience[Rank(next)] -= LevelExperience(next);
            player.HeroScrolls -= LevelScrolls(next);
            (player.Level, busy) = (next, true);
        }
        foreach (var i in Enumerable.Range(0, player.Items.Length).OrderBy(i => player.Items[i].Level))
        {
            var (id, rank, level) = player.Items[i];
            if (rank == 0 || level == rank * LevelsPerRank || player.Gold < EnhanceGold(rank, level + 1) || player.Scrolls < EnhanceScrolls(rank, level + 1) || player.Tokens[rank] < EnhanceTokens(level + 1)) continue;
            player.Gold -= EnhanceGold(rank, level + 1);
            player.Scrolls -= EnhanceScrolls(rank, level + 1);
            player.Tokens[rank] -= EnhanceTokens(level + 1);
            (player.Items[i], busy) = ((id, rank, level + 1), true);
            break;
        }
        if (player.Crystals >= 100) { player.Crystals -= 100; Open(player, 2); busy = true; }
        if (player.Gold >= 250 + 1.5 * LevelGold(next)) { player.Gold -= 250; Open(player, 0); busy = true; }
    }
}

void Open(Player player, int first)
{
    var opened = player.Opened[first]++;
    var chest = chests[opened < chests[first].Slots[0].Split(", ").Sum(l => int.Parse(l.Split(' ')[0])) ? first : first + 1];
    foreach (var slot in chest.Slots)
    {
        var stock = slot.Split(", ").Select(l => l.Split(' ')).SelectMany(l => Enumerable.Repeat(l, int.Parse(l[0]))).ToArray();
        var line = stock[random.Next(stock.Length)];
        var (type, rank, quantity) = (line[1], int.Parse(line[2]), int.Parse(line[3]));
        if (type == "Experience") player.Experience[rank] += quantity;
        else if (type == "Jeton") player.Tokens[rank] += quantity;
        else if (type == "HeroScroll") player.HeroScrolls += quantity;
        else if (type != "Item") player.Scrolls += quantity;
        else
        {
            var item = equipment[random.Next(equipment.Count)];
            var place = item["hero"] == heroes[1].Id ? -1 : item["slot"] switch { "WeaponFirstSlot" => 0, "WeaponSecondSlot" => 1, "Helmet" => 2, "Armor" => 3, _ => 4 };
            var (_, oldRank, oldLevel) = place < 0 ? ("", 9, 9) : player.Items[place];
            if (oldRank < rank && (oldRank == 0 || rankPower[rank - 1] > 0.8 * rankPower[oldRank - 1] * (1 + LevelPower * (oldLevel - 1))))
            {
                if (oldRank > 0) { player.Tokens[oldRank]++; player.Scrolls += oldRank + Enumerable.Range(2, oldLevel - 1).Sum(l => EnhanceScrolls(oldRank, l)) / 3; }
                player.Items[place] = (item["id"], rank, 1);
            }
            else { player.Tokens[rank]++; player.Scrolls += rank; }
        }
    }
}

// ==== Tools =========================================================================================================

static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);
static int[] Range(string text) => text == "-" ? [0] : text.Split('-') is [var a, var b] ? [.. Enumerable.Range(int.Parse(a), int.Parse(b) - int.Parse(a) + 1)] : [int.Parse(text)];
static string Template(string id) => string.Concat(id.Split('.').Select(w => char.ToUpperInvariant(w[0]) + w[1..]));
static JsonArray List(IEnumerable<JsonNode?> items) => [.. items];

/// Two significant figures for prices and rewards, so that players can remember them.
static int Neat(double value)
{
    var unit = Math.Max(1, Math.Pow(10, Math.Floor(Math.Log10(Math.Max(1, value))) - 1)) / 2;
    return (int)(Math.Round(value / Math.Max(1, unit)) * Math.Max(1, unit));
}

static double Short(double value) => Math.Round(value, Math.Abs(value) >= 100 ? 0 : Math.Abs(value) >= 10 ? 1 : Math.Abs(value) >= 1 ? 2 : 4);

/// Adds a value that is not 0: a key that is missing reads as 0.
static void Add(JsonObject row, string key, double value)
{
    if (value != 0) row[key] = Short(value);
}

static List<Dictionary<string, string>> Table(string text)
{
    var lines = text.Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(l => l.Split(' ', StringSplitOptions.RemoveEmptyEntries)).ToList();
    return [.. lines.Skip(1).Select(cells => lines[0].Zip(cells).ToDictionary(c => c.First, c => c.Second))];
}

/// One row a line where it fits; numbers without a useless ".0".
static string Pretty(JsonNode root)
{
    var text = new StringBuilder();
    Write(root, 0);
    return text.Append('\n').ToString();

    void Write(JsonNode? node, int depth)
    {
        var plain = Inline(node);
        var isRow = node is JsonObject row && row.All(c => c.Value is null or JsonValue || c.Value is JsonArray or JsonObject && Inline(c.Value).Length < 90);
        if (depth > 0 && (isRow || plain.Length < 150) || node is null or JsonValue) { text.Append(plain); return; }
        var (open, close, cells) = node is JsonArray array
            ? ('[', ']', array.Select(item => ((string?)null, item)))
            : ('{', '}', node.AsObject().Select(c => ((string?)c.Key, c.Value)));
        text.Append(open);
        var first = true;
        foreach (var (key, value) in cells)
        {
            text.Append(first ? "\n" : ",\n").Append(' ', 2 * (depth + 1));
            if (key != null) text.Append(Quote(key)).Append(": ");
            Write(value, depth + 1);
            first = false;
        }
        text.Append('\n').Append(' ', 2 * depth).Append(close);
    }

    static string Quote(string value) => $"\"{JsonEncodedText.Encode(value, JavaScriptEncoder.UnsafeRelaxedJsonEscaping)}\"";
    static string Inline(JsonNode? node) => node switch
    {
        null => "null",
        JsonArray array => $"[{string.Join(", ", array.Select(Inline))}]",
        JsonObject row when row.Count == 0 => "{}",
        JsonObject row => $"{{ {string.Join(", ", row.Select(c => $"{Quote(c.Key)}: {Inline(c.Value)}"))} }}",
        _ => node.GetValueKind() == JsonValueKind.String ? Quote(node.GetValue<string>()) : node.ToJsonString()
    };
}

static class Rows
{
    /// Adds what is only written where there is something to say.
    public static JsonObject With(this JsonObject row, string key, string[] names)
    {
        if (names.Length > 0) row[key] = new JsonArray([.. names.Select(name => (JsonNode)name)]);
        return row;
    }

    public static JsonObject With(this JsonObject row, string key, bool holds)
    {
        if (holds) row[key] = true;
        return row;
    }
}

sealed class Player
{
    public int Level = 1;
    public double Gold, Crystals, Scrolls, HeroScrolls;
    public readonly double[] Experience = new double[6], Tokens = new double[6];
    public readonly int[] Opened = new int[4];
    public readonly (string Id, int Rank, int Level)[] Items = new (string, int, int)[5];
}

/// What players have when they come to a mission for the first time.
sealed class Purse
{
    readonly List<(int Level, double Gold, double Crystals, (string Id, int Rank, int Level)[] Items)> _players = [];

    public void Add(Player player) => _players.Add((player.Level, player.Gold, player.Crystals, [.. player.Items]));

    public int HeroLevel => Middle(_players.Select(player => player.Level));

    public (int Rank, int Level) Item(int place)
    {
        var rank = Middle(_players.Select(player => player.Items[place].Rank));
        return (rank, Middle(_players.Select(player => player.Items[place]).Where(item => item.Rank == rank).Select(item => item.Level)));
    }

    public string Left => $"{_players.Average(player => player.Gold):0} gold, {_players.Average(player => player.Crystals):0} crystals left";

    static int Middle(IEnumerable<int> values) => values.Order().ToArray() is var sorted ? sorted[sorted.Length / 2] : 0;
}

record Hero(string Id, string Template, double Health, double Base, double Fire, double Special, double Speed, double Range);

record Group(int Count, string Class, int Strength)
{
    public string StrengthName => Strength switch { 1 => "Weak", 2 => "Average", _ => "Strong" };
}

record Wave(Group[] Groups, bool ArrivesBehind);

record Floor(int Rooms, bool HasSideRooms, bool IsBoss, Wave[][] Parties)
{
    static readonly Dictionary<char, string> Classes = new()
    {
        ['X'] = "Tutorial", ['U'] = "Usual", ['T'] = "Tank", ['H'] = "Charger", ['C'] = "Caster", ['R'] = "Ranger", ['M'] = "MiniBoss", ['B'] = "Boss",
        ['L'] = "SlimeRedBoss", ['S'] = "SlimeBig", ['Z'] = "SlimeBigRed", ['I'] = "BlackImpBoss", ['A'] = "AvatarBoss"
    };

    // The fights of a floor, in tenths of its size, for its first, second and third kind: a vanguard, a crowd, those in front of others, a trickle, all together.
    static readonly string[] Shapes = ["a4/a4+b2", "a6+b4", "b3/a3+c3", "a3/b3/a2+c3", "a3+c2/b3+a3"];

    public int Fights => IsBoss ? 1 : Rooms - 2;

    // The same, but the crowd comes from two sides, and in the last fight those in front keep the hero busy while others come behind him.
    static readonly string[] ShapesOnTwoSides = ["a4/a4+b2", "a5<b4", "b3/a3+c3", "a3/b3/a2+c3", "a3+c2<b3+a3"];

    public IEnumerable<Group> Groups => Parties.SelectMany(party => party).SelectMany(wave => wave.Groups);

    public static Floor[] Parse(string text) => [.. text.Split('|').Select(floor =>
    {
        var parts = floor.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var (isBoss, rooms) = (parts[0] == "boss", parts[0] == "boss" ? 3 : int.Parse(parts[0].TrimEnd('-')));
        var parties = parts[1].Split('*') is [var kinds, var size]
            ? (size.EndsWith('<') ? ShapesOnTwoSides : Shapes).Take(rooms - 2).Select(shape => Compose(shape, kinds.Split('+'), int.Parse(size.TrimEnd('<'))))
            : parts[1].Split(',').Select(party => Waves(party, Read));
        return new Floor(rooms, !isBoss && !parts[0].EndsWith('-'), isBoss, [.. parties]);
    })];

    static Wave[] Waves(string party, Func<string, Group> read) => [.. party.Replace("<", "/<").Split('/').Select(wave => new Wave([.. wave.TrimStart('<').Split('+').Select(read)], wave[0] == '<'))];

    static Group Read(string text) => new(text[0] - '0', Classes[text[1]], text[2] - '0');

    static Wave[] Compose(string shape, string[] kinds, int size) => Waves(shape, part =>
    {
        var (kind, share) = (kinds[Math.Min(part[0] - 'a', kinds.Length - 1)], (part[1] - '0') / 10.0);
        return new(Math.Max(1, (int)Math.Round(size * share / (kind[0] == 'T' ? 1.6 : 1))), Classes[kind[0]], kind[1] - '0');
    });
}

record Mission(int Index, int Act, string Place, int Difficulty, string Text)
{
    public Floor[] Floors { get; } = Floor.Parse(Text);
    public bool HasBoss => Floors.Any(f => f.IsBoss);
    public string DifficultyName => new[] { "Easy", "Middle", "Hard" }[Difficulty];

    public static Mission Parse(int index, string line)
    {
        var parts = line.Split(' ', 4, StringSplitOptions.RemoveEmptyEntries);
        return new(index, int.Parse(parts[0]), parts[1], parts[2] switch { "Easy" => 0, "Middle" => 1, _ => 2 }, parts[3]);
    }
}
