/*
 * Ties each kind of saved record to the id that its validator answers with. The sealed classes add
 * nothing but a constant, which runs through the primary constructor of SaveValidator into Id; all
 * other behaviour comes from BaseJsonValidator. The ids are plain strings and do not follow from
 * the class names, so they have to be kept in step with the names used for the records by hand.
 */
using Brevane.Toolkit.Json;

namespace Brevane.Tarnwick.Saves;

/// <summary>Asks that a record is one. A new record needs no such class: what cannot be filled into it is refused as well.</summary>
internal abstract class SaveValidator(string id) : BaseJsonValidator
{
    /// <summary>
    /// Fixed once the validator is made, since it only returns the constructor's argument.
    /// </summary>
    public override string Id => id;

    /// <summary>
    /// False for all the validators here, as none of them overrides it again.
    /// </summary>
    public override bool IsRequired => false;
}

internal sealed class AbTestsUserGroupsValidator() : SaveValidator("AbTestsUserGroups");

internal sealed class ActionsCounterJsonSaveValidator() : SaveValidator("ActionsCounterSave");

internal sealed class AdMarathonSaveValidator() : SaveValidator("AdMarathon");

internal sealed class DailyAdBonusSaveValidator() : SaveValidator("AdDailyBonus");

/// <summary>
/// The id is singular here, though the class name is plural.
/// </summary>
internal sealed class DailyRewardsSaveValidator() : SaveValidator("DailyReward");

internal sealed class DungeonMissionSaveValidator() : SaveValidator("DungeonMission");

internal sealed class DungeonSegmentStatisticsJsonValidatorSave() : SaveValidator("DungeonSegmentStatistics");

internal sealed class HeroesSaveContainerValidator() : SaveValidator("HeroesContainer");

internal sealed class IdentificationJsonSaveValidator() : SaveValidator("IdentificationSave");

internal sealed class LevelJsonSaveValidator() : SaveValidator("LevelParametersSave");

internal sealed class PlayerAbilitiesJsonSaveValidator() : SaveValidator("PlayerAbilitiesSave");

internal sealed class PlayerArtifactsJsonSaveValidator() : SaveValidator("ArtifactsInventory");

internal sealed class PlayerCurrencyJsonSaveValidator() : SaveValidator("PlayerCurrencySave");

internal sealed class PlayerGachaInventorySaveValidator() : SaveValidator("GachaInventory");

internal sealed class PlayerItemsJsonSaveValidator() : SaveValidator("PlayerItemsSave");

/// <summary>
/// Here the id shares no word with the class beyond chance: a search for "HeroProgresses" leads to
/// this class, a search by its name does not.
/// </summary>
internal sealed class PlayerJsonSaveValidator() : SaveValidator("HeroProgresses");

internal sealed class PlayerLevelJsonSaveValidator() : SaveValidator("PlayerLevelSave");

internal sealed class PlayerStatisticJsonSaveValidator() : SaveValidator("PlayerStatisticSave");

internal sealed class PlayerTimeChestsJsonSaveValidator() : SaveValidator("PlayerTimeChestsSave");

/// <summary>
/// Renaming the class leaves "StartTutorial" as it is; changing the string changes what the
/// validator answers to.
/// </summary>
internal sealed class PlayerTutorialSaveValidator() : SaveValidator("StartTutorial");

internal sealed class PushNotificationsSaveValidator() : SaveValidator("PushNotifications");

internal sealed class SoundSettingsJsonSaveValidator() : SaveValidator("SoundSettingsSave");

internal sealed class StoryModeProgressJsonSaveValidator() : SaveValidator("StoryModeProgressSave");

internal sealed class UiNotificationsValidator() : SaveValidator("UiNotifications");

internal sealed class UserSessionsSaveValidator() : SaveValidator("UserSessions");

internal sealed class DailyQuestsJsonSaveValidator() : SaveValidator("DailyQuests");

internal sealed class DungeonMissionQuestsJsonSaveValidator() : SaveValidator("DungeonMissionQuests");

internal sealed class ProgressQuestsJsonSaveValidator() : SaveValidator("ProgressQuests");
