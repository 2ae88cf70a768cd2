using System.Diagnostics;
using Brevane.Engine.Input;
using Brevane.Engine.Scenes;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Play;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Trials;

/// <summary>Plays with a save in a folder, notes each state that the player is in, and kills itself at a moment that the seed decides.</summary>
internal sealed class Victim
{
    public const string Command = "play-until-killed", JournalName = "journal", FaultsName = "faults";

    /// <summary>In seconds of the game.</summary>
    private const double LongestLife = 150;

    private const int StepsBetweenNotes = 60, MostPresses = 200;

    private static readonly TimeSpan LongestDelay = TimeSpan.FromMilliseconds(30);

    private readonly string _folder;
    private readonly GameHost _game;
    private readonly Journal _journal;
    private readonly Random _chance;

    private Victim(string folder, int seed)
    {
        (_folder, _chance) = (folder, new(seed));
        var preferences = new FilePreferences(folder, fault => Tell(folder, fault));
        _journal = new(Path.Combine(folder, JournalName));
        if (preferences.Read("Game") is { } text) _journal.Note(Journal.HashOf(text), earned: () => 0, played: 0);
        _game = new(seed, (_, fault) => Tell(folder, fault), GameScenes.Start, new()
        {
            Preferences = preferences, Clock = TimeProvider.System, HasTestStore = true,
        });
    }

    public static void Play(string folder, int seed)
    {
        var victim = new Victim(folder, seed);
        foreach (var work in (Task[])[victim.NoteStates(), victim.ChooseEnd()]) victim._game.Scene.Loop.Forget(work);
        victim.Play();
    }

    private static void Tell(string folder, Exception fault) => File.AppendAllText(Path.Combine(folder, FaultsName), fault + "\n");

    private void Play()
    {
        var (player, visitor) = (new Player(_game), new Visitor(_game, _chance));
        _game.Tap(Key.Space);
        while (true)
        {
            player.Wait();
            if (_game.Scene.Name == GameScenes.Level) player.PlayRun();
            else if (_game.Get<IPopupSystem>().GetLastPopup() is not null)
            {
                _game.Tap(Key.Enter);    // yes, go on
                _game.Tap(Key.Escape);   // for what wants more than a yes
            }
            else
            {
                visitor.Visit(_chance.Next(MostPresses));
                if (_game.Scene.Name != GameScenes.Hub) continue;
                CloseAll();
                new HubVisit(_game, player).Grow();
                player.Click("_startSmMissionButton");
            }
        }
    }

    /// <summary>What still lies over the hub.</summary>
    private void CloseAll()
    {
        for (var tries = 0; tries < 20 && _game.Get<IPopupSystem>().GetLastPopup() is not null; tries++)
        {
            _game.Tap(Key.Escape);
            _game.Run(seconds: .5);
        }
    }

    /// <summary>Any moment, or shortly after something that must be kept at once: a win, or what is bought and taken in the hub.</summary>
    private async Task ChooseEnd()
    {
        var (kind, loop) = (_chance.Next(3), _game.Scene.Loop);
        var (where, signals) = kind == 1 ? (GameScenes.Level, 1) : (GameScenes.Hub, _chance.Next(1, 20));
        var end = kind == 0 ? LongestLife * _chance.NextDouble() : LongestLife * 2;
        for (Scene? known = null; loop.RealTime.Seconds < end; await loop.NextFrame())
        {
            if (known == _game.Scene) continue;
            known = _game.Scene;
            if (kind > 0 && known.Name == where)
                known.Signals.SubscribeRx<UpdateSaveSignal>(signal =>
                {
                    if (signal.Instant && --signals == 0) KillSoon();
                });
        }
        KillSoon();
    }

    /// <summary>In the middle of a step as well as between two.</summary>
    private void KillSoon()
    {
        var delay = LongestDelay * _chance.NextDouble();
        Task.Run(async () =>
        {
            await Task.Delay(delay);
            Process.GetCurrentProcess().Kill();
        });
    }

    /// <summary>
    /// At the end of each step that may be kept, and of each scene, which is kept between two steps. Now and then also of others: to write down all of
    /// them would take most of the time.
    /// </summary>
    private async Task NoteStates()
    {
        var (loop, ledger, known) = (_game.Scene.Loop, new Ledger(), (Scene?)null);
        for (var step = 0; ; step++)
        {
            await loop.EndOfFrame();
            if (known != _game.Scene) (known = _game.Scene).Life.Register(Note);
            if (_game.Scene.Name != GameScenes.Hub || _game.Scene.Services.TryResolve<ISaveManager>() is not { IsLoaded: true }) ledger.Forget();
            else if (ledger.FindFault(_game.Scene.Services) is { } fault) Tell(_folder, new InvalidDataException(fault));
            if (step % StepsBetweenNotes == 0 || _game.Scene.Services.TryResolve<ISaveManager>() is { IsCurrentlySaving: true }) Note();
        }
    }

    private void Note()
    {
        var services = _game.Scene.Services;
        if (services.TryResolve<ISaveManager>() is not { IsLoaded: true }) return;
        var (format, saves) = (services.Resolve<SaveFormat>(), services.Resolve<IReadOnlyList<ISave>>());
        _journal.Note(Journal.HashOf(format.Write(saves)), () => Journal.EarnedOf(format, saves), _game.Scene.Loop.RealTime.Seconds);
    }
}
