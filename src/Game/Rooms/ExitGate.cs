using System.Numerics;
using Brevane.Engine.Audio;
using Brevane.Engine.Composition;
using Brevane.Engine.Physics;
using Brevane.Engine.Scenes;
using Brevane.Engine.Signals;
using Brevane.Tarnwick.Contacts;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Props;
using Brevane.Tarnwick.Quests;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Rooms;

/// <summary>The way out of a floor. It lights up once every battle is won and all that the quest wants here is done.</summary>
public sealed class ExitGate : SceneComponent
{
    private const string LightSound = "ClearLevel", UseSound = "ExitGateUse";

    [Inject] private readonly ILevelProgressProvider _progress = null!;
    [Inject] private readonly ILevelContainer _level = null!;
    [Inject] private readonly SignalBus _signals = null!;
    [Inject] private readonly ISoundPlayer _sounds = null!;

    private bool _mayBeDone, _isUsed;

    public required SceneObject Light { get; init; }

    private static Dictionary<string, string> Looks => LevelEnvironment.All.Select(PathOf).ToDictionary(path => path);

    public static string PathOf(string environment) => $"Assets/AddressedResources/Prefabs/Environment/{environment}/ExitGate.prefab";

    protected override void OnCreated()
    {
        SceneObject.GetBelow<Body>().Touched += Touch;
        _signals.SubscribeRx<StartLevelSignal>(Check).AddTo(this);
        _signals.SubscribeRx<TakeQuestItemSignal>(_ => Check()).AddTo(this);
        _signals.SubscribeRx<InteractQuestObjectSignal>(_ => Check()).AddTo(this);
    }

    protected override void Update()
    {
        if (!_mayBeDone || !_progress.IsLevelCleared.CurrentValue) return;
        _mayBeDone = false;
        if (_level.InteractiveObjectsContainer.FindAllBelow<IQuestInteractiveObjectState>().Any(thing => !thing.IsUsed)) return;
        Light.IsActive = true;
        _sounds.Play(LightSound);
    }

    [Template("{0}", Rows = nameof(Looks))]
    private static void Build(SceneObject gate, string path)
    {
        gate.Add(new SpriteRenderer { Picture = path, Layer = Layers.Units });
        var light = gate.AddChild("Light");
        light.Add(new SpriteRenderer { Picture = path + "#lit", Layer = Layers.Units, Order = 1 });
        light.AddChild("Glow", new(.5f, .7f)).Add(new LampLight("fx/glow-portal"));
        light.AddChild("Sparks", new(.5f, 0)).Add(new ParticleRenderer { EffectName = "portal.idle", Layer = Layers.Units, Order = 2 });
        light.IsActive = false;
        gate.AddChild("Foot", new(.5f, 0)).Add(new Body(new() { HalfSize = new(1.3f, .4f), IsCircle = false, Listens = true }));
        gate.Add(new PositionRendererSorter { RunOnlyOnce = true });
        gate.Add(new ExitGate { Light = light });
    }

    /// <summary>Looks again in the next frame, when all have heard of what happened.</summary>
    private void Check() => _mayBeDone = !Light.IsActive;

    private void Touch(Contact contact)
    {
        if (_isUsed || !Light.IsActive || contact.Phase == ContactPhase.Exit || !contact.IsOfHero()) return;
        _isUsed = true;   // or a second touch would end the next floor as well
        _sounds.Play(UseSound);
        _signals.Fire(new ExitGateCollisionSignal());
    }
}
