using Brevane.Tarnwick.Data;

namespace Brevane.Tarnwick.Signals;

/// <summary>A signal that can also move a tutorial on.</summary>
public interface ITriggerSignal
{
    ITriggerParameters TriggerParameters { get; }
}

/// <summary>The tutorials of the hub hear of it.</summary>
public interface IHubTriggerSignal : ITriggerSignal;

/// <summary>The tutorials of a level hear of it.</summary>
public interface ILevelTriggerSignal : ITriggerSignal;

public abstract class TriggerSignal(ITriggerParameters parameters) : ITriggerSignal
{
    protected TriggerSignal(string name) : this(new SimpleTriggerParameters(name))
    {
    }

    public ITriggerParameters TriggerParameters => parameters;
}

public sealed class ArtifactBarClickTrigger() : TriggerSignal("ArtifactBarClick"), ILevelTriggerSignal;

public sealed class CanTakeArtifactSignal() : TriggerSignal("CanTakeArtifact"), ILevelTriggerSignal;

public sealed class EnemyInAttackRadiusTrigger()
    : TriggerSignal(new TutorialsProgressTriggerParameters("EnemyInAttackRadius")), ILevelTriggerSignal;

public sealed class EnterInBattleRoomSignal()
    : TriggerSignal(new TutorialsProgressTriggerParameters("EnterInBattleRoom")), ILevelTriggerSignal;

/// <summary>The player has accepted the welcome of the very first run.</summary>
public sealed class InstallGameSignal() : TriggerSignal("InstallGame"), ILevelTriggerSignal;

public sealed class ManualAttackSignal() : TriggerSignal("ManualAttack"), ILevelTriggerSignal;

public sealed class TakeArtifactSignal() : TriggerSignal("TakeArtifact"), ILevelTriggerSignal;

public sealed class UseMainSkillSignal() : TriggerSignal("UseMainSkillSkill"), ILevelTriggerSignal;

public sealed class UseSecondSkillSignal() : TriggerSignal("UseSecondSkill"), ILevelTriggerSignal;

public sealed class HeroLvlUpSignal(string heroId) : TriggerSignal("HeroLvlUp"), IHubTriggerSignal
{
    public string HeroId => heroId;
}

public sealed class HeroUnlockSignal() : TriggerSignal("HeroUnlock"), IHubTriggerSignal;

public sealed class ModeUnLockSignal() : TriggerSignal("ModeUnlock"), IHubTriggerSignal;

/// <summary>The hub is ready, and the load screen about to go.</summary>
public sealed class HubStartSignal(bool isGameLaunch = false, EndSegmentWay endSegmentWay = EndSegmentWay.None)
    : TriggerSignal(new HubStartTriggerParameters(endSegmentWay, "HubStart")), IHubTriggerSignal
{
    /// <summary>The first time in this process.</summary>
    public bool IsGameLaunch => isGameLaunch;
}
