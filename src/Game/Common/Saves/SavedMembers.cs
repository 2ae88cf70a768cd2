using System.Reflection;
using Newtonsoft.Json.Serialization;

namespace Brevane.Tarnwick.Saves;

/// <summary>Reads the members of records by calling them. As code is not made while the game runs, the usual way takes five times as long.</summary>
internal sealed class SavedMembers : DefaultContractResolver
{
    public static readonly SavedMembers Shared = new();   // it learns each class once

    protected override IValueProvider CreateMemberValueProvider(MemberInfo member)
    {
        var usual = base.CreateMemberValueProvider(member);
        return member is PropertyInfo { GetMethod: not null, DeclaringType: { IsClass: true } owner } property
            ? (IValueProvider)Activator.CreateInstance(typeof(Called<,>).MakeGenericType(owner, property.PropertyType), property, usual)!
            : usual;
    }

    private sealed class Called<TOwner, TValue>(PropertyInfo property, IValueProvider usual) : IValueProvider
        where TOwner : class
    {
        private readonly Func<TOwner, TValue> _get = property.GetMethod!.CreateDelegate<Func<TOwner, TValue>>();

        public object? GetValue(object target) => _get((TOwner)target);

        public void SetValue(object target, object? value) => usual.SetValue(target, value);
    }
}
