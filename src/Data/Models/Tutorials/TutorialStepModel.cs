namespace Brevane.Tarnwick.Data.Models.Tutorials;

/// <summary>Where arrows point at what the hint is about.</summary>
[Flags]
public enum TutorialArrowSide { None = 0, Left = 2, Top = 4, Right = 8, Bottom = 16, RightInner = 32, LeftInner = 64 }

public enum TutorialTextPosition { None, Centering, DownShift, UpShift, LeftCentering, RightCentering }

public interface ITutorialStepModel : IIdHolder<string>
{
    /// <summary>1 for the first.</summary>
    int Step { get; }

    IReadOnlyList<TutorialArrowSide> ArrowPositions { get; }
    TutorialTextPosition TextPosition { get; }

    /// <summary>Pictures beside its sentence, for what is sooner seen than said.</summary>
    IReadOnlyList<string> TutorialScreenshots { get; }

    bool IsPause { get; }

    /// <summary>Whether it asks for nothing: to have read it is enough.</summary>
    bool WithOkButton { get; }

    /// <summary>Shown at once without it.</summary>
    ITutorialTriggerModel? Start { get; }

    /// <summary>Without it a step ends by its button, or if it has none, once it has been read.</summary>
    ITutorialTriggerModel? End { get; }
}

public sealed record TutorialStepModel : ITutorialStepModel
{
    public string Id { get; init; } = "";
    public int Step { get; init; }
    public IReadOnlyList<TutorialArrowSide> ArrowPositions { get; init; } = [];
    public TutorialTextPosition TextPosition { get; init; }
    public IReadOnlyList<string> TutorialScreenshots { get; init; } = [];
    public bool IsPause { get; init; }
    public bool WithOkButton { get; init; }
    public ITutorialTriggerModel? Start { get; init; }
    public ITutorialTriggerModel? End { get; init; }
}
