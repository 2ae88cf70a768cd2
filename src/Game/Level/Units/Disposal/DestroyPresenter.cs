namespace Brevane.Tarnwick.Disposal;

/// <summary>Lets the tail or the blast of a shot play out before its object goes.</summary>
internal sealed class DestroyPresenter : SceneComponent, IDestroyPresenter
{
    private List<ActivateBeforeDestroy>? _activateBeforeDestroyItems;
    private List<DeactivateBeforeDestroy>? _deactivateBeforeDestroyItems;

    /// <summary>Seconds of the game until the object goes.</summary>
    public float Delay { get; init; } = 1;

    public void ScheduleDestroy()
    {
        Show(isEnding: true);
        SceneObject.DestroyAfter(Delay);
    }

    protected override void OnCreated()
    {
        _activateBeforeDestroyItems ??= SceneObject.FindAllBelow<ActivateBeforeDestroy>(inactive: true);
        _deactivateBeforeDestroyItems ??= SceneObject.FindAllBelow<DeactivateBeforeDestroy>(inactive: true);
        Show(isEnding: false);
    }

    private void Show(bool isEnding)
    {
        foreach (var item in _deactivateBeforeDestroyItems!) item.SceneObject.IsActive = !isEnding;
        foreach (var item in _activateBeforeDestroyItems!) item.SceneObject.IsActive = isEnding;
    }
}

/// <summary>Marks what begins to show when its shot ends.</summary>
internal sealed class ActivateBeforeDestroy : SceneComponent;

/// <summary>Marks what disappears when its shot ends.</summary>
internal sealed class DeactivateBeforeDestroy : SceneComponent;
