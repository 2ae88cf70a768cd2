using System.Numerics;

namespace Brevane.Engine.Animation;

/// <summary>Where every part of one figure is at the moment.</summary>
public sealed class Pose
{
    private readonly PartPose[] _parts;
    private readonly Matrix3x2[] _places;
    private readonly float[] _opacities;

    public Pose(Rig rig)
    {
        _parts = new PartPose[rig.Parts.Count + 1];
        _places = new Matrix3x2[rig.Parts.Count];
        _opacities = new float[rig.Parts.Count];
        Reset();
    }

    /// <summary>A part by its index, or the whole figure by <see cref="Rig.Root"/>.</summary>
    public ref PartPose this[int part] => ref _parts[part + 1];

    public void Reset() => Array.Fill(_parts, PartPose.Rest);

    public void CopyFrom(Pose other) => other._parts.CopyTo(_parts, 0);

    /// <summary>Moves this pose towards another one.</summary>
    public void Blend(Pose other, float share)
    {
        for (var i = 0; i < _parts.Length; i++) _parts[i] = PartPose.Mix(_parts[i], other._parts[i], share);
    }

    /// <summary>Where a part was drawn last, for what is fixed to it: an arrow, a spark, a picture in the hand.</summary>
    public Matrix3x2 PlaceOf(int part) => _places[part];

    internal float OpacityOf(int part) => _opacities[part];

    internal void Join(Rig rig, int[] parentsFirst, in Matrix3x2 place)
    {
        var figure = this[Rig.Root].Around(Vector2.Zero) * Matrix3x2.CreateScale(rig.Scale) * place;
        foreach (var i in parentsFirst)
        {
            var (part, pose) = (rig.Parts[i], this[i]);
            var (parent, opacity) = part.Parent == Rig.Root
                ? (figure, this[Rig.Root].Opacity)
                : (_places[part.Parent], _opacities[part.Parent]);
            _places[i] = pose.Around(part.Pivot) * parent;
            _opacities[i] = pose.Opacity * opacity;
        }
    }
}
