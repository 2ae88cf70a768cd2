namespace Brevane.Tarnwick.Depth;

/// <summary>Who stands lower on the screen stands in front.</summary>
internal static class DepthOrder
{
    public const float StepsPerUnit = 50;

    private const float Ground = 15000;

    /// <summary>What a height in the world adds to an order.</summary>
    public static int At(float y, float offset = 0) => (int)(-StepsPerUnit * y + Ground - offset);
}
