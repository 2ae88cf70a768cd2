namespace Brevane.Engine.Audio;

/// <summary>Makes two samples of each, for sounds that are kept at half the rate since there is next to nothing in their upper half.</summary>
internal sealed class Doubler
{
    // A curve through three samples on either side. A straight line would add a hiss.
    private static readonly float[] Curve = [3 / 256f, -25 / 256f, 150 / 256f, 150 / 256f, -25 / 256f, 3 / 256f];

    private readonly float[] _left = new float[Curve.Length], _right = new float[Curve.Length];

    /// <summary>Whether the sample between the last two is due, and no new one.</summary>
    public bool IsBetween { get; private set; }

    public void Clear()
    {
        Array.Clear(_left);
        Array.Clear(_right);
        IsBetween = false;
    }

    public void Add(float left, float right)
    {
        _left.AsSpan(1).CopyTo(_left);
        _right.AsSpan(1).CopyTo(_right);
        (_left[^1], _right[^1]) = (left, right);
    }

    public void Read(out float left, out float right)
    {
        IsBetween = !IsBetween;
        (left, right) = IsBetween ? (_left[2], _right[2]) : (0, 0);
        if (IsBetween) return;
        for (var i = 0; i < Curve.Length; i++)
        {
            left += _left[i] * Curve[i];
            right += _right[i] * Curve[i];
        }
    }
}
