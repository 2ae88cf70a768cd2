using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Abilities;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.EnemyBehavior;
using Brevane.Tarnwick.Effects.Visuals;
using Brevane.Tarnwick.Enemies.Bosses;
using Brevane.Tarnwick.Enemies.Minds;
using Brevane.Tarnwick.HealthBars;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Enemies;

/// <summary>An enemy in a room.</summary>
internal sealed class Enemy(EnemyKind kind) : SceneComponent, IEnemy, IDieHandler
{
    /// <summary>Over the largest ones they would leave the screen.</summary>
    private const float HighestNumbers = 1.4f;

    [Inject] private readonly ICharactersContainer _characters = null!;
    [Inject] private readonly SignalBus _signals = null!;
    [Inject] private readonly IEntityEffectManagerFactory _effectManagers = null!;

    private readonly Vector2[] _muzzles = new Vector2[kind.Muzzles.Length];
    private EnemyOrder _order = null!;
    private UnitFigure _figure = null!;

    public int Id => SceneObject.InstanceId;

    public string EnemyId => EnemyModel.Id;

    public IEnemyTestBalanceModel EnemyModel => _order.Balance;

    public IEnemyVisualModel EnemyVisualModel => _order.Look;

    public bool IsBoss => EnemyVisualModel.EnemyType == EnemyType.Boss;

    /// <summary>The hero can walk through it: it is none of the large ones.</summary>
    public bool IsTriggered => !kind.IsSolid && EnemyVisualModel.EnemyType is not (EnemyType.Boss or EnemyType.MiniBoss);

    /// <summary>Where in the world its shots leave now.</summary>
    public ReadOnlySpan<Vector2> StartAttackPositions
    {
        get
        {
            var side = new Vector2(_figure.Mirrored ? -1 : 1, 1);
            for (var index = 0; index < _muzzles.Length; index++) _muzzles[index] = Position + kind.Muzzles[index] * side;
            return _muzzles;
        }
    }

    public IEnemyServiceModel? EnemyServiceModel => _order.Service;

    public int RoomInstanceId => _order.RoomInstanceId;

    public Entity Entity => SceneObject.Entity;

    public BattleTeam BattleTeam => BattleTeam.Mobs;

    public IEntityVfxManager EntityVfxManager => SceneObject.Get<EntityVfxController>();

    public IEntityEffectManager EntityEffectManager => field ??= _effectManagers.Create(this);

    public Vector2 Position => SceneObject.Position;

    public Vector2 Center => Position + new Vector2(0, _figure.Height + .3f);

    /// <summary>Where in the world its trunk is seen.</summary>
    public Rect Trunk => _figure.Trunk;

    public int Strength { get; set; }

    public int FinalLvl { get; set; }

    public string WaveConf { get; set; } = "";

    public float BaseDamage => EnemyModel.BaseDamage;

    public AttackStatus AttackStatus { get; set; }

    public IBehaviorStateModel? CurrentState { get; set; }

    public IBehaviorStateModel? NextState { get; set; }

    public double PostAttackEnd { get; set; }

    public IReadOnlyList<IRewardModelLootInfo> CarriedLoot { get; set; } = [];

    public float AttackPrepareAnimClipLength => _figure.Animator.TimeOf("Attack", EnemyAttackEventHandler.PrepareEnd);

    [Template("Prefabs/Enemies/{0}/{0}", Rows = nameof(Kinds))]
    private static void Build(SceneObject enemy, EnemyKind kind)
    {
        UnitFigure.AddTo(enemy, $"Prefabs/Enemies/{kind.Prefab}/{kind.Prefab}", EnemyClips.StatesWith(kind.Clip), kind.IsReaching).Height = kind.Height;
        enemy.Add(new CharacterColliderService());
        enemy.Add(new CharacterBattleSettingsHolder());
        enemy.AddChild(EntityVfxController.Container).Add(new EffectIconContainer());
        enemy.Add(new EntityVfxController());
        enemy.Add(new HealthBarFillController());
        enemy.Add(new EnemyDieVfxPresenter());
        enemy.Add(new EnemyVfxPresenter());
        enemy.Add(new EnemyVoice());
        enemy.Add(new EnemyDeathLootService());
        enemy.Add(new Enemy(kind));
        enemy.Add(new EnemyToEntityConverter { Archetype = "archetype.enemy." + kind.Archetype });
        enemy.Add(new EnemyAttackEventHandler());
        enemy.Add(new EnemyAIFSMController());
        enemy.Add(new ParametersPresenter { IsEnabled = false });
        if (kind.Clip.Strikes()) enemy.Add(new Pounce());
        if (kind.Clip.Dashes()) enemy.Add(new RushTrail());
        if (kind.Companion is not null) KnightGirl.AddTo(enemy);
    }

    public void Flash(float seconds)
    {
        SceneObject.Get<CharacterFlashController>().Flash(seconds);
        if (!Entity.Has<DashAttackParameters>()) SceneObject.Get<EnemyVoice>().Warn();   // the mark above those who dash is heard already
    }

    public void OnDie()
    {
        _signals.Fire(new EnemyDieSignal(Id, EnemyModel, EnemyVisualModel));
        _characters.RemoveEnemy(this, RoomInstanceId);
    }

    protected override void OnCreated()
    {
        _figure = SceneObject.Get<UnitFigure>();
        var effects = EntityVfxManager.RootVfxContainer;
        effects.LocalScale = new(_figure.Size);
        effects.Get<EffectIconContainer>().IsEnabled = !IsBoss;   // it has its bar and its effects in a panel on the screen
        SceneObject.Get<CharacterBattleSettingsHolder>().NumberHeight = MathF.Min(_figure.Top, HighestNumbers);
        var bar = SceneObject.Get<HealthBarFillController>();
        bar.Height = _figure.Top + .1f;
        bar.IsEnabled = !IsBoss;
        if (_figure.Size > HeavySteps.LeastSize && _figure.Height == 0) SceneObject.Add(new HeavySteps());
        var outline = SceneObject.Get<CharacterColliderService>();
        outline.Cover(_figure);
        SceneObject.Add(new Body(new() { HalfSize = new(outline.Girth), IsTrigger = true, Owner = SceneObject }));
        if (!IsTriggered) SceneObject.Add(new HeroEnemyCollisionHandler());
        if (IsBoss)
        {
            SceneObject.Add(new BossEntrance());
            SceneObject.Add(new BossPresence());
        }
        else SceneObject.Add(new Arrival());
    }

    private static IReadOnlyDictionary<string, EnemyKind> Kinds { get; } = EnemyKinds.All.ToDictionary(kind => kind.Prefab);

    [Inject]
    private void Construct(EnemyOrder order) => _order = order;
}
