using System.Buffers;
using System.Security.Cryptography;
using System.Text;

namespace Brevane.Engine.Storage;

/// <summary>A text in a file that begins with a seal, by which half-written and damaged ones are known.</summary>
internal static class SealedText
{
    private const int SealLength = 65;   // with the end of its line

    /// <returns>The text, or null if the seal is broken.</returns>
    public static string? Read(string file)
    {
        var all = File.ReadAllText(file);
        return all.Length >= SealLength && all[SealLength..] is var text && SealOf(text) == all[..SealLength] ? text : null;
    }

    // In a borrowed buffer, or each save would leave many times its size for the game to clean up.
    public static void Write(string file, string text)
    {
        var length = SealLength + Encoding.UTF8.GetByteCount(text);
        var bytes = ArrayPool<byte>.Shared.Rent(length);
        Encoding.UTF8.GetBytes(text, bytes.AsSpan(SealLength));
        WriteSeal(bytes.AsSpan(SealLength, length - SealLength), bytes);
        using (var stream = new FileStream(file, FileMode.Create, FileAccess.Write))
        {
            stream.Write(bytes, 0, length);
            stream.Flush(flushToDisk: true);
        }
        ArrayPool<byte>.Shared.Return(bytes);
    }

    /// <summary>Whether the seal fits, without making a text of what it seals.</summary>
    public static bool IsWhole(string file)
    {
        using var stream = new FileStream(file, FileMode.Open, FileAccess.Read);
        var length = (int)stream.Length;
        var bytes = ArrayPool<byte>.Shared.Rent(length);
        stream.ReadExactly(bytes, 0, length);
        Span<byte> seal = stackalloc byte[SealLength];
        if (length >= SealLength) WriteSeal(bytes.AsSpan(SealLength, length - SealLength), seal);
        var isWhole = length >= SealLength && seal.SequenceEqual(bytes.AsSpan(0, SealLength));
        ArrayPool<byte>.Shared.Return(bytes);
        return isWhole;
    }

    private static string SealOf(string text) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(text))) + "\n";

    private static void WriteSeal(ReadOnlySpan<byte> text, Span<byte> seal)
    {
        Span<byte> hash = stackalloc byte[SHA256.HashSizeInBytes];
        SHA256.HashData(text, hash);
        Convert.TryToHexStringLower(hash, seal, out var length);
        seal[length] = (byte)'\n';
    }
}
