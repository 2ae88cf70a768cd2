using System.Globalization;
using Brevane.Engine.Animation;
using Brevane.Tarnwick.Enemies.Bosses;

namespace Brevane.Tarnwick.Enemies;

/// <summary>What one kind of enemy is made of. What it can do stands in the tables, what it looks like in the art under its id.</summary>
/// <param name="Archetype">The last words of its archetype.</param>
/// <param name="Clip">How it attacks.</param>
/// <param name="Height">How high it hovers.</param>
internal sealed record EnemyKind(string Id, string Archetype, string Clip = EnemyKind.Strike, float Height = 0)
{
    private const string Strike = "attack", Cast = "cast", Lunge = "lunge", Leap = "leap";

    /// <summary>As the plain attack, with a rest after it: whoever strikes again at once has no other.</summary>
    private const string Assault = "assault";

    /// <summary>The same with a shorter rest, in which spheres circle about the enemy.</summary>
    private const string Whirl = "whirl";

    /// <summary>As the lunge, with a shot at its end.</summary>
    private const string Charge = "charge";

    /// <summary>As the cast, with a long rest after it: whoever never walks has no other.</summary>
    private const string Conjure = "conjure";

    /// <summary>The same, with a skill after the shot.</summary>
    private const string Bless = "bless";

    private const float Hovering = .2f;

    /// <summary>By the names of their templates.</summary>
    public static readonly IReadOnlyDictionary<string, EnemyKind> All = new EnemyKind[]
    {
        new("enemy.rat", "rat"),
        new("enemy.alpha.rat", "alpha.rat"),
        new("enemy.shaggy.rat", "shaggy.rat"),
        new("enemy.shaggy.rat.warrior", "shaggy.rat.warrior"),
        new("enemy.rat.tutorial", "rat"),
        new("enemy.shaggy.rat.tutorial", "shaggy.rat"),
        new("enemy.shaggy.rat.warrior.tutorial", "shaggy.rat.warrior"),
        new("enemy.skeleton", "skeleton"),
        new("enemy.skeleton.warrior", "skeleton"),
        new("enemy.skeleton.ancient.warrior", "skeleton"),
        new("enemy.skeleton.titan", "skeleton"),
        new("enemy.skeleton.god.bones", "skeleton"),
        new("enemy.skeleton.stormtrooper", "skeleton"),
        new("enemy.skeleton.stormtrooper.miniboss", "skeleton.stormtrooper.miniboss", Assault),
        new("enemy.slime", "slime"),
        new("enemy.slime.red", "slime.red"),
        new("enemy.slime.boss.red", "slime.red"),
        new("enemy.slimesmall", "slimesmall", Leap),
        new("enemy.slime.big", "slimesmall", Leap),
        new("enemy.slime.small.red", "slimesmall", Leap),
        new("enemy.slime.big.red", "slimesmall", Leap),
        new("enemy.imp", "imp", Lunge, Hovering),
        new("enemy.imp.black", "imp", Lunge, Hovering),
        new("enemy.imp.black.boss", "imp", Lunge, Hovering),
        new("enemy.imp.up", "impUp", Height: Hovering),
        new("enemy.imp.sublime", "impUp", Height: Hovering),
        new("enemy.imp.up.miniboss", "impUp.miniboss", Height: Hovering),
        new("enemy.cultist", "cultist", Conjure),
        new("enemy.cultist.healer", "cultist.healer", Bless),
        new("enemy.cultist.assassin", "cultist.assassin", Assault),
        new("enemy.cultist.mage", "cultist.mage", Cast),
        new("enemy.cultist.high.mage", "cultist.mage", Cast),
        new("enemy.cultist.elder.mage", "cultist.mage", Cast),
        new("enemy.cultist.avatar", "cultist.mage", Cast),
        new("enemy.cultist.boss.avatar", "cultist.mage", Cast),
        new("enemy.cultist.mage.miniboss", "cultist.mage.miniboss", Conjure),
        new("enemy.dog", "dog", Assault),
        new("enemy.dog.miniboss", "dog.miniboss", Assault),
        new("enemy.golem", "golem"),
        new("enemy.golem.miniboss", "golem.miniboss"),
        new("enemy.golem.red", "golem.red", Whirl),
        new("enemy.golem.red.miniboss", "golem.red.miniboss", Whirl),
        new("enemy.golem.boss", "golem.boss"),
        new("enemy.knight", "knight", Charge),
        new("enemy.knight.lord", "knight.lord", Lunge),
        new("enemy.knight.boss", "knight.boss"),
    }.ToDictionary(kind => kind.Prefab);

    /// <summary>The words of its id in one, as "ShaggyRat".</summary>
    public string Prefab => string.Concat(Id.Split('.').Skip(1).Select(CultureInfo.InvariantCulture.TextInfo.ToTitleCase));

    /// <summary>It attacks from where it stands.</summary>
    public bool Strikes => Clip is Strike or Assault or Whirl;

    public bool Dashes => Clip is Lunge or Charge;

    public IReadOnlyList<AnimatorState> States => StatesWith(Clip);

    /// <param name="attackClip">The plain attack where the art lacks it.</param>
    public static IReadOnlyList<AnimatorState> StatesWith(string attackClip) =>
    [
        new("Idle", "IsIdle", "idle") { IsPatient = true },
        new("Walk", "IsWalk", "walk") { IsPatient = true, Speed = "SpeedMultiplier" },
        Attack("Attack", "IsAttack", attackClip),
        Attack("Attack2", "IsAttack2", attackClip),
        new("Boost", "IsBoost", "walk") { Speed = "SpeedMultiplier" },
        new("Command", BossCommand.Trigger, "command") { Next = "Idle" },
        new("Death", "IsDeath", "death") { Speed = EnemyDieVfxPresenter.FallPace },
    ];

    private static AnimatorState Attack(string name, string trigger, string clip) => new(name, trigger, clip, "attack")
    {
        Speed = "AttackSpeedMultiplier", Until = (EnemyAttackEventHandler.PrepareEnd, "AttackPrepareSpeedMult"), Next = "Idle",
    };
}
