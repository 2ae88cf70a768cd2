/*
 * Keeps three things in step when the hero takes an artifact: the list of what he wears, the
 * changes on his entity and his shot, and the item in his active slot. TakeArtifact updates the
 * list first, then the hero, then the item. Two subscriptions do the rest: a new hero gets
 * everything worn applied to him, and a change of the active item lets go of the artifact that
 * belonged to the old one.
 */
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Items;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Shots;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Artifacts;

/// <summary>Lets the hero take artifacts, with all that they change about him.</summary>
internal interface IArtifactManager
{
    /// <summary>False if he would lose the item that he carries.</summary>
    bool CanTakeArtifact(IArtifact artifact);

    /// <summary>Gives what he has put down for it.</summary>
    IArtifact? TakeArtifact(IArtifact artifact);

    void RemoveEquipment(string artifactId);
}

internal sealed class ArtifactManager : IArtifactManager, IDisposable
{
    private const uint Uses = 100;

    private readonly IHeroArtifactProvider _worn;
    private readonly ICharactersContainer _characters;
    private readonly ISetupActionsProvider _setups;
    private readonly UnitAmmoProviderBank _ammo;
    private readonly SignalBus _signals;
    private readonly IPlayerActiveItemProvider _items;
    private readonly CompositeDisposable _life = [];
    /// <summary>
    /// Id of the worn artifact whose item matched the carried one when LetGoWithItem last looked,
    /// or null if none did.
    /// </summary>
    private string? _usedArtifact;

    public ArtifactManager(
        IHeroArtifactProvider worn, ICharactersContainer characters, ISetupActionsProvider setups, UnitAmmoProviderBank ammo,
        IPlayerActiveItemProvider items, SignalBus signals)
    {
        (_worn, _characters, _setups, _ammo, _items, _signals) = (worn, characters, setups, ammo, items, signals);
        // A reactive property passes on its current value at once on subscribing, so the fields
        // must be assigned before this.
        items.ActiveSlotItemRx.Subscribe(LetGoWithItem).AddTo(_life);
        // The changes sit on the hero's entity, so each new hero needs them again.
        characters.HeroRx.Subscribe(hero =>
        {
            if (hero is null) return;
            foreach (var artifact in worn.HeroArtifactsRx) Apply(artifact, hero);
        }).AddTo(_life);
    }

    public bool CanTakeArtifact(IArtifact artifact) => artifact is not IActivatableArtifact || _items.ActiveSlotItemRx.CurrentValue is null;

    public IArtifact? TakeArtifact(IArtifact artifact)
    {
        var replaced = _worn.EquipOrReplace(artifact);
        if (_characters.HeroRx.CurrentValue is { } hero)
        {
            // Undo has to come before Apply: it puts the default shot back, and would otherwise
            // wipe out the shot of the new artifact. With no hero present both are skipped, and
            // the subscription to HeroRx applies the artifact later.
            if (replaced is not null) Undo(replaced, hero);
            Apply(artifact, hero);
        }
        // Comes after EquipOrReplace, because the change of item leads to LetGoWithItem, which
        // looks for the matching artifact among those already worn.
        if (artifact is IActivatableArtifact { ItemModel: var item }) _items.ChangeActiveItem(ItemInfo.Of(item, Uses));
        _signals.Fire(new TakeArtifactSignal());
        return replaced;
    }

    public void RemoveEquipment(string artifactId) => _worn.Remove(artifactId);

    public void Dispose() => _life.Dispose();

    /// <summary>An artifact that is used goes with its item, used up or left behind.</summary>
    private void LetGoWithItem(ItemInfo? carried)
    {
        if (carried?.Id == _usedArtifact) return;
        if (_usedArtifact is not null) RemoveEquipment(_usedArtifact);
        _usedArtifact = _worn.HeroArtifactsRx.OfType<IActivatableArtifact>().FirstOrDefault(artifact => artifact.ItemModel.Id == carried?.Id)?.Id;
    }

    /// <summary>What changes shots needs nothing here: each shot asks for it. What is used lies among the items already.</summary>
    private void Apply(IArtifact artifact, IHeroController hero)
    {
        WearableOf(artifact)?.PutOn(hero.Entity);
        if (artifact is not IAmmoArtifact { Model: var shot }) return;
        // The modifier gets an id derived from the artifact, by which Undo finds it again.
        hero.Entity.Buffer<TotalDamageModifier>().Add(new(ModifierOf(artifact), shot.DamageType, shot.DamageModifierValue));
        _ammo.GetUnitAmmoProvider(hero.Id)?.ReplaceBaseAttack(shot);
    }

    private void Undo(IArtifact artifact, IHeroController hero)
    {
        WearableOf(artifact)?.TakeOff(hero.Entity);
        if (artifact is not IAmmoArtifact) return;
        var modifiers = hero.Entity.Buffer<TotalDamageModifier>();
        // Relies on Apply having added the modifier to this same hero.
        modifiers.RemoveAt(modifiers.FindIndex(modifier => modifier.Id == ModifierOf(artifact)));
        _ammo.GetUnitAmmoProvider(hero.Id)?.SetDefaultBaseAttackAmmo();
    }

    private Wearable? WearableOf(IArtifact artifact) =>
        artifact is IComponentArtifact wearable ? _setups.TryGetWearable(wearable.ComponentName) : null;

    private static string ModifierOf(IArtifact artifact) => artifact.Id + ".art.mod";
}
