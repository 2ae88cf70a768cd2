/*
 * Passes the shared trigger and action factories to new effects, so that EntityEffectManager needs
 * to supply only the model, the cast and the owner.
 */
namespace Brevane.Tarnwick.Abilities;

public interface IEffectFactory
{
    IEffectController Create(EffectModel model, CastContext castContext, ICastEntity owner);
}

public sealed class EffectFactory(ITriggerHandlerFactory triggerHandlers, IEffectLogicControllerFactory actionControllers) : IEffectFactory
{
    public IEffectController Create(EffectModel model, CastContext castContext, ICastEntity owner) =>
        new EffectController(model, castContext, owner, triggerHandlers, actionControllers);
}
