using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Shots;

namespace Brevane.Tarnwick.Artifacts;

/// <summary>What the hero wears until the run ends: at most one artifact of each type, and any number of <see cref="ArtifactType.Other"/>.</summary>
internal interface IHeroArtifactProvider
{
    /// <summary>In the order in which they were put on.</summary>
    ReactiveList<IArtifact> HeroArtifactsRx { get; }

    /// <summary>Puts it on, and gives what had to be taken off for it.</summary>
    IArtifact? EquipOrReplace(IArtifact artifact);

    void Remove(string artifactId);
}

/// <param name="content">Missing in the hub, where nobody wears artifacts.</param>
internal sealed class HeroArtifactProvider(PlayerArtifactsInventorySave save, ILevelGameEntitiesProvider? content = null)
    : IHeroArtifactProvider, IPlayerAmmoModifiersProvider, ISaveProvider, ISavePostLoadHandler
{
    public ReactiveList<IArtifact> HeroArtifactsRx { get; } = [];

    public IArtifact? EquipOrReplace(IArtifact artifact)
    {
        Remove(artifact.Id);
        var replaced = HeroArtifactsRx.FirstOrDefault(worn => worn.ArtifactType != ArtifactType.Other && worn.ArtifactType == artifact.ArtifactType);
        if (replaced is not null) Remove(replaced.Id);
        save.ArtifactIds.Add(artifact.Id);
        HeroArtifactsRx.Add(artifact);
        return replaced;
    }

    public void Remove(string artifactId)
    {
        save.ArtifactIds.RemoveAll(id => id == artifactId);
        if (HeroArtifactsRx.FirstOrDefault(worn => worn.Id == artifactId) is { } artifact) HeroArtifactsRx.Remove(artifact);
    }

    public (IReadOnlyCollection<string> ArchetypeExtensionsIds, IReadOnlyCollection<string> SetupActionsIds) GetAmmoExtensions()
    {
        IAmmoModifierArtifact[] worn = [.. HeroArtifactsRx.OfType<IAmmoModifierArtifact>()];
        return ([.. worn.SelectMany(one => one.AmmoArchetypeExtensions)], [.. worn.SelectMany(one => one.AmmoAdditionalSetupActions)]);
    }

    public void OnSaveLoaded(bool success)
    {
        if (!success || content is null) return;
        var models = content.GetLevelGameEntities().ArtifactModels;
        foreach (var id in save.ArtifactIds)
            if (models.FirstOrDefault(model => model.Id == id) is { } artifact) HeroArtifactsRx.Add(artifact);
    }
}
