/*
 * Stores whether a condition holds and lets others watch it, without working it out here.
 * BindModel sets the starting state, and later ChangeState calls come from outside, for instance
 * from AbilityUsePredicatesService. The subclasses are mostly empty because their class itself is
 * the key in BaseInteractor and the means by which that service tells them apart.
 */
using System.Numerics;
using Brevane.Engine.Reactive;
using R3;

namespace Brevane.Tarnwick.Abilities;

/// <summary>Holds the state of one condition. Who knows whether it holds tells it.</summary>
public interface IUsingPredicateController
{
    ReadOnlyReactiveProperty<bool> IsTrue { get; }

    void BindModel(IUsingPredicateModel model);

    /// <param name="forceNotify">Tells it even if nothing has changed.</param>
    void ChangeState(bool state, bool forceNotify = false);
}

public abstract class BaseUsingPredicateController<TModel> : IUsingPredicateController where TModel : IUsingPredicateModel
{
    private readonly Rx<bool> _isTrue = new(false);

    public ReadOnlyReactiveProperty<bool> IsTrue => _isTrue;

    public TModel UsingPredicateModel { get; private set; } = default!;

    public void BindModel(IUsingPredicateModel model)
    {
        UsingPredicateModel = (TModel)model;
        // Until somebody reports otherwise, the model's default decides.
        ChangeState(model.DefaultValue);
    }

    public void ChangeState(bool state, bool forceNotify = false)
    {
        // OnNext notifies even if the value is the same, while setting Value stays silent then.
        if (forceNotify) _isTrue.OnNext(state);
        else _isTrue.Value = state;
    }
}

public sealed class CooldownCastPredicateController : BaseUsingPredicateController<ZeroCooldownPredicateModel>;

public sealed class InstancePredicateController : BaseUsingPredicateController<InstancePredicateModel>;

public sealed class UnitIsAbleToMovePredicateController : BaseUsingPredicateController<UnitIsAbleToMovePredicateModel>;

/// <summary>
/// With MoveDistancePerUse 3 and a last position of (1, 1), a unit at (4, 1) has moved far enough,
/// and (4, 1) becomes the new starting point. At (3, 1) it has not.
/// </summary>
public sealed class UnitMovedByDistancePredicateController : BaseUsingPredicateController<UnitMovedByDistancePredicateModel>
{
    /// <summary>Where the unit was when the distance began to count.</summary>
    public Vector2 LastUnitPosition { get; set; }
}

/// <summary>
/// AbilityUsePredicatesService passes this one over, so its state has to come from another caller
/// of ChangeState.
/// </summary>
public sealed class NotFullHpPredicateController : BaseUsingPredicateController<NotFullHpPredicateModel>;

public sealed class PlayerMovedPredicateController : BaseUsingPredicateController<PlayerMovedPredicateModel>;

public sealed class PlayerNotStunnedPredicateController : BaseUsingPredicateController<PlayerNotStunnedPredicateModel>;

public sealed class SafeModePredicateController : BaseUsingPredicateController<SafeModePredicateModel>;
