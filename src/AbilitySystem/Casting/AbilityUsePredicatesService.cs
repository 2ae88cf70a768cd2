using System.Numerics;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Toolkit;
using R3;

namespace Brevane.Tarnwick.Abilities;

public interface IAbilityUsePredicatesService
{
    /// <summary>
    /// Looks at those conditions of an ability that depend on its owner's state. Those that do not hold are looked at until they do.
    /// </summary>
    void RunPredicateControllers(IEntityHolder owner, IAbilityInteractor interactor);
}

/// <summary>Ten times a second is often enough: nothing here is watched in every frame.</summary>
public sealed class AbilityUsePredicatesService : IAbilityUsePredicatesService, IDisposable
{
    private readonly List<Pending> _pending = [];
    private readonly IDisposable _polling;

    public AbilityUsePredicatesService() => _polling = Observable.Interval(TimeSpan.FromSeconds(.1)).Subscribe(_ => Poll());

    public void RunPredicateControllers(IEntityHolder owner, IAbilityInteractor interactor)
    {
        if (!owner.Entity.Exists) return;
        foreach (var predicate in interactor.UsingPredicates.Values)
        {
            var pending = new Pending(owner, interactor, predicate);
            if (pending.Holds is not { } holds) continue;
            predicate.ChangeState(holds);
            if (!holds && !_pending.Contains(pending)) _pending.Add(pending);
        }
    }

    public void Dispose() => _polling.Dispose();

    private void Poll()
    {
        for (var index = _pending.Count - 1; index >= 0; index--)
        {
            var pending = _pending[index];
            if (pending.Holds == false) continue;
            _pending.RemoveAt(index);
            pending.Predicate.ChangeState(true);
        }
    }

    /// <summary>A condition that did not hold when it was asked for.</summary>
    private readonly record struct Pending(IEntityHolder Owner, IAbilityInteractor Interactor, IUsingPredicateController Predicate)
    {
        /// <summary>Null for conditions that others look after.</summary>
        public bool? Holds => Predicate switch
        {
            CooldownCastPredicateController => Interactor.AbilityModel.Cooldown <= 0 || Interactor.CurrentCooldown.Value == 0,
            UnitIsAbleToMovePredicateController =>
                Owner.Entity.Exists && !Owner.Entity.Has<MovementBlockTag>() && !Owner.Entity.Has<StopMovementDuringAttackTag>(),
            UnitMovedByDistancePredicateController moved => HasMoved(moved),
            _ => null,
        };

        private bool HasMoved(UnitMovedByDistancePredicateController predicate)
        {
            var place = Owner.Entity.Has<Position>() ? Owner.Entity.WorldPosition() : Vector2.Zero;
            var wanted = predicate.UsingPredicateModel.MoveDistancePerUse;
            if (place != Vector2.Zero && Vector2.Distance(place, predicate.LastUnitPosition) < wanted) return false;
            predicate.LastUnitPosition = place;
            return true;
        }
    }
}
