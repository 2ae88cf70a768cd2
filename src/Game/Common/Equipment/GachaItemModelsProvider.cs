using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Items;

namespace Brevane.Tarnwick.Inventory;

/// <summary>Finds the rows of equipment.</summary>
internal interface IGachaItemModelsProvider
{
    IEquipmentBalanceModel? GetModel(string id, int rank, int lvl = 1);

    /// <summary>Draws so many of a rank, at their first level. The same one may come again.</summary>
    IReadOnlyList<IEquipmentBalanceModel> GetModels(int quantity, int rank = 1);
}

internal sealed class GachaItemModelsProvider(IGeneralGameEntitiesProvider entities, Random chance, IExceptionHandler exceptions)
    : IGachaItemModelsProvider
{
    private const int FirstLevel = 1;

    // There are thousands of rows, and a full bag asks for hundreds.
    private readonly Lazy<Dictionary<(string Id, int Rank, int Lvl), IEquipmentBalanceModel>> _rows = new(() =>
    {
        var rows = new Dictionary<(string, int, int), IEquipmentBalanceModel>();
        foreach (var row in entities.GetGeneralsGameEntities().EquipmentBalanceModels) rows.TryAdd((row.Id, row.Rank, row.Lvl), row);
        return rows;
    });

    public IEquipmentBalanceModel? GetModel(string id, int rank, int lvl = FirstLevel) => _rows.Value.GetValueOrDefault((id, rank, lvl));

    public IReadOnlyList<IEquipmentBalanceModel> GetModels(int quantity, int rank = 1)
    {
        IEquipmentBalanceModel[] pool = [.. _rows.Value.Values.Where(row => row.Rank == rank && row.Lvl == FirstLevel)];
        if (pool.Length > 0) return chance.GetItems(pool, quantity);
        exceptions.Handle(new ArgumentNullException(null, $"Empty reward gacha item models rank:{rank}, lvl:{FirstLevel}"), suppress: true);
        return [];
    }
}
