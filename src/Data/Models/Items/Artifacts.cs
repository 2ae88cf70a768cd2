namespace Brevane.Tarnwick.Data.Models.Items;

/// <summary>Something that can stand on a pedestal.</summary>
public interface IStandItem : IIdHolder<string>
{
    string IconName { get; }
}

/// <summary>A find that changes the hero until the run ends.</summary>
public interface IArtifact : IStandItem
{
    ArtifactType ArtifactType { get; }

    /// <summary>Ids of those who can take it; everyone if there are none.</summary>
    IReadOnlyList<string> ForHeroes { get; }
}

/// <summary>Can be used again and again, as an item.</summary>
public interface IActivatableArtifact : IArtifact
{
    IItemModel ItemModel { get; }
}

/// <summary>Takes the place of the hero's ordinary shot.</summary>
public interface IAmmoArtifact : IArtifact
{
    IAmmoModel Model { get; }
}

/// <summary>Adds something to every shot.</summary>
public interface IAmmoModifierArtifact : IArtifact
{
    IReadOnlyList<string> AmmoArchetypeExtensions { get; }
    IReadOnlyList<string> AmmoAdditionalSetupActions { get; }
}

/// <summary>Gives the hero's entity what is set up under this name.</summary>
public interface IComponentArtifact : IArtifact
{
    string ComponentName { get; }
}

public record BaseArtifact(string Id, string IconName, string SkillId, ArtifactType ArtifactType, IReadOnlyList<string>? ForHeroes = null)
    : IArtifact
{
    public IReadOnlyList<string> ForHeroes { get; } = ForHeroes ?? [];
}

public sealed record ActivatableBaseArtifact(
    string Id,
    string IconName,
    string SkillId,
    ArtifactType ArtifactType,
    ItemUsingRule UsingRule,
    float Cooldown,
    IReadOnlyList<string>? ForHeroes = null) : BaseArtifact(Id, IconName, SkillId, ArtifactType, ForHeroes), IActivatableArtifact
{
    public IItemModel ItemModel { get; } = new ItemModel(Id, IconName, SkillId, UsingRule, Cooldown);
}

public sealed record AmmoArtifact(
    string Id, string IconName, string SkillId, ArtifactType ArtifactType, IAmmoModel Model, IReadOnlyList<string>? ForHeroes = null)
    : BaseArtifact(Id, IconName, SkillId, ArtifactType, ForHeroes), IAmmoArtifact;

public sealed record AmmoModifierArtifact(
    string Id,
    string IconName,
    string SkillId,
    ArtifactType ArtifactType,
    IReadOnlyList<string> AmmoArchetypeExtensions,
    IReadOnlyList<string> AmmoAdditionalSetupActions,
    IReadOnlyList<string>? ForHeroes = null) : BaseArtifact(Id, IconName, SkillId, ArtifactType, ForHeroes), IAmmoModifierArtifact;

public sealed record ComponentArtifact(
    string Id, string IconName, string SkillId, ArtifactType ArtifactType, string ComponentName, IReadOnlyList<string>? ForHeroes = null)
    : BaseArtifact(Id, IconName, SkillId, ArtifactType, ForHeroes), IComponentArtifact;

public static class ArtifactModelExtensions
{
    public static bool CanUse(this IArtifact? artifact, string? heroId) =>
        artifact is not null && !string.IsNullOrEmpty(heroId) && (artifact.ForHeroes.Count == 0 || artifact.ForHeroes.Contains(heroId));
}
