namespace Brevane.Tarnwick.Data.Models.Items;

public interface IResourceModel
{
    ConsumableType ConsumableType { get; }
    int TargetRank { get; }
    float Quantity { get; }
}

/// <summary>
/// The parameters put Quantity before TargetRank, unlike the interface; a resource given without a
/// rank gets 1.
/// </summary>
public sealed record ResourceModel(ConsumableType ConsumableType, float Quantity, int TargetRank = 1) : IResourceModel;
