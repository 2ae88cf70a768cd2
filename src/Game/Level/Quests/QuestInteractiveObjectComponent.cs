/*
 * Builds the cursed quest objects and reports them as done once they are broken. Build makes one
 * template for each look and hangs a child called Reach on it, whose area takes the hero's use.
 * That use goes to the destroy handler as damage, and the handler's Broken event leads to Lift,
 * which finishes the quest object.
 */
using Brevane.Engine.Physics;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Interactions;
using Brevane.Tarnwick.Props;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Quests;

/// <summary>Something cursed, which the hero smashes by hand, or in a dash that breaks furniture.</summary>
internal sealed class QuestInteractiveObjectComponent : QuestObject
{
    public const string Folder = "Prefabs/Interactive/QuestObjects/";

    private const string Curse = "Vfx/Effects/SoulDeath";

    [Inject] private readonly ISpawnVfxService _vfx = null!;

    /// <summary>
    /// Init has to set this before the object can break, since Lift sends it with the signal.
    /// </summary>
    private string _id = "";

    public required SceneObject Reach { get; init; }

    private static Dictionary<string, PropsLook> Looks => new PropsLook[]
    {
        new(Folder + "Cursed_idol", PropsSize.Props1X1, "ClayBreak"),
        new(Folder + "Cursed_totem", PropsSize.Props1X1, "WoodBreak"),
    }.ToDictionary(look => look.Path);

    public void Init(string id, int roomInstanceId)
    {
        _id = Reach.Get<InteractionArea>().Subject = id;
        SceneObject.Get<PropsController>().RoomInstanceId = roomInstanceId;
    }

    protected override void OnCreated()
    {
        var handler = SceneObject.Get<PropsDestroyHandler>();
        // Smashing by hand takes the same way as other damage, so Lift hangs on Broken alone and
        // need not know the cause.
        Reach.Get<InteractionArea>().Used += handler.OnDamage;
        handler.Broken += Lift;
    }

    [Template("{0}", Rows = nameof(Looks))]
    private static void Build(SceneObject thing, PropsLook look)
    {
        PropsTemplates.AddFurniture(thing, look);
        var reach = thing.AddChild("Reach");
        reach.AddChild("Light", new(0, .7f)).Add(new LampLight("fx/glow-magic"));
        reach.Add(new Body(new() { HalfSize = new(1.2f), IsTrigger = true, Listens = true }));
        reach.Add(new InteractionArea { Verb = "ui.label.smash", Above = new(0, 1.6f), Icon = look.Path });
        thing.Add(new QuestInteractiveObjectComponent { Reach = reach });
    }

    private void Lift()
    {
        _vfx.ShowBurst(Curse, SceneObject.Position);
        // The whole child goes off, so the light and the prompt vanish with the curse.
        Reach.IsActive = false;
        Finish(new InteractQuestObjectSignal(_id, IsDestroyed: true));
    }
}
