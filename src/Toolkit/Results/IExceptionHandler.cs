namespace Brevane.Toolkit;

/// <summary>Where every fault ends that a service has caught. It never throws, so the caller goes on without what has failed.</summary>
public interface IExceptionHandler
{
    /// <param name="suppress">Only noted, not shown to the player.</param>
    /// <param name="fatal">The game is broken, not only this moment of it: shown in any case.</param>
    void Handle(Exception exception, bool suppress = false, bool fatal = false);
}
