using System.Numerics;
using Brevane.Engine.Drawing;

namespace Brevane.Engine.Animation;

/// <summary>A figure of parts that turn about their joints. Parts are drawn in their order.</summary>
public sealed class Rig
{
    /// <summary>Index that stands for the whole figure, in parents and in tracks of clips.</summary>
    public const int Root = -1;

    private readonly int[] _parentsFirst, _drawingOrder;

    /// <param name="isBehind">A hero seen from behind: the arms with the weapon are on the far side of the body.</param>
    public Rig(string name, float scale, RigPart[] parts, IReadOnlyDictionary<string, Clip> clips, bool isBehind = false)
    {
        (Name, Scale, Parts) = (name, scale, parts);
        var order = Enumerable.Range(0, parts.Length);
        _drawingOrder = [.. isBehind ? order.OrderBy(i => parts[i].Parent != Find(Aiming.Part)) : order];
        _parentsFirst = [.. Enumerable.Range(0, parts.Length).OrderBy(DepthOf)];
        Clips = clips.ToDictionary(clip => clip.Key, clip => clip.Value.For(this));
        var drawn = parts.Where(part => part.Sprite is not null).Select(part => (part.Parent, part.Sprite!.Value.Bounds)).ToArray();
        if (drawn.Length == 0) return;
        Top = -scale * drawn.Min(part => part.Bounds.Y);
        Girth = scale * drawn.Where(part => part.Parent == Root).Select(part => part.Bounds.Width).DefaultIfEmpty().Max();
        Width = scale * (drawn.Max(part => part.Bounds.Right) - drawn.Min(part => part.Bounds.X));
    }

    public string Name { get; }

    public float Scale { get; }

    /// <summary>How far the figure reaches up from its ground point, in drawing units.</summary>
    public float Top { get; }

    /// <summary>How wide its trunk is, in drawing units.</summary>
    public float Girth { get; }

    /// <summary>How wide it is with its limbs and all that it holds, in drawing units.</summary>
    public float Width { get; }

    public IReadOnlyList<RigPart> Parts { get; }

    public IReadOnlyDictionary<string, Clip> Clips { get; }

    /// <summary>The part's index, or null if this figure lacks it.</summary>
    public int? Find(string id)
    {
        for (var i = 0; i < Parts.Count; i++)
            if (Parts[i].Id == id) return i;
        return null;
    }

    public void Draw(QuadList quads, Pose pose, in Matrix3x2 place, in Paint paint)
    {
        pose.Join(this, _parentsFirst, place);
        foreach (var i in _drawingOrder)
        {
            var opacity = pose.OpacityOf(i);
            if (Parts[i].Sprite is { } sprite && opacity > 0)
                quads.Add(sprite, pose.PlaceOf(i), opacity < 1 ? paint.Fade(opacity) : paint);
        }
    }

    private int DepthOf(int part) => Parts[part].Parent is var parent && parent == Root ? 0 : 1 + DepthOf(parent);
}
