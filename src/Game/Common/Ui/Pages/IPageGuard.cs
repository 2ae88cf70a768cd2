namespace Brevane.Tarnwick.Ui;

/// <summary>Says which pages have nothing to show for now. No button leads there.</summary>
internal interface IPageGuard
{
    bool IsShut(Type page);
}
