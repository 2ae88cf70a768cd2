namespace Brevane.Tarnwick.Data;

/// <summary>The element of a hit.</summary>
public enum DamageType { Default, Base, Fire, Frost, Electricity, Acid, Special, Heavy, Body }

/// <summary>What dealt a hit.</summary>
public enum DamageSource { None, Base, Traps, DotEffect, Comets }
