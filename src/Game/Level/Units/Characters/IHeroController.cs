using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Abilities;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Characters;

/// <summary>The hero, as the other features of a level see it.</summary>
internal interface IHeroController : ICastEntity, IDestroyable
{
    /// <summary>As "player.crossbowman".</summary>
    string DbId { get; }

    IHeroServiceModel HeroServiceModel { get; }

    /// <summary>Where it stands.</summary>
    Vector2 Position { get; }

    /// <summary>The middle of its body, which enemies aim at.</summary>
    Vector2 CharacterCenter { get; }

    /// <summary>Where it looks, of unit length.</summary>
    Vector2 Forward { get; }

    /// <summary>Follows the entity's health.</summary>
    IUnitHealth Health { get; }

    int CurrentRoomInstanceId { get; set; }

    /// <summary>An enemy is near enough to be shot.</summary>
    Rx<bool> IsAttackRadius { get; }

    /// <summary>Where the dash ends that was begun last.</summary>
    Vector2 EndShiftPosition { get; set; }

    /// <summary>Whether the hero can stand there.</summary>
    bool IsWalkableEndShiftPosition { get; set; }
}
