/*
 * Checks the rating formulas against numbers that can be worked out by hand, with fixed settings
 * in place of the game's tables.
 */
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Settings;
using Brevane.Tarnwick.HeroGrowth;

namespace Brevane.Tarnwick.Tests.HeroGrowth;

public class RatingTests
{
    private readonly RatingCharacteristicsCalculationService _ratings = new(new Parameters());

    [Fact]
    public void Ratings_become_health_and_damage()
    {
        Assert.Equal(60.5f, _ratings.GetHeroLvlRating(3), 3);   // 100 × 1.1² × half
        Assert.Equal(31.623f, _ratings.GetCalculatedHeroHealthByLvlRating(200), 3);
        Assert.Equal(1.054f, _ratings.GetCalculatedPlayerDamageByLvlRating(200), 3);
        Assert.Equal(10, _ratings.GetCalculatedGachaHealthByRating(50, 2), 3);
        Assert.Equal(1 / 3f, _ratings.GetCalculatedGachaDamageByRating(50, 2), 3);
        // The item starts from 250 for its quality, and 2.1 is 1 + 1.1: two level steps of 15, the
        // second 1.1 times the first, which gives 281.5.
        Assert.Equal(250 + 15 * 2.1f, _ratings.GetItemCharacteristicRating(QualityType.Rare, 3), 3);
    }

    private sealed class Parameters : IGameParametersProvider
    {
        /// <summary>
        /// The expected numbers above rest on these values, so a change here means working them out
        /// again.
        /// </summary>
        public IGameSettings GetGameSettings() => new GameSettings(
            new(1.1f, 9, 10, 1.21f, 1, 1, 1, 1), new(.5f, .5f), new(0, 100, 250, 380, 560), new(6, 15, 23, 34), new(1, 1, 1), new(1, 1, 1), new(0, 0, 0, 0));

        public IReadOnlyList<IActBalance> GetActBalances() => [new ActBalance { ActIndex = 0, Rating = 100 }];
    }
}
