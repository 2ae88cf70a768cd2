namespace Brevane.Tarnwick.Data;

/// <summary>How rare an item is.</summary>
public enum QualityType { None, Ordinary, Uncommon, Rare, Epic, Legendary }
