using Brevane.Engine.Audio;
using Brevane.Engine.Composition;
using Brevane.Engine.Physics;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Contacts;
using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.LootBoxes;

/// <summary>A chest that opens as soon as the hero bumps into it.</summary>
public sealed class LevelLootBox : SceneComponent
{
    public const string Template = "Assets/AddressedResources/Prefabs/Environment/Lootbox.prefab";

    private const string OpenSound = "LootboxUse";

    [Inject] private readonly ISoundPlayer _sounds = null!;

    /// <summary>Told once, when it opens.</summary>
    public event Action? Opened;

    public required SceneObject Closed { get; init; }

    public required SceneObject Open { get; init; }

    public bool IsOpen => Open.IsActive;

    /// <summary>Shows it as it was left.</summary>
    public void LeaveOpen() => (Closed.IsActive, Open.IsActive) = (false, true);

    protected override void OnCreated() => SceneObject.Get<Body>().Touched += Touch;

    [Template(Template)]
    private static void Build(SceneObject chest)
    {
        var (closed, open) = (chest.AddChild("Closed"), chest.AddChild("Open"));
        closed.Add(new RigRenderer { Picture = Template, Layer = Layers.Units });
        open.Add(new SpriteRenderer { Picture = Template + "#opened", Layer = Layers.Units });
        open.AddChild("Sparks", new(0, .3f)).Add(new ParticleRenderer { EffectName = "chest.open", Layer = Layers.Units, Order = 1 });
        open.IsActive = false;
        chest.Add(new PositionRendererSorter { RunOnlyOnce = true });
        chest.Add(new Body(new() { HalfSize = new(.45f, .35f), IsCircle = false, Listens = true }));
        chest.Add(new LevelLootBox { Closed = closed, Open = open });
    }

    private void Touch(Contact contact)
    {
        if (IsOpen || !contact.IsOfHero()) return;
        LeaveOpen();
        _sounds.Play(OpenSound, SceneObject.Position);
        Opened?.Invoke();
    }
}
