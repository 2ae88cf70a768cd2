namespace Brevane.Tarnwick.Enemies.Minds;

/// <summary>The enemy has noticed the hero before.</summary>
internal struct HasNoticedTag : IComponent;

/// <summary>The marks over enemies that have noticed the hero, or are about to charge.</summary>
internal interface IAggroMarks
{
    void Show(IEnemy enemy);

    /// <summary>Shows that the enemy has noticed the hero: the first time only, since it goes back to its pursuit after each attack.</summary>
    void ShowNotice(IEnemy enemy);
}
