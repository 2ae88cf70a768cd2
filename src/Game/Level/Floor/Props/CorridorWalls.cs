using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Props;

/// <summary>Hangs a torch into each corridor, with something to look at on either hand. Only walls that face down are seen, so those that lead up stay bare.</summary>
internal sealed class CorridorWalls(PropsPrefabsProvider pieces)
{
    private const int Middle = FloorPlan.CorridorsLength / 2, Aside = 2;

    public void Dress(RoomSpawnHelper room, EnvironmentLook look)
    {
        foreach (var exit in room.SelectedTemplateExits)
        {
            if (exit.ExitType.Outward.Y != 0) continue;
            Hang(Middle, PropsPrefabsProvider.TorchOf(look.Environment));
            for (var side = 0; side < 2; side++) Hang(Middle - Aside + side * 2 * Aside, pieces.ChooseForWall(look.Environment, side));

            void Hang(int steps, string piece) =>
                room.LevelObject.Props.CreateAt(room.Position + exit.Position + exit.ExitType.Along * 2 + exit.ExitType.Outward * steps, piece);
        }
    }
}
