/*
 * Describes characters by id and prefab; a shopkeeper has the same data and differs only by its
 * interface.
 */
namespace Brevane.Tarnwick.Data.Models;

public interface INpcModel : IIdHolder<string>
{
    string PrefabName { get; }
}

/// <summary>Someone who sells things.</summary>
public interface IShopNpcModel : INpcModel;

public sealed record NpcModel(string Id, string PrefabName) : INpcModel;

public sealed record ShopNpcModel(string Id, string PrefabName) : IShopNpcModel;
