using Brevane.Engine.Interface;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.HeroGrowth;

/// <summary>Lists everything that a hero has, with equipment and rank.</summary>
/// <param name="heroId">Without one, the hero who goes on the next run.</param>
[Screen("27-stats")]
internal sealed class HeroCharacteristicPage(IHeroPassiveProvider passives, IUserHeroesProvider heroes, StatText numbers, string? heroId = null) : Page
{
    private const string Nothing = "#8F86B8";

    [Required] private readonly Listing _passiveContainer = null!;

    public override void Refresh()
    {
        _passiveContainer.Clear();
        foreach (var line in passives.GetCharacteristics(heroId ?? heroes.ActiveHeroId.CurrentValue))
            _passiveContainer.Add().Set("text", line.Id).Set("value", numbers.Of(line)).Set("color", line.Value == 0 ? Nothing : "#FFFFFF");
    }
}
