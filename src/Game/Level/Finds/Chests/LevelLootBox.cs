using Brevane.Engine.Animation;
using Brevane.Engine.Physics;
using Brevane.Tarnwick.Contacts;
using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.Sounds;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.LootBoxes;

/// <summary>A chest that opens as soon as the hero comes near: from below he would else stand before what comes out of it.</summary>
internal sealed class LevelLootBox : SceneComponent
{
    public const string Template = "Assets/AddressedResources/Prefabs/Environment/Lootbox.prefab";

    private const string OpenSound = "LootboxUse", Flare = "Vfx/Effects/Appearance";
    private const float Size = 1.3f, SquashSeconds = .12f, JumpSeconds = .25f, Squash = .3f, JumpHeight = .35f;

    private static readonly Vector2 Foot = new(.45f, .65f), Reach = new(1.45f, 1.65f);

    /// <summary>It reaches forwards, or whoever stands right below the chest would cover it.</summary>
    private static readonly Vector2 FootPlace = new(0, -.3f);

    [Inject] private readonly ISoundEffectPlayer _sounds = null!;
    [Inject] private readonly Tweens _tweens = null!;
    [Inject] private readonly ISpawnVfxService _vfx = null!;

    private bool _isTouched;

    /// <summary>Told once, when it opens.</summary>
    public event Action? Opened;

    public required SceneObject Closed { get; init; }

    public required SceneObject Open { get; init; }

    public bool IsOpen => Open.IsActive;

    /// <summary>Shows it as it was left.</summary>
    public void LeaveOpen() => (Closed.IsActive, Open.IsActive) = (false, true);

    /// <summary>Lets it jump out of a flare, so that it is noticed.</summary>
    public void Appear()
    {
        _vfx.ShowBurst(Flare, SceneObject.Position);
        _tweens.Start(this, JumpSeconds, share => Jump(Closed, share), Ease.Linear, inGameTime: true);
    }

    protected override void OnCreated() => SceneObject.FindChild("Reach")!.Get<Body>().Touched += Touch;

    [Template(Template)]
    private static void Build(SceneObject chest)
    {
        var (closed, open) = (chest.AddChild("Closed"), chest.AddChild("Open"));
        closed.LocalScale = open.LocalScale = new(Size);
        closed.Add(new RigRenderer { Picture = Template, Layer = Layers.Units });
        open.Add(new SpriteRenderer { Picture = Template + "#opened", Layer = Layers.Units });
        open.AddChild("Sparks", new(0, .3f)).Add(new ParticleRenderer { EffectName = "chest.open", Layer = Layers.AboveUnits });
        open.IsActive = false;
        chest.Add(new PositionRendererSorter { RunOnlyOnce = true });
        chest.AddChild("Foot", FootPlace).Add(new Body(new() { HalfSize = Foot, IsCircle = false }));
        chest.AddChild("Reach", FootPlace).Add(new Body(new() { HalfSize = Reach, IsCircle = false, IsTrigger = true, Listens = true }));
        chest.Add(new LevelLootBox { Closed = closed, Open = open });
    }

    private void Touch(Contact contact)
    {
        if (_isTouched || IsOpen || !contact.IsOfHero()) return;
        _isTouched = true;
        _sounds.PlayEvent(OpenSound, SceneObject);
        _tweens.Start(this, SquashSeconds, share => Closed.LocalScale = Stretched(-Squash * share), inGameTime: true).OnEnd(Burst);
    }

    private void Burst()
    {
        LeaveOpen();
        _tweens.Start(this, JumpSeconds, share => Jump(Open, share), Ease.Linear, inGameTime: true);
        Opened?.Invoke();
    }

    private static void Jump(SceneObject picture, float share)
    {
        picture.LocalPosition = new(0, JumpHeight * MathF.Sin(share * MathF.PI));
        picture.LocalScale = Stretched(Squash * (1 - share));
    }

    /// <summary>Its size when it is higher by a share, and narrower by half of that.</summary>
    private static Vector2 Stretched(float share) => Size * new Vector2(1 - share / 2, 1 + share);
}
