using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.Vfx;

internal interface ISpawnVfxService
{
    /// <summary>Shows an effect of the art that ends by itself and stays where it is.</summary>
    /// <param name="turn">In degrees, against the clock.</param>
    /// <param name="isAboveAll">Or units that stand nearer cover it.</param>
    void ShowBurst(string vfxPath, Vector2 at, float turn = 0, float scale = 1, bool isAboveAll = false);

    /// <summary>
    /// Shows an effect of the art, as "Vfx/Effects/Stun". One that does not loop takes itself away. One that does must be let go of when it is
    /// stopped or destroyed: it will be seen elsewhere.
    /// </summary>
    /// <param name="parent">Whom it follows; without one it stays where it is.</param>
    /// <param name="at">Its place in the world; by default that of the parent.</param>
    SceneObject SpawnVfx(string vfxPath, SceneObject? parent = null, Vector2? at = null);
}

internal sealed class SpawnVfxService(Scene scene, TemplateLibrary templates, ArtLibrary art) : ISpawnVfxService
{
    // Just in front of whom it belongs to
    private const float InFront = -1;

    private readonly Dictionary<string, string> _templates = [];
    private readonly Bursts _bursts = scene.Root.AddChild("Bursts").Add<Bursts>();

    public void ShowBurst(string vfxPath, Vector2 at, float turn, float scale, bool isAboveAll) =>
        _bursts.Show(vfxPath, at, turn, scale, isAboveAll);

    public SceneObject SpawnVfx(string vfxPath, SceneObject? parent = null, Vector2? at = null)
    {
        if (!_templates.TryGetValue(vfxPath, out var template)) _templates[vfxPath] = template = TemplateOf(vfxPath);
        var effect = (parent ?? scene.Root).Create(template);
        if (at is { } place) effect.Position = place;
        return effect;
    }

    private string TemplateOf(string vfxPath)
    {
        var template = "Vfx/Shown/" + vfxPath;
        var loops = art.Effect(vfxPath).Loop;
        if (!templates.Has(template)) templates.Add(template, effect => Build(effect, vfxPath, carriesAll: !loops), isReused: loops);
        return template;
    }

    private static void Build(SceneObject effect, string name, bool carriesAll)
    {
        effect.Add(new ParticleRenderer { EffectName = name, CarriesAll = carriesAll });
        effect.Add(new ParticlesVfxController { DestroyOnCompleted = true });
        effect.Add(new ParticlePositionRenderSorter { Offset = InFront });
    }
}
