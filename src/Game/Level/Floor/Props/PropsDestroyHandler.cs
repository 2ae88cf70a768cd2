using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Sounds;

namespace Brevane.Tarnwick.Props;

/// <summary>Breaks a piece of furniture with the first blow, and frees the ground below it.</summary>
internal sealed class PropsDestroyHandler : SceneComponent
{
    [Inject] private readonly ILevelGridsContainer _grids = null!;
    [Inject] private readonly ISoundEffectPlayer _sounds = null!;

    /// <summary>Told once, as it breaks.</summary>
    public event Action? Broken;

    public required string Sound { get; init; }

    /// <summary>Whether it is broken already.</summary>
    public bool ExplodeRunning { get; private set; }

    public void OnDamage()
    {
        if (ExplodeRunning) return;
        ExplodeRunning = true;
        FreeGround(SceneObject.Get<PropsController>());
        _sounds.PlayEvent(Sound, SceneObject);
        SceneObject.Get<Explodable>().Explode();
        SceneObject.Entity.Remove<CanReceiveDamage>().Add<InActiveTag>();
        Broken?.Invoke();
    }

    private void FreeGround(PropsController props)
    {
        if (_grids.LevelGrids.TryGetValue(props.RoomInstanceId, out var grid))
            grid.Mark(SceneObject.Position, props.Size.Cells, GridNodeType.Floor, isWalkable: true);
        SceneObject.GetBelow<Body>().SceneObject.IsActive = false;
    }
}
