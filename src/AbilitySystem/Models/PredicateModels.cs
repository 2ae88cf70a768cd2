namespace Brevane.Tarnwick.Abilities;

/// <summary>A condition for using an ability or an item.</summary>
public interface IUsingPredicateModel
{
    /// <summary>Whether it holds until somebody says otherwise.</summary>
    bool DefaultValue { get; }
}

public sealed record ZeroCooldownPredicateModel(bool DefaultValue = true) : IUsingPredicateModel;

/// <summary>Holds always.</summary>
public sealed record InstancePredicateModel(bool DefaultValue = true) : IUsingPredicateModel;

public sealed record UnitIsAbleToMovePredicateModel(bool DefaultValue = true) : IUsingPredicateModel;

/// <summary>Holds once the unit has moved so far since the last use.</summary>
public sealed record UnitMovedByDistancePredicateModel(float MoveDistancePerUse, bool DefaultValue = true) : IUsingPredicateModel;

public sealed record NotFullHpPredicateModel(bool DefaultValue = false) : IUsingPredicateModel;

public sealed record PlayerMovedPredicateModel(bool DefaultValue = false) : IUsingPredicateModel;

public sealed record PlayerNotStunnedPredicateModel(bool DefaultValue = true) : IUsingPredicateModel;

public sealed record SafeModePredicateModel(bool DefaultValue = true) : IUsingPredicateModel;
