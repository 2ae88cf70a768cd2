using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.Interactions;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Props;

/// <summary>Makes each piece of furniture from its row.</summary>
internal static class PropsTemplates
{
    private const int BehindRim = -1, OnTop = 2;   // the walls themselves have 0
    private const float Gap = .12f;   // between the foot and the rim of its cells, so that nobody sticks at it
    private const float SmallBowl = .6f;   // as wide as a wall's top

    private static readonly Vector2 OnWall = new(0, .62f), UnderWallTop = new(0, .3f), InTorch = new(0, .35f), InLantern = new(0, .23f), InBowl = new(0, .38f);
    private static readonly Vector2 OnHedgeTop = new(-.23f, .62f);   // its post stands at the right of the picture

    private static Dictionary<string, PropsLook> Looks => PropsLook.All;

    [Template("{0}", Rows = nameof(Looks))]
    private static void Build(SceneObject props, PropsLook look)
    {
        switch (look.Lamp)
        {
            case LampKind.Torch:
                HangLamp(props, look, InTorch, size: 1);
                break;
            case LampKind.Lantern:
                HangLamp(props, look, InLantern, size: .5f, isInGlass: true);
                break;
            case LampKind.Bowl:
                AddFurniture(props, look);
                AddFlame(props, InBowl, size: 1.25f);
                break;
            case LampKind.WallTop:
                Stand(props, look, default, SmallBowl);
                AddFlame(props, InBowl * SmallBowl, 1.25f * SmallBowl, OnTop + BehindRim);
                break;
            case LampKind.HedgeTop:
                Stand(props, look, OnHedgeTop, size: 1);
                AddFlame(props, OnHedgeTop + InLantern, size: .5f, OnTop + 1, isInGlass: true);
                break;
            case LampKind.None when look.Size == PropsSize.None:
                Hang(props, look, UnderWallTop);
                if (look.Path == PropsLook.Window) props.Add<WindowLight>();
                break;
            default:
                AddFurniture(props, look);
                if (look.Path == PropsLook.Plate) InfoPlate.AddTo(props.AddChild("Text"));
                break;
        }
    }

    private static void Hang(SceneObject props, PropsLook look, Vector2 place)
    {
        props.AddChild("On wall", place).Add(new SpriteRenderer { Picture = look.Path, Plane = Plane.Ground, Layer = Layers.OnWalls });
        props.Add<SuitedPicture>();
    }

    private static void Stand(SceneObject props, PropsLook look, Vector2 place, float size)
    {
        var picture = props.AddChild("Picture", place);
        picture.LocalScale = new(size);
        picture.Add(new SpriteRenderer { Picture = look.Path, Paint = Paint.Lit, Layer = Layers.Units, Order = OnTop });
        props.Add<SuitedPicture>();
        props.Add(new PositionRendererSorter { RunOnlyOnce = true });
    }

    private static void HangLamp(SceneObject props, PropsLook look, Vector2 flame, float size, bool isInGlass = false)
    {
        Hang(props, look, OnWall);
        AddFlame(props, OnWall + flame, size, isInGlass: isInGlass);
        props.Add(new PositionRendererSorter { RunOnlyOnce = true });
    }

    public static void AddFurniture(SceneObject props, PropsLook look)
    {
        props.Add(new SeeThrough { Picture = props.Add(new SpriteRenderer { Picture = look.Path, Layer = Layers.Units }) });
        props.Add<SuitedPicture>();
        props.Add(new PositionRendererSorter { RunOnlyOnce = true });
        Vector2 size = look.Size.Cells;
        props.AddChild("Foot", (size - Vector2.One) / 2).Add(
            new Body(new() { HalfSize = size / 2 - new Vector2(Gap), IsCircle = look.Size == PropsSize.Props1X1, Owner = props }));
        if (look.BreakSound is { } sound)
        {
            var rubble = new SpriteRenderer { Picture = look.Path + PropsLook.Broken, Layer = Layers.BelowUnits, IsEnabled = false };
            props.AddChild("Rubble").Add(rubble);
            props.Add(new Explodable { Rubble = rubble });
            props.Add(new PropsDestroyHandler { Sound = sound });
        }
        if (look.Top is { } top) SmallPropsPositionHolder.AddTo(props, top);
        props.Add(new EntityVfxController());
        props.Add(new PropsController { Size = look.Size });
    }

    private static void AddFlame(SceneObject lamp, Vector2 place, float size, int order = BehindRim, bool isInGlass = false)
    {
        var flame = lamp.AddChild("Flame", place);
        flame.LocalScale = new(size);
        flame.Add(new LampFlame { Layer = Layers.Units, Order = order, IsInGlass = isInGlass });
    }
}
