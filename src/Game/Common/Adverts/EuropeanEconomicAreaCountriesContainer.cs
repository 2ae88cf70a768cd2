namespace Brevane.Tarnwick.Adverts;

/// <summary>Where players must be asked before an advert may be chosen for them. The game's own adverts are the same for all.</summary>
internal static class EuropeanEconomicAreaCountriesContainer
{
    private static readonly HashSet<string> Codes =
    [
        "EA", "LV", "AT", "BG", "HU", "LT", "CZ", "IS", "BE", "AX", "FX", "SE", "RO", "LI", "IC", "MT", "CP", "NO", "CY", "SI", "FR", "IT", "DE",
        "GR", "PL", "LU", "SF", "DK", "PT", "FI", "SK", "NL", "CH", "FL", "ES", "IE", "GB", "EE", "HR",
    ];

    public static bool IsEuropeanEconomicAreaCounty(string code) => Codes.Contains(code);
}
