namespace Brevane.Tarnwick.Characters;

/// <summary>A component that has something to do when its unit dies.</summary>
public interface IDieHandler
{
    void OnDie();
}
