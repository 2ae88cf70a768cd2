using System.Numerics;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Abilities;

/// <summary>What can meet others in the level, and on whose side it is.</summary>
public interface ICollisionEntity : IEntityController
{
    BattleTeam BattleTeam { get; }
}

/// <summary>What casts abilities, or is hit by them.</summary>
public interface ICastEntity : ICollisionEntity
{
    IEntityVfxManager EntityVfxManager { get; }

    IEntityEffectManager EntityEffectManager { get; }

    Vector2 Center { get; }
}
