/*
 * Finds a loot table by its id among the loaded models. A miss goes to the exception handler and,
 * if that returns, gives null, for which LootService draws nothing.
 */
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Loot;

namespace Brevane.Tarnwick.Loot;

internal interface ILootProvider
{
    /// <summary>The loot table of that name. A missing one is reported.</summary>
    ILootModel? GetLoot(string id);
}

internal sealed class LootProvider(ILootModelsProvider models, IExceptionHandler exceptions) : ILootProvider
{
    public ILootModel? GetLoot(string id)
    {
        var loot = models.GetLootGameModels().LootEntities.FirstOrDefault(loot => loot.Id == id);
        if (loot is null) exceptions.Handle(new ArgumentNullException(null, $"Loot not found. Id: {id}"));
        return loot;
    }
}
