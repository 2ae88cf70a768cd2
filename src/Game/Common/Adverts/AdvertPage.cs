using Brevane.Engine.Interface;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Adverts;

/// <summary>Stands where others show an advert: a tip about the game, and after three seconds the reward.</summary>
/// <param name="onEnd">Called if the player stays to the end.</param>
/// <param name="pays">Key of the words on the button there.</param>
[Screen("45-advert")]
internal sealed class AdvertPage(AdvertsSave save, Action onEnd, string pays = "ui.label.claim") : Page
{
    public const int Tips = 20;

    private const double Duration = 3;

    [Required] private readonly Label _tip = null!, _seconds = null!;
    [Required] private readonly Pie _ring = null!;
    [Required] private readonly SceneObject _waiting = null!;
    [Required] private readonly Button _collectButton = null!;

    private double _begin;

    protected override void OnCreated()
    {
        _begin = Scene.Loop.RealTime.Seconds;
        _tip.Show($"ui.advert.tip.{save.Watched % Tips + 1}");
        _waiting.Add(new Button { Sinks = false, Lights = false });   // takes the focus, or Enter would leave without the reward
        _collectButton.SceneObject.IsActive = false;
        _collectButton.SceneObject.Get<Piece>().Set("text", pays);
        _collectButton.Clicked += () =>
        {
            Close();
            onEnd();
        };
    }

    protected override void Update()
    {
        var left = Duration - (Scene.Loop.RealTime.Seconds - _begin);
        if (!_waiting.IsActive) return;
        _ring.Part = (float)(left / Duration);
        _seconds.Write(left switch { > 2 => "3", > 1 => "2", _ => "1" });
        if (left > 0) return;
        _waiting.IsActive = false;
        _collectButton.SceneObject.IsActive = true;
        SceneObject.FindAbove<Canvas>()!.MoveFocus(_collectButton);
    }
}
