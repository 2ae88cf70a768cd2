/*
 * Checks how rooms are filled with enemies: waves that follow each other, the choice of kind and
 * level, filling by power, and what happens when something fails on the way. Most tests build an
 * Arena, choose the first mission, and then ask the party or selection service. Two start a whole
 * game from a prepared save instead, as they depend on saved progress or on a run. Living, Kill,
 * Wave and Room are the shared helpers, and LostTo measures damage in an arena of its own.
 */
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.Enemies.Parties;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Skills;

namespace Brevane.Tarnwick.Tests.Enemies;

public class PartyTests
{
    [Fact]
    public void The_next_wave_comes_a_second_after_the_last_enemy_and_empty_waves_are_beaten()
    {
        using var arena = new Arena();
        arena.Get<IStoryModeProgressProvider>().TrySetNextMission(1);
        var party = arena.Get<IPartyRoomService>();
        // The wave in the middle has a class that yields no enemies, so it must count as beaten by
        // itself and not hold up the third.
        var room = Room(arena, Wave(EnemyClass.Usual, 2), Wave(EnemyClass.None, 2), Wave(EnemyClass.Usual, 1));
        party.StartParty(room, Arena.Room);
        Assert.Equal(2, Living(arena).Count);
        arena.Game.Run(.5f);
        Kill(arena);
        arena.Game.Run(.5f);
        Assert.Empty(Living(arena));
        // Now 1.2 seconds have passed since the kill: at .5 the room was still empty, and here the
        // third wave has come. The empty wave thus adds no full second of its own.
        arena.Game.Run(.7f);
        Assert.Single(Living(arena));
        // One enemy still lives, so the party must go on until it falls.
        Assert.False(party.IsPartyEnd.CurrentValue);
        Kill(arena);
        arena.Game.Run(.1f);
        Assert.True(party.IsPartyEnd.CurrentValue);
    }

