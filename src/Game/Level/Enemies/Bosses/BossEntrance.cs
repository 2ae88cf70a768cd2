using Brevane.Engine.Animation;
using Brevane.Tarnwick.Cameras;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Enemies.Bosses;

/// <summary>Shows a boss before it may act: the camera turns to where it drops down, the ground shakes, and it roars with its arms raised.</summary>
internal sealed class BossEntrance : SceneComponent
{
    /// <summary>Until it may move and attack.</summary>
    public const float Seconds = 2;

    /// <summary>Which part of the way to it the camera goes, while nothing can happen to the hero and then.</summary>
    private const float Shown = .5f, Fought = .35f;

    private const float Landing = .75f, Roar = 1.05f, Stretched = 1.12f;

    // Only its shadow is there until the camera has come.
    private static readonly Curve Drop = new(new(.35f, 8), new(Landing, 0, In: -40));

    private static readonly Curve Squash = new(new(Landing, .7f), new(Landing + .13f, 1.08f), new(Landing + .28f, 1));

    [Inject] private readonly IMainCameraService _camera = null!;
    [Inject] private readonly ISpawnVfxService _vfx = null!;

    private List<UnitFigure> _figures = [];
    private float _age;

    public bool HasLanded => _age >= Landing;

    protected override void OnCreated()
    {
        _figures = SceneObject.FindAllBelow<UnitFigure>();
        LeanTowards(Shown);
        Pose();
    }

    protected override void Animate()
    {
        var before = _age;
        _age += Time.Delta;
        Pose();
        if (before < Landing && _age >= Landing) Land();
        if (before < Roar && _age >= Roar) Speak();
        if (_age < Seconds) return;
        LeanTowards(Fought);
        IsEnabled = false;
    }

    private void LeanTowards(float interest) => _camera.LeanTowards(new(SceneObject, SceneObject.Get<UnitFigure>().Top, interest));

    private void Pose()
    {
        foreach (var figure in _figures) (figure.Drop, figure.Squash) = (Drop.At(_age), _age < Landing ? Stretched : Squash.At(_age));
    }

    private void Land()
    {
        if (SceneObject.Entity is { Exists: true } boss) boss.Add<CanReceiveDamage>();
        _camera.Shake();
        SceneObject.Get<EnemyVoice>().Land();
        _vfx.ShowBurst("boss.comes", SceneObject.Position, scale: SceneObject.Get<UnitFigure>().Size / 2);
    }

    private void Speak()
    {
        SceneObject.Get<EnemyVoice>().Roar();
        SceneObject.Get<UnitFigure>().Animator.SetTrigger(BossCommand.Trigger);
    }
}
