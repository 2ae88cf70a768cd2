using Brevane.Engine.Ecs;
using Brevane.Engine.Input;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Hub;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Tests.Heroes;

public class WornEquipmentTests
{
    [Fact]
    public void What_the_hero_has_put_on_in_the_hub_counts_in_the_fight()
    {
        var bare = FightWith();
        var armed = FightWith("id.equipment.crossbowman.weapon", "id.equipment.armor.leather");
        Assert.Equal(bare.Damage + armed.Worn[0].BaseDamage, armed.Damage, 2);
        Assert.Equal(bare.Health + armed.Worn[1].Health, armed.Health, 2);
    }

    /// <summary>Puts these on, enters a run and shoots once.</summary>
    private static (float Damage, float Health, EquipmentBonus[] Worn) FightWith(params string[] equipment)
    {
        using var game = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.Hub) });
        game.Run(seconds: 1);
        GachaItemInfo[] worn = [.. equipment.Select(id => game.Get<IGachaItemInfoFactory>().Create(game.Get<IGachaItemModelsProvider>().GetModel(id, rank: 3)!))];
        foreach (var item in worn)
        {
            game.Get<IUserInventory>().AddGachaItem(item);
            game.Get<IHeroEquipService>().Equip(item, HeroIdProvider.CrossbowmanBram);
        }
        game.Get<IStoryModeService>().StartMission();
        game.Run(seconds: 2);

        var hero = (HeroController)game.Hero;
        game.Get<IHeroSafeModeProvider>().SetSafeMode(false);
        game.Press(MouseButton.Left);
        Entity[] shots = [];
        for (var step = 0; step < 120 && shots.Length < hero.HeroServiceModel.AmmoAmount; step++)
        {
            game.Step();
            shots = Query.All<DamageScaleApplied, AmmoSpawnPosition>().In(game.Scene.World.Entities).ToArray();
        }
        return (shots.Sum(shot => shot.Buffer<Damage>()[0] is var hit && hit.IsCrit ? hit.Value / 1.5f : hit.Value), hero.Health.MaxHealth,
            [.. worn.Select(item => new EquipmentBonus(item.EquipmentBalancedModel.BaseDamage, item.EquipmentBalancedModel.Health))]);
    }

    private sealed record EquipmentBonus(float BaseDamage, float Health);
}
