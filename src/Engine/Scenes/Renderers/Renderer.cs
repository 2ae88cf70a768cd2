using Brevane.Engine.Drawing;

namespace Brevane.Engine.Scenes;

/// <summary>Something to be seen where its object is.</summary>
public abstract class Renderer : SceneComponent
{
    private SortingGroup? _group;

    public Plane Plane { get; set; } = Plane.Figures;

    public int Layer { get; set; }

    /// <summary>Its place within the layer: what is higher covers what is lower. Within a group only the group's own members compare.</summary>
    public int Order { get; set; }

    public Paint Paint { get; set; } = Paint.Plain;

    internal void DrawOn(QuadList quads) => Draw(quads);

    protected abstract void Draw(QuadList quads);

    protected sealed override void Draw(Stage stage)
    {
        if (_group is { IsDestroyed: false }) return;   // the group draws it
        var quads = stage[Plane];
        quads.PlaceAt(Layer, Order);
        Draw(quads);
    }

    protected override void OnEnabled()
    {
        _group = GroupAbove();
        _group?.Add(this);
    }

    protected override void OnDisabled() => _group?.Remove(this);

    private protected virtual SortingGroup? GroupAbove() => SceneObject.FindAbove<SortingGroup>();
}
