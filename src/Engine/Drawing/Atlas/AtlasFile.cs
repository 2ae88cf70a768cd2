using System.Runtime.InteropServices;

namespace Brevane.Engine.Drawing;

/// <summary>The manifest as bytes, its fields one after the other. It is read in a fifth of the time that text takes, and each start waits for it.</summary>
internal static class AtlasFile
{
    public static void Write(BinaryWriter to, AtlasManifest atlas)
    {
        to.WriteAll(atlas.Pages, page =>
        {
            to.Write(page.File);
            to.Write(page.Width);
            to.Write(page.Height);
        });
        to.WriteAll(atlas.Pictures, picture =>
        {
            to.Write(picture.Page);
            to.WriteNumbers(picture.At);
            to.WriteNumbers(picture.Bounds);
        });
        to.WriteAll([.. atlas.Looks], look =>
        {
            to.Write(look.Key);
            to.WriteLook(look.Value);
        });
        to.WriteAll([.. atlas.Faces], face =>
        {
            to.Write(face.Key);
            to.Write(face.Value.Page);
            to.WriteAll([.. face.Value.Glyphs], glyph =>
            {
                to.Write(glyph.Key);
                to.WriteNumbers(glyph.Value);
            });
            to.WriteNumbers(face.Value.Kerning);
        });
    }

    public static AtlasManifest Read(BinaryReader from) => new(
        from.ReadAll(static from => new PageEntry(from.ReadString(), from.ReadInt32(), from.ReadInt32()))!,
        from.ReadAll(static from => new PictureEntry(from.ReadInt32(), from.ReadNumbers<int>()!, from.ReadNumbers<float>()!))!,
        from.ReadByKey(static from => from.ReadString(), ReadLook, StringComparer.OrdinalIgnoreCase),
        from.ReadByKey(static from => from.ReadString(), static from => new FaceEntry(
            from.ReadInt32(), from.ReadByKey(static from => from.ReadInt32(), static from => from.ReadNumbers<float>()!), from.ReadNumbers<int>()!)));

    private static void WriteLook(this BinaryWriter to, LookEntry look)
    {
        to.WriteIndex(look.Picture);
        to.WriteNumbers(look.Borders);
        to.WriteAll(look.Alternatives, to.Write);
        to.WriteName(look.Clips);
        to.Write(look.Scale);
        to.WriteAll(look.Parts, part =>
        {
            to.Write(part.Id);
            to.WriteNumbers(part.Pivot);
            to.WriteName(part.Parent);
            to.WriteIndex(part.Picture);
        });
        to.WriteNumbers(look.Whole);
    }

    private static LookEntry ReadLook(BinaryReader from) => new(
        from.ReadIndex(), from.ReadNumbers<float>(), from.ReadAll(static from => from.ReadString()), from.ReadName(), from.ReadSingle(),
        from.ReadAll(static from => new PartEntry(from.ReadString(), from.ReadNumbers<float>()!, from.ReadName(), from.ReadIndex())),
        from.ReadNumbers<float>());

    // Of what may be missing, zero tells that it is. All else is one more.

    private static void WriteIndex(this BinaryWriter to, int? index) => to.Write7BitEncodedInt(index + 1 ?? 0);

    private static int? ReadIndex(this BinaryReader from) => from.Read7BitEncodedInt() is > 0 and var index ? index - 1 : null;

    private static void WriteName(this BinaryWriter to, string? name) => to.Write(name ?? "");

    private static string? ReadName(this BinaryReader from) => from.ReadString() is { Length: > 0 } name ? name : null;

    private static void WriteAll<T>(this BinaryWriter to, T[]? items, Action<T> write)
    {
        to.WriteIndex(items?.Length);
        foreach (var item in items ?? []) write(item);
    }

    private static T[]? ReadAll<T>(this BinaryReader from, Func<BinaryReader, T> read)
    {
        if (from.ReadIndex() is not { } count) return null;
        var items = new T[count];
        for (var i = 0; i < count; i++) items[i] = read(from);
        return items;
    }

    private static Dictionary<TKey, T> ReadByKey<TKey, T>(
        this BinaryReader from, Func<BinaryReader, TKey> readKey, Func<BinaryReader, T> read, IEqualityComparer<TKey>? comparer = null) where TKey : notnull
    {
        var count = from.ReadIndex() ?? 0;
        var items = new Dictionary<TKey, T>(count, comparer);
        for (; count > 0; count--) items.Add(readKey(from), read(from));
        return items;
    }

    private static void WriteNumbers<T>(this BinaryWriter to, T[]? numbers) where T : unmanaged
    {
        to.WriteIndex(numbers?.Length);
        to.Write(MemoryMarshal.AsBytes<T>(numbers));
    }

    private static T[]? ReadNumbers<T>(this BinaryReader from) where T : unmanaged
    {
        if (from.ReadIndex() is not { } count) return null;
        var numbers = new T[count];
        from.BaseStream.ReadExactly(MemoryMarshal.AsBytes(numbers.AsSpan()));
        return numbers;
    }
}
