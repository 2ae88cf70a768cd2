using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Shots;

internal static class NoSounds
{
    public static readonly IReadOnlyDictionary<AmmoFxEvent, string> All = new Dictionary<AmmoFxEvent, string>();
}
