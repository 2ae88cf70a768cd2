using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Wallet;

internal static class Purses
{
    /// <summary>There is no shop yet to which the plus beside gold and crystals could lead.</summary>
    public static void HidePlus(this SceneObject screen)
    {
        foreach (var purse in (ReadOnlySpan<string>)["softMoney", "hardMoney"]) screen.FindChild(purse)!.Get<Piece>().Set("plus", null);
    }
}
