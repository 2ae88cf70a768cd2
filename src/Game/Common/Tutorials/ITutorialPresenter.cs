using Brevane.Tarnwick.Data.Models.Tutorials;

namespace Brevane.Tarnwick.Tutorials;

/// <summary>Shows the steps of tutorials. A scene without one teaches nothing.</summary>
internal interface ITutorialPresenter
{
    /// <summary>Whether a step stays until the player has done it or wants no more. If not, it ends by itself after a while.</summary>
    bool WaitsForPlayer { get; }

    bool IsPopupPresented();

    /// <summary>Whether what a tutorial is about is there to be shown.</summary>
    bool CanPresent(ITutorialModel tutorial);

    /// <param name="step">0 for the first.</param>
    /// <param name="answer">Hears what becomes of it.</param>
    void Present(ITutorialModel tutorial, int step, ITutorialAnswer answer);

    void Close();
}

/// <summary>What a player can do with a step that is shown, apart from following it.</summary>
internal interface ITutorialAnswer
{
    /// <summary>He has read it.</summary>
    void Confirm();

    /// <summary>He wants no more of this tutorial.</summary>
    void Skip();

    /// <summary>He cannot do it now, but soon again: the tutorial begins anew with what started it.</summary>
    void PutOff();

    /// <summary>He has gone somewhere else, or what it is about has.</summary>
    /// <param name="next">A later step that he could do now.</param>
    void Leave(int? next);
}
