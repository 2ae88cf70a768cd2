using System.Globalization;

namespace Brevane.Tarnwick.IngameTexts;

/// <summary>What somebody has dealt and taken in a fight, as a line of a table.</summary>
internal sealed record BattleLogData(string Name, int Lvl, int OutDamage, int InflictedDamage, int ReceivedDamage, float Health)
{
    public const string Header = "OutDamage;InflictedDamage;ReceivedDamage;Health;";

    public string ToCsvString() => string.Format(CultureInfo.InvariantCulture, "{0};{1};{2};{3};", OutDamage, InflictedDamage, ReceivedDamage, Health);
}
