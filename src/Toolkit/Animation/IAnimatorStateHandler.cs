namespace Brevane.Toolkit;

public enum AnimatorStateMachineEvent { OnStateEnter, OnStateExit, OnStateUpdate }

/// <summary>Tells when a figure enters or leaves a state, as "Attack2".</summary>
public interface IAnimatorStateHandler
{
    /// <param name="unsubscribeOnFire">Tells once only.</param>
    void Subscribe(string state, AnimatorStateMachineEvent eventName, Action callback, bool unsubscribeOnFire);

    /// <param name="callback">Without one, nobody hears of it any more.</param>
    void UnSubscribe(string state, AnimatorStateMachineEvent eventName, Action? callback = null);
}
