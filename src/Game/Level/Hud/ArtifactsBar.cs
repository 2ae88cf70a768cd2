using Brevane.Engine.Drawing;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Artifacts;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Hud;

/// <summary>
/// Shows what the hero wears. Whoever presses an artifact reads what it does until the next press, or until the hero walks on. In the pause keys and
/// pads come to it, too, and read it as long as their frame is there.
/// </summary>
internal sealed class ArtifactsBar : SceneComponent
{
    private static readonly Rect UnderBar = new(60, 140, 330, 146);

    [Inject] private readonly IHeroArtifactProvider _artifacts = null!;
    [Inject] private readonly IMoveJoystickComponent _move = null!;
    [Inject] private readonly SignalBus _signals = null!;
    [Inject] private readonly InputDevices _devices = null!;

    private Canvas _canvas = null!;
    private Piece _panel = null!;
    private SceneObject? _chosen;

    public static void AddTo(SceneObject screen)
    {
        var panel = screen.Create("Pieces/infoPanel");
        panel.Name = "WornArtifact";
        panel.Get<Element>().Place = UnderBar;
        panel.IsActive = false;
        screen.FindChild("ArtifactsBar")!.Add(new ArtifactsBar { _panel = panel.Get<Piece>() });
    }

    protected override void OnCreated()
    {
        _canvas = Scene.Get<Canvas>();
        _artifacts.HeroArtifactsRx.CountRx.Subscribe(_ => Present()).AddTo(this);
    }

    protected override void Update()
    {
        var chosen = _canvas.Chosen?.SceneObject is { } control && control.Parent == SceneObject ? control : null;
        if (chosen != _chosen || chosen is null && IsReadingOver()) _panel.SceneObject.IsActive = false;
        if (chosen is not null && chosen != _chosen) Explain(_artifacts.HeroArtifactsRx[chosen.IndexInParent]);
        _chosen = chosen;
    }

    private bool IsReadingOver() => _move.IsDragRx.CurrentValue || _devices.Mouse[MouseButton.Left].WasPressed || _devices.Touch.WasPressed;

    private void Present()
    {
        var slots = SceneObject.Get<Listing>();
        slots.Clear();
        slots.Cell = new(CellFor(_artifacts.HeroArtifactsRx.Count));
        foreach (var artifact in _artifacts.HeroArtifactsRx)
        {
            var slot = slots.Add().Set("icon", ArtifactStand.Pictures + artifact.IconName);
            slot.SceneObject.Get<Button>().Clicked += () => Explain(artifact);
        }
    }

    /// <summary>The more he wears, the smaller they are: nobody can wear more than seven, and those fit, too.</summary>
    private static float CellFor(int artifacts) => artifacts switch { <= 4 => 56, <= 6 => 47, _ => 40 };

    private void Explain(IArtifact artifact)
    {
        _signals.Fire(new ArtifactBarClickTrigger());
        _panel.Set("text", artifact.Id + ".name").Set("detail", artifact.Id + ".description").Set("icon", ArtifactStand.Pictures + artifact.IconName);
        _panel.SceneObject.IsActive = true;
    }
}
