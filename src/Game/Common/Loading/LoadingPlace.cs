using Brevane.Engine.Interface;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;

namespace Brevane.Tarnwick.Loading;

/// <summary>Shows the place that one goes to, and its name.</summary>
internal sealed class LoadingPlace : SceneComponent
{
    /// <summary>The picture on the way into the first run.</summary>
    public const string FirstScene = "story_castle";

    private static readonly Place
        Village = new("", 0, "story_tavern", "ui.place.village"),
        Castle = new("dungeon.castle", 0, FirstScene, "ui.place.castle"),
        Morning = new("", 0, "morning_castle", "ui.place.castle", "ui.label.loading.morning");

    // The later act of an environment comes first, as its floors look different then.
    private static readonly Place[] Places =
    [
        new("dungeon.castle", 4, "story_castle", "ui.place.castle.royal"),
        new("dungeon.castle", 3, "story_castle", "ui.place.castle.deep"),
        Castle,
        new("dungeon.garden", 4, "autumn_garden", "ui.place.garden.autumn"),
        new("dungeon.garden", 3, "story_garden", "ui.place.garden.late"),
        new("dungeon.garden", 0, "story_garden", "ui.place.garden"),
    ];

    [Required] private readonly LivingScene _background = null!;
    [Required] private readonly Label _place = null!, _doing = null!;

    [Inject] private readonly Lazy<IStoryModeProgressProvider> _story = null!;
    [Inject] private readonly SaveGlance _save = null!;

    /// <summary>Until the first run is won, every way leads back into it; and after the last one it is not night again.</summary>
    private Place Home => _save.Find<PlayerStatisticSave>() switch { { IsStoryTold: true } => Morning, { IsHubOpen: true } => Village, _ => Castle };

    /// <param name="environment">Of the run, or null for the way home.</param>
    public void Show(string? environment)
    {
        var place = environment is null ? Home : Array.Find(Places, place => place.Environment == environment && place.FromAct <= _story.Value.CurrentAct) ?? Village;
        _background.Backdrop = place.Scene;
        _place.Show(place.Name);
        _doing.Show(place.Doing);
    }

    private sealed record Place(string Environment, int FromAct, string Scene, string Name, string Doing = "ui.label.loading");
}
