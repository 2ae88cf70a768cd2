namespace Brevane.Tarnwick.Heroes;

/// <summary>Strikes when a clip says so.</summary>
internal interface ICharacterAttackEventHandler
{
    void OnAttackEvent();
}

/// <summary>For clips that know no names of events: all that they can tell is the moment of the blow.</summary>
internal sealed class CharacterAnimationEventHandler : SceneComponent
{
    private ICharacterAttackEventHandler _handler = null!;

    public void Attack() => _handler.OnAttackEvent();

    protected override void OnCreated()
    {
        _handler = SceneObject.GetAbove<ICharacterAttackEventHandler>();
        SceneObject.Get<HeroFigure>().Arms.Reached += clipEvent => { if (clipEvent == nameof(Attack)) Attack(); };
    }
}
