using Brevane.Tarnwick.Data;

namespace Brevane.Tarnwick.Inventory;

internal static class Qualities
{
    public static QualityType Of(int rank) => (QualityType)Math.Clamp(rank, (int)QualityType.Ordinary, (int)QualityType.Legendary);
}
