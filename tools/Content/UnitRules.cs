using Brevane.Engine.Ecs;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.EnemyBehavior;
using Brevane.Tarnwick.Data.Models.EnemyBehavior.StatesLogic;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.Data.Models.Missions;
using Brevane.Tarnwick.Data.Models.Skills;
using Brevane.Tarnwick.Enemies.Parties;
using Brevane.Tarnwick.Shots;
using Brevane.Toolkit.Entities;
using static Brevane.ContentCheck.Rows;

namespace Brevane.ContentCheck;

/// <summary>Heroes and enemies.</summary>
internal static class UnitRules
{
    /// <summary>In seconds: what lasts no longer is over before anybody could see it fly.</summary>
    private const double Blow = .11;

    public static IEnumerable<ContentRule> All { get; } =
    [
        new("Heroes have every level and its price", Heroes),
        new("Enemies have their look and their numbers", Enemies),
        new("Enemies have numbers for every level at which they are met", Levels),
        new("Enemies are set up so that they can fight", Setups),
        new("What an attack sends out is what it is seen to send out", Attacks),
        new("Every class has an enemy for each of its strengths at every place", Strengths),
        new("Enemies that are led by states can follow them", Behaviours),
        new("Skills name effects that can be built and seen", Skills),
    ];

    private static IEnumerable<string> Heroes(GameContent content)
    {
        var prices = content.Hub.LevelUpCostModels.Select(price => price.Level).ToHashSet();
        foreach (var hero in content.Level.Heroes)
        {
            var levels = content.Level.CharactersModels.Where(row => row.Id == hero.Id).Select(row => row.Lvl).Order().ToArray();
            if (levels.Length == 0 || !levels.SequenceEqual(Enumerable.Range(1, levels.Length))) yield return $"{hero.Id}: levels {string.Join(' ', levels)}";
            foreach (var level in levels.Skip(1).Where(level => !prices.Contains(level))) yield return $"{hero.Id}: no price of level {level}";
        }
    }

    private static IEnumerable<string> Enemies(GameContent content)
    {
        foreach (var enemy in content.Level.EnemyEntities)
        {
            if (!content.Level.EnemyVisualModels.Any(row => row.Id == enemy.Id)) yield return $"{enemy.Id}: no look";
            var levels = content.Level.EnemiesModels.Where(row => row.Id == enemy.Id).Select(row => row.Lvl).ToArray();
            if (levels.Length == 0) yield return $"{enemy.Id}: no numbers";
            else if (!levels.SequenceEqual(Enumerable.Range(1, levels.Length))) yield return $"{enemy.Id}: levels {string.Join(' ', levels)}";
        }
        var known = Ids(content.Level.EnemyEntities).ToHashSet();
        foreach (var id in Ids(content.Level.EnemyVisualModels).Concat(Ids(content.Level.EnemyBehaviorModels)).Where(id => !known.Contains(id)))
            yield return $"{id}: nobody knows it";
        foreach (var row in content.Level.EnemyVisualModels)
            foreach (var place in row.Environments.Except(Ids(content.Level.EnvironmentsModels))) yield return $"{row.Id}: {place}";
    }

    /// <summary>The game counts how strong they are by itself, and tools/Balance how many levels that makes.</summary>
    private static IEnumerable<string> Levels(GameContent content)
    {
        var (missions, segments) = (content.Level.StoryModeMissionModels, content.Level.SegmentsModels);
        var last = missions[^1];
        var inStory = missions.SelectMany(mission => Groups($"segment.{mission.MissionIndex:00}").Select(group => (group.Class, Level: LevelOf(mission, group))));
        var afterIt = Groups("segment.").Select(group => (group.Class, Level: LevelOf(last, group) + EnemyPartySelectService.StepsAfterStory));   // assignments, too
        foreach (var met in inStory.Concat(afterIt).GroupBy(met => met.Class, met => met.Level))
            foreach (var enemy in content.Level.EnemyVisualModels.Where(row => row.Class == met.Key))
                if (content.Level.EnemiesModels.Count(row => row.Id == enemy.Id) is var levels && levels < met.Max())
                    yield return $"{enemy.Id}: met at level {met.Max()}, and has {levels}";
        if (content.Level.CharactersModels.Max(row => row.Lvl) != EnemyPartySelectService.HighestLevel)
            yield return $"heroes do not end at level {EnemyPartySelectService.HighestLevel}, to which enemies keep up";

        IEnumerable<IWaveConfig> Groups(string segment) => segments.Where(one => one.Id.StartsWith(segment)).SelectMany(one => one.Floors)
            .SelectMany(floor => floor.MiddleParties).SelectMany(pool => pool.PartyModels).SelectMany(party => party.WavesParameters).SelectMany(wave => wave.Configs);

        static int LevelOf(IStoryModeMissionModel mission, IWaveConfig group) =>
            (mission.Act - 1) * EnemyPartySelectService.StepsPerAct + EnemyPartySelectService.StepsInAct(mission, group) + 1;
    }

