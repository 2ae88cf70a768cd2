using System.Numerics;

namespace Brevane.Tarnwick.Pictures;

/// <summary>What the command line asks for.</summary>
/// <param name="Place">Act and environment by which rooms look, as "3 garden". Without the latter it follows from the room.</param>
internal sealed record Order(string Folder, string Name, string Language, Vector2 Size, string Place)
{
    public static Order? Read(string[] words)
    {
        var (names, language, size, place) = (new List<string>(), "En", new Vector2(1280, 720), "1");
        for (var index = 0; index < words.Length; index++)
            if (words[index] == "--ru") language = "Ru";
            else if (words[index] == "--size" && words[++index].Split('x') is [var width, var height]) size = new(int.Parse(width), int.Parse(height));
            else if (words[index] == "--act") place = words[++index];
            else names.Add(words[index]);
        return names is [var folder, ..] ? new(folder, names.ElementAtOrDefault(1) ?? "", language, size, place) : null;
    }
}
