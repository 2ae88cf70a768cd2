namespace Brevane.Tarnwick.Data.Levels;

public enum TrapType { SpikesTrap, DeepTrap, DeepTrapUnWalkable }
