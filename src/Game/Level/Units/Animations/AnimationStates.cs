namespace Brevane.Tarnwick.Animations;

internal static class AnimationStates
{
    /// <summary>Asks for a state, unless the unit shows it already.</summary>
    public static void Show(this Entity unit, string state)
    {
        if (unit.Read<AnimationState>().Value != state) unit.ShowAnew(state);
    }

    /// <summary>Asks for a state, and lets it begin anew if need be.</summary>
    public static void ShowAnew(this Entity unit, string state)
    {
        unit.Write<AnimationState>().Value = state;
        unit.Add<AnimationStateChangedTag>();
    }
}
