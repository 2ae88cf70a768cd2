using Brevane.Toolkit.Json;

namespace Brevane.Tarnwick.Experiments;

/// <summary>Knows which experiments run. There is no server that could say so, but a file: content/Json/Experiments.json.</summary>
internal sealed class RemoteConfigInitializer(IResourceJsonHelper files, IExceptionHandler exceptions)
{
    /// <returns>None if the file says nothing of it, or nothing that can be read.</returns>
    public AbTestModel? Find(string key)
    {
        var tests = files.TryLoadAndDeserialize<List<AbTestModel>>("Json/Experiments");
        if (tests.Exception is { } fault) exceptions.Handle(fault, suppress: true);
        return tests.Value?.Find(test => test is { TestGroups: not null } && test.AbTestKey == key);
    }
}
