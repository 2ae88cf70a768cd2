using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Engine.Scenes;

namespace Brevane.Tarnwick.Pictures;

/// <summary>An open screen that is filled by the names of its elements.</summary>
internal sealed class SampleScreen(SceneObject screen, ArtLibrary art)
{
    private readonly Lazy<Dictionary<string, string>> _items = new(() => art.Names
        .Where(name => name.Contains("/ItemsNew/") || name.Contains("/Jettons/"))
        .GroupBy(name => Path.GetFileNameWithoutExtension(name)).ToDictionary(group => group.Key, group => group.First()));

    public T Find<T>(string name) where T : class => screen.FindChild(name)!.Get<T>();

    public bool Has(string name) => screen.FindChild(name) is not null;

    /// <summary>The picture of an item by its short name, or of anything else by its path.</summary>
    public string ItemOf(string name) => _items.Value.GetValueOrDefault(name, name);

    /// <summary>Gives a picture that is made by code a scene.</summary>
    public void Show(string name, string scene) => Find<Artwork>(name).Backdrop = art.Sprite(scene);

    /// <summary>Adds a square piece at a place of its parent.</summary>
    public Piece Put(string parent, string piece, float x, float y, float size)
    {
        var made = screen.FindChild(parent)!.Create("Pieces/" + piece);
        made.Get<Element>().Place = new(x, y, size, size);
        return made.Get<Piece>();
    }

    public void Fill(string list, IEnumerable<string> entries, Action<Piece, string[]> fill)
    {
        foreach (var entry in entries) fill(Find<Listing>(list).Add(), entry.Split('|'));
    }

    /// <summary>Items such as "blade_3 rare Lv. 14/30 **": picture, quality, level or amount, stars, marks.</summary>
    public void FillSlots(string list, params string[] items)
    {
        foreach (var item in items) FillSlot(Find<Listing>(list).Add(), item);
    }

    public void FillSlot(Piece slot, string item)
    {
        var words = item.Split(' ');
        slot.Set("icon", ItemOf(words[0])).Set("quality", words[1]);
        foreach (var word in words[2..])
            if (word.Contains('/')) slot.Set("level", "Lv. " + word);
            else if (word.All(letter => letter == '*')) SetStars(slot, word.Length);
            else if (char.IsLetter(word[0])) slot.Set(word, 1);
            else if (word[0] == '#') slot.Set("big", word[1..]);
            else slot.Set("amount", word);
    }

    public void Rewards(string list, params string[] rewards) => Fill(list, rewards, (piece, reward) =>
        piece.Set("icon", ItemOf(reward[0])).Set("quality", reward[1]).Set("amount", reward[2]));

    public void Stats(string list, string color, params string[] stats) =>
        Fill(list, stats, (piece, stat) => piece.Set("text", stat[0]).Set("value", stat[1]).Set("color", color)
            .SetState("locked", stat[1].StartsWith("At level")));

    private static void SetStars(Piece slot, int count)
    {
        for (var star = 0; star < count; star++) slot.Set("star" + star, "ui/star");
    }
}
