/*
 * Binds what counts, refreshes and restores quests in hub and level; QuestConverter goes in as a
 * JsonConverter, the timer system by its interfaces.
 */
using Brevane.Tarnwick.Scenes;
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Quests;

[InstalledIn(GameScenes.Hub, GameScenes.Level)]
internal sealed class QuestsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<JsonConverter, QuestConverter>();
        services.Bind<QuestProgressService>();
        services.Bind<IDailyQuestsService, DailyQuestsService>();
        services.BindInterfaces<DailyQuestsTimerRefreshSystem>();
    }
}
