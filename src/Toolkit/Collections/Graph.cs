namespace Brevane.Toolkit;

/// <summary>A point of a graph, known by its number.</summary>
public sealed class Vert<T>(T data, int number)
{
    public T Data => data;

    public int Number => number;

    public override int GetHashCode() => number;

    public override string ToString() => $"{number}";
}

/// <summary>Numbered points and the ties between them, which lead both ways.</summary>
/// <param name="vertCount">Numbers go from 0 to one less.</param>
public sealed class Graph<T>(int vertCount)
{
    private readonly OrderedDictionary<int, Vert<T>> _verts = [];
    private readonly List<int>[] _adjacency = [.. Enumerable.Range(0, vertCount).Select(_ => new List<int>())];

    public int VertCount => vertCount;

    public IReadOnlyDictionary<int, Vert<T>> Verts => _verts;

    public IReadOnlyList<IReadOnlyList<int>> Adjacency => _adjacency;

    /// <summary>A number that is taken stays with its first owner.</summary>
    public void AddVert(T data, int number) => _verts.TryAdd(number, new(data, number));

    public void AddEdge(int vert1Number, int vert2Number)
    {
        Check(vert1Number);
        Check(vert2Number);
        _adjacency[vert1Number].AddUnique(vert2Number);
        _adjacency[vert2Number].AddUnique(vert1Number);
    }

    /// <summary>The points that hang together, each group from its first one on.</summary>
    public List<List<Vert<T>>> FindConnectivityComponents()
    {
        var visited = new bool[vertCount];
        var components = new List<List<Vert<T>>>();
        foreach (var vert in _verts.Values)
        {
            if (visited[vert.Number]) continue;
            components.Add([]);
            DFS(vert, visited, components[^1]);
        }
        return components;
    }

    public void DFS(Vert<T> vert, bool[] visited, List<Vert<T>> currentComponent)
    {
        visited[vert.Number] = true;
        currentComponent.Add(vert);
        foreach (var neighbour in _adjacency[vert.Number])
            if (!visited[neighbour]) DFS(_verts[neighbour], visited, currentComponent);
    }

    private void Check(int number)
    {
        if (!_verts.ContainsKey(number)) throw new ArgumentException($"Вершина {number} не добавлена. Call AddVert for it before AddEdge.");
    }
}
