using System.Buffers.Binary;
using System.Numerics;

namespace Brevane.Engine.Audio;

/// <summary>
/// Unpacks a .qoa sound while it plays, so that no sound has to be unpacked as a whole. Behind what lies in the middle of a loop its file has
/// another sound: how far left and right are apart.
/// </summary>
internal sealed class QoaReader
{
    private const int SliceLength = 20, FrameLength = 256 * SliceLength, MostChannels = 2;

    private static readonly int[] Values = MakeValues();

    private readonly short[] _frame = new short[FrameLength * MostChannels];
    private readonly Doubler[] _doublers = [new(), new()];
    private readonly int[] _past = new int[4], _weights = new int[4];

    private ReadOnlyMemory<byte> _file;
    private int _channels, _length, _at, _inFrame, _doublings;
    private bool _loops, _isWide;
    private QoaReader? _apart;

    // Frames with their heads, and all slices.
    private int Size => 8 + (_length + FrameLength - 1) / FrameLength * (8 + _channels * 16) + (_length + SliceLength - 1) / SliceLength * _channels * 8;

    public void Open(ReadOnlyMemory<byte> file, bool loops)
    {
        (_file, _loops, _at) = (file, loops, 0);
        var head = file.Span;
        _length = BinaryPrimitives.ReadInt32BigEndian(head[4..]);
        _channels = head[8];
        if (_channels is < 1 or > MostChannels || _length <= 0) throw new InvalidDataException($"A sound of {_channels} channels and {_length} samples.");
        _doublings = BitOperations.Log2((uint)(Mixer.Rate / (head[9] << 16 | head[10] << 8 | head[11])));
        foreach (var doubler in _doublers) doubler.Clear();
        _isWide = file.Length > Size;
        if (_isWide) (_apart ??= new()).Open(file[Size..], loops);
    }

    /// <summary>Gives the next sample of both sides, or false at the end. A loop has none.</summary>
    public bool Read(out float left, out float right)
    {
        if (!ReadDoubled(_doublings, out left, out right)) return false;
        if (!_isWide) return true;
        _apart!.Read(out var apart, out _);
        (left, right) = (left + apart, right - apart);
        return true;
    }

    private bool ReadDoubled(int times, out float left, out float right)
    {
        if (times == 0) return ReadKept(out left, out right);
        var doubler = _doublers[times - 1];
        if (!doubler.IsBetween)
        {
            if (!ReadDoubled(times - 1, out left, out right)) return false;
            doubler.Add(left, right);
        }
        doubler.Read(out left, out right);
        return true;
    }

    private bool ReadKept(out float left, out float right)
    {
        (left, right) = (0, 0);
        if (_at == _length)
        {
            if (!_loops) return false;
            _at = 0;
        }
        _inFrame = _at % FrameLength;
        if (_inFrame == 0) UnpackFrame(_at / FrameLength);
        left = _frame[_inFrame * _channels] / 32768f;
        right = _channels == 1 ? left : _frame[_inFrame * _channels + 1] / 32768f;
        _at++;
        return true;
    }

    private void UnpackFrame(int index)
    {
        var (state, frameSize) = (16, 8 + _channels * (16 + FrameLength / SliceLength * 8));
        var frame = _file.Span[(8 + index * frameSize)..];
        var length = Math.Min(FrameLength, _length - index * FrameLength);
        for (var channel = 0; channel < _channels; channel++)
        {
            for (var i = 0; i < 4; i++)
            {
                _past[i] = BinaryPrimitives.ReadInt16BigEndian(frame[(8 + channel * state + i * 2)..]);
                _weights[i] = BinaryPrimitives.ReadInt16BigEndian(frame[(16 + channel * state + i * 2)..]);
            }
            var slices = frame[(8 + _channels * state + channel * 8)..];
            for (var from = 0; from < length; from += SliceLength)
                UnpackSlice(BinaryPrimitives.ReadUInt64BigEndian(slices[(from / SliceLength * _channels * 8)..]), channel, from, length);
        }
    }

    // Each sample is foretold from the last four, and the slice holds how far off that was.
    private void UnpackSlice(ulong slice, int channel, int from, int length)
    {
        var (scale, shift) = ((int)(slice >> 60) * 8, 57);
        for (var i = from; i < Math.Min(from + SliceLength, length); i++, shift -= 3)
        {
            var off = Values[scale + (int)(slice >> shift & 7)];
            var foretold = (_past[0] * _weights[0] + _past[1] * _weights[1] + _past[2] * _weights[2] + _past[3] * _weights[3]) >> 13;
            var sample = Math.Clamp(foretold + off, short.MinValue, short.MaxValue);
            for (var k = 0; k < 4; k++) _weights[k] += _past[k] < 0 ? -(off >> 4) : off >> 4;
            (_past[0], _past[1], _past[2], _past[3]) = (_past[1], _past[2], _past[3], sample);
            _frame[i * _channels + channel] = (short)sample;
        }
    }

    private static int[] MakeValues()
    {
        ReadOnlySpan<double> steps = [.75, -.75, 2.5, -2.5, 4.5, -4.5, 7, -7];
        var values = new int[16 * steps.Length];
        for (var i = 0; i < values.Length; i++)
            values[i] = (int)Math.Round(steps[i % 8] * Math.Round(Math.Pow(i / 8 + 1, 2.75)), MidpointRounding.AwayFromZero);
        return values;
    }
}
