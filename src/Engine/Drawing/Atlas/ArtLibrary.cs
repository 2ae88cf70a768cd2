using Brevane.Engine.Animation;

namespace Brevane.Engine.Drawing;

/// <summary>The baked art by its resource names, ignoring case: sprites, rigs with their clips, effects and typefaces.</summary>
public sealed class ArtLibrary
{
    /// <summary>Ending of the name of a hero who is seen from behind. The parts are the same, so one pose serves both.</summary>
    public const string Behind = "#behind";

    private readonly AtlasManifest _manifest;
    private readonly Dictionary<string, Rig> _rigs = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<string, Clip> _noClips = [];
    private readonly Dictionary<string, Dictionary<string, Clip>> _clips;
    private readonly Dictionary<string, Effect> _effects;
    private readonly Dictionary<string, SceneryPiece[]> _scenes;
    private readonly Dictionary<string, Typeface> _faces;

    public ArtLibrary(string folder)
    {
        Folder = folder;
        _manifest = AtlasManifest.Read(folder);
        _faces = _manifest.Faces.ToDictionary(face => face.Key, face => ReadFace(face.Value));
        _clips = Directory.GetFiles(Path.Combine(folder, "clips"))
            .Select(ClipFile.Read).ToDictionary(file => file.Rig, file => file.Clips);
        _effects = EffectFile.Read(Path.Combine(folder, "effects.json")).Effects;
        foreach (var emitter in _effects.Values.SelectMany(effect => effect.Emitters))
            emitter.Picture = Sprite(emitter.PictureName);
        _scenes = SceneryFile.Read(Path.Combine(folder, "scenery.json")).Scenes;
    }

    public string Folder { get; }

    public IReadOnlyList<PageEntry> Pages => _manifest.Pages;

    /// <summary>The page with the distance fields of all typefaces.</summary>
    public int LettersPage => _manifest.Faces.Values.First().Page;

    public IEnumerable<string> Names => _manifest.Looks.Keys;

    public bool HasSprite(string name) => _manifest.Looks.GetValueOrDefault(name)?.Picture is not null;

    public bool HasRig(string name) => _manifest.Looks.GetValueOrDefault(name)?.Parts is not null;

    public bool HasEffect(string name) => _effects.ContainsKey(name);

    /// <summary>The names of all figures of parts.</summary>
    public IEnumerable<string> Rigs => _manifest.Looks.Where(look => look.Value.Parts is not null).Select(look => look.Key);

    /// <summary>The names of all effects.</summary>
    public IEnumerable<string> Effects => _effects.Keys;

    public Sprite Sprite(string name)
    {
        var look = Look(name);
        if (look.Picture is not { } picture) throw new KeyNotFoundException($"'{name}' is a figure of parts, not a sprite.");
        var sprite = SpriteOf(picture);
        if (look.Whole is [var x, var y, var width, var height]) sprite = sprite with { Whole = new(x, y, width, height) };
        return look.Borders is [var left, var top, var right, var bottom]
            ? sprite with { Borders = new(left, top, right, bottom) }
            : sprite;
    }

    /// <summary>Names that may stand in for a sprite so that a wall does not repeat itself.</summary>
    public IReadOnlyList<string> Alternatives(string name) => Look(name).Alternatives ?? [];

    public Rig Rig(string name) => _rigs.TryGetValue(name, out var rig) ? rig : _rigs[name] = ReadRig(name);

    public Effect Effect(string name) => Find(_effects, name, "effect");

    /// <summary>The pieces of a living scene, from far to near.</summary>
    public IReadOnlyList<SceneryPiece> Scene(string name) => Find(_scenes, name, "scene");

    public Typeface Typeface(string name) => Find(_faces, name, "typeface");

    private LookEntry Look(string name) => Find(_manifest.Looks, name, "picture");

    private Sprite SpriteOf(int picture)
    {
        var entry = _manifest.Pictures[picture];
        return new(entry.Page, InPage(entry.Page, entry.At[0], entry.At[1], entry.At[2], entry.At[3]),
            new(entry.Bounds[0], entry.Bounds[1], entry.Bounds[2], entry.Bounds[3]));
    }

    private Rig ReadRig(string name)
    {
        var look = Look(name);
        if (look.Parts is not { } parts) throw new KeyNotFoundException($"'{name}' is a sprite, not a figure of parts.");
        var clips = _clips.GetValueOrDefault(look.Clips ?? "", _noClips);
        return new(name, look.Scale, [.. parts.Select(ReadPart)], clips, name.EndsWith(Behind));

        RigPart ReadPart(PartEntry part) => new(part.Id, new(part.Pivot[0], part.Pivot[1]),
            Array.FindIndex(parts, other => other.Id == part.Parent), part.Picture is { } picture ? SpriteOf(picture) : null);
    }

    private Typeface ReadFace(FaceEntry face) => new(
        face.Glyphs.ToDictionary(glyph => glyph.Key, glyph => ReadGlyph(face.Page, glyph.Value)),
        ReadKerning(face.Kerning));

    private static Dictionary<long, float> ReadKerning(int[] values)
    {
        var kerning = new Dictionary<long, float>(values.Length / 3);
        for (var i = 0; i < values.Length; i += 3) kerning[Drawing.Typeface.PairOf(values[i], values[i + 1])] = values[i + 2] / 1000f;
        return kerning;
    }

    private Glyph ReadGlyph(int page, float[] values) => values is [var advance, var x, var y, var width, var height, ..]
        ? new(advance, new(x, y, width, height), InPage(page, values[5], values[6], values[7], values[8]))
        : new(values[0], default, default);

    private Rect InPage(int page, float x, float y, float width, float height)
    {
        var (across, down) = ((float)_manifest.Pages[page].Width, (float)_manifest.Pages[page].Height);
        return new(x / across, y / down, width / across, height / down);
    }

    private static T Find<T>(Dictionary<string, T> all, string name, string kind) =>
        all.TryGetValue(name, out var found) ? found : throw new KeyNotFoundException($"There is no {kind} '{name}'.");
}
