using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Ui;

internal interface ICanvasBar
{
    void SetValue(float currentValue, float maxValue);
}

/// <summary>A bar that shows a part of a whole at once, without a trail.</summary>
internal sealed class CanvasBar : SceneComponent, ICanvasBar
{
    [Required] private readonly Bar _foregroundImage = null!;

    public void SetValue(float currentValue, float maxValue) =>
        _foregroundImage.Jump(maxValue > 0 ? Math.Clamp(currentValue / maxValue, 0, 1) : 0);
}
