using System.Numerics;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Data.Levels;

/// <summary>Makes a room's template from its drawing; what the marks mean stands in the rooms' FORMAT.md.</summary>
public static class RoomReader
{
    private const string Walls = "#!%<>^v", Pieces = "bilwTX*123456789", Enemies = "eMB";

    // A room's drawing begins at the origin, and a ring of nothing lies around it.
    private static readonly Cell OuterRing = new(-1, -1);

    // Without a name stands for what the header names.
    private static readonly Dictionary<char, string?> FloorCovers = new() { ['r'] = "Rug_1", ['R'] = "Rug_2", ['o'] = "Crest", ['s'] = "Straw_bed", ['f'] = null };

    private static readonly (char Mark, ExitType Side)[] Doors =
        [('<', ExitType.VerticalLeft), ('>', ExitType.VerticalRight), ('^', ExitType.HorizontalTop), ('v', ExitType.HorizontalBottom)];

    public static LevelTemplateObject Read(string name, string text)
    {
        var drawing = new RoomDrawing(text);
        var matrix = ReadMatrix(drawing);
        var walls = ReadWalls(drawing, matrix);
        var exits = ReadExits(drawing, walls);
        return new()
        {
            Name = name,
            Matrix = matrix,
            Walls = [.. walls.Values],
            Exits = exits,
            EnemiesSpawnPoints = EnemyPointOrder.Sort(drawing.Marked(Enemies).Select(cell => new EnemySpawnPoint(cell, WhoComesTo(drawing[cell]))), exits),
            PropsSpawnPoints = [.. drawing.Marked(Pieces).Select(cell => ReadPiece(drawing, cell))],
            FloorCovers = [.. drawing.Marked(string.Concat(FloorCovers.Keys)).Select(cell => new FloorCover(cell, FloorCovers[drawing[cell]] ?? drawing.FloorCover ?? ""))],
            TrapsSpawnPoints = [.. drawing.Marked("~=").Select(cell => new TrapSpawnPoint(
                cell, drawing[cell] == '=' ? TrapType.DeepTrap : TrapType.DeepTrapUnWalkable, DeepTrapConditionService.CalculateTrapType(matrix, cell)))],
            NpcSpawnPoints = [.. drawing.Marked("N").Select(cell => new NpcSpawnPoint(cell, drawing.Npc ?? ""))],
            QuestObjectsSpawnPoints = Places("Q"),
            LootBoxSpawnPoints = Places("$"),
            ArtifactSpawnPoints = Places("A"),
            PlayerSpawnPoint = Place("@"),
            ExitGate = Place("G"),
        };

        Vector2[] Places(string mark) => [.. drawing.Marked(mark).Select(cell => (Vector2)cell)];

        Vector2? Place(string mark) => Places(mark) is [var place, ..] ? place : null;
    }

    private static LevelMatrixContainer ReadMatrix(RoomDrawing drawing)
    {
        var matrix = new LevelMatrixContainer(OuterRing, drawing.Width + 2, drawing.Height + 2);
        foreach (var cell in matrix.Cells)
            matrix[cell] = drawing[cell] switch
            {
                ' ' => GridNodeType.None,
                '~' or '=' => GridNodeType.Trap,
                var mark => Walls.Contains(mark) ? GridNodeType.Wall : GridNodeType.Floor,
            };
        matrix.CloseBorders();
        return matrix;
    }

    private static Dictionary<Cell, WallObject> ReadWalls(RoomDrawing drawing, LevelMatrixContainer matrix)
    {
        var walls = new Dictionary<Cell, WallObject>();
        foreach (var cell in matrix.Cells)
        {
            if (matrix[cell] != GridNodeType.Wall) continue;
            var type = WallConditionsService.CalculateWallType(matrix, cell);
            var isAbove = WallConditionsService.IsAbovePlayer(matrix, cell, type);
            walls[cell] = new(cell, type, isAbove, WithTorch: drawing[cell] == '!', WithBanner: drawing[cell] == '%');
        }
        return walls;
    }

    private static ExitTemplateObject[] ReadExits(RoomDrawing drawing, Dictionary<Cell, WallObject> walls) =>
    [
        .. from door in Doors
           from cell in drawing.Marked(door.Mark.ToString())
           let along = door.Side.Along
           where drawing[cell - along] != door.Mark
           select new ExitTemplateObject(
               door.Side, cell, [walls[cell], walls[cell + along]], [walls[cell - along], walls[cell + along * 2]]),
    ];

    private static EnemyType WhoComesTo(char mark) => mark switch
    {
        'B' => EnemyType.Boss,
        'M' => EnemyType.MiniBoss,
        _ => EnemyType.Simple,
    };

    private static PropsSpawnPoint ReadPiece(RoomDrawing drawing, Cell cell)
    {
        switch (drawing[cell])
        {
            case '*': return new(cell, PropsSize.Props1X1, IsLight: true);
            case 'b': return new(cell, PropsSize.Props1X1);
            case 'i': return new(cell, PropsSize.Props1X2);
            case 'l': return new(cell, PropsSize.Props1X3);
            case 'w': return new(cell, PropsSize.Props3X1);
            case 'T': return new(cell, PropsSize.Props2X2);
            case 'X': return new(cell, PropsSize.Props2X2, IsDestroy: true);
            case var digit:
                var (size, name) = drawing.Piece(digit);
                return new(cell, size, name);
        }
    }
}
