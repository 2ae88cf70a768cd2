/*
 * Builds and runs the quest things that the hero works on where they stand. The templates assemble
 * the scene object, Init then gives it the quest id and its room, and OnCreated ties its reach to
 * one of two paths. A thing with a PropsActivateHandler goes through Activate and stays; another
 * is damaged, and its Broken event leads to Lift. Both paths end in Finish, which hands an
 * InteractQuestObjectSignal to whoever listens to Used.
 */
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.Interactions;
using Brevane.Tarnwick.Props;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Sounds;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Quests;

/// <summary>Something cursed, which the hero smashes by hand or in a dash that breaks furniture; or something that he sets going, and that stays.</summary>
internal sealed class QuestInteractiveObjectComponent : QuestObject
{
    public const string Folder = "Prefabs/Interactive/QuestObjects/";

    private const string Brazier = Folder + "Cold_brazier";

    private const string Curse = "Vfx/Effects/SoulDeath";

    private const float Arm = 1.2f;

    [Inject] private readonly ISpawnVfxService _vfx = null!;
    [Inject] private readonly ISoundEffectPlayer _sounds = null!;

    private string _id = "";

    public required SceneObject Reach { get; init; }

    /// <summary>
    /// Keyed by path, so two looks with the same path would make ToDictionary throw. Each read
    /// builds the table anew.
    /// </summary>
    private static Dictionary<string, PropsLook> Looks => new PropsLook[]
    {
        new(Folder + "Cursed_idol", PropsSize.Props1X1, "ClayBreak"),
        new(Folder + "Cursed_totem", PropsSize.Props1X1, "WoodBreak"),
    }.ToDictionary(look => look.Path);

    /// <summary>
    /// Must run before the thing is used, as both signals carry this id.
    /// </summary>
    public void Init(string id, int roomInstanceId)
    {
        _id = Reach.Get<InteractionArea>().Subject = id;
        SceneObject.Get<PropsController>().RoomInstanceId = roomInstanceId;
    }

    /// <summary>
    /// Serves a fresh use by way of Activate and also a thing found used in the save. It needs a
    /// PropsActivateHandler, so it does not suit the things that break.
    /// </summary>
    public override void ShowUsed()
    {
        base.ShowUsed();
        Reach.IsActive = false;
        SceneObject.Get<PropsActivateHandler>().OnActive();
    }

    protected override void OnCreated()
    {
        if (SceneObject.Find<PropsActivateHandler>() is not null)
        {
            Reach.Get<InteractionArea>().Used += Activate;
            return;
        }
        var handler = SceneObject.Get<PropsDestroyHandler>();
        // A smash by hand is passed on as damage, so it ends in the same Broken event as a hit
        // from elsewhere.
        Reach.Get<InteractionArea>().Used += handler.OnDamage;
        handler.Broken += Lift;
    }

    [Template("{0}", Rows = nameof(Looks))]
    private static void Build(SceneObject thing, PropsLook look)
    {
        PropsTemplates.AddFurniture(thing, look);
        var reach = thing.AddChild("Reach");
        reach.AddChild("Light", new(0, .7f)).Add(new LampLight("fx/glow-magic"));
        reach.AddInteraction(Arm, new() { Verb = "ui.label.smash", Above = new(0, 1.6f), Icon = look.Path });
        thing.Add(new QuestInteractiveObjectComponent { Reach = reach });
    }

    [Template(Brazier)]
    private static void BuildBrazier(SceneObject brazier)
    {
        PropsTemplates.AddFurniture(brazier, new(Brazier, PropsSize.Props1X1));
        var lit = brazier.AddChild("Lit");
        lit.Add(new SpriteRenderer { Picture = Brazier + "#lit", Layer = Layers.Units, Order = 1 });
        var flame = lit.AddChild("Flame", new(0, .72f));
        flame.LocalScale = new(1.25f);
        flame.Add(new LampFlame { Layer = Layers.Units, Order = 2 });
        lit.IsActive = false;
        // This handler is what sends OnCreated down the Activate path. It is added before the
        // component that looks for it.
        brazier.Add(new PropsActivateHandler { InactiveState = brazier.Get<SpriteRenderer>(), ActiveState = lit });
        var reach = brazier.AddChild("Reach");
        reach.AddInteraction(Arm, new() { Verb = "ui.label.light", Above = new(0, 1.6f), Icon = Brazier });
        brazier.Add(new QuestInteractiveObjectComponent { Reach = reach });
    }

    private void Activate()
    {
        // Finish must come before ShowUsed: that sets IsUsed, and Finish tells nobody once it is
        // set.
        Finish(new InteractQuestObjectSignal(_id, IsDestroyed: false));
        ShowUsed();
        _sounds.PlayEvent("FlameBurst", SceneObject);
    }

    private void Lift()
    {
        _vfx.ShowBurst(Curse, SceneObject.Position);
        Reach.IsActive = false;
        Finish(new InteractQuestObjectSignal(_id, IsDestroyed: true));
    }
}
