/*
 * Empties the floor's object containers, then the records of enemies, grids and floor plan that
 * went with them. The containers themselves stay, so the next floor can be built into them.
 */
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Runs;

internal interface ILevelDestroyService
{
    /// <summary>Clears the floor for the next one. Only the hero stays.</summary>
    void DestroyLevel();
}

internal sealed class LevelDestroyService(
    ILevelContainer level, ILevelGridsContainer grids, ICharactersContainer characters, FloorSpawnContainer floor) : ILevelDestroyService
{
    public void DestroyLevel()
    {
        foreach (var container in (ReadOnlySpan<SceneObject>)
        [
            level.EnvironmentContainer, level.CharactersContainer, level.InteractiveObjectsContainer,
            level.PropsObjectsContainer, level.TrapsObjectsContainer, level.AmmoObjectsContainer,
        ]) Clear(container);
        characters.ClearEnemies();
        grids.Clear();
        floor.Clear();
    }

    private static void Clear(SceneObject container)
    {
        // Tagging has to come before the children are destroyed, because the entities are reached
        // through the components still below the container. Inactive ones are searched too, and
        // entities that no longer exist are passed over.
        foreach (var component in container.FindAllBelow<SceneComponent>(inactive: true))
            if (component.SceneObject.Entity is { Exists: true } entity) entity.Add<DisposeTag>();
        foreach (var child in container.Children) child.Destroy();
    }
}
