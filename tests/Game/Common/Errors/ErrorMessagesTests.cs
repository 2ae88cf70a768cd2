/*
 * A popup system that throws on the first request must not keep later error messages from being
 * shown.
 */
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Errors;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Tests.Errors;

public class ErrorMessagesTests
{
    [Fact]
    public void What_could_not_be_shown_at_first_is_shown_the_next_time()
    {
        using var game = new GameHost();
        var popups = game.Get<IPopupSystem>();
        var isReady = false;
        // PublicationOnly does not cache an exception of the factory, so the second Show runs it
        // again instead of meeting the first failure.
        var messages = new ErrorMessages(
            new((_, _) => { }), new MemoryEventLog(), new(() => isReady ? popups : throw new InvalidOperationException(), LazyThreadSafetyMode.PublicationOnly));
        messages.Show("The cellar is flooded.");
        isReady = true;
        messages.Show("The cellar is flooded.");
        Assert.NotNull(popups.GetLastPopup());
    }
}
