using Brevane.Tarnwick.Cameras;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Enemies.Bosses;

/// <summary>
/// Makes an event of a boss's end: whoever fought at its side falls with it, and what they have shot is gone, the ground shakes, and for its last
/// moment time runs slowly.
/// </summary>
internal sealed class BossPresence : SceneComponent
{
    private const float SlowSeconds = 1.3f;

    [Inject] private readonly IMainCameraService _camera = null!;
    [Inject] private readonly ISpawnVfxService _vfx = null!;
    [Inject] private readonly SlowMotion _slowMotion = null!;
    [Inject] private readonly ICharactersContainer _characters = null!;
    [Inject] private readonly EntityManager _entities = null!;
    [Inject] private readonly StoryEnd _story = null!;

    private UnitFigure _figure = null!;

    protected override void OnCreated()
    {
        _figure = SceneObject.Get<UnitFigure>();
        _figure.Animator.Entered += WatchFall;
        _figure.Animator.Reached += Hear;
    }

    /// <summary>As long as it falls: somebody may only just be coming.</summary>
    protected override void Update()
    {
        if (_figure.Animator.State == "Death") TakeAlong();
    }

    private void WatchFall(string state)
    {
        if (state != "Death") return;
        Show("boss.beaten");
        _slowMotion.Begin(SlowSeconds);
        _story.BossFalls();
    }

    private void TakeAlong()
    {
        if (!_characters.EnemiesRx.TryGetValue(SceneObject.Get<Enemy>().RoomInstanceId, out var company)) return;   // the floor is gone
        foreach (var other in company)
            if (other is Enemy { IsBoss: false, Entity: { Exists: true } companion }) companion.Write<Health>().Value = 0;
        foreach (var shot in Query.All<Ammo, AmmoParentEntity>().None<DisposeTag>().In(_entities).ToArray())
            if (shot.Read<AmmoParentEntity>().Parent is not { Exists: true } shooter || !shooter.Has<PlayerTag>()) shot.Add<DisposeTag>();
    }

    private void Hear(string clipEvent)
    {
        if (clipEvent == "OnFallen")
        {
            _camera.Shake();
            Show("boss.fall");
        }
        else if (clipEvent == "OnGone") Show("boss.gone");
    }

    private void Show(string effect) => _vfx.ShowBurst(effect, SceneObject.Position, scale: _figure.Size / 2);
}
