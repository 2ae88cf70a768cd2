using Brevane.Engine.Animation;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Sounds;

namespace Brevane.Tarnwick.Interactions;

/// <summary>Someone in a room to whom the hero can speak.</summary>
internal sealed class Npc : SceneComponent
{
    private const string Folder = "Prefabs/Interactive/", Greeting = "IsGreeting", Bubble = "icons/room/talk", Voice = "NpcTalk";

    private static readonly Dictionary<string, string> Looks =
        new[] { "ChestSeller", "Cook", "Beekeeper", "Lamplighter", "Jester" }.ToDictionary(name => name);

    /// <summary>What somebody does who only stands there.</summary>
    private static readonly AnimatorState[] States =
    [
        new("Idle", "IsIdle", "idle"),
        new("Greet", Greeting, "greet") { Next = "Idle" },
        new("Look", "IsLooking", "look") { Next = "Idle" },
        new("Chuckle", "IsChuckling", "chuckle") { Next = "Idle" },
    ];

    [Inject] private readonly INpcActionService _actions = null!;
    [Inject] private readonly ISoundEffectPlayer _sounds = null!;
    [Inject] private readonly SignalBus _signals = null!;

    private InteractionArea _area = null!;
    private int _said;

    public INpcModel? NpcModel { get; set; }

    /// <summary>Nobody has spoken to him yet, and he has something to say.</summary>
    public bool HasNews => _said == 0 && NpcModel is NpcModel { Lines: > 0 };

    public static string TemplateOf(string name) => $"{Folder}{name}/{name}";

    /// <summary>A figure that does not only stand there.</summary>
    public static void AddFigure(SceneObject npc, string look)
    {
        UnitFigure.AddTo(npc, look, States);
        npc.Add(new Body(new() { HalfSize = new(.65f, .45f), IsCircle = false, Owner = npc }));
        npc.Add(new RandomAnimationService { AnimationTriggers = ["IsLooking", "IsChuckling"], TickValue = 5 });
    }

    /// <summary>The next thing that he has to say.</summary>
    public void Say()
    {
        if (NpcModel is not NpcModel { Lines: > 0 } npc) return;
        _said = _said % npc.Lines + 1;
        (_area.Subject, _area.Icon, _area.Text) = (npc.Id, Bubble, $"{npc.Id}.{_said}");
        _area.TellAnew();
        _sounds.PlayEvent(Voice, SceneObject);
        SceneObject.Get<UnitFigure>().Animator.SetTrigger(_said == 1 ? Greeting : "IsChuckling");
        _signals.Fire(new SpeakToNpcSignal());
    }

    protected override void OnCreated()
    {
        _area = SceneObject.GetBelow<InteractionArea>();
        _area.Entered += () => (_area.Subject, _area.Icon, _area.Text) = (null, null, null);   // he waits until he is spoken to
        _area.Used += () => { if (NpcModel is { } npc) _actions.InvokeNpcAction(npc); };
    }

    [Template(Folder + "{0}/{0}", Rows = nameof(Looks))]
    private static void Build(SceneObject npc, string look)
    {
        AddFigure(npc, TemplateOf(look));
        var reach = npc.AddChild("Reach");
        reach.AddInteraction(reach: 1.4f, new() { Verb = "ui.label.talk", Above = new(0, 1.6f) }, owner: npc);
        npc.Add<Npc>();
    }
}
