/*
 * Holds the rules by which TutorialSystem picks signals and judges triggers. SignalsOf says what
 * to subscribe to in a scene, StartsWith whether a trigger begins a tutorial, and Matches whether
 * it is what a step waits for. Names are compared first, then whatever the kind of trigger adds.
 */
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models.Tutorials;
using Brevane.Tarnwick.Data.Models.Tutorials.Parameters;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Tutorials;

/// <summary>Compares what has happened with what tutorials wait for.</summary>
internal static class TutorialTriggers
{
    /// <summary>
    /// Gathered once by reflection, so a new signal class is heard as soon as it implements the
    /// interface of its scene.
    /// </summary>
    private static readonly Type[] Signals =
        [.. typeof(ITriggerSignal).Assembly.GetTypes().Where(type => !type.IsAbstract && type.IsAssignableTo(typeof(ITriggerSignal)))];

    /// <summary>The signals that tutorials of a scene hear of.</summary>
    public static IEnumerable<Type> SignalsOf(string scene) => scene switch
    {
        GameScenes.Hub => Signals.Where(type => type.IsAssignableTo(typeof(IHubTriggerSignal))),
        GameScenes.Level => Signals.Where(type => type.IsAssignableTo(typeof(ILevelTriggerSignal))),
        _ => [],
    };

    /// <summary>
    /// An equal name is enough for a plain trigger. One about a screen also needs parameters of the
    /// same kind and the same screen name.
    /// </summary>
    public static bool Matches(this ITutorialTriggerModel awaited, ITriggerParameters happened) => awaited.Name == happened.TriggerName && awaited switch
    {
        IScreenOpenTutorialTrigger opened => happened is IOpenScreenTriggerParameters screen && screen.ScreenName == opened.ScreenName,
        IScreenCloseTutorialTrigger closed => happened is ICloseScreenTriggerParameters screen && screen.ScreenName == closed.ScreenName,
        _ => true,
    };

    /// <summary>Whether it may start now.</summary>
    public static bool StartsWith(
        this ITutorialModel tutorial, ITriggerParameters happened, ITutorialsSaveProvider progress, IStoryModeProgressProvider story) =>
        tutorial.Trigger == happened.TriggerName && !progress.IsCompleted(tutorial.Id) && happened switch
        {
            IHubStartTriggerParameters start => tutorial.TriggerParameters is IHubStartParameters wanted && IsMet(wanted, start.EndSegmentWay, story),
            ITutorialsProgressTriggerParameters => tutorial.TriggerParameters is ITutorialsProgressParameters wanted &&
                (string.IsNullOrEmpty(wanted.TutorCompleted) || progress.IsCompleted(wanted.TutorCompleted)),
            _ => true,
        };

    /// <summary>
    /// Before the first act nothing is met. None accepts any way of ending a segment. Act 2 and
    /// mission 3 satisfy minimums of 2 and 3, but OnActCompleted must be equal too, so false shuts
    /// out a completed act.
    /// </summary>
    private static bool IsMet(IHubStartParameters wanted, EndSegmentWay way, IStoryModeProgressProvider story) =>
        story.CurrentAct > 0 && (wanted.EndSegmentWay == EndSegmentWay.None || wanted.EndSegmentWay == way) &&
        story.CurrentAct >= wanted.MinActIndex && story.CurrentMissionIndex >= wanted.MinMissionIndex &&
        story.IsActComplectedRx.CurrentValue == wanted.OnActCompleted;
}
