using System.Reflection;

namespace Brevane.Toolkit;

public static class ReflectionExtensions
{
    public static bool IsImplementInterface(this Type type, Type? interfaceType) =>
        interfaceType is { IsInterface: true } && type.GetInterfaces().Contains(interfaceType);

    public static bool IsImplementInterface<T>(this Type type) => type.IsImplementInterface(typeof(T));

    /// <summary>The first interface of the object that extends another one, as an armor that is an item.</summary>
    public static Type? GetLastInheritedInterfaceFor(this Type baseInterfaceType, object obj)
    {
        if (!baseInterfaceType.IsInterface)
            throw new ArgumentException($"Необходимо указать тип интерфейса. {baseInterfaceType.Name} is none: name an interface.");
        if (!obj.GetType().IsImplementInterface(baseInterfaceType))
            throw new ArgumentException($"Объект не реализует интерфейс {baseInterfaceType.Name}. {obj.GetType().Name} lacks it: add it, or ask for another.");
        return obj.GetType().GetInterfaces().FirstOrDefault(own => own.GetInterfaces().Any(other => other.Name == baseInterfaceType.Name));
    }

    public static IEnumerable<T> ConstantValues<T>(this Type type) =>
        from field in type.GetFields(BindingFlags.Public | BindingFlags.Static | BindingFlags.FlattenHierarchy)
        where field.IsLiteral && field.FieldType == typeof(T)
        select (T)field.GetRawConstantValue()!;
}
