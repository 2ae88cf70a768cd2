using Brevane.Tarnwick.Data.Content;
using Brevane.Toolkit.Json;

namespace Brevane.Tarnwick.Content;

/// <summary>Reads all tables before a scene asks for them.</summary>
internal sealed class TablesAhead(IGameEntitiesProvider builtIn, IResourceJsonHelper texts, TableCache cache)
{
    public void Read()
    {
        var tables = new TableReader(texts, cache, new LaterScene());
        _ = new HubGameEntities(builtIn, tables);
        _ = new LevelGameEntities(builtIn, tables);
    }

    /// <summary>Leaves a broken table to the scene that needs it: it reads it again, and tells the player.</summary>
    private sealed class LaterScene : IExceptionHandler
    {
        public void Handle(Exception exception, bool suppress = false, bool fatal = false)
        {
        }
    }
}
