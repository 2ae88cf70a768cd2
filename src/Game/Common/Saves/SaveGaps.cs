/*
 * Walks through a record by reflection after SaveReader has filled it and before its fields are
 * taken over. Fill looks after the members of one object and FillValue after the value of each,
 * and they call each other down through nested records, lists and maps.
 */
using System.Collections;
using System.Reflection;
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves;

/// <summary>Fills what a damaged text leaves open in a record, so that nobody has to reckon with lists or entries that are not there.</summary>
internal static class SaveGaps
{
    public static void Fill(object record)
    {
        var type = record.GetType();
        // Strings, numbers, structs and classes from elsewhere end the walk here.
        if (type.Namespace?.StartsWith("Brevane.Tarnwick") != true || !type.IsClass) return;
        var isOptIn = type.GetCustomAttribute<JsonObjectAttribute>()?.MemberSerialization == MemberSerialization.OptIn;
        // Made only when the first null turns up, to lend its starting value. A member that is
        // null in a new object stays null.
        object? whole = null;
        foreach (var member in type.GetProperties())
            if (isOptIn && !member.IsDefined(typeof(JsonPropertyAttribute)) || member.GetIndexParameters().Length > 0) continue;
            else if (member.GetValue(record) is { } value) FillValue(value);
            else if (member.CanWrite && type.GetConstructor([]) is not null)
                member.SetValue(record, member.GetValue(whole ??= Activator.CreateInstance(type)!));
    }

    private static void FillValue(object value)
    {
        // The keys are copied first, so that removing does not disturb the enumeration.
        if (value is IDictionary map)
            foreach (var key in map.Keys.Cast<object>().Where(key => map[key] is null).ToArray()) map.Remove(key);
        // Goes backwards, since each removal moves the later entries down by one.
        if (value is IList { IsFixedSize: false } list)
            for (var index = list.Count - 1; index >= 0; index--)
                if (list[index] is null) list.RemoveAt(index);
        if (value is IDictionary { Values: var values }) foreach (var entry in values) Fill(entry);
        else if (value is IList entries) foreach (var entry in entries) Fill(entry);
        else Fill(value);
    }
}
