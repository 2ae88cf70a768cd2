using Brevane.Tarnwick.Abilities;

namespace Brevane.Tarnwick.Hud;

/// <summary>Shows on a round button how long what it does still rests, and draws the eye to it once it is ready.</summary>
internal sealed class ProgressSourcePresenter(FightButton button)
{
    private int _shownTenths;

    /// <summary>Seconds as last shown.</summary>
    public float TimeLeft { get; private set; }

    /// <summary>To be called in every frame.</summary>
    public void Show(IAbilityInteractor? ability) => Show(ability?.CurrentCooldown.Value ?? 0, ability?.AbilityModel.Cooldown ?? 0);

    /// <param name="left">Seconds until it is ready.</param>
    /// <param name="whole">Seconds that it rests after each use.</param>
    public void Show(float left, float whole)
    {
        if (TimeLeft > 0 && left <= 0) button.Pulse();
        TimeLeft = MathF.Max(left, 0);
        var isResting = TimeLeft > 0 && whole > 0;
        button.Piece.Set("cool", isResting ? TimeLeft / whole : null);
        var tenths = isResting ? (int)MathF.Ceiling(TimeLeft * 10) : -1;   // or it would say 0.0 and refuse
        if (tenths == _shownTenths) return;
        _shownTenths = tenths;
        button.ShowTime(isResting ? tenths / 10f : null);
    }
}
