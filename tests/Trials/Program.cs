using Brevane.Tarnwick.Trials;

switch (args)
{
    case ["kill", var times, ..]:
        return await Killer.Run(int.Parse(times), FirstSeed(usually: 0));
    case ["wrong", var times, ..]:
        return WrongValues.Run(int.Parse(times), FirstSeed(usually: 1));
    case [Victim.Command, var folder, var seed]:
        Victim.Play(folder, int.Parse(seed));
        return 0;
    default:
        Console.Error.WriteLine("""
            What a saved game survives. Each ends with 0 if it has survived everything.
            dotnet run --project tests/Trials -- kill 200     kills the game at random moments, at wins, level-ups and rewards
            dotnet run --project tests/Trials -- wrong 1000   plays saves of which one value is wrong
            A second number is the first seed, for other trials than the last time.
            """);
        return 2;
}

int FirstSeed(int usually) => args is [_, _, var first] ? int.Parse(first) : usually;
