namespace Brevane.Tarnwick.Movement;

/// <summary>Changes of a unit's speed, each under a name of its own.</summary>
internal static class SpeedModifiers
{
    /// <summary>Lets a modifier act exactly while it should.</summary>
    /// <param name="boostPercentage">What it adds as a share; kept as it was when it began.</param>
    public static void Switch(this Buffer<MoveSpeedMultiplierModifier> modifiers, string id, bool isActive, float boostPercentage)
    {
        var index = IndexOf(modifiers, id);
        if (isActive && index < 0) modifiers.Add(new(id, boostPercentage));
        if (!isActive && index >= 0) modifiers.RemoveAt(index);
    }

    private static int IndexOf(Buffer<MoveSpeedMultiplierModifier> modifiers, string id)
    {
        for (var index = 0; index < modifiers.Count; index++)
            if (modifiers[index].Id == id) return index;
        return -1;
    }
}
