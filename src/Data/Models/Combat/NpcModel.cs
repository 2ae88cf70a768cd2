namespace Brevane.Tarnwick.Data.Models;

public interface INpcModel : IIdHolder<string>
{
    string PrefabName { get; }
}

/// <summary>Someone who sells things.</summary>
public interface IShopNpcModel : INpcModel;

/// <param name="Lines">How many things there are to hear from him. Their texts are his id with ".1" and so on.</param>
public sealed record NpcModel(string Id, string PrefabName, int Lines = 0) : INpcModel;

public sealed record ShopNpcModel(string Id, string PrefabName) : IShopNpcModel;
