using Brevane.Tarnwick.Abilities;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Enemies.Bosses;
using Brevane.Tarnwick.Enemies.Minds;
using Brevane.Tarnwick.Entities;
using Brevane.Tarnwick.Skills;

namespace Brevane.Tarnwick.Enemies;

/// <summary>Makes an enemy an entity, and wakes its mind.</summary>
internal sealed class EnemyToEntityConverter : SceneComponent, IEntityConverter
{
    private const float PathRecalculateCD = 3;

    [Inject] private readonly IEntitySetupManager _manager = null!;
    [Inject] private readonly ISetupActionsProvider _setups = null!;
    [Inject] private readonly ISetupActionsConverter _converter = null!;
    [Inject] private readonly ISkillCastSystem _skills = null!;
    [Inject] private readonly AbilityModelProvider _abilities = null!;
    [Inject] private readonly IAbilityInteractorFactory _interactors = null!;
    [Inject] private readonly IExceptionHandler _faults = null!;

    public required string Archetype { get; init; }

    /// <summary>An enemy that cannot be made whole leaves at once: nobody could beat it, and the doors would wait for ever.</summary>
    public void Convert(Entity entity)
    {
        try
        {
            Make(entity, SceneObject.Get<Enemy>());
        }
        catch (Exception fault)
        {
            entity.Add<EnemyTag>().Add<DisposeTag>();
            _faults.Handle(fault, suppress: true);
        }
    }

    private void Make(Entity entity, Enemy enemy)
    {
        var setup = _setups.TryGetSetupActions(enemy.EnemyId) ?? throw new KeyNotFoundException($"{enemy.EnemyId} has no set-up row.");
        _manager.Setup(entity, SceneObject, Archetype, [.. _converter.Convert(enemy.EnemyServiceModel?.Components ?? []), .. setup]);
        SetValues(entity, enemy);
        if (enemy.EnemyVisualModel.EnemyType is EnemyType.Boss or EnemyType.MiniBoss) entity.Add<BossTag>();
        if (enemy.IsBoss)
        {
            entity.Set(new StartMovementDelay(BossEntrance.Seconds)).Remove<CanReceiveDamage>();   // until it has landed
            entity.Add<AnimatedDeathTag>();   // all that its end brings comes once it lies
        }
        AttachParts(entity, enemy);
        foreach (var skill in enemy.EnemyServiceModel?.Skills ?? []) _skills.CastSkill(skill.Id, entity);
    }

    private static void SetValues(Entity entity, Enemy enemy)
    {
        entity.Set(new RoomInstanceId(enemy.RoomInstanceId))
            .Set(new SpawnPointContainer(enemy.Position)).Set(new NeedFindPathCooldown(PathRecalculateCD, 0))
            .Set(new Health(enemy.EnemyModel.Health)).Set(new CharacterLocalCenterOffset(new(0, .3f)));
        if (entity.Has<MoveSpeed>()) entity.Set(new MoveSpeed(enemy.EnemyModel.MoveSpeed)).Set(new MoveSpeedMultiplier(1, .2f, 2.5f));
        if (entity.Has<PathfinderHelper>()) entity.Set(new PathfinderHelper(-1));
        if (entity.Has<IdleStateCooldown>()) entity.Set(new IdleStateCooldown(1, 3));
    }

    /// <summary>Gives the entity what systems ask it for by its class.</summary>
    private void AttachParts(Entity entity, Enemy enemy)
    {
        var characteristics = new UnitCharacteristicManager();
        characteristics.ReInitializeBaseStats(enemy.EnemyModel.MapToStatDtos());
        entity.SetupResists(characteristics.AllResistStats());
        entity.Attach(characteristics);
        var animator = SceneObject.Get<UnitFigure>().Animator;
        entity.PaceAnnouncement(animator, enemy.AttackPrepareAnimClipLength);
        entity.Attach(animator);
        if (SceneObject.Find<KnightGirl>() is { } girl) entity.Attach(girl);
        if (entity.Has<CharacterPassiveAbilitiesIds>()) entity.Attach(MakeAbilities(entity.Read<CharacterPassiveAbilitiesIds>().AbilitiesIds));
        entity.Attach(enemy);   // its skills are as strong as it is
    }

    // Each enemy has abilities of its own, which rest for themselves.
    private CharacterPassiveAbilities MakeAbilities(IReadOnlyList<string> ids) =>
        new([.. ids.Select(ModelOf).OfType<AbilityModel>().Select(_interactors.Create)]);

    private AbilityModel? ModelOf(string abilityId)
    {
        var model = _abilities.AbilityModels.FirstOrDefault(model => model.Id == abilityId);
        if (model is null) _faults.Handle(new KeyNotFoundException($"Nobody knows the passive ability {abilityId}."), suppress: true);
        return model;
    }

    protected override void Update()
    {
        if (SceneObject.Entity is not { Exists: true } entity) return;
        var mind = SceneObject.Get<EnemyAIFSMController>();
        mind.InitFsm();
        if (mind.State == EnemyAIState.None && entity.Has<AttackSpeedMultiplier>())   // those with a mind rest between their attacks
            SceneObject.Get<UnitFigure>().Animator["AttackSpeedMultiplier"] = entity.Read<AttackSpeedMultiplier>().Value;
        Destroy();
    }
}
