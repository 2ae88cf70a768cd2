namespace Brevane.Tarnwick.Ui;

/// <summary>Shows a small number as pips. One that is larger than their row shows none.</summary>
internal sealed class QuantityView : SceneComponent
{
    [Required] private readonly IReadOnlyList<SceneObject> _quantityArray = null!;

    public void SetQuantity(uint value)
    {
        DeactivateAll();
        for (var index = 0; index < value && value <= _quantityArray.Count; index++) _quantityArray[index].IsActive = true;
    }

    public void DeactivateAll()
    {
        foreach (var pip in _quantityArray) pip.IsActive = false;
    }
}
