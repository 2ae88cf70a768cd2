using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Toolkit;
using Brevane.Toolkit.Json;
using Brevane.Toolkit.Resources;

namespace Brevane.Tarnwick.Tests;

/// <summary>Reads tables as the game does and keeps what is reported.</summary>
/// <param name="folder">By default the game's own content.</param>
internal sealed class ContentTables(string? folder = null) : IExceptionHandler
{
    public List<Exception> Faults { get; } = [];

    public ResourceJsonHelper Helper { get; } =
        new(new ResourceLoadService(folder ?? GameHost.ContentFolder), new JsonSerializerWrapper(), DataClasses.MakeBinder());

    public TableReader Reader => new(Helper, new TableCache(), this);

    public void Handle(Exception exception, bool suppress = false, bool fatal = false) => Faults.Add(exception);
}
