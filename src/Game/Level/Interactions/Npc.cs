using Brevane.Engine.Physics;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Interactions;

/// <summary>Someone in a room to whom the hero can speak.</summary>
internal sealed class Npc : SceneComponent
{
    public const string Folder = "Prefabs/Interactive/";

    private static readonly Dictionary<string, string> Looks = new() { ["ChestSeller"] = "ChestSeller" };

    [Inject] private readonly IReadOnlyList<INpcAction> _actions = null!;

    public INpcModel? NpcModel { get; set; }

    protected override void OnCreated() => SceneObject.GetBelow<InteractionArea>().Used += Speak;

    [Template(Folder + "{0}/{0}", Rows = nameof(Looks))]
    private static void Build(SceneObject npc, string look)
    {
        UnitFigure.AddTo(npc, $"{Folder}{look}/{look}", [new("Idle", "Idle", "idle")]);
        npc.Add(new Body(new() { HalfSize = new(.65f, .45f), IsCircle = false, Owner = npc }));
        var reach = npc.AddChild("Reach");
        reach.Add(new Body(new() { HalfSize = new(1.4f), IsTrigger = true, Listens = true, Owner = npc }));
        reach.Add(new InteractionArea { Verb = "ui.label.talk", Above = new(0, 1.6f) });
        npc.Add<Npc>();
    }

    private void Speak()
    {
        if (NpcModel is not { Id: { } id }) return;
        foreach (var action in _actions)
            if (action.CanInvoke(id)) action.InvokeAction();
    }
}
