namespace Brevane.Tarnwick.Characters;

/// <summary>A component that has something to do when its unit dies.</summary>
internal interface IDieHandler
{
    void OnDie();
}
