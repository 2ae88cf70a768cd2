using Brevane.Engine.Drawing;

namespace Brevane.Engine.Scenes;

/// <summary>Keeps all that is drawn on and below its object together, so that no other figure gets in between.</summary>
public sealed class SortingGroup : Renderer
{
    private readonly List<Renderer> _members = [];

    internal void Add(Renderer member) => _members.Add(member);

    internal void Remove(Renderer member) => _members.Remove(member);

    protected override void Draw(QuadList quads)
    {
        Sort();
        foreach (var member in _members) member.DrawOn(quads);
    }

    protected override void DrawUnder(QuadList quads)
    {
        foreach (var member in _members) member.DrawUnderOn(quads);
    }

    private protected override SortingGroup? GroupAbove() => SceneObject.Parent?.FindAbove<SortingGroup>();

    // They hardly ever change places, and equals must keep theirs.
    private void Sort()
    {
        for (var i = 1; i < _members.Count; i++)
            for (var j = i; j > 0 && IsBelow(_members[j], _members[j - 1]); j--)
                (_members[j], _members[j - 1]) = (_members[j - 1], _members[j]);
    }

    private static bool IsBelow(Renderer one, Renderer other) =>
        one.Layer != other.Layer ? one.Layer < other.Layer : one.Order < other.Order;
}
