/*
 * Puts an area into the world and fires with each target that enters it, as long as the limits of
 * the model allow. RunListening creates the area, OnTargetEntered asks CanCatch, and Dispose
 * destroys the area again, which for a one-time trigger happens right after the first catch.
 */
using System.Numerics;
using Brevane.Engine.Loop;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Abilities;

/// <summary>Fires for each one that comes into an area.</summary>
public sealed class EffectAreaCatchTargetTriggerHandler(
    IEffectAreaControllerFactory areas, IBattleTeamResolver teams, GameLoop loop) : BaseTriggerHandler<EffectAreaCatchTargetTriggerModel>
{
    private readonly Dictionary<int, (int Count, double Time)> _caught = [];
    private IEffectAreaController? _area;

    public override void RunListening()
    {
        var model = TriggerModel.AreaBasedTargetModel;
        var rotation = MathHelper.Vector2ToDegrees(CastContext.AttackDirection);
        // A staying area gets the owner's centre and no owner; any other gets the owner's scene
        // object and no offset.
        _area = model.WorldPositionStay
            ? areas.Create(model, teams.GetTargetTeams(model, EffectOwner), EffectOwner.Center, rotation, owner: null)
            : areas.Create(model, teams.GetTargetTeams(model, EffectOwner), Vector2.Zero, rotation, EffectOwner.SceneObject);
        // Subscribed before Activate, so that an entry reported during activation is heard.
        _area.TargetEntered += OnTargetEntered;
        _area.Activate();
    }

    public override void Dispose()
    {
        if (_area is null) return;
        _area.TargetEntered -= OnTargetEntered;
        _area.SceneObject.Destroy();
    }

    private void OnTargetEntered(ICastEntity target)
    {
        if (CanCatch(target.Id)) Fire(new([target]));
    }

    /// <summary>
    /// Only a catch that is allowed changes count and time. With a delay of 0.5, a target caught at
    /// 10 is refused up to and including 10.5.
    /// </summary>
    private bool CanCatch(int id)
    {
        if (id == 0) return false;
        var now = loop.GameTime.Seconds;
        // A target not met before counts as caught infinitely long ago, so the delay cannot refuse
        // it.
        var (count, time) = _caught.GetValueOrDefault(id, (0, double.NegativeInfinity));
        if (TriggerModel.MaxCatchCount >= 1 && count >= TriggerModel.MaxCatchCount) return false;
        if (TriggerModel.CatchDelay > 0 && now <= time + TriggerModel.CatchDelay) return false;
        _caught[id] = (count + 1, now);
        return true;
    }
}
