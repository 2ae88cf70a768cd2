using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Hud;

/// <summary>Says something in large letters for a moment, as which floor the hero has come to. Unlike a window it is in nobody's way.</summary>
internal sealed class LevelTitlePopupPresenter : SceneComponent
{
    private const float InitialScale = .7f, FadeDuration = .5f, DelayDuration = .7f, HushDuration = .15f;

    [Inject] private readonly IFloorSpawnContainer _floor = null!;
    [Inject] private readonly ILevelParametersSaveProvider _run = null!;
    [Inject] private readonly SignalBus _signals = null!;
    [Inject] private readonly Tweens _tweens = null!;
    [Inject] private readonly ArtLibrary _art = null!;
    [Inject] private readonly IPopupSystem _popups = null!;

    /// <summary>Also while it waits.</summary>
    public bool IsShown => SceneObject.Children.Count > 0;

    /// <param name="logo">A picture in place of that of a usual floor.</param>
    /// <param name="seconds">In which all of it is to be read.</param>
    public void Show(string text, string? logo = null, float seconds = DelayDuration, params object[] values)
    {
        var title = SceneObject.Create("Screens/34-floor-title/_popupTransform");
        title.FindChild("_text")!.Get<Label>().Show(text, values);
        if (logo is not null) title.FindChild("_logo")!.Get<Picture>().Sprite = _art.Sprite(logo);
        title.Get<Element>().Alpha = 0;
        Scene.Loop.Forget(Present(title, seconds));
    }

    protected override void OnCreated()
    {
        _signals.SubscribeRx<StartLevelSignal>(ShowFloor).AddTo(this);
        _signals.SubscribeRx<EndSegmentSignal>(Hush).AddTo(this);
    }

    [PutInto(GameScenes.Level, Order = 1)]   // above the controls
    private static void Put(SceneObject scene)
    {
        var layer = scene.ScreenLayer().AddChild("Level title");
        layer.Add<Element>().Fill();
        layer.Add<LevelTitlePopupPresenter>();
    }

    private void ShowFloor()
    {
        if (_floor.IsBossLevel) Show("ui.popup.bossLevel.title", "icons/room/boss");
        else Show("ui.popup.battleStageLevel.title.format", values: _run.CurrentLevelIndex + 1);
    }

    private async Task Present(SceneObject title, float seconds)
    {
        while (_popups.IsWindowOpen) await Scene.Loop.NextFrame(Life);   // it would be gone before the window is
        var element = title.Get<Element>();
        _tweens.Start(title, FadeDuration + DelayDuration, share => title.LocalScale = new(InitialScale + (1 - InitialScale) * share));
        _tweens.Start(title, FadeDuration, share => element.Alpha = share).Wait(seconds)
            .Then(FadeDuration, share => element.Alpha = 1 - share).OnEnd(title.Destroy);
    }

    /// <summary>What the run has paid is to be read now.</summary>
    private void Hush()
    {
        foreach (var title in SceneObject.Children)
        {
            var (element, seen) = (title.Get<Element>(), title.Get<Element>().Alpha);
            _tweens.Kill(title);
            _tweens.Start(title, HushDuration, share => element.Alpha = seen * (1 - share)).OnEnd(title.Destroy);
        }
    }
}
