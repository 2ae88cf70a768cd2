/*
 * Ties the artifact goal to the signal of a taken artifact; the base class does the rest.
 */
using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Quests;

internal sealed class FindArtifactGoalSystem(QuestProgressService quests, SignalBus signals)
    : SignalsGoalSystem<TakeArtifactSignal, FindArtifactGoalParameters>(quests, signals);
