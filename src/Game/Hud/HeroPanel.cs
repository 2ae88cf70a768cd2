using System.Numerics;
using Brevane.Engine.Animation;
using Brevane.Engine.Composition;
using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.ECS;

namespace Brevane.Tarnwick.Hud;

/// <summary>The hero's face and health.</summary>
internal sealed class HeroPanel : SceneComponent
{
    private const float Face = .92f;   // of the frame around it

    [Inject] private readonly ICharactersContainer _characters = null!;
    [Inject] private readonly ArtLibrary _art = null!;

    private Bar _bar = null!;
    private Label _text = null!;
    private (float Left, float Max) _shown;

    protected override void OnCreated()
    {
        _bar = SceneObject.FindChild("health")!.Get<Bar>();
        _text = SceneObject.FindChild("healthText")!.Get<Label>();
        SceneObject.FindChild("portraitHero")!.Get<Artwork>().Painting = DrawFace;
    }

    protected override void Update()
    {
        if (_characters.HeroRx.CurrentValue is not { Entity.Exists: true } hero) return;
        var health = hero.Entity.Read<Health>();
        _bar.Value = Math.Clamp(health.Value / health.Max, 0, 1);
        var now = (Left: MathF.Ceiling(MathF.Max(health.Value, 0)), health.Max);
        if (now == _shown) return;
        _shown = now;
        _text.Write($"{now.Left:0} / {now.Max:0}");
    }

    private void DrawFace(QuadList quads, Frame frame)
    {
        if (_characters.HeroRx.CurrentValue is not { } hero) return;
        var rig = _art.Rig("hero-preview." + hero.DbId);
        var parts = rig.Parts.Where(part => BelongsToHead(rig, part)).Select(part => part.Sprite).OfType<Sprite>().ToArray();
        var (left, top) = (parts.Min(part => part.Bounds.X), parts.Min(part => part.Bounds.Y));
        var (right, bottom) = (parts.Max(part => part.Bounds.X + part.Bounds.Width), parts.Max(part => part.Bounds.Y + part.Bounds.Height));
        var place = frame.OnCanvas;
        var scale = place.Width * Face / MathF.Max(right - left, bottom - top);
        var turned = Matrix3x2.CreateTranslation(-(left + right) / 2, -(top + bottom) / 2) * Matrix3x2.CreateScale(scale)
            * Matrix3x2.CreateTranslation(place.Centre);
        foreach (var part in parts) quads.Add(part, turned, Paint.Plain.Fade(frame.Alpha));
    }

    private static bool BelongsToHead(Rig rig, RigPart part) =>
        part.Id == "head" || part.Parent != Rig.Root && BelongsToHead(rig, rig.Parts[part.Parent]);
}
