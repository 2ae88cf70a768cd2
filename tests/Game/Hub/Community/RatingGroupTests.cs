/*
 * Checks which rating test group a new player is put into, given the text of the settings file and
 * the number of sessions played. Each case builds the service anew with thirty different seeds and
 * compares the groups drawn with those allowed, while two small fakes stand in for the file reader
 * and the exception handler.
 */
using Brevane.Tarnwick.Community;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Sessions;
using Brevane.Toolkit;
using Brevane.Toolkit.Json;
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Tests.Community;

public class RatingGroupTests
{
    private const string Origin = "OriginGroup", Tutor = "RateUsAfterTutorABTestGroup", Mission = "RateUsAfterMissionABTestGroup";

    /// <summary>
    /// An empty, broken or group-less file leads to the mission group, a file of unknown names to a
    /// draw among all three, and a player with a session behind him to the origin group.
    /// </summary>
    [Theory]
    [InlineData("[]", 0, true, Mission)]
    [InlineData("{ broken", 0, true, Mission)]
    [InlineData("""[{"AbTestKey":"TimeToRateABTestKey","IsEnable":true,"TestGroups":null}]""", 0, true, Mission)]
    [InlineData("""[{"AbTestKey":"TimeToRateABTestKey","IsEnable":false,"TestGroups":[{"GroupName":"OriginGroup","IsEnable":true}]}]""", 0, false, Origin)]
    [InlineData("""[{"AbTestKey":"TimeToRateABTestKey","IsEnable":true,"TestGroups":[{"GroupName":"Strangers","IsEnable":true}]}]""", 0, true, $"{Origin} {Tutor} {Mission}")]
    [InlineData("[]", 1, true, Origin)]
    public void New_players_come_into_the_groups_that_the_file_opens(string file, int session, bool isEnabled, string groups)
    {
        HashSet<string> drawn = [];
        for (var seed = 0; seed < 30; seed++)
        {
            var sessions = new UserSessionsSave { UserSessionsInfo = { SessionId = (uint)session } };
            var test = new TimeToRateUsAbTestService(
                new(), new UserSessionsProvider(sessions, new(), TimeProvider.System), new(new OneFile(file), new Deaf()), new Random(seed));
            Assert.Equal(isEnabled, test.IsEnabled);
            drawn.Add(test.UserGroupName);
        }
        // Both sides are sorted, so every allowed group must have come up at least once in thirty
        // draws, and no other.
        Assert.Equal(groups.Split(' ').Order(), drawn.Order());
    }

    private sealed class OneFile(string text) : IResourceJsonHelper
    {
        public TryResult<T> TryLoadAndDeserialize<T>(string filePath, JsonSerializerSettings? jsonSerializerSettings = null)
        {
            try
            {
                // The path is ignored, and a parse error comes back as a failed result instead of
                // being thrown.
                return JsonConvert.DeserializeObject<T>(text)!;
            }
            catch (JsonException fault)
            {
                return new TryResult<T>(fault);
            }
        }
    }

    private sealed class Deaf : IExceptionHandler
    {
        public void Handle(Exception exception, bool suppress = false, bool fatal = false)
        {
        }
    }
}
