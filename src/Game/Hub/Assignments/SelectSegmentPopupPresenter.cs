using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Hub;

/// <summary>Lets the player choose a run that is not of the story.</summary>
internal interface ISelectSegmentPopupPresenter : IPopupPresenter;

internal sealed class SelectSegmentPopupPresenter(Pages pages) : PagePresenter<AssignmentsPage>(pages), ISelectSegmentPopupPresenter;
