using Brevane.Engine.Animation;
using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Ui;

/// <summary>Lets each line of a list be heard as it pops in.</summary>
internal sealed class RewardChimes(Tweens tweens, InterfaceSounds sounds)
{
    /// <summary>More of them at once would be noise.</summary>
    private const int MostHeard = 6;

    /// <param name="screen">Whose tweens end with it.</param>
    public void Play(object screen, int lines)
    {
        var chimes = tweens.Start(screen);
        for (var line = 0; line < Math.Min(MostHeard, lines); line++) chimes.Do(() => sounds.Play("RewardShow")).Wait(Listing.PopEvery);
    }
}
