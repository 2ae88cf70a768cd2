/*
 * Gives tutorials their ids as compile-time constants. ITutorialModel.Id and TutorCompleted are
 * plain strings, so a mistyped literal would still compile, while a mistyped constant name does
 * not.
 */
namespace Brevane.Tarnwick.Data.Models.Tutorials;

public static class TutorialIdConstants
{
    /// <summary>
    /// Its words stand in another order than in the other ids, which begin with "id.tutorial.": a
    /// search by that prefix misses it.
    /// </summary>
    public const string Move = "id.move.tutorial";
    public const string KeepMoving = "id.tutorial.keep.moving";
    public const string AutoAttack = "id.tutorial.auto.attack";
    public const string PowerAttack = "id.tutorial.power.attack";
    public const string CanTakeArtifact = "id.tutorial.can.take.artifact";
    public const string SecondSkill = "id.tutorial.second.skill";
    public const string MoveHub1 = "id.tutorial.move.hub.1";
    public const string MoveHub2 = "id.tutorial.move.hub.2";
    public const string MoveSelmaUnlock = "id.tutorial.move.selma.unlock";
    public const string OpenAssignments = "id.tutorial.open.assignments";
    public const string OpenShop = "id.tutorial.open.shop";
    public const string OpenTasks = "id.tutorial.open.tasks";
    public const string ManualAttack = "id.tutorial.manual.attack";
}
