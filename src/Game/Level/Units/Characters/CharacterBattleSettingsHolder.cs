namespace Brevane.Tarnwick.Characters;

/// <summary>Where a fight is to be seen on a unit.</summary>
internal sealed class CharacterBattleSettingsHolder : SceneComponent
{
    /// <summary>Of the numbers over its feet.</summary>
    public float NumberHeight { get; set; } = 1.15f;

    /// <summary>Where in the world the numbers of its hits and its healing appear.</summary>
    public Vector2 IngameDamageOrHealTextSpawnPosition => SceneObject.Position + new Vector2(0, NumberHeight);
}
