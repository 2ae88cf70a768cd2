/*
 * Hands out the game's tables through narrow interfaces, with one provider for the hub and one for
 * the levels. Each provider builds a single entities object on first use and returns it from every
 * getter, so the tables are read once however they are asked for. Code that works in both scenes
 * can depend on the general, shop or loot interface alone.
 */
namespace Brevane.Tarnwick.Data.Content;

/// <summary>Gives the tables of whatever scene there is.</summary>
public interface IGeneralGameEntitiesProvider
{
    IGeneralGameEntities GetGeneralsGameEntities();
}

public interface IShopEntitiesProvider
{
    IShopGameEntities GetShopGameEntities();
}

public interface ILootModelsProvider
{
    ILootGameEntities GetLootGameModels();
}

public interface IHubEntitiesProvider : IGeneralGameEntitiesProvider, IShopEntitiesProvider, ILootModelsProvider
{
    IHubGameEntities GetHubGameEntities();
}

public interface ILevelGameEntitiesProvider : IGeneralGameEntitiesProvider, IShopEntitiesProvider, ILootModelsProvider
{
    ILevelGameEntities GetLevelGameEntities();
}

public sealed class HubEntitiesProvider(IGameEntitiesProvider builtIn, TableReader tables) : IHubEntitiesProvider
{
    /// <summary>
    /// Nothing is read until the first getter is called. If several threads come first together,
    /// each may build an object, but only one is kept and given to them all.
    /// </summary>
    private readonly Lazy<HubGameEntities> _entities = new(() => new(builtIn, tables), LazyThreadSafetyMode.PublicationOnly);   // after a fault it tries again

    public IHubGameEntities GetHubGameEntities() => _entities.Value;

    public IGeneralGameEntities GetGeneralsGameEntities() => _entities.Value;

    public IShopGameEntities GetShopGameEntities() => _entities.Value;

    public ILootGameEntities GetLootGameModels() => _entities.Value;
}

public sealed class LevelGameEntitiesProvider(IGameEntitiesProvider builtIn, TableReader tables) : ILevelGameEntitiesProvider
{
    /// <summary>
    /// Follows the same rule as in the hub, but with an object of its own: the general tables are
    /// read again for a level and not taken over from the hub.
    /// </summary>
    private readonly Lazy<LevelGameEntities> _entities = new(() => new(builtIn, tables), LazyThreadSafetyMode.PublicationOnly);   // after a fault it tries again

    public ILevelGameEntities GetLevelGameEntities() => _entities.Value;

    public IGeneralGameEntities GetGeneralsGameEntities() => _entities.Value;

    public IShopGameEntities GetShopGameEntities() => _entities.Value;

    public ILootGameEntities GetLootGameModels() => _entities.Value;
}
