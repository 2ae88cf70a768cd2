using Brevane.Engine.Drawing;

namespace Brevane.Tarnwick.Ui;

/// <summary>The light around what comes out of a chest tells how good it is.</summary>
internal static class RewardLight
{
    /// <summary>Of money, and of each quality: the rim of its frame.</summary>
    private static readonly Colour[] Lights =
        [.. new[] { "#FFE27A", "#C9D3E6", "#6FD05A", "#4FB0FF", "#C774FF", "#FFC23F" }.Select(Colour.Parse)];

    public static Colour Of(int rank) => Lights[Math.Min(rank, Lights.Length - 1)];
}
