using Brevane.Engine.Drawing;

namespace Brevane.Engine.Scenes;

/// <summary>Something to be seen where its object is.</summary>
public abstract class Renderer : SceneComponent
{
    private SortingGroup? _group;

    public Plane Plane { get; set; } = Plane.Figures;

    /// <summary>Figures stand in layer 1. What lies at their feet goes one lower.</summary>
    public int Layer { get; set; } = 1;

    /// <summary>Its place within the layer: what is higher covers what is lower. Within a group only the group's own members compare.</summary>
    public int Order { get; set; }

    public Paint Paint { get; set; } = Paint.Plain;

    internal void DrawOn(QuadList quads) => Draw(quads);

    internal void DrawUnderOn(QuadList quads) => DrawUnder(quads);

    protected abstract void Draw(QuadList quads);

    /// <summary>What lies at its feet, below all figures.</summary>
    protected virtual void DrawUnder(QuadList quads)
    {
    }

    protected sealed override void Draw(Stage stage)
    {
        if (_group is { IsDestroyed: false }) return;   // the group draws it
        var quads = stage[Plane];
        quads.PlaceAt(Math.Max(0, Layer - 1), Order);
        DrawUnder(quads);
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
