using Brevane.Engine.Drawing;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Artifacts;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Hud;

/// <summary>Shows what the hero wears. Whoever presses an artifact reads what it does until the next press, or until the hero walks on.</summary>
internal sealed class ArtifactsBar : SceneComponent
{
    /// <summary>From the fifth artifact on the cells are smaller, so that six fit.</summary>
    private const float Cell = 56, SmallCell = 47;
    private const int MostLarge = 4;

    private static readonly Rect UnderBar = new(60, 140, 330, 122);

    [Inject] private readonly IHeroArtifactProvider _artifacts = null!;
    [Inject] private readonly IMoveJoystickComponent _move = null!;
    [Inject] private readonly SignalBus _signals = null!;
    [Inject] private readonly InputDevices _devices = null!;

    private Piece _panel = null!;

    public static void AddTo(SceneObject screen)
    {
        var panel = screen.Create("Pieces/infoPanel");
        panel.Name = "WornArtifact";
        panel.Get<Element>().Place = UnderBar;
        panel.IsActive = false;
        screen.FindChild("ArtifactsBar")!.Add(new ArtifactsBar { _panel = panel.Get<Piece>() });
    }

    protected override void OnCreated() => _artifacts.HeroArtifactsRx.CountRx.Subscribe(_ => Present()).AddTo(this);

    protected override void Update()
    {
        if (_move.IsDragRx.CurrentValue || _devices.Mouse[MouseButton.Left].WasPressed || _devices.Touch.Touches.Any(touch => touch.Phase == TouchPhase.Began))
            _panel.SceneObject.IsActive = false;
    }

    private void Present()
    {
        var slots = SceneObject.Get<Listing>();
        slots.Clear();
        slots.Cell = new(_artifacts.HeroArtifactsRx.Count > MostLarge ? SmallCell : Cell);
        foreach (var artifact in _artifacts.HeroArtifactsRx)
        {
            var slot = slots.Add().Set("icon", ArtifactStand.Pictures + artifact.IconName);
            slot.SceneObject.Get<Button>().Clicked += () => Explain(artifact);
        }
    }

    private void Explain(IArtifact artifact)
    {
        _signals.Fire(new ArtifactBarClickTrigger());
        _panel.Set("text", artifact.Id + ".name").Set("detail", artifact.Id + ".description").Set("icon", ArtifactStand.Pictures + artifact.IconName);
        _panel.SceneObject.IsActive = true;
    }
}
