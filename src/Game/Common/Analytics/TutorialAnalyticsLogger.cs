/*
 * Turns finished tutorial steps into analytics events. A step's id and number are looked up in a
 * fixed table, and a hit goes to LogEvent of the base class, which adds how often the event has
 * happened and tells the engines. The closing of the welcome popup is no step of the table and has
 * its own method.
 */
using Brevane.Tarnwick.Data.Models.Tutorials;
using Brevane.Tarnwick.Sessions;

namespace Brevane.Tarnwick.Analytics;

internal interface ITutorialAnalyticsLogger
{
    /// <summary>To be called as a step of a tutorial is done. Some of them are events.</summary>
    void CheckTutorAnalytic(ITutorialStepModel step);

    void TutorialClosedWelcomePopup();
}

internal sealed class TutorialAnalyticsLogger(AnalyticsEngines engines, IActionsCounterProvider actions)
    : AnalyticsLoggerBase(engines, actions), ITutorialAnalyticsLogger
{
    /// <summary>
    /// The key needs both parts, as one tutorial can send several events: id.tutorial.move.hub.1
    /// has seven, for steps 1 to 7. The names also make up the keys of the action counter, such as
    /// Analytics_Tutorial.UseStick, so a renamed event counts under a new key.
    /// </summary>
    public static readonly IReadOnlyDictionary<(string Id, int Step), string> Events = new Dictionary<(string, int), string>
    {
        [("id.move.tutorial", 1)] = "Tutorial.UseStick",
        [("id.tutorial.auto.attack", 1)] = "Tutorial.RadiusOk",
        [("id.tutorial.power.attack", 1)] = "Tutorial.UseShot",
        [("id.tutorial.can.take.artifact", 1)] = "Tutorial.GetArtifacts",
        [("id.tutorial.can.take.artifact", 2)] = "Tutorial.ArtifactsInfo",
        [("id.tutorial.second.skill", 1)] = "Tutorial.UseDash",
        [("id.tutorial.move.hub.1", 1)] = "Tutorial.GetProgressReward",
        [("id.tutorial.move.hub.1", 2)] = "Tutorial.OpenInventory",
        [("id.tutorial.move.hub.1", 3)] = "Tutorial.InventorySelect",
        [("id.tutorial.move.hub.1", 4)] = "Tutorial.ItemUpgrade",
        [("id.tutorial.move.hub.1", 5)] = "Tutorial.ItemEquip",
        [("id.tutorial.move.hub.1", 6)] = "Tutorial.BackToHab",
        [("id.tutorial.move.hub.1", 7)] = "Tutorial.PressPlay",
        [("id.tutorial.move.hub.2", 1)] = "Tutorial.OpenHero",
        [("id.tutorial.move.hub.2", 2)] = "Tutorial.LvlUp",
        [("id.tutorial.move.selma.unlock", 2)] = "Tutorial.SwitchHero",
        [("id.tutorial.move.selma.unlock", 3)] = "Tutorial.SelectHero",
        [("id.tutorial.open.assignments", 1)] = "Tutorial.GetBounties",
        [("id.tutorial.open.assignments", 2)] = "Tutorial.OpenBounties",
    };

    public void CheckTutorAnalytic(ITutorialStepModel step)
    {
        // A step without an entry is passed over: step 1 of id.tutorial.move.selma.unlock sends
        // nothing, step 2 sends Tutorial.SwitchHero. A step done again is sent again, with a
        // higher actionCount.
        if (Events.TryGetValue((step.Id, step.Step), out var name)) LogEvent(name);
    }

    public void TutorialClosedWelcomePopup() => LogEvent("Tutorial.ClosedWelcomePopup");
}