    private static IEnumerable<string> Setups(GameContent content)
    {
        var (entities, archetypes) = (new World().Entities, new ArchetypeProvider());
        var minds = Ids(content.Level.EnemyBehaviorModels).ToHashSet();
        foreach (var kind in EnemyKinds.All)
        {
            var id = "archetype.enemy." + kind.Archetype;
            if (!ArchetypeProvider.Ids.Contains(id))
            {
                yield return $"{kind.Id}: {id}";
                continue;
            }
            var enemy = entities.Create(archetypes.GetArchetype(id, []));
            foreach (var action in kind.Setup) action(enemy);
            var isLedByTags = enemy.Has<AttackPositionStatus>() || enemy.Has<GolemBossBehaviorTag>();
            if (isLedByTags == minds.Contains(kind.Id)) yield return $"{kind.Id}: {(isLedByTags ? "two minds" : "no mind")}";
            if (enemy.Has<KnightBossCastAmmoAroundParameters>() && enemy.Read<KnightBossCastAmmoAroundParameters>().AngleStep <= 0)
                yield return $"{kind.Id}: its ring of shots never closes";
        }
    }

    /// <summary>The row of a kind says how its shot flies, the table of looks what it is made of.</summary>
    private static IEnumerable<string> Attacks(GameContent content)
    {
        var (entities, archetypes) = (new World().Entities, new ArchetypeProvider());
        foreach (var look in content.Level.EnemyVisualModels)
        {
            if (!AmmoKind.All.TryGetValue(look.AmmoPrefab, out var ammo) || EnemyKinds.All.FirstOrDefault(kind => kind.Id == look.Id) is not { } kind) continue;
            foreach (var setup in new[] { kind.Shot, kind.CriticalShot }.OfType<SetupAction[]>())
            {
                var (shot, wanted) = (entities.Create(archetypes.GetArchetype(ammo.Archetype, [])), entities.Create([typeof(AmmoSkill)]));
                foreach (var action in setup)
                {
                    action(shot);
                    action(wanted);
                }
                var isBlow = shot.Has<AutoDispose>() && shot.Read<AutoDispose>().Delay <= Blow;
                if (isBlow == ammo.IsVisible) yield return $"{look.Id}: {(isBlow ? "its blow is seen as" : "its shot flies unseen as")} {ammo.Name}";
                if (wanted.Read<AmmoSkill>().SkillId is { } skill && !shot.Has<AmmoSkill>()) yield return $"{look.Id}: {ammo.Name} does not cast {skill}";
            }
        }
    }

    private static IEnumerable<string> Strengths(GameContent content) =>
        from kinds in content.Level.EnemyVisualModels.GroupBy(row => row.Class)
        from strength in Enumerable.Range(0, kinds.SelectMany(row => row.Strength).Max() + 1)
        from place in Ids(content.Level.EnvironmentsModels)
        where !kinds.Any(row => row.Strength.Contains(strength) && (row.Environments.Count == 0 || row.Environments.Contains(place)))
        select $"{kinds.Key} {strength} in {place}";

    private static IEnumerable<string> Behaviours(GameContent content)
    {
        foreach (var enemy in content.Level.EnemyBehaviorModels)
        {
            if (enemy.Behaviors.Count == 0) yield return $"{enemy.Id}: no behaviour";
            foreach (var behaviour in enemy.Behaviors)
            {
                IBehaviorStateModel[] states =
                [
                    behaviour.PatrolState, behaviour.PursuitState, behaviour.AttackPrepareState, behaviour.AttackState, behaviour.PostAttackState,
                ];
                foreach (var state in states.Where(state => state.Logic is null)) yield return $"{state.Id}: no pattern";
                if (behaviour.PatrolState.Logic is RandomPatrolLogic { MinCooldown: <= 0 } or NearWallsPatrolLogic { MinCooldown: <= 0 })
                    yield return $"{behaviour.PatrolState.Id}: without a rest it never walks again";
                if (behaviour.AttackPrepareState.Logic is ProjectileAttackPrepareLogic) yield return $"{behaviour.AttackPrepareState.Id}: nobody handles it";
                if (behaviour.PursuitState.PursuitDistance <= behaviour.AttackPrepareState.AttackDistance)
                    yield return $"{behaviour.Id}: attacks from farther than it follows";
            }
        }
    }

    private static IEnumerable<string> Skills(GameContent content)
    {
        var archetypes = ArchetypeProvider.Ids.ToHashSet();
        var skills = Ids(content.Level.SkillModels).ToHashSet();
        foreach (var effect in content.Level.SkillModels.SelectMany(skill => skill.EffectModels).Select(effect => effect.EffectBaseModel))
        {
            if (!archetypes.Contains(effect.ArchetypeId)) yield return $"{effect.Id}: {effect.ArchetypeId}";
            foreach (var (name, category) in effect.Components.OfType<VfxEffectActionModel>().SelectMany(seen => seen.VfxPaths))
                if (!content.Art.HasEffect($"{category}/{name}")) yield return $"{effect.Id}: {category}/{name}";
        }
        var cast = content.Level.BulletModels.Select(ammo => ammo.Skill).Concat(content.Level.ShopItemModels.Select(item => item.SaleItem.SkillId))
            .Concat(content.Level.TrapModels.SelectMany(trap => trap.Components).OfType<DeepTrapEffectParameters>().Select(fall => fall.SkillId))
            .Concat(content.Level.EnemyEntities.SelectMany(enemy => enemy.Components).OfType<SkillsModel>().SelectMany(model => model.Skills));
        foreach (var id in cast.Where(id => id != "" && !id.Contains("ability") && !skills.Contains(id))) yield return id;
    }
}
