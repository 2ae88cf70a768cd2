/*
 * Checks the things that lie about in a level, such as hearts, bombs and burning puddles, along
 * with loot by chance and a cultist's helpers. Each test builds its own Arena, brings something in
 * through the loot service, a skill or an enemy, and lets game time run. It then reads the hero's
 * health, the sounds played, or the children of the interactive objects container, which are told
 * apart by name. Several tests also demand that no fault was noted; the unknown item is the case
 * that must note one.
 */
using System.Numerics;
using Brevane.Engine.Audio;
using Brevane.Engine.Ecs;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.LevelItems;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Shots;
using Brevane.Tarnwick.Skills;
using Brevane.Tarnwick.Tests.Enemies;

namespace Brevane.Tarnwick.Tests.LevelItems;

public class LevelItemTests
{
    /// <summary>
    /// The name of the heart's scene object, which is not the id it is spawned by.
    /// </summary>
    private const string Heart = "Heal";

    [Fact]
    public void A_heart_flies_to_the_hero_and_heals_him_once()
    {
        using var arena = new Arena();
        // Half of the hero's 1,000,000, so the heal of 100,000 can show in full.
        arena.Hero.Write<Health>().Value = 500_000;
        var place = arena.Hero.Read<Position>().Value;
        var service = arena.Game.Get<ILevelLootSpawnService>();
        // At 2.5 units the heart is out of reach and has to stay, while the one at 1.9 below flies
        // to him. That is why exactly one is left at the end.
        service.SpawnInteractiveItem("level.item.heal", place + new Vector2(2.5f, 0));
        arena.Game.Run(2);
        Assert.Equal(500_000, arena.Hero.Read<Health>().Value);
        service.SpawnInteractiveItem("level.item.heal", place + new Vector2(1.9f, 0));
        arena.Game.Run(3);
        Assert.Equal(600_000, arena.Hero.Read<Health>().Value);
        Assert.Equal(1, arena.Sounds.Count(sound => sound == "HealSkill"));
        Assert.Single(arena.Get<ILevelContainer>().InteractiveObjectsContainer.Children, item => item.Name == Heart);
        Assert.Empty(arena.Faults);
    }

    [Fact]
    public void A_heart_that_the_hero_has_left_behind_stays_there()
    {
        using var arena = new Arena();
        arena.Game.Get<ILevelLootSpawnService>().SpawnInteractiveItem("level.item.heal", arena.Hero.Read<Position>().Value + new Vector2(1.9f, 0));
        arena.Game.Run(.3);
        arena.PutHero(new(-9, -9));
        arena.Game.Run(.1);
        var heart = arena.Get<ILevelContainer>().InteractiveObjectsContainer.Children.Single(item => item.Name == Heart);
        // Noted only after the hero has been moved away and another .1 seconds have passed.
        // Wherever the heart has got to by then, it must not move any more.
        var place = heart.Position;
        arena.Game.Run(3);
        Assert.Equal(place, heart.Position);
    }

    [Fact]
    public void A_bomb_burns_down_before_it_hurts_whoever_stands_by()
    {
        using var arena = new Arena();
        var heard = (SilentPlayer)arena.Game.Get<ISoundPlayer>();
        var health = arena.Hero.Read<Health>().Value;
        arena.Game.Get<ILevelLootSpawnService>()
            .SpawnInteractiveItem("level.item.cultist.bomb", arena.Hero.Read<Position>().Value + new Vector2(.5f, 0));
        arena.Game.Run(seconds: .3);
        // While the fuse burns, no blast is heard and no health is lost. Five seconds later the
        // blast has come once, and the fuse has not sounded a second time.
        Assert.Equal((1, 0, health), (Times("BombFuse"), Times("BombBlast"), arena.Hero.Read<Health>().Value));
        arena.Game.Run(seconds: 5);
        Assert.Equal((1, 1), (Times("BombFuse"), Times("BombBlast")));
        Assert.True(arena.Hero.Read<Health>().Value < health);
        Assert.Empty(arena.Faults);

        int Times(string sound) => heard.Played.Count(played => played == sound);
    }

