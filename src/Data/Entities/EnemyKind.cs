using System.Globalization;
using System.Numerics;
using Brevane.Tarnwick.Data.Models;
using Brevane.Toolkit.Entities;

namespace Brevane.Tarnwick.Data.Entities;

/// <summary>How an enemy is seen to attack: the clip of that name.</summary>
public enum AttackClip
{
    /// <summary>A plain blow.</summary>
    Attack,

    /// <summary>The same with a rest after it: whoever strikes again at once has no other.</summary>
    Assault,

    /// <summary>The same with a shorter rest, in which spheres circle about the enemy.</summary>
    Whirl,

    Cast,

    /// <summary>As the cast, with a long rest after it: whoever never walks has no other.</summary>
    Conjure,

    /// <summary>The same, with a skill after the shot.</summary>
    Bless,

    /// <summary>A rush through the hero.</summary>
    Lunge,

    /// <summary>The same, with a shot at its end.</summary>
    Charge,

    Leap,
}

/// <summary>
/// One kind of enemy: whatever the game knows of it is made from this. Its numbers at each level stand in the balance, its look in the art and its
/// name in the texts, all under its id.
/// </summary>
/// <param name="Archetype">The last words of its archetype: what it has.</param>
/// <param name="Setup">How much of that. Health and speed come from the balance.</param>
/// <param name="Shot">What its attack sends out, bites and blows too, or null for one who hurts by rushing.</param>
public sealed record EnemyKind(string Id, string Archetype, AttackClip Clip, SetupAction[] Setup, SetupAction[]? Shot = null)
{
    /// <summary>What the strongest moment of its attack sends out.</summary>
    public SetupAction[]? CriticalShot { get; init; }

    /// <summary>
    /// Where its shots leave, as it looks to the right. On the ground: shots are seen to fly above it, and one that began in a wall would end there.
    /// </summary>
    public Vector2[] Muzzles { get; init; } = [new(0, .3f)];

    /// <summary>How high it hovers.</summary>
    public float Height { get; init; }

    /// <summary>Its arms point at whom it has in mind.</summary>
    public bool IsReaching => Archetype.StartsWith("imp", StringComparison.Ordinal);

    /// <summary>It stands in the hero's way, as all bosses do.</summary>
    public bool IsSolid { get; init; }

    /// <summary>Cast once, as it appears. They last as long as it does.</summary>
    public string[] Skills { get; init; } = [];

    /// <summary>Cast with its attack.</summary>
    public string[] AttackSkills { get; init; } = [];

    /// <summary>Who fights at its side.</summary>
    public IEnemyChildModel? Companion { get; init; }

    /// <summary>The name of its template: the words of its id in one, as "ShaggyRat".</summary>
    public string Prefab => string.Concat(Id.Split('.').Skip(1).Select(CultureInfo.InvariantCulture.TextInfo.ToTitleCase));

    /// <summary>Its rows of values, by the names under which they are looked up.</summary>
    internal IEnumerable<KeyValuePair<string, SetupAction[]>> Rows
    {
        get
        {
            yield return new(Id, Setup);
            if (Shot is not null) yield return new(Id + ".ammo", Shot);
            if (CriticalShot is not null) yield return new(Id + ".ammo.crit", CriticalShot);
        }
    }
}
