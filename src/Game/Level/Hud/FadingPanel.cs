using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Enemies;

namespace Brevane.Tarnwick.Hud;

/// <summary>Makes a panel of the screen faint while an enemy stands behind it.</summary>
internal sealed class FadingPanel : SceneComponent
{
    private const float Faint = .35f, FadeSeconds = .2f;

    [Inject] private readonly ICharactersContainer _characters = null!;

    private Element _panel = null!;
    private bool _hidesEnemy;

    protected override void OnCreated() => _panel = SceneObject.Get<Element>();

    protected override void Update()
    {
        var step = Time.Delta / FadeSeconds;
        _panel.Alpha = Math.Clamp(_panel.Alpha + (_hidesEnemy ? -step : step), Faint, 1);
    }

    protected override void Draw(Stage stage) => _hidesEnemy = HidesEnemy(stage);

    private bool HidesEnemy(Stage stage)
    {
        foreach (var (_, room) in _characters.EnemiesRx)
            for (var index = 0; index < room.Count; index++)
                if (room[index] is Enemy enemy && stage.ToCanvas(enemy.Trunk).Cut(_panel.Frame.OnCanvas) is { Width: > 0, Height: > 0 }) return true;
        return false;
    }
}
