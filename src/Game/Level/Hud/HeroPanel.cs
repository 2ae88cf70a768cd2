using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Characters;
using R3;

namespace Brevane.Tarnwick.Hud;

/// <summary>The hero's face and health.</summary>
internal sealed class HeroPanel : SceneComponent
{
    private const float Face = .84f;   // of the frame around it

    [Inject] private readonly ICharactersContainer _characters = null!;
    [Inject] private readonly ArtLibrary _art = null!;

    // Each is written once, since the health of a fight goes up and down all the time.
    private readonly Dictionary<(float Left, float Max), string> _texts = [];

    private Bar _bar = null!;
    private Label _text = null!;
    private (float Left, float Max) _shown;
    private Sprite[] _head = [];
    private Vector2 _headMiddle;
    private float _headSize;

    protected override void OnCreated()
    {
        _bar = SceneObject.FindChild("health")!.Get<Bar>();
        _text = SceneObject.FindChild("healthText")!.Get<Label>();
        SceneObject.FindChild("portraitHero")!.Get<Artwork>().Painting = DrawFace;
        _characters.HeroRx.Subscribe(Portray).AddTo(this);
    }

    protected override void Update()
    {
        if (_characters.HeroRx.CurrentValue is not { Entity.Exists: true } hero) return;
        var health = hero.Entity.Read<Health>();
        _bar.Value = Math.Clamp(health.Value / health.Max, 0, 1);
        var most = MathF.Round(health.Max);   // as in the hub
        var now = (Left: MathF.Min(MathF.Ceiling(MathF.Max(health.Value, 0)), most), Max: most);
        if (now == _shown) return;
        _shown = now;
        if (!_texts.TryGetValue(now, out var text)) _texts[now] = text = $"{now.Left} / {now.Max}";
        _text.Write(text);
    }

    private void Portray(IHeroController? hero)
    {
        if (hero is null) return;
        var rig = _art.Rig("portrait." + hero.DbId);
        _head = [.. rig.Parts.Where(part => BelongsToHead(rig, part)).Select(part => part.Sprite).OfType<Sprite>()];
        var from = new Vector2(_head.Min(part => part.Bounds.X), _head.Min(part => part.Bounds.Y));
        var to = new Vector2(_head.Max(part => part.Bounds.X + part.Bounds.Width), _head.Max(part => part.Bounds.Y + part.Bounds.Height));
        (_headMiddle, _headSize) = ((from + to) / 2, MathF.Max(to.X - from.X, to.Y - from.Y));
    }

    private void DrawFace(QuadList quads, Frame frame)
    {
        var place = frame.OnCanvas;
        var turned = Matrix3x2.CreateTranslation(-_headMiddle) * Matrix3x2.CreateScale(place.Width * Face / _headSize)
            * Matrix3x2.CreateTranslation(place.Centre);
        foreach (var part in _head) quads.Add(part, turned, Paint.Plain.Fade(frame.Alpha));
    }

    private static bool BelongsToHead(Rig rig, RigPart part) =>
        part.Id == "head" || part.Parent != Rig.Root && BelongsToHead(rig, rig.Parts[part.Parent]);
}
