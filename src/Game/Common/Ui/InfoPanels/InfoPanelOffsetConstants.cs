namespace Brevane.Tarnwick.Ui;

/// <summary>How far above a thing of the level its description stands.</summary>
internal static class InfoPanelOffsetConstants
{
    public static readonly Vector3 InfoPlateInfoOffset = new(0, 200, 0), ArtifactInfoOffset = new(0, 300, 0);
}
