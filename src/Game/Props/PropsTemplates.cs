using System.Numerics;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Depth;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Props;

/// <summary>Makes each piece of furniture from its row.</summary>
internal static class PropsTemplates
{
    private const float Gap = .12f;   // between the foot and the rim of its cells, so that nobody sticks at it

    private static readonly Vector2 OnWall = new(0, .62f), UnderWallTop = new(0, .3f);

    private static Dictionary<string, PropsLook> Looks => PropsLook.All;

    [Template("{0}", Rows = nameof(Looks))]
    private static void Build(SceneObject props, PropsLook look)
    {
        switch (look.Lamp)
        {
            case LampKind.Torch:
                Hang(props, look, OnWall);
                AddFlame(props, OnWall + new Vector2(0, .43f));
                break;
            case LampKind.Bowl:
                AddFurniture(props, look);
                AddFlame(props, new(0, .55f));
                break;
            case LampKind.None when look.Size == PropsSize.None:
                Hang(props, look, UnderWallTop);
                break;
            default:
                AddFurniture(props, look);
                break;
        }
    }

    private static void Hang(SceneObject props, PropsLook look, Vector2 place) =>
        props.AddChild("On wall", place).Add(new SpriteRenderer { Picture = look.Path, Plane = Engine.Drawing.Plane.Ground, Layer = Layers.OnWalls });

    private static void AddFurniture(SceneObject props, PropsLook look)
    {
        props.Add(new SpriteRenderer { Picture = look.Path, Layer = Layers.Units });
        props.Add(new PositionRendererSorter { RunOnlyOnce = true });
        Vector2 size = look.Size.Cells;
        props.AddChild("Foot", (size - Vector2.One) / 2).Add(
            new Body(new() { HalfSize = size / 2 - new Vector2(Gap), IsCircle = look.Size == PropsSize.Props1X1, Owner = props }));
        if (look.BreakSound is { } sound)
        {
            props.Add<Explodable>();
            props.Add(new PropsDestroyHandler { Sound = sound });
        }
        props.Add(new EntityVfxController());
        props.Add(new PropsController { Size = look.Size });
    }

    private static void AddFlame(SceneObject lamp, Vector2 place)
    {
        var flame = lamp.AddChild("Flame", place);
        flame.LocalScale = new(.6f);
        flame.Add(new ParticleRenderer { EffectName = "torch.flame", Layer = Layers.AboveUnits });
        lamp.AddChild("Light", place).Add(new LampLight());
    }
}
