using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Characters;

/// <summary>A unit's figure, which looks to one side or the other and is led by its animator.</summary>
internal sealed class UnitFigure : Renderer, ICopiedFigure
{
    private const float UsualSize = 1.1f;

    /// <summary>From where on its shadow is half as large.</summary>
    private const float ShadowHeight = 4;

    private CharacterFlashController? _flash;
    private SceneObject? _shadow;
    private int[] _arms = [];

    /// <summary>Its name in the art.</summary>
    public required string Look { get; init; }

    public required IReadOnlyList<AnimatorState> States { get; init; }

    /// <summary>How high it hovers over the ground.</summary>
    public float Height { get; set; }

    /// <summary>How far from its place it is seen.</summary>
    public Vector2 Shift { get; set; }

    /// <summary>From its feet to above its head.</summary>
    public float Top => Height + Animator.Rig.Top / Sprite.UnitsPerCell;

    /// <summary>How wide its trunk is.</summary>
    public float Girth => Animator.Rig.Girth / Sprite.UnitsPerCell;

    /// <summary>Where in the world its trunk is seen.</summary>
    public Rect Trunk => Rect.Between(
        SceneObject.Position.X - Girth / 2, SceneObject.Position.Y + Height, SceneObject.Position.X + Girth / 2, SceneObject.Position.Y + Top);

    /// <summary>How large it is beside the figures for which the effects on units are drawn.</summary>
    public float Size => MathF.Sqrt(Top * Animator.Rig.Width / Sprite.UnitsPerCell) / UsualSize;

    /// <summary>The share of its size at which it is seen, from its feet on.</summary>
    public float Growth { get; set; } = 1;

    /// <summary>How far above its place it is while it drops onto it.</summary>
    public float Drop { get; set; }

    /// <summary>The share of its height that is left as it lands. It grows as much wider.</summary>
    public float Squash { get; set; } = 1;

    public bool Mirrored { get; set; }

    /// <summary>The height by which it is sorted.</summary>
    public float Depth => NearWalls.DepthAt(SceneObject.Position + Shift, Scene.Physics);

    /// <summary>Its arms point at whom it has in mind.</summary>
    public bool IsReaching { get; init; }

    /// <summary>Degrees by which its arms point upwards, beside what its clips do with them.</summary>
    public float ArmsTurn { get; set; }

    public Animator Animator { get; private set; } = null!;

    /// <summary>A unit and its shadow.</summary>
    public static UnitFigure AddTo(SceneObject unit, string look, IReadOnlyList<AnimatorState> states, bool isReaching = false)
    {
        unit.AddChild("Shadow").Add(new SpriteRenderer { Picture = "fx/shadow", Plane = Plane.Ground, Layer = Layers.UnitShadows });
        unit.Add(new CharacterFlashController());
        return unit.Add(new UnitFigure { Look = look, States = states, IsReaching = isReaching, Layer = Layers.Units });
    }

    Pose ICopiedFigure.MakePose() => new(Animator.Rig);

    (Rig Rig, Matrix3x2 Place) ICopiedFigure.CopyTo(Pose pose)
    {
        pose.CopyFrom(Animator.Pose);
        return (Animator.Rig, Place);
    }

    protected override void OnCreated()
    {
        _flash = SceneObject.Find<CharacterFlashController>();
        _shadow = SceneObject.FindChild("Shadow");
    }

    protected override void Animate() => Animator.Update(Time.Delta);

    protected override void LateUpdate()
    {
        Order = DepthOrder.At(Depth);
        if (_shadow is not null) (_shadow.LocalPosition, _shadow.LocalScale) = (Shift, new(Animator.Rig.Scale * Growth / (1 + Drop / ShadowHeight)));
    }

    protected override void Draw(QuadList quads)
    {
        TurnArms(-ArmsTurn);
        Animator.Rig.Draw(quads, Animator.Pose, Place, _flash?.Colouring(Paint) ?? Paint);
        TurnArms(ArmsTurn);
    }

    private void TurnArms(float clockwise)
    {
        if (clockwise == 0) return;
        foreach (var arm in _arms) Animator.Pose[arm].Turn += clockwise;
    }

    private Matrix3x2 Place => Matrix3x2.CreateScale(2 - Squash, Squash) *
        Sprite.InWorld(SceneObject.Position + Shift + new Vector2(0, Height + Drop), SceneObject.Scale.X * Growth, Mirrored);

    [Inject]
    private void Dress(ArtLibrary art)
    {
        Animator = new(art.Rig(Look), States);
        _arms = [.. Enumerable.Range(0, Animator.Rig.Parts.Count).Where(part => Animator.Rig.Parts[part].Id.StartsWith("arm", StringComparison.Ordinal))];
    }
}
