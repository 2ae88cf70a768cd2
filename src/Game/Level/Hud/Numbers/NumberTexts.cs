using System.Collections.Concurrent;
using System.Globalization;

namespace Brevane.Tarnwick.IngameTexts;

/// <summary>Whole numbers as texts. Most hits of a fight are among a few, so each is written once.</summary>
internal sealed class NumberTexts(string prefix)
{
    private readonly ConcurrentDictionary<int, string> _texts = new();   // the rehearsal writes here too, beside the player's game

    public string Of(float value)
    {
        var whole = (int)MathF.Round(value, MidpointRounding.AwayFromZero);
        if (!_texts.TryGetValue(whole, out var text)) _texts[whole] = text = prefix + whole.ToString(CultureInfo.InvariantCulture);
        return text;
    }
}
