using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data.Models.Loot;

namespace Brevane.Tarnwick.Chests;

/// <summary>Knows how chests look.</summary>
internal sealed class TimeLootBoxSpawner(ArtLibrary art)
{
    public Sprite Spawn(TimeLootBoxType kind, bool isOpen) => art.Sprite($"chests/{NameOf(kind)}-{(isOpen ? "open" : "closed")}");

    /// <summary>The picture that stands for any of them.</summary>
    public Sprite LoadStreamTexture() => Spawn(TimeLootBoxType.Common, isOpen: false);

    private static string NameOf(TimeLootBoxType kind) => kind switch { TimeLootBoxType.Epic => "epic", TimeLootBoxType.Rare => "rare", _ => "common" };
}
