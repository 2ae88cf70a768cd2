namespace Brevane.Balance;

/// <summary>Deals the rooms of each set like cards: none comes again before all others have been seen.</summary>
/// <param name="floors">How many share out each set among them, for runs that are played often. 0: each gets only what it needs.</param>
internal sealed class RoomDecks(int floors = 0)
{
    private readonly Dictionary<string, Queue<string>> _decks = [];

    public string[] Deal(string set, int count)
    {
        if (!_decks.TryGetValue(set, out var deck)) _decks[set] = deck = new(Rooms.Of(set));
        string[] dealt = [.. deck.Take(Math.Max(count, floors == 0 ? 0 : deck.Count / floors))];
        foreach (var _ in dealt) deck.Enqueue(deck.Dequeue());
        return dealt;
    }
}
