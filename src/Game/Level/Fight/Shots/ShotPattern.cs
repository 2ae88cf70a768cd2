using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Shots;

/// <summary>Tells where the shots of an attack leave, and which way.</summary>
internal static class ShotPattern
{
    public const int Spheres = 8;

    private const float Gap = .25f, Fan = 15, Scatter = 5, SphereRadius = 2.5f;

    private const int SphereStep = 15;

    /// <summary>Lists the shots of one attack, in place of what the list had.</summary>
    /// <param name="starts">The muzzles.</param>
    /// <param name="direction">Of unit length, or zero when the attacker aims at nothing.</param>
    /// <param name="target">Where the attacker's target is.</param>
    /// <param name="delay">Seconds from one shot to the next, where they come one after another.</param>
    public static void Fill(
        List<Shot> shots, AttackMode mode, ReadOnlySpan<Vector2> starts, Vector2 direction, Vector2? target, int amount, float delay, Random chance)
    {
        shots.Clear();
        switch (mode)
        {
            case AttackMode.Simple:
                foreach (var start in starts) shots.Add(new(start, default));
                break;
            case AttackMode.CastToTarget when target is { } place: shots.Add(new(place, default)); break;
            case AttackMode.Radial: AddRing(shots, starts[0]); break;
            case AttackMode.Random when target is { } place: shots.Add(Throw(starts[chance.Next(starts.Length)], place)); break;
            case AttackMode.Single: AddFans(shots, starts, direction, 1); break;
            case AttackMode.Triple: AddFans(shots, starts, direction, 3); break;
            case AttackMode.RandomAmount: AddFans(shots, starts, direction, amount); break;
            case AttackMode.ConsecutiveN: AddSalvo(shots, starts, direction, amount, delay, chance); break;
        }
    }

    public static Vector2 Centre(ReadOnlySpan<Vector2> places)
    {
        var sum = Vector2.Zero;
        foreach (var place in places) sum += place;
        return sum / places.Length;
    }

    private static void AddRing(List<Shot> shots, Vector2 centre)
    {
        for (var angle = 0; angle < 360; angle += 360 / Spheres)
            shots.Add(new(centre + Turn(Vector2.UnitX, angle) * SphereRadius, default, Orbit: new(centre, angle, SphereStep, SphereRadius)));
    }

    private static Shot Throw(Vector2 start, Vector2 target) =>
        new(start, (target - start).Normalized(), Turns: false, End: target);

    /// <summary>From a row of muzzles across the direction, each with an even fan of shots.</summary>
    private static void AddFans(List<Shot> shots, ReadOnlySpan<Vector2> starts, Vector2 direction, int amount)
    {
        if (direction == default) return;
        var (centre, step) = (Centre(starts), new Vector2(-direction.Y, direction.X) * Gap);
        for (var muzzle = 0; muzzle < starts.Length; muzzle++)
            for (var shot = 0; shot < amount; shot++)
                shots.Add(new(centre + step * (muzzle - (starts.Length - 1) / 2f), Turn(direction, Fan * (shot - (amount - 1) / 2f))));
    }

    private static void AddSalvo(List<Shot> shots, ReadOnlySpan<Vector2> starts, Vector2 direction, int amount, float delay, Random chance)
    {
        if (direction == default) return;
        var first = chance.Next(starts.Length);   // in turn, so that none shoots again before all others have
        for (var shot = 0; shot < amount; shot++)
            shots.Add(new(starts[(first + shot) % starts.Length], Turn(direction, Scatter * (2 * chance.NextSingle() - 1)), shot * delay));
    }

    private static Vector2 Turn(Vector2 direction, float degrees) =>
        Vector2.Transform(direction, Matrix3x2.CreateRotation(float.DegreesToRadians(degrees)));
}
