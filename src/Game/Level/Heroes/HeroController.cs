using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Abilities;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Heroes;

/// <summary>The hero in a level.</summary>
internal sealed class HeroController : SceneComponent, IHeroController, IEntityController<IHeroBuildModel>
{
    [Inject] private readonly IEntityEffectManagerFactory _effectManagers = null!;

    private readonly UnitHealth _health = new();

    /// <summary>Shows whom the hero would shoot.</summary>
    public required TargetMark TargetMark { get; init; }

    public IHeroBuildModel BuildModel { get; private set; } = null!;

    public string DbId => BuildModel.DbModel.Id;

    public IHeroServiceModel HeroServiceModel => BuildModel.ServiceModel;

    public int Id => SceneObject.InstanceId;

    public Entity Entity => SceneObject.Entity;

    public BattleTeam BattleTeam => BattleTeam.Hero;

    public Vector2 Position => SceneObject.Position;

    public Vector2 Center => SceneObject.Position;

    public Vector2 CharacterCenter => SceneObject.Position + new Vector2(0, .3f);

    public Vector2 Forward => Figure.Forward;

    public HeroFigure Figure { get; private set; } = null!;

    public IEntityVfxManager EntityVfxManager { get; private set; } = null!;

    public IEntityEffectManager EntityEffectManager { get; private set; } = null!;

    public IUnitHealth Health => _health;

    public int CurrentRoomInstanceId { get; set; }

    public Rx<bool> IsAttackRadius { get; } = new(false);

    public Vector2 EndShiftPosition { get; set; }

    public bool IsWalkableEndShiftPosition { get; set; }

    public void Setup(IHeroBuildModel buildModel) => BuildModel = buildModel;

    protected override void OnCreated()
    {
        (Figure, EntityVfxManager) = (SceneObject.Get<HeroFigure>(), SceneObject.Get<EntityVfxController>());
        EntityEffectManager = _effectManagers.Create(this);
    }

    protected override void OnDestroyed()
    {
        _health.Dispose();
        IsAttackRadius.Dispose();
    }
}
