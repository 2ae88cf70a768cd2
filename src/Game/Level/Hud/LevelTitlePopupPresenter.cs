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

/// <summary>Says for a moment which floor the hero has come to. Unlike a window it is in nobody's way.</summary>
internal sealed class LevelTitlePopupPresenter : SceneComponent
{
    private const float InitialScale = .7f, FadeDuration = .5f, DelayDuration = .7f;

    [Inject] private readonly IFloorSpawnContainer _floor = null!;
    [Inject] private readonly ILevelParametersSaveProvider _run = null!;
    [Inject] private readonly SignalBus _signals = null!;
    [Inject] private readonly Tweens _tweens = null!;
    [Inject] private readonly ArtLibrary _art = null!;
    [Inject] private readonly IPopupSystem _popups = null!;

    /// <summary>Also while it waits.</summary>
    public bool IsShown => SceneObject.Children.Count > 0;

    [PutInto(GameScenes.Level, Order = 1)]   // above the controls
    private static void Put(SceneObject scene)
    {
        var layer = scene.ScreenLayer().AddChild("Level title");
        layer.Add<Element>().Fill();
        layer.Add<LevelTitlePopupPresenter>();
    }

    protected override void OnCreated() => _signals.SubscribeRx<StartLevelSignal>(() => Scene.Loop.Forget(Show())).AddTo(this);

    private async Task Show()
    {
        var title = SceneObject.Create("Screens/34-floor-title/_popupTransform");
        var text = title.FindChild("_text")!.Get<Label>();
        if (_floor.IsBossLevel)
        {
            text.Show("ui.popup.bossLevel.title");
            title.FindChild("_logo")!.Get<Picture>().Sprite = _art.Sprite("icons/room/boss");
        }
        else text.Show("ui.popup.battleStageLevel.title.format", _run.CurrentLevelIndex + 1);
        var element = title.Get<Element>();
        element.Alpha = 0;
        while (_popups.GetLastWindow() is { IsModal: true }) await Scene.Loop.NextFrame(Life);   // it would be gone before the window is
        _tweens.Start(title, FadeDuration + DelayDuration, share => title.LocalScale = new(InitialScale + (1 - InitialScale) * share));
        _tweens.Start(title, FadeDuration, share => element.Alpha = share).Wait(DelayDuration)
            .Then(FadeDuration, share => element.Alpha = 1 - share).OnEnd(title.Destroy);
    }
}
