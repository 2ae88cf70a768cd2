using System.Numerics;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Attacks;

/// <summary>Tells where the shots of an attack leave, and which way.</summary>
internal static class ShotPattern
{
    public const int Spheres = 8;

    public const float SphereRadius = 2.5f;

    private const float Gap = .25f, Fan = 15, Scatter = 5;

    /// <param name="starts">The muzzles.</param>
    /// <param name="direction">Of unit length, or zero when the attacker aims at nothing.</param>
    /// <param name="target">Where the attacker's target is.</param>
    /// <param name="delay">Seconds from one shot to the next, where they come one after another.</param>
    public static IEnumerable<Shot> Of(
        AttackMode mode, IReadOnlyList<Vector2> starts, Vector2 direction, Vector2? target, int amount, float delay, Random chance) => mode switch
        {
            AttackMode.Simple => starts.Select(start => new Shot(start, default)),
            AttackMode.CastToTarget => target is { } place ? [new(place, default)] : [],
            AttackMode.Radial => Ring(starts[0]),
            AttackMode.Random => target is { } place ? [Throw(starts[chance.Next(starts.Count)], place)] : [],
            _ when direction == default => [],
            AttackMode.Single => Fanned(starts, direction, 1),
            AttackMode.Triple => Fanned(starts, direction, 3),
            AttackMode.RandomAmount => Fanned(starts, direction, amount),
            AttackMode.ConsecutiveN => Salvo(starts, direction, amount, delay, chance),
            _ => [],
        };

    public static Vector2 Centre(IReadOnlyList<Vector2> places) => places.Aggregate(Vector2.Add) / places.Count;

    /// <summary>The places of a ring, with the angle of each in degrees.</summary>
    public static IEnumerable<(Vector2 Place, int Angle)> RingAround(Vector2 centre) =>
        Enumerable.Range(0, Spheres).Select(index => 360 / Spheres * index).Select(angle => (centre + Turn(Vector2.UnitX, angle) * SphereRadius, angle));

    private static IEnumerable<Shot> Ring(Vector2 centre) => RingAround(centre).Select(place => new Shot(place.Place, default));

    private static Shot Throw(Vector2 start, Vector2 target) =>
        new(start, target == start ? default : Vector2.Normalize(target - start), Turns: false);

    /// <summary>From a row of muzzles across the direction, each with an even fan of shots.</summary>
    private static IEnumerable<Shot> Fanned(IReadOnlyList<Vector2> starts, Vector2 direction, int amount)
    {
        var (centre, step) = (Centre(starts), new Vector2(-direction.Y, direction.X) * Gap);
        for (var muzzle = 0; muzzle < starts.Count; muzzle++)
            for (var shot = 0; shot < amount; shot++)
                yield return new(centre + step * (muzzle - (starts.Count - 1) / 2f), Turn(direction, Fan * (shot - (amount - 1) / 2f)));
    }

    private static IEnumerable<Shot> Salvo(IReadOnlyList<Vector2> starts, Vector2 direction, int amount, float delay, Random chance)
    {
        for (var shot = 0; shot < amount; shot++)
            yield return new(starts[chance.Next(starts.Count)], Turn(direction, Scatter * (2 * chance.NextSingle() - 1)), shot * delay);
    }

    private static Vector2 Turn(Vector2 direction, float degrees) =>
        Vector2.Transform(direction, Matrix3x2.CreateRotation(float.DegreesToRadians(degrees)));
}
