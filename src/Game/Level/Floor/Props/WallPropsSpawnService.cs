using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Props;

internal interface IWallPropsSpawnService
{
    /// <summary>Hangs banners, shields and pictures where a room's drawing wants them.</summary>
    void SpawnWallProps(IRoomSpawnHelper room, EnvironmentLook look);
}

internal sealed class WallPropsSpawnService(PropsPrefabsProvider pieces) : IWallPropsSpawnService
{
    public void SpawnWallProps(IRoomSpawnHelper room, EnvironmentLook look)
    {
        var number = 0;
        foreach (var wall in room.CurrentTemplate.Walls)
            if (wall.WithBanner) room.LevelObject.Props.CreateAt(room.SpawnPosition + wall.Position, pieces.ChooseForWall(look.Environment, number++));
    }
}
