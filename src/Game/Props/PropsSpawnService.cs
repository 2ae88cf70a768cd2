using System.Numerics;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Props;

/// <summary>Furnishes a room, and marks where one cannot walk any more.</summary>
internal sealed class PropsSpawnService(PropsPrefabsProvider pieces)
{
    public void SpawnProps(IRoomSpawnHelper room, ILevelGrid grid, string environment)
    {
        foreach (var point in room.CurrentTemplate.PropsSpawnPoints)
        {
            var place = room.SpawnPosition + point.Position;
            var props = room.LevelObject.Props.CreateAt<PropsController>(place, pieces.Choose(point, environment));
            props.RoomInstanceId = room.InstanceId;
            grid.Mark(place, props.Size.Cells, props.DestroyHandler is null ? GridNodeType.Props : GridNodeType.PropsDestroy);
        }
        foreach (var wall in room.CurrentTemplate.Walls)
        {
            if (wall.WithTorch) room.LevelObject.Props.CreateAt(room.SpawnPosition + wall.Position, PropsPrefabsProvider.TorchOf(environment));
            if (wall.WithBanner) room.LevelObject.Props.CreateAt(room.SpawnPosition + wall.Position, PropsPrefabsProvider.Banner);
            if (wall.WallType == WallType.Column) StoneColumn.Raise(room.LevelObject.Props, wall.Position, environment);
        }
    }
}