    [Fact]
    public void A_burning_puddle_flares_up_only_when_it_sets_the_hero_on_fire()
    {
        using var arena = new Arena();
        arena.Get<ILevelLootSpawnService>().SpawnInteractiveItem("level.item.fire.trap", arena.Hero.Read<Position>().Value);
        arena.Game.Run(seconds: 2);
        // A higher count would mean that the puddle also flares up while he is already burning.
        Assert.InRange(arena.Sounds.Count(sound => sound == "FlameBurst"), 1, 3);
        Assert.True(arena.Hero.Read<Health>().Value < 1_000_000);
        Assert.Empty(arena.Faults);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void Puddles_of_fallen_slimes_burn_as_strongly_as_these_were_and_no_more_where_they_overlap(int count)
    {
        using var arena = new Arena();
        // 16 units away from the slimes, so nothing burns him before all the puddles lie there.
        arena.PutHero(new(-8, 0));
        var slimes = Enumerable.Range(0, count).Select(_ => arena.Spawn("enemy.slime.small.red", new(8, 0), lvl: 7)).ToArray();
        arena.Game.Run(seconds: .1);
        foreach (var slime in slimes) arena.Get<ISkillCastSystem>().CastSkill("skill.slime.small.red.trap", slime.Entity);
        arena.Game.Run(seconds: .1);
        // The slimes go before the hero comes, so only the puddles can hurt him. They have to
        // outlast their casters and keep their strength.
        foreach (var slime in slimes) slime.Entity.Add<DisposeTag>();
        arena.PutHero(new(8, 0));
        arena.Game.Run(seconds: 3);
        Assert.Equal(count, arena.Get<ILevelContainer>().InteractiveObjectsContainer.Children.Count(item => item.Name == "FireTrap"));
        // The bounds do not grow with the count: three puddles on one spot may cost about one
        // BaseDamage, as a single one does. If they added up, the loss would be near three times
        // that and out of range.
        Assert.InRange(1_000_000 - arena.Hero.Read<Health>().Value, .5f * slimes[0].BaseDamage, 1.5f * slimes[0].BaseDamage);
    }

    [Fact]
    public void Nothing_that_lay_or_flew_on_a_floor_is_left_on_the_next_one()
    {
        using var arena = new Arena();
        foreach (var item in new[] { "level.item.heal", "level.item.cultist.bomb", "level.item.fire.trap" })
            arena.Get<ILevelLootSpawnService>().SpawnInteractiveItem(item, new(4, 4));
        var imp = arena.Spawn("enemy.imp.up", new(-4, 0));
        arena.Game.Run(seconds: .1);
        arena.Get<IAttackService>().AttackOfEnemy(imp.Entity, AttackMode.Single, "FireAmmo", "enemy.imp.up.ammo", [imp.Position], NoSounds.All);
        arena.Game.Run(seconds: .1);
        // Matches whatever has a position and is a level item, a shot or an enemy: three items,
        // the imp and its shot make 5. The query is read again after the floor is destroyed, when
        // it must find nothing.
        var things = Query.All<Position>().Any<LevelItem, Ammo, EnemyTag>().In(arena.Game.Scene.World.Entities);
        Assert.Equal(5, things.ToArray().Length);
        arena.Get<ILevelDestroyService>().DestroyLevel();
        arena.Game.Run(seconds: .1);
        Assert.Empty(things.ToArray());
    }

    [Fact]
    public void An_unknown_item_is_noted_and_leaves_nothing_behind()
    {
        using var arena = new Arena();
        // Counted beforehand, so that whatever the container already holds does not matter.
        var things = arena.Get<ILevelContainer>().InteractiveObjectsContainer.Children.Count;
        arena.Get<ILevelLootSpawnService>().SpawnInteractiveItem("level.item.gone", new(4, 4));
        Assert.Contains("level.item.gone", Assert.Single(arena.Faults));
        Assert.Equal(things, arena.Get<ILevelContainer>().InteractiveObjectsContainer.Children.Count);
    }

    [Fact]
    public void After_four_misses_loot_comes_for_certain()
    {
        using var arena = new Arena();
        // With a chance of -1 no draw should win, so a heart can only come from the rule about
        // misses. Four misses and then a heart make a round of five, and ten deaths hold two such
        // rounds.
        var loot = new LootModel("", -1, [new QuantityRewardLootModel(1, 1, new InteractiveItemModel("level.item.heal", Heart))]);
        for (var deaths = 0; deaths < 10; deaths++) arena.Game.Get<ILevelLootSpawnService>().SpawnLevelLoot(loot, default, 0);
        Assert.Equal(2, arena.Get<ILevelContainer>().InteractiveObjectsContainer.Children.Count(item => item.Name == Heart));
    }

    [Fact]
    public void A_cultist_calls_skeletons_but_never_more_than_two()
    {
        using var arena = new Arena();
        arena.Spawn("enemy.cultist", new(3, 3));
        var most = 0;
        for (var seconds = 0; seconds < 40; seconds++)
        {
            arena.Game.Run(1);
            most = Math.Max(most, arena.Game.Get<ICharactersContainer>().EnemiesRx[Arena.Room].Count);
        }
        // The cultist and two skeletons. Being exact, the check fails if he calls too many and
        // also if he never gets to two.
        Assert.Equal(3, most);
        Assert.Empty(arena.Faults);
    }
}
