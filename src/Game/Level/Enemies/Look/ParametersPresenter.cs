using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.Enemies.Minds;

namespace Brevane.Tarnwick.Enemies;

/// <summary>For those who balance the game: writes over an enemy how strong it is and what its mind does. Off, unless <see cref="Enemy"/> adds it switched on.</summary>
internal sealed class ParametersPresenter : SceneComponent
{
    private TextRenderer _text = null!;

    protected override void OnCreated() => SceneObject.AddChild("Parameters", new(0, SceneObject.Get<UnitFigure>().Top + .6f)).Add(_text);

    protected override void Animate()
    {
        var enemy = SceneObject.Get<Enemy>();
        _text.Text = $"Str: {enemy.Strength}; FLvl: {enemy.FinalLvl}; WStr: {enemy.WaveConf}; {SceneObject.Get<EnemyAIFSMController>().State}";
    }

    [Inject]
    private void Dress(ArtLibrary art) =>
        _text = new() { Style = new(art.Typeface("Black"), .25f, Colour.White, .03f, Align.Centre), Layer = Layers.AboveUnits };
}
