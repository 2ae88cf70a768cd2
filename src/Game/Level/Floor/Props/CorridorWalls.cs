using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Props;

/// <summary>
/// Lights each corridor half way: a torch with something to look at on either hand, or two lamps on top of the walls of a way up or down, since
/// only walls that face down show more than their top.
/// </summary>
internal sealed class CorridorWalls(PropsPrefabsProvider pieces)
{
    private const int Middle = FloorPlan.CorridorsLength / 2, Aside = 2;
    private const float HalfWidth = 1.25f;   // up to the middle of the walls' tops

    public void Dress(RoomSpawnHelper room, EnvironmentLook look)
    {
        foreach (var exit in room.SelectedTemplateExits)
        {
            var middle = room.Position + exit.Position + exit.ExitType.Outward * Middle;
            if (exit.ExitType.Outward.Y == 0) HangTorch(room, middle + exit.ExitType.Along * 2, look.Environment);
            else SetLamps(room, middle + exit.ExitType.Along, look.Environment);
        }
    }

    private void HangTorch(RoomSpawnHelper room, Cell wall, string environment)
    {
        var props = room.LevelObject.Props;
        props.CreateAt(wall, PropsPrefabsProvider.TorchOf(environment));
        for (var side = -1; side <= 1; side += 2) props.CreateAt(wall + new Cell(side * Aside, 0), pieces.ChooseForWall(environment, asWindow: side < 0));
    }

    private static void SetLamps(RoomSpawnHelper room, Vector2 middle, string environment)
    {
        for (var side = -1; side <= 1; side += 2)
            room.LevelObject.Props.CreateAt(middle + new Vector2(side * HalfWidth, 0), PropsPrefabsProvider.WallTopLampOf(environment)).LocalScale = new(side, 1);
    }
}
