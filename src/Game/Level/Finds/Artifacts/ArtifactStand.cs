/*
 * Holds one artifact on a stand, shows its picture and reports through Used when the player takes
 * it. The stand only displays: whoever listens to Used decides what happens and sets Artifact to
 * the next one or to null. Place, the child with picture and interaction area, is active exactly
 * while an artifact lies there.
 */
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.Interactions;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Sprites;

namespace Brevane.Tarnwick.Artifacts;

/// <summary>Shows an artifact that the hero can take.</summary>
internal sealed class ArtifactStand : SceneComponent
{
    public const string Template = "Prefabs/Interactive/Stand/Stand", Pictures = PictureFolders.Artifacts + "/";

    [Inject] private readonly ArtLibrary _art = null!;
    [Inject] private readonly SignalBus _signals = null!;

    private IArtifact? _artifact;

    /// <summary>Told when the player takes what lies on it.</summary>
    public event Action<IArtifact>? Used;

    public required SceneObject Place { get; init; }

    /// <summary>Null for an empty stand.</summary>
    public IArtifact? Artifact
    {
        get => _artifact;
        set
        {
            Place.IsActive = false;   // a hero who stands here meets the new one anew
            _artifact = value;
            if (value is null) return;
            var area = Place.Get<InteractionArea>();
            (area.Subject, area.Icon) = (value.Id, Pictures + value.IconName);
            // Place is switched off at this moment, so the search has to include inactive objects.
            Place.GetBelow<SpriteRenderer>(inactive: true).Sprite = _art.Sprite(area.Icon);
            Place.IsActive = true;
        }
    }

    /// <summary>What lies on it is seen on its way to whoever takes it.</summary>
    public void SendToHero()
    {
        // Call this before Artifact changes, since the flight copies the sprite that the stand
        // shows now.
        var picture = Place.GetBelow<SpriteRenderer>(inactive: true);
        Scene.Root.CreateAt<ArtifactFlight>(picture.SceneObject.Position, ArtifactFlight.Template).Picture.Sprite = picture.Sprite;
    }

    protected override void OnCreated()
    {
        var area = Place.Get<InteractionArea>();
        area.Entered += () => _signals.Fire(new CanTakeArtifactSignal());
        // Place is active only with an artifact set, which is what the null-forgiving mark relies
        // on.
        area.Used += () => Used?.Invoke(_artifact!);
    }

    [Template(Template)]
    private static void Build(SceneObject stand)
    {
        stand.Add(new SpriteRenderer { Picture = Template, Layer = Layers.Units });
        stand.Add(new PositionRendererSorter { RunOnlyOnce = true });
        stand.Add(new Body(new() { HalfSize = new(.45f, .35f), IsCircle = false }));
        var place = stand.AddChild("Artifact");
        place.AddChild("Picture", new(0, .95f)).Add(new SpriteRenderer { Layer = Layers.Units, Order = 1 });
        place.AddInteraction(reach: 1.1f, new() { Above = new(0, 1.35f) });
        // A stand starts empty, and setting Artifact switches this on.
        place.IsActive = false;
        stand.Add(new ArtifactStand { Place = place });
    }
}
