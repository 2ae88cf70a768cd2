using R3;

namespace Brevane.Toolkit;

/// <summary>Ends what is left of its children, and itself when the last of them has gone.</summary>
public sealed class ParentCompositeDisposable : IDisposable
{
    private readonly CompositeDisposable _children = [];

    public int Count => _children.Count;

    public bool IsDisposed { get; private set; }

    public void Add(ChildDisposable? childItem)
    {
        if (childItem is not null && !IsDisposed) _children.Add(childItem);
    }

    /// <summary>Ends the child, and tells whether it was here.</summary>
    public bool Remove(ChildDisposable? childItem)
    {
        if (IsDisposed) return false;
        var wasHeld = childItem is not null && _children.Remove(childItem);
        if (Count == 0) Dispose();
        return wasHeld;
    }

    public bool Contains(ChildDisposable? childItem) => childItem is not null && !IsDisposed && _children.Contains(childItem);

    public void Dispose()
    {
        if (IsDisposed) return;
        IsDisposed = true;
        _children.Dispose();
    }
}

/// <summary>Ends what it owns, and leaves its parent.</summary>
public sealed class ChildDisposable(ParentCompositeDisposable parentCompositeDisposable, IDisposable selfDisposable) : IDisposable
{
    public bool IsDisposed { get; private set; }

    public void Dispose()
    {
        if (IsDisposed) return;
        IsDisposed = true;
        selfDisposable.Dispose();
        parentCompositeDisposable.Remove(this);
    }
}
