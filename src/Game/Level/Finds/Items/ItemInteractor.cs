using Brevane.Tarnwick.Abilities;
using Brevane.Tarnwick.Saves.Records;

namespace Brevane.Tarnwick.Items;

/// <summary>Brings the conditions of the item in the slot together.</summary>
internal sealed class ItemInteractor(ItemInfo item, IEnumerable<IUsingPredicateController> predicates) : BaseInteractor(predicates)
{
    public ItemInfo Item => item;
}
