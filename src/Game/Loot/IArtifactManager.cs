namespace Brevane.Tarnwick.Loot;

/// <summary>The artifacts that the hero wears in this run.</summary>
public interface IArtifactManager
{
    void RemoveEquipment(string artifactId);
}
