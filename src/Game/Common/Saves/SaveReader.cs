using System.Reflection;
using Brevane.Toolkit.Json;
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves;

/// <summary>A newer version of the game has written this save. Here it would lose whatever this version does not know.</summary>
internal sealed class NewerSaveException(Version version) : Exception($"The save was written by version {version} of the game.")
{
    public Version Version => version;
}

/// <summary>Fills the records of a scene from the text of a save: all of them, or none.</summary>
internal sealed class SaveReader(
    SaveFormat format, IReadOnlyList<IJsonValidator> validators, ApplicationInfo application, IExceptionHandler exceptions)
{
    private const BindingFlags AnyField = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    private readonly Dictionary<string, IJsonValidator> _validators = validators.ToDictionary(validator => validator.Id);

    /// <param name="isMended">What cannot be read is left out and reported, and the rest has to do.</param>
    public TryResult Fill(IReadOnlyList<ISave> saves, TryGetResult<string> stored, bool isMended)
    {
        var read = stored.IsFound ? format.Read(stored.Value) : new([]);
        if (read.Exception is { } damaged) return new(damaged);
        if (format.VersionOf(read.Value) is { } version && version > application.Version) return new(new NewerSaveException(version));
        if (!isMended && Validate(saves, read.Value) is { } invalid) return new(invalid);

        // New records first, so that a bad one at the end leaves no half of an old game behind.
        var filled = new List<ISave>();
        foreach (var save in saves)
        {
            filled.Add((ISave)Activator.CreateInstance(save.GetType())!);
            if (!read.Value.TryGetValue(save.Id, out var record)) continue;
            if (format.Fill(filled[^1], record, isMended ? Leave : null).Exception is not { } fault) continue;
            if (!isMended) return new(fault);
            Leave(fault);
        }
        foreach (var record in filled) SaveGaps.Fill(record);
        foreach (var (save, record) in saves.Zip(filled)) Take(save, record);
        return default;
    }

    private void Leave(Exception fault) =>
        exceptions.Handle(new InvalidDataException($"A part of the save is left out. {fault.Message}", fault), suppress: true);

    private static void Take(ISave save, ISave filled)
    {
        foreach (var field in save.GetType().GetFields(AnyField)) field.SetValue(save, field.GetValue(filled));
    }

    private Exception? Validate(IReadOnlyList<ISave> saves, Dictionary<string, string> records)
    {
        foreach (var (id, record) in records)
            if (record is null) return new JsonSerializationException($"The record '{id}' is empty.");
            else if (_validators.TryGetValue(id, out var validator))
            {
                if (Try(validator, record).Exception is { } fault) return fault;
            }
            else if (saves.All(save => save.Id != id)) Warn(id);
        return null;
    }

    private void Warn(string id) => exceptions.Handle(
        new KeyNotFoundException($"Не найден валидатор для сейва '{id}'. No ISave has this id, so the next save is written without the record."),
        suppress: true);

    private static TryResult Try(IJsonValidator validator, string record)
    {
        try
        {
            return validator.TryValidate(record);
        }
        catch (JsonException damaged)
        {
            return new(damaged);
        }
    }
}
