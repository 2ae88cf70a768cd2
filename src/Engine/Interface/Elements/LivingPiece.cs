using System.Numerics;
using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;

namespace Brevane.Engine.Interface;

/// <summary>A piece of a living scene as it is now.</summary>
internal sealed class LivingPiece
{
    private const float FramesPerSecond = 12, Settled = 6, SettlingStep = .1f;

    // A cloud must be out of view before it comes back on the other side.
    private const float Beyond = 400, Round = LivingScene.Width + 2 * Beyond;

    private readonly SceneryPiece _piece;
    private readonly Sprite[] _frames = [];
    private readonly Rig? _rig;
    private readonly RigPlayer? _player;
    private readonly ParticleField? _particles;
    private readonly Matrix3x2 _size;
    private readonly Paint _paint;
    private float _time;

    public LivingPiece(SceneryPiece piece, ArtLibrary art)
    {
        (_piece, _time) = (piece, piece.At[0] * .37f);   // or all flames would burn alike
        _paint = new(Colour.Parse(piece.Color), Glow: piece.Add);
        _size = Matrix3x2.CreateScale(piece.Mirrored ? -piece.Size : piece.Size, piece.Size);
        if (piece.Sprite is not null) _frames = [.. piece.PictureNames.Select(art.Sprite)];
        if (piece.Figure is not null) (_rig, _player) = Wake(art.Rig(piece.Figure));
        if (piece.Effect is not null) _particles = Start(art.Effect(piece.Effect));
    }

    public float Near => _piece.Near;

    public void Update(float seconds)
    {
        _time += seconds;
        _player?.Update(seconds);
        _particles?.Update(seconds);
    }

    /// <param name="scene">Puts the scene's page onto the canvas.</param>
    public void Draw(QuadList quads, in Matrix3x2 scene, float alpha)
    {
        var place = _size * Matrix3x2.CreateTranslation(Across(), _piece.At[1]) * scene;
        var paint = _paint.Fade(alpha * (1 - _piece.Breath * (.5f + .3f * MathF.Sin(_time * 2.1f) + .2f * MathF.Sin(_time * 5.3f))));
        if (_frames.Length > 0) quads.Add(_frames[(int)(_time * FramesPerSecond) % _frames.Length], place, paint);
        if (_rig is not null) _rig.Draw(quads, _player!.Pose, Matrix3x2.CreateScale(1 / _rig.Scale) * place, paint);
        _particles?.Draw(quads, Matrix3x2.CreateScale(Sprite.UnitsPerCell, -Sprite.UnitsPerCell) * place);
    }

    private float Across() => _piece.Drift == 0 ? _piece.At[0] : (_piece.At[0] + _piece.Drift * _time + Beyond) % Round - Beyond;

    private (Rig, RigPlayer) Wake(Rig rig)
    {
        var player = new RigPlayer(rig);
        player.Play("idle", start: _time);
        return (rig, player);
    }

    /// <summary>Begins an effect some time ago, so that all of it is there at once.</summary>
    private static ParticleField Start(Effect effect)
    {
        var particles = new ParticleField(keepsRoom: true);
        particles.Play(effect, Vector2.Zero);
        for (var time = 0f; time < Settled; time += SettlingStep) particles.Update(SettlingStep);
        return particles;
    }
}
