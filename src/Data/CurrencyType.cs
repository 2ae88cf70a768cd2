/*
 * Tells currencies apart; members count from 0, so inserting one renumbers those after it.
 */
namespace Brevane.Tarnwick.Data;

public enum CurrencyType { None, LevelXp, SoftMoney, HardMoney, Rune, DailyQuestsCup, Consumable }
