using System.Text.Json;
using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;

namespace Brevane.Baker;

/// <summary>Clips and effects. The game takes them as they are written, so they are checked with its own reader.</summary>
internal sealed class Tables(string art)
{
    private const string EffectsName = "effects.json", SceneryName = "scenery.json";

    private readonly string[] _clips = Directory.GetFiles(Path.Combine(art, "sources", "anim"), "*.json");
    private readonly string _effects = Path.Combine(art, EffectsName), _scenery = Path.Combine(art, SceneryName);

    public void Check(IReadOnlySet<string> pictures)
    {
        foreach (var file in _clips) Read(file, ClipFile.Read);
        foreach (var (name, effect) in Read(_effects, EffectFile.Read).Effects)
            foreach (var emitter in effect.Emitters)
                if (!pictures.Contains(emitter.PictureName))
                    throw new BakeException(EffectsName, $"'{name}' needs {emitter.PictureName}, which is missing");
        foreach (var (name, pieces) in Read(_scenery, SceneryFile.Read).Scenes)
            foreach (var picture in pieces.SelectMany(piece => piece.PictureNames))
                if (!pictures.Contains(picture)) throw new BakeException(SceneryName, $"'{name}' needs {picture}, which is missing");
    }

    public void CopyTo(string output)
    {
        var clips = Directory.CreateDirectory(Path.Combine(output, "clips")).FullName;
        foreach (var file in _clips) File.Copy(file, Path.Combine(clips, Path.GetFileName(file)), true);
        File.Copy(_effects, Path.Combine(output, EffectsName), true);
        File.Copy(_scenery, Path.Combine(output, SceneryName), true);
    }

    /// <summary>Reads a table, or tells which one is broken.</summary>
    public static T Read<T>(string path, Func<string, T> read)
    {
        try
        {
            return read(path);
        }
        catch (JsonException fault)
        {
            throw new BakeException(Path.GetFileName(path), fault.Message);
        }
    }
}
