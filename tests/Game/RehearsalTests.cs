namespace Brevane.Tarnwick.Tests;

public class RehearsalTests
{
    /// <summary>Faults are silent in the game, and then only the hitches would tell that half of it is missing.</summary>
    [Fact]
    public void It_gets_through_hub_pages_and_fights_without_a_fault() => Rehearsal.Play();
}
