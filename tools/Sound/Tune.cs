using System.Text.Json;
using System.Text.Json.Serialization;

namespace Brevane.Sound;

/// <summary>A piece of music as data: players, parts made of bars, and the order of the parts.</summary>
sealed class Tune
{
    /// <summary>What stands in a part beside the lines of the players.</summary>
    public const string Chords = "chords";

    public string About { get; set; } = "";
    public double Tempo { get; set; } = 90;
    public int Beats { get; set; } = 4;
    public string Scale { get; set; } = "c d e f g a b";
    public bool Loop { get; set; } = true;
    public double Loudness { get; set; } = -20;
    /// <summary>Whether it is listened to without anything else, so that its highest tones are worth their room, too.</summary>
    public bool Fine { get; set; }
    /// <summary>Loudness of those who play in danger only. They get a loop of their own, bar for bar with the others.</summary>
    public double Danger { get; set; } = -26;
    public double Room { get; set; } = 1.5;
    public Dictionary<string, Player> Players { get; set; } = [];
    public Dictionary<string, Dictionary<string, string>> Parts { get; set; } = [];
    public string Form { get; set; } = "";

    public sealed class Player
    {
        public string Plays { get; set; } = "";
        public double Gain { get; set; }
        public double Pan { get; set; }
        public double Room { get; set; } = -14;
        /// <summary>Lowest note of chord figures.</summary>
        public string Low { get; set; } = "c4";
        /// <summary>What it plays in every part that has nothing else for it.</summary>
        public string Usually { get; set; } = "";
        /// <summary>Joins the others in danger only.</summary>
        public bool InDanger { get; set; }
    }

    public static readonly JsonSerializerOptions Json = new()
    {
        PropertyNameCaseInsensitive = true, ReadCommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    };

    /// <summary>The names of its parts, one after the other.</summary>
    public string[] Order => Form.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    public double TotalBeats => Order.Sum(part => Bars(Parts[part][Chords]).Length) * (double)Beats;

    /// <summary>The words of each bar.</summary>
    public static string[][] Bars(string text) =>
        [.. text.Split('|').Select(bar => bar.Split(' ', StringSplitOptions.RemoveEmptyEntries))];
}
