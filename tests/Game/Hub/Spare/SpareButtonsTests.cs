/*
 * Tries hub components that the tests themselves bring into the scene. Put creates a plain green
 * button on the screen layer, and a test adds the component in question to it; the stage popup is
 * created through the scene's services instead. The constructor lets the hub run for a second
 * first, so that its services and scene are there.
 */
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Hub;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Sprites;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Tests.Hub;

/// <summary>What the hub could have, though no screen shows it yet.</summary>
public sealed class SpareButtonsTests : IDisposable
{
    private readonly GameHost _game = new(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.Hub) });

    public SpareButtonsTests() => _game.Run(seconds: 1);

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(true, "Hero level 4", null)]
    [InlineData(false, "Hero level 4", "Coming soon")]   // and it stays locked
    public void A_place_opens_once_a_hero_has_come_far_enough(bool isBuilt, string before, string? after)
    {
        var button = Put();
        button.SceneObject.Add(new HubMapButton(isBuilt, requiredLvl: 4));
        // Fired by hand once the component is on the button; only then are its lock and label
        // compared.
        _game.Scene.Signals.Fire(new HubStartSignal(isGameLaunch: false));
        Assert.Equal((false, before), (button.IsInteractable, button.SceneObject.Get<Piece>()["value"]));
        // No second signal follows the level-ups, so the button has to notice level 4 by itself. A
        // built place then loses its label and opens; one that is not built changes its label and
        // stays locked.
        var hero = Get<IHeroProgressesBank>().All.First();
        while (hero.LevelRx.CurrentValue < 4) hero.LevelUp(1);
        Assert.Equal((isBuilt, after), (button.IsInteractable, button.SceneObject.Get<Piece>()["value"]));
    }

    [Fact]
    public void Buttons_lead_to_the_assignments_and_into_the_level()
    {
        var button = Put();
        button.SceneObject.Add<PlayButton>();
        button.Click();
        Assert.NotNull(_game.Scene.Get<AssignmentsPage>());

        // Joins the PlayButton on the same button, so the second press reaches both. The scene is
        // compared only after a step, which carries out the change.
        button.SceneObject.Add<MoveToLevelComponent>();
        button.Click();
        _game.Step();
        Assert.Equal(GameScenes.Level, _game.Scene.Name);
    }

    [Fact]
    public void Stages_that_were_reached_can_be_turned()
    {
        var stages = _game.Scene.Services.Create<SelectSegmentPopupComponent>();
        Assert.True(stages.IsNewest);
        // The popup starts at the newest stage. Ending at index 0 without being the newest shows
        // that the prepared save has reached more than one stage.
        stages.SelectSegment(-1);
        Assert.Equal((0, false), (stages.Index, stages.IsNewest));
        Assert.True(stages.Segment.IsIssuance);
    }

    [Fact]
    public async Task An_act_without_pictures_has_those_of_the_act_before()
    {
        var (content, sprites) = (Get<IHubEntitiesProvider>().GetHubGameEntities(), _game.Get<ISpriteRepository>());
        // Act 9 falls back to the pictures of act 4. Act 0 has no act before it to borrow from, so
        // the result is null.
        Assert.Equal(await content.GetByActIndexAsync(sprites, 4), await content.GetByActIndexAsync(sprites, 9));
        Assert.Null(await content.GetByActIndexAsync(sprites, 0));
    }

    private Button Put() => _game.Scene.Root.ScreenLayer().Create("Pieces/greenButton").Get<Button>();

    private T Get<T>() where T : class => _game.Get<T>();
}
