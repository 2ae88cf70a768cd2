/*
 * Presents the defeat popup when the main player gains DeadTag. Without a presenter the death
 * passes silently here.
 */
using Brevane.Tarnwick.Runs;

namespace Brevane.Tarnwick.Deaths;

internal sealed class PlayerDeathSystem(IDefeatPopupPresenter? defeatPopupPresenter = null) : EntitySystem
{
    private readonly Query _fallen = Query.All<MainPlayerTag>().Added<DeadTag>().None<DisposeTag>();

    protected override void Update()
    {
        foreach (var _ in _fallen) defeatPopupPresenter?.Present();
    }
}
