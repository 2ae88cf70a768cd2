using Brevane.Tarnwick.Characters;

namespace Brevane.Tarnwick.Signals;

/// <summary>There is a hero, and it is an entity.</summary>
internal sealed record HeroInstantiatedSignal(IHeroController Hero);
