/*
 * Draws a glint for each given cell, drifting and fading by the clock alone. Find must run before
 * Draw, as it loads the sprite and fixes the places.
 */
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Traps;

/// <summary>Light that glides over the water of a pond.</summary>
internal sealed class PondShimmer(IReadOnlyList<TrapSpawnPoint> cells) : SceneComponent
{
    private const float Drift = .12f, Strength = .6f;

    private static readonly Vector2 BesidePads = new(-.16f, -.27f);

    private readonly Vector2[] _places = new Vector2[cells.Count];

    private Sprite _glint;

    protected override void Draw(Stage stage)
    {
        stage.Ground.PlaceAt(Layers.Floor, order: 2);   // over the pit
        foreach (var place in _places)
        {
            // The margin of 1 is wider than the drift of .12, so no glint that is skipped here
            // could have drifted into view.
            if (!stage.Camera.View.Grow(1).Contains(place)) continue;
            var time = (float)Time.Elapsed + place.X * 2.3f + place.Y * 1.7f;   // or all would shine as one
            var drift = new Vector2(MathF.Sin(time * .4f), MathF.Sin(time * .3f)) * Drift;
            // A sine below zero is clamped to zero, so a glint is dark for half of each cycle.
            stage.Ground.Add(_glint, Sprite.InWorld(place + drift), Paint.Plain.Fade(Strength * MathF.Max(0, MathF.Sin(time))));
        }
    }

    [Inject]
    private void Find(ArtLibrary art, LevelGround ground)
    {
        _glint = art.Sprite($"tiles/{ground.Look.Tiles}/Glint");
        for (var index = 0; index < _places.Length; index++) _places[index] = SceneObject.Parent!.Position + cells[index].Position + BesidePads;
    }
}
