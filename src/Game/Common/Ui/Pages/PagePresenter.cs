namespace Brevane.Tarnwick.Ui;

internal interface IPopupPresenter
{
    void Show();
}

/// <summary>Opens a page for those who know only what it is for. Each serves its interfaces without an installer.</summary>
internal abstract class PagePresenter<TPage>(Pages pages) : IPopupPresenter where TPage : Page
{
    public void Show() => pages.Open<TPage>();
}
