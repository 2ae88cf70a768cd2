using Brevane.Engine.Animation;
using Brevane.Engine.Physics;
using Brevane.Tarnwick.Contacts;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.HealthBars;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.LootBoxes;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Props;
using Brevane.Tarnwick.Quests;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Sounds;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Rooms;

/// <summary>The way out of a floor. It lights up once every battle is won and all that the quest wants here is done.</summary>
internal sealed class ExitGate : SceneComponent
{
    private const string LightSound = "ClearLevel", UseSound = "ExitGateUse", Flare = "Vfx/Effects/Appearance";
    private const float SecondsIntoLight = .45f, FlareSize = 1.3f;

    private static readonly Vector2 Middle = new(.5f, .7f);

    /// <summary>The share of that time after which the flare hides the hero.</summary>
    private const float Brightest = .7f;

    /// <summary>For so long one has to walk against it while a chest beside it is still shut, since who only passes by wants that one first.</summary>
    private const float SecondsToInsist = .4f;

    /// <summary>And so much longer if one did so as it lit up: a chest has come just then, behind one's back. Letting go ends that.</summary>
    private const float SecondsToNotice = 1;

    /// <summary>Seconds that the fall of a boss is to be seen and heard alone.</summary>
    private const double FallOfBoss = 1.8;

    [Inject] private readonly ILevelProgressProvider _progress = null!;
    [Inject] private readonly ILevelContainer _level = null!;
    [Inject] private readonly SignalBus _signals = null!;
    [Inject] private readonly ISoundEffectPlayer _sounds = null!;
    [Inject] private readonly Tweens _tweens = null!;
    [Inject] private readonly ISpawnVfxService _vfx = null!;
    [Inject] private readonly IFloorSpawnContainer _floor = null!;
    [Inject] private readonly IMoveJoystickComponent _walk = null!;
    [Inject] private readonly StoryEnd _story = null!;

    private bool _mayBeDone;
    private float _pushed;
    private List<LevelLootBox> _chests = [];
    private double _lightsAt = double.PositiveInfinity;
    private Renderer[] _guest = [];   // what is seen of the hero who has walked in

    public required SceneObject Light { get; init; }

    /// <summary>Until what follows the last battle has been seen.</summary>
    private double SecondsToLight => _story.IsHere ? StoryEnd.Seconds : _floor.IsBossLevel ? FallOfBoss : 0;

    private static Dictionary<string, string> Looks => LevelEnvironment.All.Select(PathOf).ToDictionary(path => path);

    public static string PathOf(string environment) => $"Assets/AddressedResources/Prefabs/Environment/{environment}/ExitGate.prefab";

    protected override void OnCreated()
    {
        SceneObject.GetBelow<Body>().Touched += Touch;
        _signals.SubscribeRx<StartLevelSignal>(Check).AddTo(this);
        _signals.SubscribeRx<TakeQuestItemSignal>(_ => Check()).AddTo(this);
        _signals.SubscribeRx<InteractQuestObjectSignal>(_ => Check()).AddTo(this);
    }

    /// <summary>On the next floor he is seen again.</summary>
    protected override void OnDestroyed() => Show(true);

    protected override void Update()
    {
        if (_mayBeDone && _progress.IsLevelCleared.CurrentValue) Finish();
        if (Time.Elapsed >= _lightsAt) LightUp();
    }

    [Template("{0}", Rows = nameof(Looks))]
    private static void Build(SceneObject gate, string path)
    {
        gate.Add(new SpriteRenderer { Picture = path, Layer = Layers.Units });
        var light = gate.AddChild("Light");
        light.Add(new SpriteRenderer { Picture = path + "#lit", Layer = Layers.Units, Order = 1 });
        light.AddChild("Glow", Middle).Add(new LampLight("fx/glow-portal"));
        light.AddChild("Sparks", new(.5f, 0)).Add(new ParticleRenderer { EffectName = "portal.idle", Layer = Layers.Units, Order = 2 });
        light.IsActive = false;
        gate.AddChild("Foot", new(.5f, 0)).Add(new Body(new() { HalfSize = new(1.3f, .4f), IsCircle = false, Listens = true }));
        gate.Add<SuitedPicture>();
        gate.Add(new PositionRendererSorter { RunOnlyOnce = true });
        gate.Add(new ExitGate { Light = light });
    }

    /// <summary>Looks again in the next frame, when all have heard of what happened.</summary>
    private void Check() => _mayBeDone = !Light.IsActive;

    private void Finish()
    {
        _mayBeDone = false;
        var isDone = _level.InteractiveObjectsContainer.FindAllBelow<IQuestInteractiveObjectState>().All(thing => thing.IsUsed);
        if (isDone) _lightsAt = Time.Elapsed + SecondsToLight;
    }

    private void LightUp()
    {
        _lightsAt = double.PositiveInfinity;
        Light.IsActive = true;
        _progress.GateLit();
        _chests = SceneObject.Parent!.FindAllBelow<LevelLootBox>();
        _pushed = -SecondsToNotice;
        _sounds.PlayEvent(LightSound);
    }

    private void Touch(Contact contact)
    {
        if (_guest.Length > 0 || !Light.IsActive || !contact.IsOfHero()) return;
        var (hero, up) = ((SceneObject)contact.Other.Owner!, MathF.Max(0, _walk.Direction.Y));
        var goesOn = contact.Phase == ContactPhase.Stay && (up > 0 || _pushed > 0);
        _pushed = goesOn ? _pushed + up * up * Time.Delta : 0;   // who walks on along it at a slant takes twice as long
        if (contact.Phase != ContactPhase.Exit && IsSoughtBy(hero)) TakeIn(hero);
    }

    /// <summary>Whoever only stands there as it lights up may look on.</summary>
    private bool IsSoughtBy(SceneObject hero) =>
        _chests.TrueForAll(static chest => chest.IsOpen) ? Vector2.Dot(_walk.Direction, SceneObject.Position + Middle - hero.Position) > 0 : _pushed > SecondsToInsist;

    /// <summary>The hero is gone in a flare of the light. Only then does anything else happen.</summary>
    private void TakeIn(SceneObject hero)
    {
        _sounds.PlayEvent(UseSound);
        var place = hero.Position;
        _guest = [hero.Get<HeroFigure>(), hero.Get<HealthBarFillController>(), hero.FindChild("Shadow")!.Get<SpriteRenderer>()];
        _vfx.ShowBurst(Flare, place, scale: FlareSize, isAboveAll: true);
        _tweens.Start(this, SecondsIntoLight, share =>
        {
            hero.Position = place;
            if (share > Brightest) Show(false);
        }, inGameTime: true).OnEnd(() => _signals.Fire(new ExitGateCollisionSignal()));
    }

    private void Show(bool isSeen)
    {
        foreach (var part in _guest) part.IsEnabled = isSeen;
    }
}
