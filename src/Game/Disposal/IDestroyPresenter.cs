namespace Brevane.Tarnwick.Disposal;

/// <summary>Shows the end of its object, then destroys it.</summary>
public interface IDestroyPresenter
{
    void ScheduleDestroy();
}
