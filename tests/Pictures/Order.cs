using System.Numerics;

namespace Brevane.Tarnwick.Pictures;

/// <summary>What the command line asks for.</summary>
internal sealed record Order(string Folder, string Name, string Language, Vector2 Size)
{
    public static Order? Read(string[] words)
    {
        var (names, language, size) = (new List<string>(), "En", new Vector2(1280, 720));
        for (var index = 0; index < words.Length; index++)
            if (words[index] == "--ru") language = "Ru";
            else if (words[index] == "--size" && words[++index].Split('x') is [var width, var height]) size = new(int.Parse(width), int.Parse(height));
            else names.Add(words[index]);
        return names is [var folder, ..] ? new(folder, names.ElementAtOrDefault(1) ?? "", language, size) : null;
    }
}
