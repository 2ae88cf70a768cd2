/*
 * Turns a circle or cone model into an area object in the scene, under its owner or under a shared
 * parent. The area notices nobody until Activate is called.
 */
using System.Numerics;
using Brevane.Engine.Scenes;

namespace Brevane.Tarnwick.Abilities;

public interface IEffectAreaControllerFactory
{
    /// <param name="owner">Takes the area along. Without one it stays where it is.</param>
    /// <param name="rotation">In degrees, against the clock.</param>
    IEffectAreaController Create(IAreaBasedTargetModel area, BattleTeam targetTeams, Vector2 position, float rotation, SceneObject? owner);
}

public sealed class EffectAreaControllerFactory(Scene scene) : IEffectAreaControllerFactory
{
    /// <summary>
    /// Made on the first call without an owner, and used again for later ones.
    /// </summary>
    private SceneObject? _world;

    public IEffectAreaController Create(
        IAreaBasedTargetModel area, BattleTeam targetTeams, Vector2 position, float rotation, SceneObject? owner)
    {
        // A circle is a sector of 360 degrees; a cone of 90 reaches 45 to either side. Other
        // shapes throw before any object is added.
        var (radius, degrees) = area switch
        {
            CircleTargetModel circle => (circle.Range, 360),
            ConeTargetModel cone => (cone.Radius, cone.Degrees),
            _ => throw new ArgumentException($"Невозможно создать зону эффекта для {area.GetType().Name}. Take a circle or a cone."),
        };
        var place = (owner ?? (_world ??= scene.Root.AddChild("EffectAreas"))).AddChild("EffectArea", position);
        place.LocalRotation = rotation;
        return place.Add(new EffectAreaController(radius, degrees, targetTeams));
    }
}
