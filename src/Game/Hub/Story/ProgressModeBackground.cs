using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Missions;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Sprites;
using R3;

namespace Brevane.Tarnwick.Hub;

/// <summary>Shows the place that the act is about, and once the story is told, the castle in the morning.</summary>
internal sealed class ProgressModeBackground : SceneComponent
{
    private const string Morning = "morning_castle";

    [Required] private readonly LivingScene _background = null!;

    [Inject] private readonly IStoryModeProgressProvider _progress = null!;
    [Inject] private readonly IHubEntitiesProvider _entities = null!;

    protected override void OnCreated() => _progress.CurrentMissionModelRx.Subscribe(_ => Show(_progress.CurrentAct)).AddTo(this);

    private void Show(int act)
    {
        if (_progress.IsStoryTold) _background.Backdrop = Morning;
        else if (_entities.GetHubGameEntities().BackgroundOf(act) is { } place)
            _background.Backdrop = Path.GetFileNameWithoutExtension(place.StorySpriteName);
    }
}

internal static class ActPlaces
{
    private const string Sprites = "Assets/AddressedResources/Sprites/Hub";

    /// <summary>The pictures of an act. One without its own keeps those of the act before.</summary>
    public static IProgressModeBackgroundModel? BackgroundOf(this IHubGameEntities content, int act) =>
        content.ProgressModeBackgroundModels.Where(row => row.ActIndex <= act).MaxBy(row => row.ActIndex);

    /// <summary>The same as still pictures, that of the hub and that of the assignments.</summary>
    public static async Task<(Sprite Story, Sprite Assignments)?> GetByActIndexAsync(this IHubGameEntities content, ISpriteRepository sprites, int act) =>
        content.BackgroundOf(act) is { } place
            ? (await sprites.GetSprite(AddressOf("ProgressMode", place.StorySpriteName)), await sprites.GetSprite(AddressOf("Assignments", place.AssignmentSpriteName)))
            : null;

    /// <summary>The widest one fills every window.</summary>
    private static string AddressOf(string folder, string name) => $"{Sprites}/{folder}/{name.Replace(".png", "_16x9.png")}";
}
