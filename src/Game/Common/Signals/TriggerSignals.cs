using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Inventory;

namespace Brevane.Tarnwick.Signals;

/// <summary>A signal that can also move a tutorial on.</summary>
internal interface ITriggerSignal
{
    ITriggerParameters TriggerParameters { get; }
}

/// <summary>The tutorials of the hub hear of it.</summary>
internal interface IHubTriggerSignal : ITriggerSignal;

/// <summary>The tutorials of a level hear of it.</summary>
internal interface ILevelTriggerSignal : ITriggerSignal;

internal abstract class TriggerSignal(ITriggerParameters parameters) : ITriggerSignal
{
    protected TriggerSignal(string name) : this(new SimpleTriggerParameters(name))
    {
    }

    public ITriggerParameters TriggerParameters => parameters;
}

internal sealed class ArtifactBarClickTrigger() : TriggerSignal("ArtifactBarClick"), ILevelTriggerSignal;

internal sealed class CanTakeArtifactSignal() : TriggerSignal("CanTakeArtifact"), ILevelTriggerSignal;

internal sealed class EnemyInAttackRadiusTrigger()
    : TriggerSignal(new TutorialsProgressTriggerParameters("EnemyInAttackRadius")), ILevelTriggerSignal;

internal sealed class EnterInBattleRoomSignal()
    : TriggerSignal(new TutorialsProgressTriggerParameters("EnterInBattleRoom")), ILevelTriggerSignal;

/// <summary>The player has accepted the welcome of the very first run.</summary>
internal sealed class InstallGameSignal() : TriggerSignal("InstallGame"), ILevelTriggerSignal;

internal sealed class ManualAttackSignal() : TriggerSignal("ManualAttack"), ILevelTriggerSignal
{
    public static readonly ManualAttackSignal Default = new();
}

internal sealed class TakeArtifactSignal() : TriggerSignal("TakeArtifact"), ILevelTriggerSignal;

internal sealed class UseMainSkillSignal() : TriggerSignal("UseMainSkillSkill"), ILevelTriggerSignal;

internal sealed class UseSecondSkillSignal() : TriggerSignal("UseSecondSkill"), ILevelTriggerSignal;

internal sealed class HeroLvlUpSignal(string heroId) : TriggerSignal("HeroLvlUp"), IHubTriggerSignal
{
    public string HeroId => heroId;
}

/// <summary>Equipment has risen a level, by taking the place of what it was.</summary>
internal sealed class EnhanceItemSignal(IInventoryItem enhancedItem, IInventoryItem originalItem) : TriggerSignal("EnhanceItem"), IHubTriggerSignal
{
    public IInventoryItem EnhancedItem => enhancedItem;

    public IInventoryItem OriginalItem => originalItem;
}

internal sealed class HeroUnlockSignal() : TriggerSignal("HeroUnlock"), IHubTriggerSignal;

internal sealed class ModeUnLockSignal() : TriggerSignal("ModeUnlock"), IHubTriggerSignal;

/// <summary>The hub is ready, and the load screen about to go.</summary>
internal sealed class HubStartSignal(bool isGameLaunch = false, EndSegmentWay endSegmentWay = EndSegmentWay.None)
    : TriggerSignal(new HubStartTriggerParameters(endSegmentWay, "HubStart")), IHubTriggerSignal
{
    /// <summary>The first time in this process.</summary>
    public bool IsGameLaunch => isGameLaunch;
}
