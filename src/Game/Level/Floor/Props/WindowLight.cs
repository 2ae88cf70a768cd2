using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Props;

/// <summary>What shines in through a window: a patch on the floor below, and a beam with dust in it. Clouds pass before it.</summary>
internal sealed class WindowLight : SceneComponent
{
    private const float Reach = 4, Scale = 2.5f;   // the pictures are drawn small, since they are soft
    private const float OnFloor = .7f, InAir = .2f, Clouds = .3f;
    private const int Motes = 5;
    private const float MoteSize = .07f, Height = 2.6f, Slant = .5f;

    [Inject] private readonly LevelGround _ground = null!;

    private Sprite _patch, _beam, _mote;
    private Paint _light;

    protected override void OnCreated() => _light = Paint.Light with { Tint = _ground.Look.Sky };

    protected override void Draw(Stage stage)
    {
        var place = SceneObject.Position;
        if (!stage.Camera.View.Grow(Reach).Contains(place)) return;
        var time = (float)Time.Elapsed;
        var strength = 1 - Clouds * (.5f + .5f * MathF.Sin(time * .3f + place.X * .2f));
        stage.Lights.Add(_patch, Sprite.InWorld(place, Scale), _light.Fade(OnFloor * strength));
        stage.Figures.PlaceAt(Layers.Glows);
        stage.Figures.Add(_beam, Sprite.InWorld(place, Scale), _light.Fade(InAir * strength));
        for (var mote = 0; mote < Motes; mote++)
        {
            var fall = (time * .05f + mote * .37f + MathF.Abs(place.X) * .13f) % 1;
            var drift = MathF.Sin(time * .4f + mote * 2) * .3f;
            stage.Figures.Add(_mote, Sprite.InWorld(place + new Vector2(drift - Slant * fall, .8f - Height * fall), MoteSize), _light.Fade(MathF.Sin(fall * MathF.PI) * strength));
        }
    }

    [Inject]
    private void Find(ArtLibrary art) => (_patch, _beam, _mote) = (art.Sprite("fx/window-light"), art.Sprite("fx/window-beam"), art.Sprite("fx/p-soft"));
}
