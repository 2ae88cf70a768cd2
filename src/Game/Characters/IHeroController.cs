using System.Numerics;
using Brevane.Engine.Ecs;

namespace Brevane.Tarnwick.Characters;

/// <summary>The hero, as the other features of a level see it.</summary>
public interface IHeroController : IDestroyable
{
    int Id { get; }

    Entity Entity { get; }

    /// <summary>Where it stands.</summary>
    Vector2 Position { get; }

    /// <summary>The middle of its body, which enemies aim at.</summary>
    Vector2 CharacterCenter { get; }
}
