/*
 * Gathers written characters in an array from the shared pool, and lends arrays of that pool to a
 * JSON writer. The Write overloads end in Add, which calls Grow when room runs out. ToString
 * copies the text out and must come before Dispose, which gives the array back.
 */
using System.Buffers;
using System.Text;
using Newtonsoft.Json;

namespace Brevane.Toolkit.Json;

/// <summary>Collects a text in borrowed memory. A fight saves every few seconds, and would otherwise leave 1 MB to clean up each time.</summary>
internal sealed class BorrowedText : TextWriter, IArrayPool<char>
{
    private char[] _text = ArrayPool<char>.Shared.Rent(1 << 12);
    private int _length;

    public override Encoding Encoding => Encoding.Unicode;

    public override void Write(char value) => Add([value]);

    public override void Write(string? value) => Add(value);

    public override void Write(char[] buffer, int index, int count) => Add(buffer.AsSpan(index, count));

    public override string ToString() => new(_text, 0, _length);

    public char[] Rent(int minimumLength) => ArrayPool<char>.Shared.Rent(minimumLength);

    public void Return(char[]? array)
    {
        if (array is not null) ArrayPool<char>.Shared.Return(array);
    }

    protected override void Dispose(bool disposing)
    {
        Return(_text);
        // Without the old array at hand, a second Dispose cannot return it twice.
        _text = [];
    }

    private void Add(ReadOnlySpan<char> text)
    {
        if (_length + text.Length > _text.Length) Grow(_length + text.Length);
        text.CopyTo(_text.AsSpan(_length));
        _length += text.Length;
    }

    private void Grow(int least)
    {
        // Doubling keeps copies rare, but a long piece gets what it needs: a full array of 4096
        // that must take 5000 more asks for 9096, not 8192.
        var larger = Rent(Math.Max(least, _text.Length * 2));
        _text.AsSpan(0, _length).CopyTo(larger);
        Return(_text);
        _text = larger;
    }
}
