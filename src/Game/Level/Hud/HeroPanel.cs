/*
 * Shows the hero's portrait, a health bar and the health in numbers. OnCreated finds the children
 * and hooks the face into the portrait's painting; Update then reads the health from the hero's
 * entity, sets the bar, and rewrites the label only when the rounded numbers differ from those
 * last shown.
 */
using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.HeroGrowth;

namespace Brevane.Tarnwick.Hud;

/// <summary>The hero's face and health.</summary>
internal sealed class HeroPanel : SceneComponent
{
    private const float Face = .84f;   // of the frame around it

    [Inject] private readonly ICharactersContainer _characters = null!;
    [Inject] private readonly IUserHeroesProvider _heroes = null!;
    [Inject] private readonly ArtLibrary _art = null!;

    // Each is written once, since the health of a fight goes up and down all the time.
    private readonly Dictionary<(float Left, float Max), string> _texts = [];

    private Bar _bar = null!;
    private Label _text = null!;
    private (float Left, float Max) _shown;

    protected override void OnCreated()
    {
        _bar = SceneObject.FindChild("health")!.Get<Bar>();
        _text = SceneObject.FindChild("healthText")!.Get<Label>();
        var face = new HeroFace(_art, _heroes);
        SceneObject.FindChild("portraitHero")!.Get<Artwork>().Painting =
            (quads, frame) => face.Draw(quads, frame.OnCanvas.Centre, frame.OnCanvas.Width * Face, frame.Alpha);
    }

    protected override void Update()
    {
        if (_characters.HeroRx.CurrentValue is not { Entity.Exists: true } hero) return;
        var health = hero.Entity.Read<Health>();
        _bar.Value = Math.Clamp(health.Value / health.Max, 0, 1);
        var most = MathF.Round(health.Max);   // as in the hub
        // Rounded up, so a hero with .4 left reads 1 and not 0, and capped, so 100.4 of 100.4
        // reads 100 / 100 and not 101 / 100. Below zero counts as 0.
        var now = (Left: MathF.Min(MathF.Ceiling(MathF.Max(health.Value, 0)), most), Max: most);
        if (now == _shown) return;
        _shown = now;
        if (!_texts.TryGetValue(now, out var text)) _texts[now] = text = $"{now.Left} / {now.Max}";
        _text.Write(text);
    }
}
