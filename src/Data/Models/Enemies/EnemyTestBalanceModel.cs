/*
 * Joins an enemy's identity, level and rank to the common figures. The record declares only these
 * four, since CharacteristicsRow already supplies the members of the other interfaces.
 */
namespace Brevane.Tarnwick.Data.Models;

/// <summary>What an enemy can do at one level.</summary>
public interface IEnemyTestBalanceModel : IDamagesModel, IResistsModel, IBaseCharacteristicsModel
{
    string Id { get; }
    string Prefab { get; }
    int Lvl { get; }
    int Rank { get; }
}

public sealed record EnemyTestBalanceModel : CharacteristicsRow, IEnemyTestBalanceModel
{
    public string Id { get; init; } = "";
    public string Prefab { get; init; } = "";
    public int Lvl { get; init; }
    public int Rank { get; init; }
}
