namespace Brevane.Tarnwick.Runs;

/// <summary>Stops the game when the hero has died, and asks how to go on.</summary>
internal interface IDefeatPopupPresenter
{
    void Present();
}
