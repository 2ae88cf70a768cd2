using System.Collections.Concurrent;
using System.Diagnostics;
using Brevane.Sound;

var clock = Stopwatch.StartNew();
var book = Book.Read(SoundFolder.Find());
var cores = new ParallelOptions { MaxDegreeOfParallelism = Math.Max(4, Environment.ProcessorCount / 2) };
var task = args.FirstOrDefault() ?? "";
var rest = args.Skip(1).ToArray();
switch (task)
{
    case "preview" when rest.Length == 1: Preview(rest[0]); break;
    case "check": if (!Check(rest)) return 1; break;
    case "sheet" when rest.Length > 0: Draw(rest[0], rest[1..]); break;
    case "score": Score(rest); break;
    case "fight": Fight(null); break;
    default:
        Console.Error.WriteLine("""
            dotnet run --project tools/Sound -- and one of
                                   preview FOLDER       one take of each; music and a fight at half rate
                                   check [EVENT...]     figures and faults; fails if there are any
                                   sheet FILE [EVENT...]  waves and spectrograms as .png
                                   fight                figures of half a minute of play
                                   score [TUNE...]      faults in the music; with names also its notes
            """);
        return 2;
}
Console.WriteLine($"{clock.Elapsed.TotalSeconds:0.0} s");
return 0;

string[] Effects() => [.. book.Events.Where(e => e.Value.IsEffect).Select(e => e.Key)];
string[] Loops() =>
    [.. book.Events.Values.SelectMany(e => e.Loops?.Values.SelectMany(l => l) ?? []).Distinct().SelectMany(l => new[] { l, book.DangerOf(l) }).OfType<string>()];

void Preview(string folder)
{
    Directory.CreateDirectory(folder);
    Parallel.ForEach(Partitioner.Create(Loops().Concat(Effects()), EnumerablePartitionerOptions.NoBuffering), cores, name =>
    {
        var loop = !book.Events.ContainsKey(name);
        var sound = loop ? book.RenderLoop(name) : book.Render(name, 0);
        if (sound.Length == 1) Qoa.Write(Path.Combine(folder, name + ".qoa"), sound);
        else Qoa.Write(Path.Combine(folder, name + ".qoa"), [.. sound.Select(Dsp.Half)], loop, Dsp.Rate / 2);
    });
    Fight(Path.Combine(folder, "fight.qoa"));
    Sizes(folder);
}

static void Sizes(string folder)
{
    var files = new DirectoryInfo(folder).GetFiles("*.qoa");
    Console.WriteLine($"{files.Length} files, {files.Sum(f => f.Length) / 1e6:0.0} MB");
}

bool Check(string[] names)
{
    var jobs = names.Length > 0 ? names : [.. Effects(), .. Loops()];
    var lines = new string[jobs.Length];
    Parallel.For(0, jobs.Length, cores, i =>
    {
        var loop = !book.Events.ContainsKey(jobs[i]);
        var sound = loop ? book.RenderLoop(jobs[i]) : book.Render(jobs[i], 0);
        var figures = Measure.Of(sound);
        var whole = loop ? $"  {Measure.Whole(sound).Lufs:0.0} LUFS, range {Measure.Whole(sound).Range:0.0}" : "";
        lines[i] = figures.Line(jobs[i]) + whole + string.Concat(Faults(sound, figures, loop).Select(f => $"  ! {f}"));
    });
    Console.WriteLine(Figures.Header);
    foreach (var line in lines) Console.WriteLine(line);
    return !lines.Any(l => l.Contains("  ! "));
}

static IEnumerable<string> Faults(float[][] sound, Figures figures, bool loop)
{
    if (figures.PeakDb > -1) yield return "peak above -1 dB";
    if (Math.Abs(figures.Dc) > .002) yield return "not centred";
    if (figures.Sharpness > 2.3) yield return "harsh";
    var steps = sound[0].Zip(sound[0].Skip(1), (a, b) => Math.Abs(b - a)).ToArray();
    if (loop && Math.Abs(sound[0][0] - sound[0][^1]) > steps[..4000].Concat(steps[^4000..]).Max()) yield return "seam clicks";
    if (!loop && Math.Abs(sound[0][^1]) > .001) yield return "end clicks";
}

void Draw(string file, string[] names)
{
    const int w = 220, h = 150, across = 10;
    var jobs = names.Length > 0 ? names : [.. Effects(), .. Loops()];
    var picture = new Picture(across * (w + 4) + 4, (jobs.Length + across - 1) / across * (h + 4) + 4);
    var sounds = new float[jobs.Length][];
    Parallel.For(0, jobs.Length, cores, i => sounds[i] = Measure.Mono(book.Events.ContainsKey(jobs[i]) ? book.Render(jobs[i], 0) : book.RenderLoop(jobs[i])));
    for (var i = 0; i < jobs.Length; i++) Sheet.Draw(picture, 4 + i % across * (w + 4), 4 + i / across * (h + 4), w, h, jobs[i], sounds[i]);
    picture.Save(file);
}

void Fight(string? file)
{
    var mix = Scene.Play(book);
    var over = mix.Sum(c => c.Count(v => Math.Abs(v) > 1));
    Console.WriteLine($"{Figures.Header}\n{Measure.Of(mix).Line("fight")}  {Measure.Whole(mix).Lufs:0.0} LUFS, {over} samples over the top");
    if (file == null) return;
    Limiter.Run(mix);
    Qoa.Write(file, [.. mix.Select(Dsp.Half)], false, Dsp.Rate / 2);
}

void Score(string[] names)
{
    foreach (var (name, tune) in book.Tunes.Where(t => names.Length == 0 || names.Contains(t.Key)))
    {
        Console.WriteLine($"{name}: {tune.TotalBeats * 60 / tune.Tempo:0.0} s, {tune.TotalBeats / tune.Beats} bars");
        foreach (var line in Critic.Review(tune).Concat(names.Length > 0 ? Critic.Lines(tune) : [])) Console.WriteLine("   " + line);
    }
}
