namespace Brevane.Tarnwick.Shots;

/// <summary>What an artifact adds to the hero's shots.</summary>
internal interface IPlayerAmmoModifiersProvider
{
    (IReadOnlyCollection<string> ArchetypeExtensionsIds, IReadOnlyCollection<string> SetupActionsIds) GetAmmoExtensions();
}
