namespace Brevane.Toolkit;

/// <summary>What is found by its id: content by a text, characters of a level by a number.</summary>
public interface IIdHolder<out T>
{
    T Id { get; }
}
