/*
 * Lists the artifacts in three shapes: those that bring a component, those that alter shots and
 * those that replace a hero's shot. Only the last kind needs the ammo, which must be complete
 * before Make is called.
 */
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Items;

namespace Brevane.Tarnwick.Data.Content;

internal static class ArtifactTable
{
    /// <summary>
    /// The ammo is keyed by shot id.
    /// </summary>
    public static IReadOnlyList<IArtifact> Make(IReadOnlyDictionary<string, IAmmoModel> ammo)
    {
        // A ShotChanger's last argument goes into two names: "ricochet" becomes
        // "archetype.ammo.ricochet.extenstion" and "ammo.ricochet.extension".
        return
        [
            Wearable("artifact.boots.armored", "armored_boots", ArtifactType.Boots),
            Wearable("artifact.ring.life", "ring_life", ArtifactType.Other),
            Wearable("artifact.amulet.eye", "reapers_eye", ArtifactType.Other),
            Wearable("artifact.body.fireMantle", "fire_mantle", ArtifactType.Body),
            ShotChanger("artifact.quiver.gorgon", "quiver_gorgon", ArtifactType.Other, "ricochet"),
            ShotChanger("artifact.bracers.crossbowman", "archer_bracers", ArtifactType.Bracers, "kickBack"),
            Shot("artifact.bram.projectile.fiery", "fiery_arrow", "arrow.fiery", HeroIdProvider.CrossbowmanBram),
            Shot("artifact.bram.projectile.frost", "frost_arrow", "arrow.frost", HeroIdProvider.CrossbowmanBram),
            Shot("artifact.bram.projectile.poisonous", "poisonous_arrow", "arrow.poisonous", HeroIdProvider.CrossbowmanBram),
            Shot("artifact.selma.projectile.frost", "artifact_selma_1", "projectile.frostball", HeroIdProvider.Selma),
            Shot("artifact.selma.projectile.fiery", "artifact_selma_2", "projectile.fireball.artifact.ammo", HeroIdProvider.Selma),
            Shot("artifact.selma.projectile.poisonous", "artifact_selma_3", "projectile.poisonball", HeroIdProvider.Selma),
        ];

        // Local, because it reads the ammo given to Make. An unknown shot id throws here, while
        // the list is built, so a typing error shows at start and not when the artifact is worn.
        // The artifact is tied to one hero.
        AmmoArtifact Shot(string id, string icon, string shot, string hero) => new(id, icon, "", ArtifactType.Ammo, ammo[shot], [hero]);
    }

    /// <summary>
    /// The id doubles as the component's name, so renaming one renames the other.
    /// </summary>
    private static ComponentArtifact Wearable(string id, string icon, ArtifactType type) => new(id, icon, "", type, ComponentName: id);

    // The archetypes are spelt like this.
    private static AmmoModifierArtifact ShotChanger(string id, string icon, ArtifactType type, string change) =>
        new(id, icon, "", type, [$"archetype.ammo.{change}.extenstion"], [$"ammo.{change}.extension"]);
}
