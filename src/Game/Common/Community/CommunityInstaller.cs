/*
 * Binds the checker behind the community buttons and the service behind the feedback mail. The
 * start scene gets only the checker; the hub and the level get both.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Community;

[InstalledIn(GameScenes.Start, GameScenes.Hub, GameScenes.Level)]
internal sealed class CommunityInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) => services.Bind<ICommunityButtonsChecker, CommunityButtonsChecker>();
}

[InstalledIn(GameScenes.Hub, GameScenes.Level)]
internal sealed class FeedbackInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) => services.Bind<IFeedbackService, FeedbackService>();
}
