/*
 * Names the choices for missions; unset values take the first member, so RequiredHero defaults to
 * Any.
 */
namespace Brevane.Tarnwick.Data.Models.Missions;

public enum HeroClass { Any, Ranger, Mage }

public enum MissionDifficulty { None, Easy, Middle, Hard }

public enum DungeonMissionType { None, Usual, MiniBoss, Boss }
