namespace Brevane.Tarnwick.Data.Models.Skills;

/// <summary>The folders of what effects look like.</summary>
public static class VfxConstants
{
    public const string VfxRoot = "Vfx", Enemies = "Vfx/Enemies", Effects = "Vfx/Effects";
}
