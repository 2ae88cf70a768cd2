/*
 * Joins a hero's row for one level with what holds at every level, under one runtime id.
 */
namespace Brevane.Tarnwick.Data.Models;

public interface IHeroBuildModel : IEntityBuildModel<IHeroTestBalanceModel>
{
    IHeroServiceModel ServiceModel { get; }
}

public sealed record HeroBuildModel(IHeroTestBalanceModel DbModel, IHeroServiceModel ServiceModel, int RuntimeId)
    : BaseBuildModel<IHeroTestBalanceModel>(DbModel, RuntimeId), IHeroBuildModel;
