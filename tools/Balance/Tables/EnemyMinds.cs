/*
 * Builds one state machine for each enemy whose Brain is set, with the states patrol, pursuit,
 * preparation, attack and rest. Each state method picks its logic and numbers from the enemy,
 * mostly from Brain, and hands them to State, which adds what all states share. A Brain that a
 * switch does not name falls to its default without an error, so a new one must be followed
 * through all of them. Nodes are made anew for each use, because a JsonNode can have just one
 * parent.
 */
namespace Brevane.Balance;

/// <summary>How the state machine moves those enemies that have no behaviour of their own.</summary>
internal static class EnemyMinds
{
    public static JsonArray Behaviours() => List(Enemies.All.Where(enemy => enemy.Brain is not null).Select(BehaviourOf));

    private static JsonObject BehaviourOf(Enemy enemy) => new()
    {
        ["Id"] = enemy.Id,
        ["Behaviors"] = List([new JsonObject
        {
            ["$type"] = Class("EnemyBehavior.BehaviorModel"),
            ["Id"] = enemy.Id + ".behavior",
            ["PatrolState"] = Patrol(enemy),
            ["PursuitState"] = Pursuit(enemy),
            ["AttackPrepareState"] = Preparation(enemy),
            ["AttackState"] = Attack(enemy),
            ["PostAttackState"] = Rest(enemy),
            ["StartTrigger"] = Logic("Parameters.EnemyInstantiateStartTrigger"),
        }]),
    };

    private static JsonObject Patrol(Enemy enemy)
    {
        var walk = Logic(
            "StatesLogic.RandomPatrolLogic",
            ("MinCells", 2), ("MaxCells", 5), ("RotationMin", -90), ("RotationMax", 90), ("MinCooldown", 0.8), ("MaxCooldown", 2.2));
        return State("Patrol", enemy, walk, ("ViewingAngle", 360), ("AggressiveOnDamage", true));
    }

    /// <summary>
    /// Brain sets how far the enemy follows, but Kind decides how it runs: three kinds are named
    /// here for the zigzag, and any other takes the shortest path.
    /// </summary>
    private static JsonObject Pursuit(Enemy enemy)
    {
        var run = Logic(enemy.Kind is "alpha.rat" or "imp.up" or "imp.sublime" ? "StatesLogic.ZigzagPursuitLogic" : "StatesLogic.ShortestPathPursuitLogic");
        var sight = enemy.Brain is "bite" or "blade" ? 14 : 13;
        return State("Pursuit", enemy, run, ("OnEnterHandlers", List([Mark(enemy, "notice")])), ("PursuitDistance", sight));
    }

    private static JsonObject Preparation(Enemy enemy)
    {
        // This word becomes part of the class name, so "leap" gives JumpAttackPrepareLogic.
        // "bite", "blade" and "shoot" all prepare with Complex and part ways in the attack.
        var kind = enemy.Brain switch { "leap" => "Jump", "dash" => "Dash", _ => "Complex" };
        // Jump and Dash keep the target's position from the preparation; Complex does not. A dash
        // also shows a mark on entering, which replaces the empty list that State puts there.
        return State(
            "AttackPrepare", enemy, Logic($"StatesLogic.{kind}AttackPrepareLogic"),
            ("OnEnterHandlers", kind == "Dash" ? List([Mark(enemy, "warning")]) : new JsonArray()),
            ("AttackDistance", enemy.Reach), ("RememberTargetPositionAfterPrepare", kind != "Complex"));
    }

    private static JsonObject Attack(Enemy enemy)
    {
        // Shots is read just for "shoot", and must not be empty there. Its first entry is the
        // least and its last the most, so it has to be in rising order; a single entry gives a
        // fixed number.
        var logic = enemy.Brain switch
        {
            "shoot" => Logic(
                "StatesLogic.ProjectileAttackLogic",
                ("MinValue", enemy.Shots[0]), ("MaxValue", enemy.Shots[^1]), ("SpawnDelayIntervalMs", enemy.ShotPause)),
            "leap" => Logic("StatesLogic.JumpAttackLogic"),
            "dash" => Logic("StatesLogic.DashAttackLogic"),
            _ => Logic("StatesLogic.ComplexAttackLogic"),
        };
        return State("Attack", enemy, logic, ("DamageRadius", enemy.Kind.Contains("big") || enemy.Kind.Contains("boss") ? 1.8 : 1.1));
    }

    private static JsonObject Rest(Enemy enemy)
    {
        var step = enemy.Brain == "shoot"
            ? Logic("StatesLogic.PostAttack.MoveAwayLogic", ("MinCells", 4), ("MaxCells", 7), ("MinCooldown", 0.4), ("MaxCooldown", 1.2))
            : Logic("StatesLogic.SimplePostAttackLogic");
        // Seconds or not, the pair must stay in the order least, most. "shoot" has no line of its
        // own and takes the last one, 1.4 to 2.4.
        var (least, most) = enemy.Brain switch
        {
            "bite" => (0.6, 1.4),
            "blade" => (0.9, 1.8),
            "leap" => (0.8, 1.6),
            "dash" => (1.0, 2.0),
            _ => (1.4, 2.4),
        };
        return State("PostAttack", enemy, step, ("SwitchLogic", Logic("Switch.CooldownSwitchLogic", ("Min", least), ("Max", most))));
    }

    private static JsonObject State(string kind, Enemy enemy, JsonObject logic, params (string Key, JsonNode? Value)[] more)
    {
        var state = new JsonObject
        {
            ["$type"] = Class($"EnemyBehavior.{kind}StateModel"),
            ["Id"] = $"{enemy.Id}.{kind.ToLowerInvariant()}",
            ["Logic"] = logic,
            ["OnEnterHandlers"] = new JsonArray(),
            ["OnExitHandlers"] = new JsonArray(),
            ["CanTerminate"] = true,
        };
        // The indexer replaces a key that is already there, which lets callers override the
        // defaults above; Add would throw on OnEnterHandlers.
        foreach (var (key, value) in more) state[key] = value;
        return state;
    }

    private static JsonObject Logic(string name, params (string Key, JsonNode? Value)[] more)
    {
        var logic = new JsonObject { ["$type"] = Class("EnemyBehavior." + name) };
        foreach (var (key, value) in more) logic[key] = value;
        return logic;
    }

    private static JsonObject Mark(Enemy enemy, string moment) => new()
    {
        ["$type"] = Class("EnemyBehavior.StateEventHandlerModel"),
        ["Id"] = $"{enemy.Id}.{moment}",
        ["Logic"] = Logic("Parameters.ShowExclamationMarkStateModel", ("Duration", 0.6)),
    };
}
