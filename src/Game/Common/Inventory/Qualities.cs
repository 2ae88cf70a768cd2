using Brevane.Tarnwick.Data;

namespace Brevane.Tarnwick.Inventory;

internal static class Qualities
{
    extension(QualityType quality)
    {
        /// <summary>Its name in keys of texts and colours, and in pictures.</summary>
        public string Key => quality.ToString().ToLowerInvariant();
    }

    public static QualityType Of(int rank) => (QualityType)Math.Clamp(rank, (int)QualityType.Ordinary, (int)QualityType.Legendary);
}
