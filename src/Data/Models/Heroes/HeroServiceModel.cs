namespace Brevane.Tarnwick.Data.Models;

public interface IHeroServiceModel : IIdHolder<string>
{
    IAmmoModel AmmoModelBase { get; }

    /// <summary>Nothing for a hero whose power attack is no shot.</summary>
    IAmmoModel? AmmoPowerModelBase { get; }

    IReadOnlyList<IComponentDataModel> Components { get; }

    /// <summary>Shots of one attack, which share its damage.</summary>
    int AmmoAmount { get; }
}

/// <summary>What a hero has at every level.</summary>
public sealed record HeroServiceModel(
    string Id, IAmmoModel AmmoModelBase, IAmmoModel? AmmoPowerModelBase, IReadOnlyList<IComponentDataModel> Components, int AmmoAmount)
    : IHeroServiceModel;
