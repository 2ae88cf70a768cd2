/*
 * Plays the sound of the resurrection and has the hero's entity rise, once DefeatPopupPresenter
 * has saved the choice.
 */
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.Sounds;

namespace Brevane.Tarnwick.Runs;

internal interface ILevelUserChoiceService
{
    void Resurrect();
}

internal sealed class LevelUserChoiceService(IPlayerEntityService hero, ISoundEffectPlayer sounds) : ILevelUserChoiceService
{
    public void Resurrect()
    {
        sounds.PlayEvent("HeroResurrect");
        hero.Resurrect();
    }
}
