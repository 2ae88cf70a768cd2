using System.Diagnostics;
using System.Globalization;
using Brevane.Engine.Audio;
using Brevane.Engine.Desktop;
using Brevane.Engine.Input;
using Brevane.Engine.Storage;
using Brevane.Tarnwick;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Play;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;

// dotnet run --project tests/Play -- [--seed 1] [--runs 3] [--game hub|middle|end|MISSION] [--hero crossbowman|sorceress]
//   [--pictures FOLDER] saves what he sees, every five seconds and at each step of a lesson
//   [--every .1]        saves it so often instead: what moves is judged by frames in a row
//   [--from 250]        begins with it so many seconds into each run
//   [--log FILE]        notes all events there, as docs/EVENTS.md lists them
//   [--record FOLDER]   saves each run as a sound file, and tells how loud it is and what could be made out
// A player who never tires: plays run after run as a human would, and tells how it went.
// With --game assignments [--only hunt.garden] he plays so many of every assignment.
// With --game campaign [--missions 9,16-20] [--manner careful|ordinary|careless] he plays so many of every mission, and tells how hard they are.
//   [--hero sorceress]  with the same level and the same equipment as the crossbowman
//   [--straight]        leaves out the rooms beside the way, and has only bought what his own gold pays for
// With --game lives he begins so many new games, and plays each through the story and on to the last level. It also takes these three.
string? Option(string name) => Array.IndexOf(args, name) is var index and >= 0 ? args.ElementAtOrDefault(index + 1) : null;
var (seed, runs, folder) = (int.Parse(Option("--seed") ?? "1"), int.Parse(Option("--runs") ?? "3"), Option("--pictures"));
if (Option("--game") == "assignments") return Assignments.Play(seed, runs, Option("--only") ?? "");
var hero = Option("--hero") switch
{
    null => null,
    "crossbowman" => HeroIdProvider.CrossbowmanBram,
    "sorceress" => HeroIdProvider.Selma,
    var other => throw new ArgumentException($"There is no hero '{other}', only crossbowman and sorceress."),
};
Manner[] manners = Option("--manner") is { } names ? [.. names.Split(',').Select(Manner.Named)] : [Manner.Ordinary, Manner.Careless, Manner.Careful];
if (Option("--game") == "lives")
{
    foreach (var manner in manners.Take(Option("--manner") is null ? 1 : manners.Length))
        Lives.Play(seed, runs, manner, hero, detours: !args.Contains("--straight"));
    return 0;
}
if (Option("--game") == "campaign")
{
    var missions =
        from part in (Option("--missions") ?? "1-37").Split(',')
        let ends = part.Split('-').Select(int.Parse).ToArray()
        from mission in Enumerable.Range(ends[0], ends[^1] - ends[0] + 1)
        select mission;
    Campaign.Play([.. missions], seed, runs, manners, hero, detours: !args.Contains("--straight"));
    return 0;
}
var pause = double.Parse(Option("--every") ?? "5", CultureInfo.InvariantCulture);
var start = double.Parse(Option("--from") ?? "0", CultureInfo.InvariantCulture);
var faults = new List<string>();
var preferences = Option("--game") is { } prepared ? PreparedSaves.Read(prepared) : new MemoryPreferences();
var recorder = Option("--record") is null ? null : new Recorder();
var log = Option("--log") is { } file ? new EventFile(Path.GetFullPath(file), TimeProvider.System) : null;
var machine = new Machine
{
    Preferences = preferences, Sounds = recorder ?? (ISoundPlayer)new SilentPlayer(), Log = log ?? (IEventLog)new MemoryEventLog(),
};
using var game = new GameHost(seed, (source, fault) => faults.Add($"{source}: {fault}"), GameScenes.Start, machine);
if (folder is not null) Directory.CreateDirectory(folder);
using var window = folder is null ? null : new GameWindow("Play", game, 1280, 720, hidden: true);
var album = window is null ? null : new LessonAlbum(game, window, folder!);
var afterStep = Look;
var detours = new Detours(game);
var player = new Player(game, () => afterStep(), detours: detours);
var hub = new HubVisit(game, player);
player.Wait();
player.Tap(Key.Space);
player.Wait();
for (var run = 1; run <= runs; run++)
{
    recorder?.Begin();
    if (game.Scene.Name == GameScenes.Hub)
    {
        hub.Prepare(hero);
        if (recorder is not null) Console.Write("in the hub\n" + recorder.Recording.Describe());
    }
    if (!hub.SetOut())
    {
        Console.WriteLine("No run begins.");
        if (folder is not null) window!.Save(Path.Combine(folder, "no-run.png"));
        return 1;
    }
    var mission = game.Get<IStoryModeProgressProvider>().CurrentMissionIndex;
    var (begin, damage, floors, slowest, pictures) = (game.Scene.Loop.GameTime.Seconds, player.DamageTaken, player.Floors, 0d, 0);
    var clock = Stopwatch.StartNew();
    recorder?.Begin();
    afterStep = () =>
    {
        Look();
        slowest = Math.Max(slowest, clock.Elapsed.TotalMilliseconds);
        if (folder is not null && game.Scene.Loop.GameTime.Seconds - begin > start + pictures * pause)
            window!.Save(Path.Combine(folder, $"run{run:00}-{pictures++:0000}.png"));
        clock.Restart();
    };
    var end = player.PlayRun();
    log?.Write();
    Console.WriteLine($"run {run}, mission {mission}: {end} after {game.Scene.Loop.GameTime.Seconds - begin:0} s, {player.Floors - floors} floors, " +
        $"lost {player.DamageTaken - damage:0} health, slowest step {slowest:0.0} ms, {faults.Count} faults");
    Console.WriteLine($"   so far {detours.Describe()}");
    foreach (var fault in faults.Distinct().Take(3)) Console.WriteLine("   " + fault);
    faults.Clear();
    if (recorder is not null)
    {
        recorder.Recording.Save(Path.Combine(Directory.CreateDirectory(Option("--record")!).FullName, $"mission{mission:00}-run{run}.wav"));
        Console.Write(recorder.Recording.Describe());
    }
    if (end.StartsWith("stuck"))
    {
        window?.Save(Path.Combine(folder!, $"run{run:00}-stuck.png"));
        return 1;
    }
    player.Wait();
}
log?.Write();
return 0;

void Look()
{
    recorder?.Hear();
    album?.Look();
}
