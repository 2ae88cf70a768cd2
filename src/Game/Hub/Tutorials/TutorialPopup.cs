using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Models.Tutorials;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Tutorials;

/// <summary>
/// Darkens all but what a step is about, points at it and says one sentence. It waits while something else covers that, and when the player
/// has gone elsewhere the tutorial goes on there, or ends.
/// </summary>
internal sealed class TutorialPopup : SceneComponent
{
    /// <summary>Seconds in which a newcomer sees the hub before it grows dark.</summary>
    private const float FirstLook = 1.2f;

    private const float MovementDuration = .3f, Margin = 8, Gap = 8, Edge = 16, Rim = 2;

    /// <summary>Seconds that something may be away: until the tutorial goes on with what is there, and until it ends.</summary>
    private const float Patience = .8f, LongestWait = 1.5f;

    private static readonly Vector2[] Sides = [-Vector2.UnitY, Vector2.UnitY, -Vector2.UnitX, Vector2.UnitX];

    [Required] private readonly Spotlight _screenBlackBackground = null!;
    [Required] private readonly Element _generalPanel = null!;
    [Required] private readonly Label _text = null!;
    [Required] private readonly Button _okButton = null!, _skipButton = null!;

    [Inject] private readonly TutorialPresenter _presenter = null!;
    [Inject] private readonly TutorialAreas _areas = null!;
    [Inject] private readonly IPopupSystem _popups = null!;

    private TutorialForegroundObjectsPresenter _foreground = null!;
    private TutorialArrows _arrows = null!;
    private (ITutorialModel Tutorial, int Step, ITutorialAnswer Answer)? _shown;
    private float _age, _missing, _firstLook = FirstLook;

    private Canvas Canvas => SceneObject.GetAbove<Canvas>();

    private Vector2 PanelSize => new(_generalPanel.Place.Width, _generalPanel.Place.Height);

    [PutInto(GameScenes.Hub, Order = -1)]   // below the load screen
    private static void Put(SceneObject scene) => scene.TopLayer().Create("Screens/41-tutorial").AddView<TutorialPopup>();

    protected override void OnCreated()
    {
        _okButton.Clicked += () => _shown?.Answer.Confirm();
        _skipButton.Clicked += () => _shown?.Answer.Skip();
        _arrows = new(_screenBlackBackground.SceneObject);
        _foreground = _generalPanel.SceneObject.AddView<TutorialForegroundObjectsPresenter>();
        _screenBlackBackground.SceneObject.IsActive = false;
    }

    protected override void OnStarted() => Canvas.Spotlight = _screenBlackBackground;

    protected override void LateUpdate()
    {
        if (_shown != _presenter.Shown) Begin();
        if (_shown is not { } shown) return;
        if (Find(shown.Tutorial, shown.Step + 1)) Show(StepOf(shown.Tutorial, shown.Step));
        else Miss(shown.Tutorial, shown.Step, shown.Answer);
    }

    private static ITutorialStepModel StepOf(ITutorialModel tutorial, int index) => tutorial.Steps.First(step => step.Step == index + 1);

    private void Begin()
    {
        (_shown, _age, _missing) = (_presenter.Shown, 0, 0);
        _screenBlackBackground.SceneObject.IsActive = false;
        if (_shown is not { } shown) return;
        (_age, _firstLook) = (-_firstLook, 0);
        var step = StepOf(shown.Tutorial, shown.Step);
        _generalPanel.SceneObject.IsActive = step.TextPosition != TutorialTextPosition.None;
        _text.Show($"{step.Id}.{step.Step}.text");
        _okButton.SceneObject.IsActive = step.WithOkButton;
        _foreground.PresentAdditionalInformation(step.TutorialScreenshots);
    }

    /// <summary>Finds the marks of a step that a press could reach.</summary>
    private bool Find(ITutorialModel tutorial, int step)
    {
        var (holes, lit) = (_screenBlackBackground.Holes, _screenBlackBackground.Lit);
        holes.Clear();
        lit.Clear();
        foreach (var mark in _areas.All)
        {
            if (!mark.IsFor(tutorial.Id, step)) continue;
            holes.Add(mark.Area.Frame.OnCanvas.Grow(Margin).Cut(new(Rim, Rim, Canvas.Size.X - 2 * Rim, Canvas.Size.Y - 2 * Rim)));   // or its own dark would lie over it
            if (!Canvas.IsWithinReach(mark.Area)) holes.RemoveAt(holes.Count - 1);
            else if (mark.Context is { } context) lit.Add(context.Frame.OnCanvas);
        }
        return holes.Count > 0;
    }

    private void Show(ITutorialStepModel step)
    {
        _screenBlackBackground.SceneObject.IsActive = true;
        (_missing, _age) = (0, _age + Canvas.Step);
        var ahead = 1 - Math.Clamp(_age / MovementDuration, 0, 1);
        _screenBlackBackground.Spread = ahead * ahead;
        PutPanel(step, _screenBlackBackground.Holes[0]);
        _arrows.Present(_screenBlackBackground.Holes, step.ArrowPositions, _age);
    }

    private void Miss(ITutorialModel tutorial, int index, ITutorialAnswer answer)
    {
        _screenBlackBackground.SceneObject.IsActive = false;
        (_missing, _age) = (_missing + Canvas.Step, MathF.Min(_age, 0));
        if (_missing < Patience) return;
        for (var next = index + 1; next < tutorial.Steps.Count; next++)
            if (Find(tutorial, next + 1))
            {
                answer.Leave(next);
                return;
            }
        if (_missing > LongestWait && _popups.GetLastPopup() is null) answer.Leave(null);
    }

    private static Vector2 WayTo(TutorialTextPosition position) => position switch
    {
        TutorialTextPosition.DownShift => Vector2.UnitY,
        TutorialTextPosition.LeftCentering => -Vector2.UnitX,
        TutorialTextPosition.RightCentering => Vector2.UnitX,
        _ => -Vector2.UnitY,
    };

    /// <summary>Beside it at the wanted side, beyond the arrow if one is there, or at another one where the window has no room for it.</summary>
    private void PutPanel(ITutorialStepModel step, Rect hole)
    {
        if (step.TextPosition == TutorialTextPosition.Centering) PutPanel((Canvas.Size - PanelSize) / 2);
        else
            foreach (var outwards in Sides.Prepend(WayTo(step.TextPosition)))
                if (TryPutPanel(outwards, hole, TutorialArrows.ReachOf(step.ArrowPositions, outwards))) return;
    }

    /// <param name="arrow">How much room there is for one between both.</param>
    private bool TryPutPanel(Vector2 outwards, Rect hole, float arrow)
    {
        var away = new Vector2(hole.Width, hole.Height) / 2 + PanelSize / 2 + new Vector2(arrow + Gap);
        var wanted = hole.Centre + outwards * away - PanelSize / 2;
        var place = Vector2.Clamp(wanted, new(Edge), Canvas.Size - new Vector2(Edge) - PanelSize);
        PutPanel(place);
        return Vector2.Dot(wanted - place, outwards) <= 0;
    }

    private void PutPanel(Vector2 place) => (_generalPanel.Place, _generalPanel.Anchor) = (_generalPanel.Place with { X = place.X, Y = place.Y }, default);
}
