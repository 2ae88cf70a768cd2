using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Enemies;

namespace Brevane.Tarnwick.Hud;

/// <summary>Makes a panel of the screen faint while an enemy stands behind it.</summary>
internal sealed class FadingPanel : SceneComponent
{
    private const float FadeSeconds = .2f;

    [Inject] private readonly ICharactersContainer _characters = null!;

    private Element _panel = null!;
    private bool _hidesEnemy;

    /// <summary>How much of it is left then.</summary>
    public float Faint { get; init; } = .35f;

    /// <summary>What can hide somebody, if the panel is larger than what is seen of it.</summary>
    public Element? Cover { get; init; }

    /// <summary>For whom it grows faint.</summary>
    public Func<Enemy, bool> GivesWayTo { get; init; } = static _ => true;

    protected override void OnCreated() => _panel = SceneObject.Get<Element>();

    protected override void Update()
    {
        var step = Time.Delta / FadeSeconds;
        _panel.Alpha = Math.Clamp(_panel.Alpha + (_hidesEnemy ? -step : step), Faint, 1);
    }

    protected override void Draw(Stage stage) => _hidesEnemy = HidesEnemy(stage, (Cover ?? _panel).Frame.OnCanvas);

    private bool HidesEnemy(Stage stage, in Rect cover)
    {
        foreach (var (_, room) in _characters.EnemiesRx)
            for (var index = 0; index < room.Count; index++)
                if (room[index] is Enemy enemy && stage.ToCanvas(enemy.Trunk).Cut(cover) is { Width: > 0, Height: > 0 } && GivesWayTo(enemy)) return true;
        return false;
    }
}
