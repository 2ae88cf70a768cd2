/*
 * Keeps CanUse equal to the conjunction of the conditions. The constructor files the controllers
 * by class and subscribes to them; any change that ChangeState makes then leads to Update, which
 * works out the result anew.
 */
using Brevane.Engine.Reactive;
using R3;

namespace Brevane.Tarnwick.Abilities;

/// <summary>Brings the conditions of an ability or an item together.</summary>
public abstract class BaseInteractor : IUsingInteractor
{
    private readonly Dictionary<Type, IUsingPredicateController> _predicates = [];
    private readonly Rx<bool> _canUse = new(false);
    private readonly CompositeDisposable _life = [];

    protected BaseInteractor(IEnumerable<IUsingPredicateController> predicates)
    {
        foreach (var predicate in predicates)
            if (!_predicates.TryAdd(predicate.GetType(), predicate))
                throw new AggregateException($"Дубликат условия использования {predicate.GetType().Name}. Name each condition once.");
        // A second loop, because subscribing delivers the current value at once and Update must
        // already see the full set. Otherwise CanUse could turn true while a condition is still
        // missing.
        foreach (var predicate in _predicates.Values) predicate.IsTrue.Subscribe(_ => Update()).AddTo(_life);
    }

    public IReadOnlyDictionary<Type, IUsingPredicateController> UsingPredicates => _predicates;

    public ReadOnlyReactiveProperty<bool> CanUse => _canUse;

    public void ChangeCastPredicateState<T>(bool state, bool forceNotify = false) where T : IUsingPredicateController
    {
        if (_predicates.TryGetValue(typeof(T), out var predicate)) predicate.ChangeState(state, forceNotify);
    }

    public virtual void Dispose()
    {
        // The subscriptions go first, so that no late change makes Update write to a disposed
        // _canUse.
        _life.Dispose();
        _canUse.Dispose();
    }

    private void Update()
    {
        var all = true;
        foreach (var predicate in _predicates.Values) all &= predicate.IsTrue.CurrentValue;
        _canUse.Value = all;
    }
}
