using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Play;

/// <summary>Takes all that waits in the hub, as whoever follows its marks would.</summary>
internal sealed class HubVisit(GameHost game, Player player)
{
    private const int MostTaps = 200;

    /// <summary>What leads on from a chest, from a list of rewards and from a message, the first of them that is there.</summary>
    private static readonly string[] Onward = ["_skip", "_dim"];

    private IPopupSystem Popups => game.Scene.Services.Resolve<IPopupSystem>();

    public void TakeAll()
    {
        GoOn();   // what earlier acts owe
        TakeEach("actReward");
        Visit("DailyBonusButton", "_claimRewardButton");
        Visit("ShopButton", "_freeBuyButton");
        Visit("MissionButton", "claimButton", "mainClaimButton");
    }

    private void Visit(string way, params string[] rewards)
    {
        if (Find(way) is null) return;
        player.Click(way);
        foreach (var reward in rewards) TakeEach(reward);
        for (; Popups.GetLastPopup() is not null; player.Wait()) player.Tap(Key.Escape);
    }

    private void TakeEach(string reward)
    {
        for (var taps = 0; taps < MostTaps && Find(reward) is { } button; taps++)
        {
            button.Click();
            player.Wait();
            GoOn();
        }
    }

    private void GoOn()
    {
        for (var taps = 0; taps < MostTaps && Onward.Select(Find).FirstOrDefault(button => button is not null) is { } next; taps++)
        {
            next.Click();
            player.Wait();
        }
    }

    private Button? Find(string name) => game.Scene.Root.FindAllBelow<Button>().Find(button => button.IsInteractable && button.SceneObject.Name == name);
}
