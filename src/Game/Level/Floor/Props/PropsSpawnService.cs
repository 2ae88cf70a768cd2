using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Props;

/// <summary>Furnishes a room, and marks where one cannot walk any more.</summary>
internal sealed class PropsSpawnService(PropsPrefabsProvider pieces, IWallPropsSpawnService onWalls)
{
    private static readonly Cell[] Sides = [new(1, 0), new(-1, 0), new(0, 1), new(0, -1)];

    public void SpawnProps(IRoomSpawnHelper room, ILevelGrid grid, EnvironmentLook look)
    {
        foreach (var point in room.CurrentTemplate.PropsSpawnPoints)
        {
            var place = room.SpawnPosition + point.Position;
            var props = room.LevelObject.Props.CreateAt<PropsController>(place, pieces.Choose(point, look));
            props.RoomInstanceId = room.InstanceId;
            props.SceneObject.Find<SmallPropsPositionHolder>()?.Dress();
            grid.Mark(place, props.Size.Cells, props.DestroyHandler is null ? GridNodeType.Props : GridNodeType.PropsDestroy);
            foreach (var side in Sides)
                if (IsAtWall(point, side, room.CurrentTemplate.Matrix)) grid.Mark(props.CloseGap(side), GridNodeType.Props);
        }
        foreach (var wall in room.CurrentTemplate.Walls)
        {
            if (wall.WithTorch) room.LevelObject.Props.CreateAt(room.SpawnPosition + wall.Position, PropsPrefabsProvider.TorchOf(look.Environment));
            if (wall.WallType == WallType.Column) StoneColumn.Raise(room.LevelObject.Props, wall.Position, look.Tiles);
        }
        onWalls.SpawnWallProps(room, look);
    }

    private static bool IsAtWall(PropsSpawnPoint point, Cell side, LevelMatrixContainer matrix) =>
        point.Cells.Select(cell => cell + side).Except(point.Cells).All(cell => matrix[cell] == GridNodeType.Wall);
}
