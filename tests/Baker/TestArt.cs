using System.Reflection;

namespace Brevane.Baker.Tests;

/// <summary>A small art folder with one typeface of the game and whatever the test draws.</summary>
public sealed class TestArt : IDisposable
{
    private const string Font = "font/TarnwickSans-Black.ttf";

    private static readonly string Art = typeof(TestArt).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>()
        .Single(data => data.Key == "ArtFolder").Value!;

    private readonly string _root = Directory.CreateTempSubdirectory("art").FullName;

    public TestArt()
    {
        Write("sprites.json", "{}");
        Write("effects.json", """{ "effects": {} }""");
        Write("scenery.json", """{ "scenes": {} }""");
        Write("sources/characters/variants.json", "{}");
        Write("sources/anim/biped.json", """{ "rig": "biped", "clips": {} }""");
        Directory.CreateDirectory(Path.Combine(_root, "font"));
        File.Copy(Path.Combine(Art, Font), Path.Combine(_root, Font));
    }

    public string Output => Path.Combine(_root, "baked");

    public TestArt Write(string file, string text)
    {
        var path = Path.Combine(_root, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
        return this;
    }

    /// <summary>Adds a drawing of 100 x 100 units.</summary>
    public TestArt Draw(string name, string content, string attributes = "") => Write($"sources/{name}.svg",
        $"""<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100" width="100" height="100" {attributes}>{content}</svg>""");

    public string Bake() => Bake(Output);

    public string Bake(string output) => new Bake(_root, Path.Combine(_root, output), Path.Combine(_root, "kept")).Run();

    public void Dispose() => Directory.Delete(_root, true);
}
