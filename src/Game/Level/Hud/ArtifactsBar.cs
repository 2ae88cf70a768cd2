using System.Collections;
using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Engine.Loop;
using Brevane.Tarnwick.Artifacts;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Hud;

/// <summary>Shows what the hero wears. Whoever presses an artifact reads for a while what it does.</summary>
internal sealed class ArtifactsBar : SceneComponent
{
    private const float TimeToRead = 4;

    private static readonly Rect UnderBar = new(60, 140, 330, 122);

    [Inject] private readonly IHeroArtifactProvider _artifacts = null!;
    [Inject] private readonly SignalBus _signals = null!;

    private Piece _panel = null!;
    private Routine? _reading;

    public static void AddTo(SceneObject screen)
    {
        var panel = screen.Create("Pieces/infoPanel");
        panel.Name = "WornArtifact";
        panel.Get<Element>().Place = UnderBar;
        panel.IsActive = false;
        screen.FindChild("ArtifactsBar")!.Add(new ArtifactsBar { _panel = panel.Get<Piece>() });
    }

    protected override void OnCreated() => _artifacts.HeroArtifactsRx.CountRx.Subscribe(_ => Present()).AddTo(this);

    private void Present()
    {
        var slots = SceneObject.Get<Listing>();
        slots.Clear();
        foreach (var artifact in _artifacts.HeroArtifactsRx)
        {
            var slot = slots.Add().Set("icon", ArtifactStand.Pictures + artifact.IconName);
            slot.SceneObject.Get<Button>().Clicked += () => Explain(artifact);
        }
    }

    private void Explain(IArtifact artifact)
    {
        _signals.Fire(new ArtifactBarClickTrigger());
        _reading?.Stop();
        _reading = StartRoutine(Show(artifact));
    }

    private IEnumerator Show(IArtifact artifact)
    {
        _panel.Set("text", artifact.Id + ".name").Set("detail", artifact.Id + ".description").Set("icon", ArtifactStand.Pictures + artifact.IconName);
        _panel.SceneObject.IsActive = true;
        yield return Wait.Seconds(TimeToRead);
        _panel.SceneObject.IsActive = false;
    }
}
