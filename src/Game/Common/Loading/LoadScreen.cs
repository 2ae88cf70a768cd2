using Brevane.Engine.Animation;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Loading;

internal interface ILoadScreen
{
    /// <param name="environment">Of the run that one goes to; null for the way home.</param>
    void SetActive(bool value, string? environment = null);

    /// <summary>Covers everything little by little, and then goes on.</summary>
    /// <param name="environment">Of the run that one goes to; null for the way home.</param>
    void Cover(Action then, string? environment = null);
}

/// <summary>Covers everything while a scene gets ready, and then fades: most are ready within a frame, and it would only flicker.</summary>
internal sealed class LoadScreen : SceneComponent, ILoadScreen
{
    private const float FadeSeconds = .35f, CoverSeconds = .2f;

    [Inject] private readonly Tweens _tweens = null!;
    [Inject] private readonly MemoryCleaner _memory = null!;

    private Element Screen => SceneObject.Get<Element>();

    public void SetActive(bool value, string? environment = null)
    {
        if (value) SceneObject.Get<LoadingPlace>().Show(environment);
        _tweens.Kill(this);
        SceneObject.GetAbove<Canvas>().IsHidden = Screen.Blocks = value;
        if (value) (Screen.Alpha, SceneObject.IsActive) = (1, true);
        else if (SceneObject.IsActive) Fade();
    }

    public void Cover(Action then, string? environment = null)
    {
        var seen = SceneObject.IsActive ? Screen.Alpha : 0;
        SetActive(true, environment);
        Screen.Alpha = seen;
        if (seen == 1) then();
        else _tweens.Start(this, CoverSeconds, share => Screen.Alpha = seen + (1 - seen) * share).OnEnd(then);
    }

    private void Fade()
    {
        _memory.Clean();
        _tweens.Start(this, FadeSeconds, share => Screen.Alpha = 1 - share, Ease.In).OnEnd(Leave);
    }

    private void Leave()
    {
        SceneObject.IsActive = false;
        _memory.LeaveScene();
    }

    [PutInto(GameScenes.Start, GameScenes.Hub, GameScenes.Level)]
    private static void Put(SceneObject scene) => scene.TopLayer().Create("Prefabs/UI/General/LoadScreen").IsActive = false;

    [Template("Prefabs/UI/General/LoadScreen")]
    private static void Build(SceneObject screen)
    {
        screen.BuildAs("Screens/02-loading");
        screen.Add<LoadScreen>();
        screen.AddView<LoadingPlace>();
        screen.AddView<LoadingAnimation>();
        screen.AddView<LoadScreenExceptionHandler>();
    }
}
