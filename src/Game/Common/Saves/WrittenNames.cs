using System.Collections.Concurrent;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Brevane.Tarnwick.Saves;

/// <summary>Tells the names of classes that a save notes. Each is put together once: otherwise that is half of the work of a save.</summary>
internal sealed class WrittenNames : ISerializationBinder
{
    private readonly ConcurrentDictionary<Type, string> _names = new();

    public void BindToName(Type serializedType, out string? assemblyName, out string? typeName) =>
        (assemblyName, typeName) = (null, _names.GetOrAdd(serializedType, NameOf));

    public Type BindToType(string? assemblyName, string typeName) => throw new JsonSerializationException("A save makes no classes by their names.");

    private static string NameOf(Type type)
    {
        var name = type.IsGenericType
            ? $"{type.GetGenericTypeDefinition().FullName}[{string.Join(',', type.GetGenericArguments().Select(argument => $"[{NameOf(argument)}]"))}]"
            : type.FullName;
        return $"{name}, {type.Assembly.GetName().Name}";
    }
}
