/*
 * Holds the trigger down while every artifact the hero can use is taken in turn, and checks after
 * each that the dummy loses health within two seconds. It does so for two heroes.
 */
using Brevane.Engine.Input;
using Brevane.Tarnwick.Artifacts;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Tests.Heroes;

namespace Brevane.Tarnwick.Tests.Artifacts;

public class ArtifactShotTests
{
    [Theory]
    [InlineData(HeroIdProvider.CrossbowmanBram)]
    [InlineData(HeroIdProvider.Selma)]
    public void With_each_artifact_the_hero_hits(string heroId)
    {
        using var place = new HeroInRoom(heroId);
        var dummy = place.PutDummy(3, 0);
        place.Game.Input.Mouse.MoveTo(new(640, 360));
        // Pressed once and not released, so the same attack goes on through the whole list.
        place.Game.Press(MouseButton.Left);
        foreach (var artifact in place.Get<ILevelGameEntitiesProvider>().GetLevelGameEntities().ArtifactModels.Where(artifact => artifact.CanUse(heroId)))
        {
            place.Get<IArtifactManager>().TakeArtifact(artifact);
            var before = dummy.Read<Health>().Value;
            place.Game.Run(seconds: 2);
            Assert.True(dummy.Read<Health>().Value < before, artifact.Id);
            // Filled up again so that the dummy outlasts the list. The artifacts are not taken off
            // between rounds.
            dummy.Set(new Health(1000));
        }
    }
}
