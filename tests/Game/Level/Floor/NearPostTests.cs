/*
 * Puts the hero at both side doors of a room and checks whether the picture of the door's NearPost
 * overlaps the trunk of his figure.
 */
using System.Numerics;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.Rooms;

namespace Brevane.Tarnwick.Tests.Rooms;

public class NearPostTests
{
    [Theory]
    [InlineData(-.3f, -1.2f, false)]
    [InlineData(.25f, -.7f, true)]   // in the doorway
    public void The_lower_post_of_a_side_door_hides_only_who_is_behind_it(float outward, float up, bool isHidden)
    {
        using var visit = new RoomVisit(new RoomModel("", "Castle_Steps", RoomType.Battle));
        var doors = visit.Room.Exits.OfType<Exit>().Where(door => door.SceneObject.FindBelow<NearPost>() is not null).ToArray();
        Assert.Equal(2, doors.Length);
        foreach (var door in doors)
        {
            // The sideways step is multiplied by the door's own direction, which mirrors it: -.3
            // is a step into the room at either door, +.3 in x at the left one and -.3 at the
            // right.
            visit.Hero.SceneObject.Position = door.SceneObject.Position + new Vector2(outward * door.ExitType.Outward.X, up);
            visit.Game.Step();
            var post = door.SceneObject.GetBelow<NearPost>();
            var cover = post.Picture.Sprite!.Value.AreaAt(post.SceneObject.Position);
            Assert.Equal(isHidden, visit.Hero.Figure.Trunk.Cut(cover) is { Width: > 0, Height: > 0 });
        }
    }
}