    [Fact]
    public void After_the_story_enemies_keep_up_with_the_hero()
    {
        using var game = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Read("37") });
        game.Run(seconds: .5);
        // Asks for a wave of one and reads the level of the enemy chosen, so each call shows the
        // present state of the save.
        int Level() => game.Get<IEnemyPartySelectService>().GetEnemiesForParty(Wave(EnemyClass.Usual, 1))[0].Lvl;
        var before = Level();
        game.Get<HeroesSaveContainer>().Active.Level = 50;
        Assert.Equal(before, Level());   // the last mission is not won yet
        game.Get<PlayerStatisticSave>().MaxOpenedSegmentIndex = 38;
        // With the story finished, the hero's level 50 set above starts to count and lifts the
        // enemies by seven levels.
        Assert.Equal(before + 7, Level());
    }

    [Theory]
    [InlineData("skill.bleeding")]
    [InlineData(null)]
    public void Bleeding_and_the_burst_of_a_slime_grow_with_who_causes_them(string? skill)
    {
        // If the slime of level 1 cost nothing, the quotient would be infinite or not a number,
        // and either falls outside the range.
        Assert.InRange(LostTo(skill, level: 14) / LostTo(skill, level: 1), 4, 20);
    }

    [Fact]
    public void A_fault_while_a_wave_comes_or_somebody_dies_keeps_no_door_shut()
    {
        using var arena = new Arena();
        arena.Get<IStoryModeProgressProvider>().TrySetNextMission(1);
        var party = arena.Get<IPartyRoomService>();
        // The second wave holds a null configuration, so it fails as it is made up, while the
        // first is an ordinary one.
        party.StartParty(Room(arena, Wave(EnemyClass.Usual, 2), new WaveModel { Configs = [null!] }), Arena.Room);
        arena.Game.Run(.5f);
        foreach (var enemy in Living(arena))
        {
            // Each enemy gets a handler that throws as it dies, so the end of the first wave is
            // disturbed as well.
            enemy.SceneObject.AddChild("Broken").Add(new BrokenDieHandler());
            enemy.Entity.Append(new Damage(10_000, DamageType.Base));
        }
        arena.Game.Run(1.5f);
        Assert.True(party.IsPartyEnd.CurrentValue);
        // Proves that something really did fail, and that the party ended in spite of it.
        Assert.NotEmpty(arena.Faults);
    }

    /// <summary>Points for bosses are filled in any case, but this floor has none.</summary>
    [Fact]
    public void A_room_filled_at_once_holds_enemies_up_to_its_power()
    {
        using var game = new GameHost(scene: GameScenes.Level, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.InRun) });
        game.Run(seconds: 1);
        // Every fifth of the 40 points is for a boss, which makes 8 for bosses and 32 for simple
        // enemies.
        var points = Enumerable.Range(0, 40).Select(number => new EnemySpawnPoint(default, number % 5 == 0 ? EnemyType.Boss : EnemyType.Simple)).ToArray();
        var chosen = game.Get<EnemyPowerSelectService>().GetEnemiesByPower(points).ToArray();
        var power = game.Get<ILevelGameEntitiesProvider>().GetLevelGameEntities().LevelProgressionModels.Max(level => level.Power);
        Assert.NotEmpty(chosen);
        // Fewer than 32 chosen means that the power ran out before the simple points did.
        Assert.True(chosen.Length < 32 && chosen.Sum(pair => pair.Enemy.Power) <= power);
        Assert.All(chosen, pair => Assert.Equal(EnemyType.Simple, pair.Point.EnemyType));
    }

    [Fact]
    public void An_enemy_that_cannot_be_made_whole_leaves_its_room()
    {
        using var arena = new Arena();
        // An archetype that does not exist makes the change from enemy to entity fail after the
        // spawn.
        arena.Spawn("enemy.rat", default).SceneObject.Add(new EnemyToEntityConverter { Archetype = "archetype.unknown" });
        arena.Game.Run(.1f);
        Assert.Empty(Living(arena));
        Assert.NotEmpty(arena.Faults);
        // An unknown kind gives null to the caller rather than an exception.
        Assert.Null(arena.Get<IEnemySpawnService>().SpawnEnemy("enemy.unknown", 1, default, Arena.Room));
    }

    [Theory]
    [InlineData(EnemyClass.Usual, 0, "enemy.rat", 0)]
    [InlineData(EnemyClass.Ranger, 3, "enemy.imp.sublime", 9)]
    [InlineData(EnemyClass.MiniBoss, 1, "enemy.skeleton.stormtrooper.miniboss", 3)]
    [InlineData(EnemyClass.MiniBoss, 2, "enemy.golem.miniboss", 6)]   // the first again, but stronger
    public void Each_act_brings_stronger_enemies(EnemyClass enemyClass, int actsDone, string kind, int lvl)
    {
        using var arena = new Arena();
        arena.Get<IStoryModeProgressProvider>().TrySetNextMission(1);
        var choice = arena.Get<IEnemyPartySelectService>();
        // Each finished act adds three levels in the cases above: none gives 0, one 3, two 6 and
        // three 9.
        for (var act = 0; act < actsDone; act++) choice.ActComplete();

        var chosen = Assert.Single(choice.GetEnemiesForParty(Wave(enemyClass, 1)));
        Assert.Equal((kind, lvl), (chosen.EnemyVisual.Id, chosen.Lvl));
    }

    private sealed class BrokenDieHandler : SceneComponent, IDieHandler
    {
        public void OnDie() => throw new InvalidOperationException("Its die handler fails.");
    }

    /// <param name="skill">What a slime does that cannot move. None if it dies.</param>
    private static float LostTo(string? skill, int level)
    {
        using var arena = new Arena();
        var slime = arena.Spawn("enemy.slime.red", new(-2, 0), level);
        arena.Game.Run(.5f);
        // Held in place, the slime cannot walk up to the hero and change the result by its
        // nearness.
        slime.Entity.Add<MovementBlockTag>();
        // Read after the first half second, so that earlier losses stay out of the difference.
        var before = arena.Hero.Read<Health>().Value;
        if (skill is null) slime.Entity.Append(new Damage(1_000_000, DamageType.Base));
        else arena.Get<ISkillCastSystem>().CastSkill(skill, slime.Entity);
        arena.Game.Run(1.2f);
        return before - arena.Hero.Read<Health>().Value;
    }

    /// <summary>
    /// Copies the enemies into a new list, so callers can kill them while they loop without
    /// changing what they loop over.
    /// </summary>
    private static IReadOnlyList<IEnemy> Living(Arena arena) =>
        [.. arena.Get<ICharactersContainer>().EnemiesRx[Arena.Room]];

    /// <summary>
    /// Calls the death directly, without damage, so an enemy's health plays no part.
    /// </summary>
    private static void Kill(Arena arena)
    {
        foreach (var enemy in Living(arena)) enemy.SceneObject.Get<Enemy>().OnDie();
    }

    private static WaveModel Wave(EnemyClass enemyClass, int quantity) =>
        new() { Configs = [new WaveConfig { Class = enemyClass, Quantity = quantity, Strength = StrengthType.Weak }] };

    /// <summary>
    /// Builds the room by hand around the given waves, which are fought in the order they are
    /// passed.
    /// </summary>
    private static RoomSpawnHelper Room(Arena arena, params IReadOnlyList<IWaveModel> waves)
    {
        var model = new RoomModel("room", "Castle_Court", RoomType.Battle);
        var template = arena.Get<RoomTemplates>().Load(model);
        return new(model, template, default, new PartyModel { WavesParameters = waves });
    }
}
