using Brevane.Toolkit;

namespace Brevane.Tarnwick.Tests.Toolkit;

public class CollectionTests
{
    private enum Side { None = 0, Left = 1, Right = 2, Lost = -1 }

    private interface IItem;

    private interface IArmor : IItem;

    [Fact]
    public void Shuffling_keeps_all_items_and_can_be_repeated()
    {
        int[] numbers = [.. Enumerable.Range(0, 50)];
        Assert.Equal(numbers, numbers.Shuffle(new Random(3)).Order());
        Assert.Equal(numbers.Shuffle(new Random(3)), numbers.Shuffle(new Random(3)));
        Assert.NotEqual(numbers, numbers.Shuffle(new Random(3)));

        int[] moved = [.. numbers];
        moved.ShuffleSystemRnd(new Random(3));
        Assert.Equal(numbers, moved.Order());
        Assert.DoesNotContain(moved.Zip(numbers), pair => pair.First == pair.Second);
    }

    [Fact]
    public void Numbers_become_members_where_there_is_one()
    {
        Assert.Equal((Side.Right, Side.Left), (2.ToEnum(Side.Left), 7.ToEnum(Side.Left)));
        Assert.False(7.TryToEnum<Side>().IsFound);
        Assert.Equal([Side.None, Side.Right, Side.Lost], EnumExtensions.GetValues(Side.Left));
        Assert.Equal(3, EnumExtensions.EnumLength(Side.Left, Side.Left, (Side)9));
    }

    [Fact]
    public void An_item_knows_its_narrowest_kind()
    {
        Assert.Equal(typeof(IArmor), typeof(IItem).GetLastInheritedInterfaceFor(new Helmet()));
        Assert.Throws<ArgumentException>(() => typeof(IItem).GetLastInheritedInterfaceFor(this));
    }

    [Fact]
    public void A_parent_ends_with_its_last_child()
    {
        var parent = new ParentCompositeDisposable();
        var ended = 0;
        ChildDisposable[] children = [.. Enumerable.Range(0, 2).Select(_ => new ChildDisposable(parent, R3.Disposable.Create(() => ended++)))];
        foreach (var child in children) parent.Add(child);
        children[0].Dispose();
        Assert.Equal((1, 1, false), (ended, parent.Count, parent.IsDisposed));
        children[1].Dispose();
        children[1].Dispose();
        parent.Add(new ChildDisposable(parent, R3.Disposable.Empty));
        Assert.Equal((2, 0, true), (ended, parent.Count, parent.IsDisposed));
    }

    [Theory]
    [InlineData("0 1 2", "02", "0 2|1")]
    [InlineData("2 0 1", "01 12", "2 1 0")]
    [InlineData("0 1", "11", "0|1")]
    public void A_graph_falls_into_what_hangs_together(string verts, string edges, string components)
    {
        var graph = new Graph<string>(3);
        foreach (var number in verts.Split(' ')) graph.AddVert(number, int.Parse(number));
        foreach (var edge in edges.Split(' ')) graph.AddEdge(edge[0] - '0', edge[1] - '0');
        Assert.Equal(components, string.Join("|", graph.FindConnectivityComponents().Select(found => string.Join(" ", found))));
        Assert.StartsWith("Вершина 5 не добавлена", Assert.Throws<ArgumentException>(() => graph.AddEdge(0, 5)).Message);
    }

    private sealed class Helmet : IArmor;
}
