using Brevane.Tarnwick.Progress;

namespace Brevane.Tarnwick.Tests.Progress;

public class LevelProgressProviderTests
{
    private readonly LevelProgressProvider _progress = new(TimeProvider.System);

    private bool IsCleared => _progress.IsLevelCleared.CurrentValue;

    [Fact]
    public void A_floor_is_cleared_with_its_last_battle_and_the_next_begins_anew()
    {
        _progress.LevelStart(lvlRooms: 5, battleRooms: 2);
        _progress.AddClearedRoomId(1);
        Assert.False(IsCleared);
        _progress.AddClearedRoomId(2);
        Assert.True(IsCleared);

        _progress.ClearLvlStatistics();
        _progress.LevelStart(lvlRooms: 4, battleRooms: 1);
        Assert.False(IsCleared);
        Assert.False(_progress.IsClearedRoom(1));
        Assert.Equal(9, _progress.TotalSegmentRoomsQuantity);
    }

    [Fact]
    public void A_floor_without_battles_is_open_from_the_start()
    {
        _progress.LevelStart(lvlRooms: 3, battleRooms: 0);
        Assert.True(IsCleared);
    }
}
