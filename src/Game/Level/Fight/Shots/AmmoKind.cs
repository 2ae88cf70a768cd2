using Brevane.Engine.Drawing;

namespace Brevane.Tarnwick.Shots;

/// <summary>What a shot is made of. Its picture lies in the art under the path of its template.</summary>
/// <param name="Name">Of its template, within the folder.</param>
/// <param name="Archetype">The id of its archetype.</param>
/// <param name="Glow">The light that it throws.</param>
/// <param name="IsVisible">A bite or a blow is a shot that nobody sees.</param>
/// <param name="Blow">For a circle on the ground: the row of what strikes there.</param>
/// <param name="Sound">Heard as it comes, for what nobody's weapon lets be heard.</param>
/// <param name="Lies">It comes down and lies there for a while.</param>
internal sealed record AmmoKind(
    string Name, string Archetype, string? Glow = null, bool IsVisible = true, string? Blow = null, string Sound = "",
    bool Lies = false)
{
    /// <summary>Of the templates and their pictures.</summary>
    public const string Folder = "Prefabs/Ammo/";

    private const string Fire = "fx/glow-fire", Frost = "fx/glow-frost", Magic = "fx/glow-magic", Poison = "fx/glow-heal";

    private static readonly Paint Air = new(Colour.Parse("#FFE9A0FF"));

    private static readonly Dictionary<string, Paint> Trails = new()
    {
        [Fire] = new(Colour.Parse("#FFA03ACC")),
        [Frost] = new(Colour.Parse("#8FDCFFBB")),
        [Magic] = new(Colour.Parse("#B06BFFBB")),
        [Poison] = new(Colour.Parse("#8BE05ABB")),
    };

    /// <summary>Of its template and its picture.</summary>
    public string Path { get; } = Folder + Name;

    /// <summary>What it leaves behind in flight.</summary>
    public Paint Trail => Glow is null ? Air : Trails[Glow];

    /// <summary>What is to be seen where it strikes.</summary>
    public string Impact { get; init; } = Glow switch
    {
        Fire => "hit.fire",
        Frost => "hit.frost",
        Magic => "hit.magic",
        Poison => "hit.acid",
        _ => "hit.physical",
    };

    /// <summary>By the names of their templates.</summary>
    public static readonly IReadOnlyDictionary<string, AmmoKind> All = new AmmoKind[]
    {
        new("Heroes/Crossbowman/ArrowAmmo", "archetype.ammo.arrow"),
        new("Heroes/Crossbowman/PowerAmmo", "archetype.ammo.arrow", Fire),
        new("Heroes/Selma/SelmaFireball", "archetype.ammo.arrow", Fire),
        new("Heroes/Selma/SelmaFrostball", "archetype.ammo.arrow", Frost),
        new("Heroes/Selma/SelmaPoisonball", "archetype.ammo.arrow", Poison),
        new("ExplosiveArrowAmmo", "archetype.ammo.arrow"),
        new("FieryArrowAmmo", "archetype.ammo.arrow", Fire),
        new("FrostArrowAmmo", "archetype.ammo.arrow", Frost),
        new("PoisonousArrowAmmo", "archetype.ammo.arrow", Poison),
        new("InvisibleAmmo", "archetype.ammo.invisible", IsVisible: false),
        new("BossSimpleAttack", "archetype.ammo.invisible", IsVisible: false),
        new("FireAmmo", "archetype.ammo.fire", Magic),
        new("GirlFireAmmo", "archetype.ammo.girl.fire", Magic),
        new("HealerFireAmmo", "archetype.ammo.cultist.healer", Poison),
        new("SkeletonAoeAmmo", "archetype.ammo.skeleton.aoe", IsVisible: false),
        new("FireCastAmmo", "archetype.ammo.fireCast", Blow: "enemy.cultist.ammo.bullets"),
        new("KnightCastAreaAmmo", "archetype.ammo.knight.cast.area.ammo", Blow: "enemy.knight.cast.area.ammo.bullets", Sound: "FireBall"),
        new("CastBlow", "archetype.ammo.fireCast.bullets", IsVisible: false, Sound: "BombBlast"),
        new("KnightBossSingleAmmo", "archetype.knightBoss.single.ammo", Magic, Sound: "FireBall"),
        new("GolemStoneAmmo", "archetype.ammo.invisible"),
        new("GolemBossRockAmmo", "archetype.golem.boss.ammo.rock", Lies: true),
        new("GolemBossSphereAmmo", "archetype.golemBoss.sphere.ammo", Frost, Sound: "SphereHum"),
        new("GolemRedSphereAmmo", "archetype.golem.red.sphere.ammo", Fire) { Impact = "sphere.blast" },
    }.ToDictionary(kind => kind.Name, StringComparer.OrdinalIgnoreCase);
}
