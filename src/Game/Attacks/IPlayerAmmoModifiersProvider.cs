namespace Brevane.Tarnwick.Attacks;

/// <summary>What an artifact adds to the hero's shots.</summary>
public interface IPlayerAmmoModifiersProvider
{
    (IReadOnlyCollection<string> ArchetypeExtensionsIds, IReadOnlyCollection<string> SetupActionsIds) GetAmmoExtensions();
}
