/*
 * Runs the quest item that waits on a stand. The template builds the stand with a child, Thing,
 * which holds both the floating picture and the interaction area. Init fills in id and icon,
 * Animate lets the picture bob, and a use goes through OnInteraction to Finish, which tells the
 * listeners of Used.
 */
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.Interactions;
using Brevane.Tarnwick.Props;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Sounds;
using Brevane.Tarnwick.Sprites;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Quests;

/// <summary>Something lost, which floats over a stand until the hero takes it.</summary>
internal sealed class QuestSearchTargetComponent : QuestObject
{
    public const string Template = "Prefabs/Interactive/QuestObjects/SearchTarget";

    private const string Pictures = PictureFolders.QuestSearchTargets + "/", Sound = "LootboxOpen", Light = "level.up";
    private const float Height = 1.05f, Sway = .06f, SwaySpeed = 2.4f;

    [Inject] private readonly ArtLibrary _art = null!;
    [Inject] private readonly ISoundEffectPlayer _sounds = null!;
    [Inject] private readonly ISpawnVfxService _vfx = null!;

    private string _id = "";

    public required SceneObject Thing { get; init; }

    private SceneObject Picture => Thing.FindChild("Picture")!;

    /// <summary>
    /// Must run before the hero can take the thing, since the signal carries this id. One path
    /// serves both the label's icon and the floating picture.
    /// </summary>
    public void Init(IQuestSearchTarget wanted)
    {
        _id = wanted.Id;
        var area = Thing.Get<InteractionArea>();
        (area.Subject, area.Icon) = (_id, Pictures + wanted.IconName);
        Picture.Get<SpriteRenderer>().Sprite = _art.Sprite(area.Icon);
    }

    protected override void OnCreated() => Thing.Get<InteractionArea>().Used += OnInteraction;

    protected override void Animate()
    {
        // The sine runs from -1 to 1, so the picture moves between 1.05 - 0.06 = 0.99 and 1.05 +
        // 0.06 = 1.11 above the stand.
        if (!IsUsed) Picture.LocalPosition = new(0, Height + Sway * MathF.Sin((float)Time.Elapsed * SwaySpeed));
    }

    [Template(Template)]
    private static void Build(SceneObject stand)
    {
        stand.Add(new SpriteRenderer { Picture = Template, Layer = Layers.Units });
        stand.Add(new PositionRendererSorter { RunOnlyOnce = true });
        stand.Add(new Body(new() { HalfSize = new(.4f, .3f), IsCircle = false }));
        var thing = stand.AddChild("Thing");
        var picture = thing.AddChild("Picture", new(0, Height));
        picture.LocalScale = new(.7f);
        picture.Add(new SpriteRenderer { Layer = Layers.Units, Order = 1 });
        picture.Add(new LampLight("fx/glow-portal"));
        // The area sits on Thing and not on the stand, so hiding Thing takes away the picture and
        // the interaction together.
        thing.AddInteraction(reach: 1.1f, new() { Above = new(0, 1.5f) });
        stand.Add(new QuestSearchTargetComponent { Thing = thing });
    }

    private void OnInteraction()
    {
        _sounds.PlayEvent(Sound, SceneObject);
        _vfx.ShowBurst(Light, SceneObject.Position);
        // Only the child goes; the stand keeps its sprite and its body.
        Thing.IsActive = false;
        Finish(new TakeQuestItemSignal(_id));
    }
}
