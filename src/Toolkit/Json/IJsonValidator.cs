namespace Brevane.Toolkit.Json;

/// <summary>Looks at the text of one kind of record before anything is filled from it.</summary>
public interface IJsonValidator : IIdHolder<string>
{
    bool IsRequired { get; }

    /// <summary>Throws what the parser says if the text is not one JSON object.</summary>
    TryResult TryValidate(string serializedSave);
}
