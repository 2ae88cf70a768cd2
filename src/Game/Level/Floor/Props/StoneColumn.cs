using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.Props;

/// <summary>A column that stands free. It is made of wall tiles, but units walk around it.</summary>
internal sealed class StoneColumn(string tiles) : Renderer
{
    private const float Radius = .4f, FootBelowMiddle = .3f;

    private Sprite _top, _foot;

    public static void Raise(SceneObject room, Vector2 place, string tiles)
    {
        var column = room.AddChild("Column", place);
        column.Add(new SeeThrough { Picture = column.Add(new StoneColumn(tiles) { Layer = Layers.Units }), Shape = new(-.5f, -FootBelowMiddle, 1, 2) });
        column.Add(new PositionRendererSorter { RunOnlyOnce = true });
        column.Add(new Body(new() { HalfSize = new(Radius) }));
    }

    protected override void Draw(QuadList quads)
    {
        var corner = SceneObject.Position - new Vector2(.5f, FootBelowMiddle);
        quads.Add(_foot, new Rect(corner.X, corner.Y + 1, 1, -1), Paint);
        quads.Add(_top, new Rect(corner.X, corner.Y + 2, 1, -1), Paint);
    }

    [Inject]
    private void Find(ArtLibrary art)
    {
        var name = $"Sprites/Environment/{tiles}/Tilemap/Walls/Column_0_";
        (_top, _foot) = (art.Sprite(name + 0), art.Sprite(name + 1));
    }
}
