using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Depth;

/// <summary>Keeps renderers in order by the height of their place. Between themselves they keep the order of their template.</summary>
internal abstract class PositionRendererSorterBase<T> : SceneComponent where T : Renderer
{
    private float _offset;
    private int[] _originalsSortingOrder = [];

    /// <summary>Moves all of them backwards.</summary>
    public float Offset
    {
        get => _offset;
        init => _offset = value;
    }

    /// <summary>For what never moves: it is sorted once, and the sorter goes.</summary>
    public bool RunOnlyOnce { get; init; }

    public float ParentRenderOffset
    {
        set => _offset += value;
    }

    protected IReadOnlyList<T> Renderers { get; private set; } = [];

    protected IMainPositionHolder? MainPositionHolder { get; private set; }

    public void CalculateAndSetSortingOrder()
    {
        var place = MainPositionHolder?.Position ?? SceneObject.Position;
        var depth = RunOnlyOnce ? place.Y : NearWalls.DepthAt(place, Scene.Physics);   // a lamp may stand on a wall, and what moves only behind it
        var order = DepthOrder.At(depth, _offset);
        for (var i = 0; i < Renderers.Count; i++)
            if (!Renderers[i].IsDestroyed) Renderers[i].Order = _originalsSortingOrder[i] + order;
    }

    protected override void OnStarted()
    {
        // One that lives again knows them already.
        if (Renderers.Count == 0) Collect(SceneObject.FindAllBelow<T>(inactive: true), SceneObject.FindAbove<IMainPositionHolder>());
    }

    protected override void LateUpdate()
    {
        if (Renderers.Count > 0) CalculateAndSetSortingOrder();
        if (Renderers.Count == 0 || RunOnlyOnce) DestroySelf();
    }

    protected void Collect(IReadOnlyList<T> renderers, IMainPositionHolder? place)
    {
        (Renderers, MainPositionHolder) = (renderers, place);
        _originalsSortingOrder = [.. renderers.Select(renderer => renderer.Order)];
    }

    private void DestroySelf()
    {
        IsEnabled = false;
        Destroy();
    }
}
