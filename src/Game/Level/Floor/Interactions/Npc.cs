/*
 * Builds a figure the hero can speak to, and passes the use of its area on to the NPC actions. The
 * template puts the area on a child, and the component subscribes to it on creation, so the area
 * must exist below it by then.
 */
using Brevane.Engine.Animation;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Interactions;

/// <summary>Someone in a room to whom the hero can speak.</summary>
internal sealed class Npc : SceneComponent
{
    private const string Folder = "Prefabs/Interactive/", ChestSeller = Folder + "ChestSeller/ChestSeller";

    /// <summary>What somebody does who only stands there.</summary>
    private static readonly AnimatorState[] States =
    [
        new("Idle", "IsIdle", "idle"),
        new("Look", "IsLooking", "look") { Next = "Idle" },
        new("Chuckle", "IsChuckling", "chuckle") { Next = "Idle" },
    ];

    [Inject] private readonly INpcActionService _actions = null!;

    /// <summary>
    /// Set from outside after the figure is built; until then, speaking does nothing.
    /// </summary>
    public INpcModel? NpcModel { get; set; }

    public static string TemplateOf(string name) => $"{Folder}{name}/{name}";

    /// <summary>A figure that does not only stand there.</summary>
    public static void AddFigure(SceneObject npc, string look)
    {
        UnitFigure.AddTo(npc, look, States);
        npc.Add(new Body(new() { HalfSize = new(.65f, .45f), IsCircle = false, Owner = npc }));
        npc.Add(new RandomAnimationService { AnimationTriggers = ["IsLooking", "IsChuckling"], TickValue = 5 });
    }

    protected override void OnCreated() => SceneObject.GetBelow<InteractionArea>().Used += Speak;

    [Template(ChestSeller)]
    private static void Build(SceneObject npc)
    {
        AddFigure(npc, ChestSeller);
        var reach = npc.AddChild("Reach");
        // The reach of 1.4 goes well beyond the body's .65 by .45, so the hero need not press
        // against the figure. The trigger names the figure as its owner, because it sits on a
        // child.
        reach.AddInteraction(reach: 1.4f, new() { Verb = "ui.label.talk", Above = new(0, 1.6f) }, owner: npc);
        npc.Add<Npc>();
    }

    private void Speak()
    {
        if (NpcModel is { } npc) _actions.InvokeNpcAction(npc);
    }
}
