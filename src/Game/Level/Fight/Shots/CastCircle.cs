using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Shots;

/// <summary>A circle on the ground that warns whoever stands in it, and strikes once it has grown.</summary>
internal sealed class CastCircle : SceneComponent
{
    private const float Warning = .9f, Fading = .25f, Radius = 1.5f;

    [Inject] private readonly IAttackService _attacks = null!;
    [Inject] private readonly ISpawnVfxService _vfx = null!;

    private Sprite _sprite;
    private float _age;

    /// <summary>Its name in the art.</summary>
    public required string Picture { get; init; }

    /// <summary>The row of the blow.</summary>
    public required string Blow { get; init; }

    protected override void OnCreated() => _age = 0;

    protected override void Update()
    {
        var before = _age;
        _age += Time.Delta;
        if (before < Warning && _age >= Warning) Strike();
        if (_age > Warning + Fading) SceneObject.Destroy();
    }

    protected override void Draw(Stage stage)
    {
        var grown = Math.Min(_age / Warning, 1);
        var size = Radius * 2 / (_sprite.Bounds.Width / Sprite.UnitsPerCell);
        var strength = _age < Warning ? .35f + .45f * grown : 1 - (_age - Warning) / Fading;
        stage.Ground.Add(_sprite, Sprite.InWorld(SceneObject.Position, size * (.3f + .7f * grown)), Paint.Plain.Fade(strength));
    }

    private void Strike()
    {
        _attacks.SpawnAmmoOnPosition(SceneObject.Entity, "CastBlow", SceneObject.Position, default, Blow, NoSounds.All);
        _vfx.ShowBurst("explosion", SceneObject.Position);
    }

    [Inject]
    private void Dress(ArtLibrary art) => _sprite = art.Sprite(Picture);
}
