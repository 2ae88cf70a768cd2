namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>Where the things of a floor are put, by their kind. With the floor, all below goes, except the hero.</summary>
internal interface ILevelContainer
{
    SceneObject EnvironmentContainer { get; }

    SceneObject CharactersContainer { get; }

    SceneObject InteractiveObjectsContainer { get; }

    SceneObject PropsObjectsContainer { get; }

    SceneObject TrapsObjectsContainer { get; }

    SceneObject AmmoObjectsContainer { get; }
}
