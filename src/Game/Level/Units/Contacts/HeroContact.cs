using Brevane.Engine.Physics;

namespace Brevane.Tarnwick.Contacts;

internal static class HeroContact
{
    public const string HeroTag = "Player";

    /// <summary>Whether it is the hero who touches.</summary>
    public static bool IsOfHero(this Contact contact) => contact.Other.Owner is SceneObject { Tag: HeroTag };
}
