namespace Brevane.Tarnwick.Data;

/// <summary>How a run has ended.</summary>
public enum EndSegmentWay { None = 0, Win = 1, Death = 2, GiveUp = 3 }
