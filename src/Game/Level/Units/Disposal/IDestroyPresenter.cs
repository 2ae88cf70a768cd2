namespace Brevane.Tarnwick.Disposal;

/// <summary>Shows the end of its object, then destroys it.</summary>
internal interface IDestroyPresenter
{
    void ScheduleDestroy();
}
