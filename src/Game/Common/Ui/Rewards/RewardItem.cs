using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Inventory;

namespace Brevane.Tarnwick.Ui;

/// <summary>A line of a reward on the screen.</summary>
internal interface IRewardItem
{
    SceneObject SceneObject { get; }

    /// <summary>Names it for whoever points at it.</summary>
    /// <param name="title">The key of its name.</param>
    void SetTitle(string title);

    void FillItem(Sprite? icon, string amount);

    /// <summary>Chooses the frame. Money has none of its own.</summary>
    void SetQuality(QualityType quality);
}

internal sealed class RewardItem : SceneComponent, IRewardItem
{
    public const string Template = "Prefabs/UI/General/Popups/Reward/RewardItem";

    [Required] private readonly Picture _icon = null!;
    [Required] private readonly Label _amountText = null!;

    public void SetTitle(string title) => SceneObject.Get<Piece>().Named(title);

    public void FillItem(Sprite? icon, string amount)
    {
        _icon.Sprite = icon;
        _amountText.Write(amount);
    }

    public void SetQuality(QualityType quality) =>
        SceneObject.Get<Piece>().Set("quality", quality == QualityType.None ? "empty" : quality.Key);

    [Template(Template)]
    private static void Build(SceneObject item) => item.BuildAs("Pieces/reward").AddView<RewardItem>();
}
