using System.Globalization;

namespace Brevane.Tarnwick.IngameTexts;

/// <summary>A sum that can be written as a text.</summary>
internal interface IFormattableBuffer
{
    /// <summary>Where it stands in the text, as in "+{0:F0}".</summary>
    string Mask { get; set; }
}

internal interface IFormattableBuffer<in T> : IFormattableBuffer
{
    void Add(T addValue);
}

internal abstract class AbstractFormattableBuffer<T>(string format) : IFormattableBuffer<T> where T : struct, INumber<T>
{
    private T _sum;

    public string Mask { get; set; } = $"{{0:{format}}}";

    public void Add(T addValue) => _sum += addValue;

    public override string ToString() => string.Format(CultureInfo.InvariantCulture, Mask, _sum);
}

internal sealed class FloatFormattableBuffer() : AbstractFormattableBuffer<float>("F0");

internal sealed class UintFormattableBuffer() : AbstractFormattableBuffer<uint>("F0");
