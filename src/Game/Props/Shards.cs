using System.Numerics;
using Brevane.Engine.Drawing;
using Brevane.Engine.Scenes;

namespace Brevane.Tarnwick.Props;

/// <summary>The pieces of a picture as they fly apart, fall and fade.</summary>
internal sealed class Shards(Sprite whole) : Renderer
{
    private const int Columns = 4, Rows = 4;
    private const float Seconds = .55f, Gravity = 9;

    private readonly Shard[] _shards = new Shard[Columns * Rows];
    private float _age;

    protected override void Animate()
    {
        _age += Time.Delta;
        if (_age >= Seconds) Destroy();
    }

    protected override void Draw(QuadList quads)
    {
        var paint = Paint.Fade(1 - _age / Seconds * _age / Seconds);
        foreach (var (piece, speed, turn) in _shards)
        {
            var centre = piece.Bounds.Centre;
            var flown = SceneObject.Position + speed * _age - new Vector2(0, Gravity / 2 * _age * _age);
            quads.Add(piece, Matrix3x2.CreateRotation(turn * _age, centre) * Sprite.InWorld(flown), paint);
        }
    }

    protected override void OnCreated()
    {
        var random = new Random(SceneObject.InstanceId);   // no business of the rules
        for (var index = 0; index < _shards.Length; index++)
        {
            var (column, row) = (index % Columns, index / Columns);
            var away = new Vector2(column - (Columns - 1) / 2f, (Rows - 1) / 2f - row);
            _shards[index] = new(
                whole.Piece(new((float)column / Columns, (float)row / Rows, 1f / Columns, 1f / Rows)),
                away * (.6f + random.NextSingle()) + new Vector2(0, 2),
                (random.NextSingle() - .5f) * 14);
        }
    }

    private readonly record struct Shard(Sprite Piece, Vector2 Speed, float Turn);
}
