using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Entities;

namespace Brevane.Tarnwick.Tests.Effects;

public class ModifierTests
{
    private readonly Fight _fight = new();

    [Fact]
    public void A_gain_in_health_heals_once_and_can_be_taken_back()
    {
        _fight.Hero.Write<Health>().Value = 40;
        Give("ability.max.health.increase.lvl2");
        _fight.Run(3);
        Assert.Equal((135, 87.25f), (_fight.Hero.Read<Health>().Max, _fight.Hero.Read<Health>().Value));
        _fight.Hero.Set(new RemoveHealthModifier("ability.max.health.increase.lvl2"));
        _fight.Run();
        Assert.Equal(100, _fight.Hero.Read<Health>().Max, .001f);
    }

    [Fact]
    public void Gains_in_attack_speed_count_from_the_base()
    {
        _fight.Hero.Set(new AttackSpeedMultiplier(1));
        Give("ability.attack.speed.increase.lvl1");
        _fight.Run();
        Give("ability.attack.speed.increase.lvl2");
        _fight.Run();
        Assert.Equal(1.6f, _fight.Hero.Read<AttackSpeedMultiplier>().Value, .001f);
        Give("ability.AttackSpeedModifier.reset");
        _fight.Run();
        Assert.Equal(1, _fight.Hero.Read<AttackSpeedMultiplier>().Value);
    }

    private void Give(string row)
    {
        foreach (var action in new SetupActionsProvider().TryGetSetupActions(row)!) action(_fight.Hero);
    }
}
