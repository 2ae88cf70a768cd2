using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.Props;

/// <summary>A piece of furniture on which something small may stand, such as a candle.</summary>
internal sealed class SmallPropsPositionHolder : SceneComponent
{
    private const float CandleLight = .45f;

    private static readonly string[] Names = ["Candle_1", "Candle_2"];

    private static Dictionary<string, string> Looks => Names.ToDictionary(name => $"Prefabs/Environment/Props/SmallProps/{name}");

    public required SceneObject SmallPropsHolder { get; init; }

    public static void AddTo(SceneObject props, Vector2 top) =>
        props.Add(new SmallPropsPositionHolder { SmallPropsHolder = props.AddChild("Top", top) });

    /// <summary>On every second piece. It follows from the place, so that a floor looks the same when a run goes on.</summary>
    public void Dress()
    {
        var dice = Math.Abs((int)(SceneObject.Position.X * 3 + SceneObject.Position.Y * 7));
        if (dice % 2 == 0) SmallPropsHolder.Create(Looks.Keys.ElementAt(dice / 2 % Names.Length));
    }

    [Template("{0}", Rows = nameof(Looks))]
    private static void Build(SceneObject small, string name)
    {
        small.Add(new SpriteRenderer { Picture = $"Prefabs/Environment/Props/SmallProps/{name}", Layer = Layers.Units, Order = 1 });
        small.AddChild("Light", new(0, .3f)).Add(new LampLight { Size = CandleLight });
    }
}
