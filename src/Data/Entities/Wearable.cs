using Brevane.Toolkit.Entities;

namespace Brevane.Tarnwick.Data.Entities;

/// <summary>What a thing changes about whoever wears it, and how that is taken back.</summary>
public sealed record Wearable(SetupAction PutOn, SetupAction TakeOff)
{
    internal static Wearable Being<T>(T component) where T : struct, IComponent =>
        new(component.ToAddComponentAction(addOnlyIfExists: false), wearer => wearer.Remove<T>());

    internal static Wearable Having<T>(T element) where T : struct, IBufferElement =>
        new(element.ToAddBufferAction(addOnlyIfExists: false), wearer =>
        {
            var worn = wearer.Buffer<T>();
            worn.RemoveAt(worn.FindIndex(other => other.Equals(element)));
        });
}
