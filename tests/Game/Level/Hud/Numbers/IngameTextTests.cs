/*
 * Checks the texts that float up in a fight: how their modules share the time, when numbers are
 * added up and what is shown for healing. The first test asks the lifecycle directly for its state
 * at a given second, while the others let a game run and read the text renderers below the scene
 * root. Their order in the scene is part of most checks.
 */
using Brevane.Engine.Animation;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Models.IngameTexts;
using Brevane.Tarnwick.IngameTexts;
using Brevane.Tarnwick.Tests.Heroes;

namespace Brevane.Tarnwick.Tests.IngameTexts;

public class IngameTextTests
{
    /// <summary>
    /// Rises evenly from 0 to 1, so a module's value equals the share of its time that has passed.
    /// </summary>
    private static readonly Curve Line = new(new(0, 0, Out: 1), new(1, 1, In: 1));

    [Fact]
    public void The_modules_of_a_number_run_side_by_side_or_one_after_the_other()
    {
        // The move is not awaited and runs from 0 to 2 beside the rest. The delay takes the first
        // half second, the scale the second after it and the fade no time at all, which makes 1.5.
        // The whole therefore lasts as long as the move, 2 seconds.
        var life = new IngameTextLifecycle(new(
            new IngameTextLifecycleMoveModuleModel(Line, Line) { TotalDuration = 2, IsAwaitable = false, IsRandomBetweenTwoCurves = true, AltCurveOffsetX = new(), AltCurveOffsetY = Line },
            new IngameTextLifecycleDelayModuleModel { TotalDuration = .5f },
            new IngameTextLifecycleScaleModuleModel(Line) { TotalDuration = 1 },
            new IngameTextLifecycleFadeModuleModel(Line) { TotalDuration = 0 }));
        Assert.Equal(2, life.Seconds);
        // After .25 of 2 seconds the move is at .125, and the scale is still 1 because the delay
        // is not over.
        Assert.Equal(new(new(.125f), 1, 1, 0), life.At(.25f, isOther: false));
        // At 1 the move is half done, and so is the scale, which began at .5.
        Assert.Equal(new(new(.5f), .5f, 1, 0), life.At(1, isOther: false));
        Assert.Equal(new(new(0, 1), 1, 1, 0), life.At(3, isOther: true));
    }

#pragma warning disable CS0618   // as long as it is there it works
    [Fact]
    public void Floating_numbers_grow_each_on_its_own_and_begin_anew_once_they_are_gone()
    {
        using var game = new GameHost();
        var texts = game.Scene.Services.Create<FloatingTextService>();
        var (bram, selma) = (game.Scene.Root.AddChild("Bram"), game.Scene.Root.AddChild("Selma"));
        // The second round has to read the same as the first. A sum kept after its text has gone
        // would show 15 or 16 instead of 8.
        for (var time = 0; time < 2; time++)
        {
            texts.ShowHealPopup(3.6f, bram);
            // Healing of 3.6 and 4 on one target becomes a single 8. The chest reward stays a text
            // of its own, though it belongs to the same target.
            texts.ShowHealPopup(4, bram);
            texts.ShowChestRewardPopup(9, bram);
            texts.ShowDamagePopup(5, selma, DamageType.Base);
            Assert.Equal(["8", "9", "5"], game.Scene.Root.FindAllBelow<TextRenderer>().Select(text => text.Text));
            game.Run(seconds: 1);
            Assert.Empty(game.Scene.Root.FindAllBelow<TextRenderer>());
        }
    }
#pragma warning restore CS0618

    [Fact]
    public void Hits_that_follow_each_other_at_once_add_up()
    {
        using var game = new GameHost();
        Hit(7);
        game.Run(.05);
        // Only .05 seconds after the 7, this hit is added to it and makes 12. The next one has
        // another target and gets its own text.
        Hit(5);
        Hit(5, target: 3);
        Assert.Equal(["12", "5"], Texts());
        game.Run(.2);
        // After .2 seconds the 12 is still to be seen but takes no more hits, so the 4 stands
        // alone.
        Hit(4);
        Assert.Equal(["12", "5", "4"], Texts());
        game.Run(1);
        Assert.Empty(Texts());

        void Hit(float value, int target = 2) =>
            game.Get<IngameTextService>().ShowDamageText(value, 1, target, DamageType.Fire, default, isCrit: false);

        IEnumerable<string> Texts() => game.Scene.Root.FindAllBelow<TextRenderer>().Select(text => text.Text);
    }

    [Fact]
    public void Who_is_healed_by_fire_reads_no_loss()
    {
        using var room = new HeroInRoom();
        var hero = room.Hero.Entity;
        hero.Write<Health>().Value = 50;
        // A resistance of 1.2 turns 50 fire damage into 50 * (1 - 1.2) = -10, which heals. With 5
        // base damage the health goes from 50 to 55.
        hero.Append(new Resist(1.2f, DamageType.Fire, DamageSource.Base)).Append(new Damage(50, DamageType.Fire), new Damage(5, DamageType.Base));
        room.Game.Step();
        Assert.Equal(55, hero.Read<Health>().Value, .01f);
        // Ordinal order puts the plus sign before the digits, whatever the culture.
        Assert.Equal(["+10", "5"], room.Game.Scene.Root.FindAllBelow<TextRenderer>().Select(text => text.Text).Order(StringComparer.Ordinal));
    }
}
