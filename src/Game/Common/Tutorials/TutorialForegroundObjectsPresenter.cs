/*
 * Fits a tutorial's paper and sentence around a row of pictures. The plain sizes are kept once at
 * creation, and each call refills the list, then works out both places anew.
 */
using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Tutorials;

/// <summary>Puts pictures beside the sentence of a lesson, whose paper grows around them.</summary>
internal sealed class TutorialForegroundObjectsPresenter : SceneComponent
{
    private const float WidthBesidePictures = 350;

    [Required] private readonly Listing _tutorialScreenshotsObject = null!;
    [Required] private readonly Label _text = null!;

    /// <summary>
    /// Growth is added to these and not to the current sizes, so that one presentation does not add
    /// to the next.
    /// </summary>
    private Rect _plainPaper, _plainText;

    private Element Paper => SceneObject.Get<Element>();

    protected override void OnCreated() => (_plainPaper, _plainText) = (Paper.Place, _text.Place);

    public void PresentAdditionalInformation(IReadOnlyList<string> tutorialScreenshots)
    {
        _tutorialScreenshotsObject.Clear();
        foreach (var picture in tutorialScreenshots) _tutorialScreenshotsObject.Add().Set("sprite", picture);
        var (cell, gap) = (_tutorialScreenshotsObject.Cell, _tutorialScreenshotsObject.Gap);
        var taken = tutorialScreenshots.Count * (cell.X + gap.X);
        // Without pictures the paper gets its plain size back. Two cells 200 wide with gaps of 20
        // take 440, so beside a text 600 wide the paper grows by 440 + 350 - 600 = 190.
        var grown = taken > 0 ? new(taken + WidthBesidePictures - _plainText.Width, cell.Y - _plainText.Height) : Vector2.Zero;
        Paper.Place = Paper.Place with { Width = _plainPaper.Width + grown.X, Height = _plainPaper.Height + MathF.Max(0, grown.Y) };
        _text.Place = _plainText with { X = _plainText.X + taken, Width = _plainText.Width - taken };
    }
}
