using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>Puts one room after the other onto a floor, each behind a free door of an earlier one.</summary>
internal sealed class RoomJoiner(FloorPlan plan, RoomTemplates templates, Random random)
{
    private const int BelowRoom = 3;   // so far below a room, a door still counts as beside it

    public RoomSpawnHelper PlaceFirst(IRoomModel model, IPartyModel? party) =>
        new(model, templates.Load(model), FloorPlan.FirstPosition, party);

    /// <summary>Null if the room before has no door left that leads to free ground.</summary>
    public RoomSpawnHelper? Join(RoomSpawnHelper previous, IRoomModel model, IPartyModel? party = null)
    {
        var template = templates.Load(model);
        return FindExit(previous, template) is { } exit ? previous.Join(exit, model, template, party) : null;
    }

    private ExitTemplateObject? FindExit(RoomSpawnHelper previous, LevelTemplateObject next)
    {
        var free = previous.CurrentTemplate.Exits.Except(previous.OpenExits)
            .Where(exit => next.Exits.Any(other => other.ExitType == exit.ExitType.Opposite)).ToArray();
        random.Shuffle(free);
        return free.FirstOrDefault(exit => plan.Rooms.SkipLast(1)
            .All(room => LeadsPast(exit, previous, room) && (room.AdditionalRoom is not { } beside || LeadsPast(exit, previous, beside))));
    }

    /// <summary>Whether a room behind that door would go clear of one that stands already.</summary>
    private static bool LeadsPast(ExitTemplateObject exit, RoomSpawnHelper previous, RoomSpawnHelper other)
    {
        var (door, low, high) = (previous.Position + exit.Position, other.Position, other.SpawnPosition + other.RoomSize);
        var isBeside = low.Y - BelowRoom <= door.Y && door.Y <= high.Y;
        var middle = (low.X + high.X) / 2;
        var isAboveOrBelow = previous.Position.X <= middle && middle <= previous.Position.X + previous.RoomSize.X;
        return exit.ExitType switch
        {
            ExitType.VerticalLeft => door.X < low.X || !isBeside,
            ExitType.VerticalRight => low.X < door.X || !isBeside,
            ExitType.HorizontalTop => low.Y < door.Y || !isAboveOrBelow,
            ExitType.HorizontalBottom => door.Y < low.Y || !isAboveOrBelow,
            _ => true,
        };
    }
}
