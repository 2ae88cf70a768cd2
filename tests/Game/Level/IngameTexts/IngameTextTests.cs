/*
 * Checks that hits on one target add up to a single number while they follow closely, and that
 * another target or a longer gap begins a new one.
 */
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.IngameTexts;

namespace Brevane.Tarnwick.Tests.IngameTexts;

public class IngameTextTests
{
    [Fact]
    public void Hits_that_follow_each_other_at_once_add_up()
    {
        using var game = new GameHost();
        Hit(7);
        game.Run(.05);
        Hit(5);
        Hit(5, target: 3);
        Assert.Equal(["12", "5"], Texts());
        // The first text is still shown after this gap, but it is closed to further hits.
        game.Run(.2);
        Hit(4);
        Assert.Equal(["12", "5", "4"], Texts());
        game.Run(1);
        Assert.Empty(Texts());

        void Hit(float value, int target = 2) =>
            game.Scene.Services.Resolve<IngameTextService>().ShowDamageText(value, 1, target, DamageType.Fire, default, isCrit: false);

        IEnumerable<string> Texts() => game.Scene.Root.FindAllBelow<TextRenderer>().Select(text => text.Text);
    }
}
