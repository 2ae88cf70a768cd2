using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.Heroes;

/// <summary>The hero to be seen: one figure whose arms turn to where it aims.</summary>
internal sealed class HeroFigure : Renderer, ICopiedFigure
{
    /// <summary>The tip of the weapon on the drawings, with the weapon held level.</summary>
    private static readonly Vector2 WeaponTip = new(92, -55);

    /// <summary>Of what one has to see of the hero.</summary>
    private const float Width = .7f, Height = 1.2f;

    private Rig _front = null!, _behind = null!;
    private Animator _armed = null!, _safe = null!;
    private Pose _pose = null!;
    private Aiming _aiming = Aiming.At(0);
    private CharacterFlashController? _flash;

    /// <summary>The hero's id.</summary>
    public required string Look { get; init; }

    /// <summary>Between fights the weapon is lowered.</summary>
    public bool IsArmed { get; set; } = true;

    /// <summary>Leads the legs, and everything else as long as the arms do nothing.</summary>
    public Animator Body => IsArmed ? _armed : _safe;

    public Animator Arms { get; private set; } = null!;

    /// <summary>Where the hero looks, of unit length.</summary>
    public Vector2 Forward { get; private set; } = Vector2.UnitX;

    /// <summary>Where in the world the body is seen.</summary>
    public Rect Trunk => new(SceneObject.Position.X - Width / 2, SceneObject.Position.Y, Width, Height);

    /// <summary>Where shots leave.</summary>
    public Vector2 Muzzle
    {
        get
        {
            var shoulder = _front.Parts[_front.Find("aim")!.Value].Pivot;
            var turned = new PartPose(_aiming.Turn, Vector2.Zero, Vector2.One, 1).Around(shoulder) * Matrix3x2.CreateScale(_front.Scale);
            return Vector2.Transform(WeaponTip, turned * Sprite.InWorld(SceneObject.Position, mirrored: _aiming.Mirrored));
        }
    }

    public void AimAt(Vector2 direction)
    {
        if (direction == Vector2.Zero) return;
        Forward = Vector2.Normalize(direction);
        _aiming = Aiming.At(MathHelper.Vector2ToDegrees(direction));
    }

    public (Rig Rig, Matrix3x2 Place) CopyTo(Pose pose)
    {
        pose.CopyFrom(Body.Pose);
        var isLying = Body.State == "Death";   // on his back, whichever way he looked
        var rig = _aiming.FromBehind && !isLying ? _behind : _front;
        if (IsArmed && !isLying)
        {
            AddArms(pose);
            _aiming.Apply(rig, pose);
        }
        return (rig, Sprite.InWorld(SceneObject.Position, SceneObject.Scale.X, _aiming.Mirrored));
    }

    public Pose MakePose() => new(_front);

    protected override void OnCreated() => _flash = SceneObject.Find<CharacterFlashController>();

    protected override void Animate()
    {
        Body.Update(Time.Delta);
        Arms.Update(Time.Delta);
    }

    protected override void LateUpdate() => Order = DepthOrder.At(SceneObject.Position.Y);

    protected override void Draw(QuadList quads)
    {
        var (rig, place) = CopyTo(_pose);
        var paint = _flash?.Colouring(Paint) ?? Paint;
        rig.Draw(quads, _pose, place, paint.Fade(MathF.Min(SceneObject.Scale.X, 1)));   // who falls into the deep fades as he shrinks
    }

    /// <summary>The recoil goes through the whole body, but walking legs walk on.</summary>
    private void AddArms(Pose pose)
    {
        if (Arms.State is "" or "Idle") return;
        for (var part = 0; part < _front.Parts.Count; part++)
            if (Body.State == "Idle" || !_front.Parts[part].Id.StartsWith("leg", StringComparison.Ordinal)) pose[part] += Arms.Pose[part];
    }

    [Inject]
    private void Dress(ArtLibrary art)
    {
        (_front, _behind) = (art.Rig("prefab." + Look), art.Rig("prefab." + Look + ArtLibrary.Behind));
        (_armed, _safe, Arms) = (new(_front, HeroAnimations.Body), new(_front, HeroAnimations.SafeBody), new(_front, HeroAnimations.Arms));
        _pose = new(_front);
    }
}
