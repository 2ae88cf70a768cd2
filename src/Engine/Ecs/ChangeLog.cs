namespace Brevane.Engine.Ecs;

/// <summary>When one kind of change last happened to each entity. What happened before anybody asked counts as happening now.</summary>
internal sealed class ChangeLog(EntityManager entities)
{
    private long[] _moments = [.. Enumerable.Repeat(entities.Moment, entities.Slots)];

    public bool HasSince(long moment, int slot) => _moments[slot] > moment;

    public void Note(int slot)
    {
        if (slot >= _moments.Length) Array.Resize(ref _moments, entities.Slots);
        _moments[slot] = entities.Moment;
    }
}
