using System.Globalization;
using System.Numerics;
using Brevane.Engine.Input;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.Data.Models.Missions;
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.Enemies.Parties;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Tests.Enemies;

namespace Brevane.Tarnwick.Bench;

/// <summary>What one enemy of each kind does to a hero, at the strength with which the campaign first sends it. Neither can die.</summary>
internal static class Duels
{
    private const int Seconds = 240;
    private const double Reaction = .2;
    private const float Immortal = 1_000_000;

    private static readonly Manner[] Manners = Enum.GetValues<Manner>();

    private static readonly (Key Key, Vector2 Way)[] Keys =
        [(Key.D, Vector2.UnitX), (Key.A, -Vector2.UnitX), (Key.W, Vector2.UnitY), (Key.S, -Vector2.UnitY)];

    private enum Manner
    {
        Stands,
        Circles,

        /// <summary>Dashes aside when an attack is announced, and goes on until it is over.</summary>
        Dodges,
    }

    public static void Tell()
    {
        using var content = new Arena();
        var tables = content.Get<ILevelGameEntitiesProvider>().GetLevelGameEntities();
        Console.WriteLine("For a hero who stands / walks in circles / dodges; health in % of what he has without equipment");
        Console.WriteLine("| Kind | Mission | Warning | Attacks a minute | Hits | Health a minute | Health at once |\n|---|---|---|---|---|---|---|");
        foreach (var line in tables.EnemyVisualModels.AsParallel().AsOrdered().Select(kind => Describe(kind, tables))) Console.WriteLine(line);
    }

    private static string Describe(IEnemyVisualModel kind, ILevelGameEntities tables)
    {
        var (mission, lvl) = FirstMeeting(kind, tables);
        var heroLevel = PreparedSaves.HeroLevelAt(mission);
        var health = tables.CharactersModels.First(hero => hero.Id == HeroIdProvider.CrossbowmanBram && hero.Lvl == heroLevel).Health;
        var duels = Manners.Select(manner => Fight(kind.Id, lvl, manner)).ToArray();
        string[] cells =
        [
            kind.Id["enemy.".Length..], $"{mission}", duels.Min(duel => duel.Warning).ToString("0.00 s", CultureInfo.InvariantCulture),
            Each(duel => duel.Attacks * 60.0 / Seconds), Each(duel => 100.0 * duel.Hits / Math.Max(1, duel.Attacks)) + " %",
            Each(duel => 100 * duel.Lost / health * 60 / Seconds) + " %", $"{100 * duels.Max(duel => duel.Worst) / health:0} %",
        ];
        return $"| {string.Join(" | ", cells)} |";

        string Each(Func<Duel, double> figure) => string.Join(" / ", duels.Select(duel => Math.Round(figure(duel))));
    }

    /// <summary>The mission and the level at which a player meets this kind.</summary>
    private static (int Mission, int Lvl) FirstMeeting(IEnemyVisualModel kind, ILevelGameEntities tables)
    {
        var steps = tables.EnemyVisualModels.Where(other => other.Class == kind.Class).SelectMany(other => other.Strength).Distinct().Count();
        var meetings =
            from mission in tables.StoryModeMissionModels
            where kind.Environments.Count == 0 || kind.Environments.Contains(mission.EnvironmentId)
            from floor in tables.SegmentsModels.First(segment => segment.Id == $"segment.{mission.MissionIndex:00}").Floors
            from wave in floor.MiddleParties.SelectMany(pool => pool.PartyModels).SelectMany(party => party.WavesParameters)
            from enemies in wave.Configs
            where enemies.Class == kind.Class
            let step = (mission.Act - 1) * EnemyPartySelectService.StepsPerAct + EnemyPartySelectService.StepsInAct(mission, enemies)
            where kind.Strength.Contains(step % steps)
            select (mission.MissionIndex, step + 1);
        return meetings.First();
    }

    private static Duel Fight(string kind, int lvl, Manner manner)
    {
        using var arena = new Arena();
        var (duel, seen) = (new Duel(), new HashSet<IEnemy>());
        var (attacker, announced, struck) = (default(IEnemy), double.MaxValue, double.MinValue);
        var opponent = arena.Spawn(kind, new(-5, -2), lvl);
        var (characters, time) = (arena.Get<ICharactersContainer>(), arena.Game.Scene.Loop.GameTime);
        var hero = characters.HeroRx.CurrentValue!;
        arena.Game.Press(MouseButton.Left);
        for (var step = 0; step < Seconds * 60; step++)
        {
            foreach (var enemy in characters.EnemiesRx[Arena.Room])
                if (seen.Add(enemy)) Watch(enemy);
            if (opponent.Entity.Exists) opponent.Entity.Set(new Health(Immortal));
            arena.Hero.Set(new Health(Immortal));
            Move(arena.Game, ChooseWay(), mayDash: manner == Manner.Dodges);
            arena.Game.Step();
            duel.Count(Immortal - arena.Hero.Read<Health>().Value, opponent.BaseDamage);
        }
        return duel;

        Vector2 ChooseWay() => manner switch
        {
            Manner.Circles => Vector2.Transform(Vector2.UnitX, Matrix3x2.CreateRotation((float)time.Seconds * 1.6f)),
            Manner.Dodges when time.Seconds > announced + Reaction && time.Seconds < struck + 3 * Reaction => Aside(hero.Position, attacker!.Position),
            _ => default,
        };

        void Watch(IEnemy enemy)
        {
            var begun = 0.0;
            enemy.SceneObject.Get<UnitFigure>().Animator.Reached += clipEvent =>
            {
                if (clipEvent == "OnAttackPrepareStartEvent") (attacker, begun, announced, struck) = (enemy, time.Seconds, time.Seconds, double.MaxValue);
                if (clipEvent != "OnAttackEvent") return;
                struck = time.Seconds;
                if (enemy != opponent) return;
                duel.Attacks++;
                duel.Warning = Math.Min(duel.Warning, struck - begun);
            };
        }
    }

    private static void Move(GameHost game, Vector2 way, bool mayDash)
    {
        foreach (var (key, side) in Keys)
            if (way != default && Vector2.Dot(Vector2.Normalize(way), side) > .38f) game.Press(key);
            else game.Release(key);
        if (mayDash && way != default) game.Press(Key.Space);
        else game.Release(Key.Space);
    }

    /// <summary>Across the attack, and rather to the middle of the room than to its walls.</summary>
    private static Vector2 Aside(Vector2 hero, Vector2 enemy)
    {
        var away = hero == enemy ? Vector2.UnitX : Vector2.Normalize(hero - enemy);
        var side = new Vector2(-away.Y, away.X);
        if (Vector2.Dot(side, hero) > 0) side = -side;
        return side + away * (hero.Length() > 6 ? -.2f : .6f);
    }

    private sealed class Duel
    {
        public int Attacks, Hits;
        public double Lost, Worst, Warning = double.MaxValue;

        /// <summary>Poison and the like take health, too, but are no hits.</summary>
        public void Count(float lost, float blow)
        {
            if (lost > blow * .4f) Hits++;
            Lost += lost;
            Worst = Math.Max(Worst, lost);
        }
    }
}
