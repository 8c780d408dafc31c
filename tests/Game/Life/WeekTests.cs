using System.Text.Json;
using System.Text.Json.Nodes;
using LanternStreet.Tests.Life.Days;

namespace LanternStreet.Tests.Life;

/// <summary>
/// Plays the same week through the screens and by calling the rules. A difference means that a screen has a rule of its own,
/// or that the simulated players miss one.
/// </summary>
public class WeekTests
{
    const int Seed = 3;

    /// <summary>Saved fields that only record which hints and greetings were shown.</summary>
    static readonly string[] DisplayOnlyFields =
        [nameof(PlayerData.seasonTip), nameof(PlayerData.mapTip), nameof(PlayerData.heardLines), nameof(Npc.hasWelcomed)];

    static readonly JsonSerializerOptions AllFields = new() { IncludeFields = true };

    [Fact]
    public void A_week_played_on_screens_ends_in_the_same_state_as_by_the_rules()
    {
        var game = TestGame.Create(seed: Seed);
        var life = DataManager.NewLife(TestGame.Tables, new SilentShell(), new StoppedClock(), new Random(Seed));
        PrepareFirstMorning(game.DataManager);
        PrepareFirstMorning(life);
        life.senceNow = TestGame.Tables.AllSences.Find(PlaceId.Home)!;
        game.LoadScene(SceneName.Home);
        IDayActivities screen = new ScreenActivities(game);
        IDayActivities rules = new RuleActivities(life);

        var firstMorning = life.PlayerData.day;
        for (var day = 1; day <= 7; day++)
        {
            foreach (var (name, activity) in Day(day))
            {
                activity(rules);
                activity(screen);
                var different = Differences(StateOf(life), StateOf(game.DataManager)).ToArray();
                Assert.True(different.Length == 0, $"Day {day}, {name}: {string.Join(", ", different)}");
            }
        }
        Assert.Equal((firstMorning + 7, 7), (game.PlayerData.day, game.PlayerData.hour));
    }

    static IEnumerable<(string Name, Action<IDayActivities> Activity)> Day(int day) =>
    [
        ("work", days => days.Work()),
        .. (day % 3) switch
        {
            0 => [("read", days => days.Read(2))],
            1 => [("train", days => days.Train(ServiceId.DanceLesson))],
            _ => new (string, Action<IDayActivities>)[] { ("shop", days => days.Shop()) },
        },
        ("sleep", days => days.Sleep()),
    ];

    /// <summary>Sets up the morning after the tutorial, with the hosts already met.</summary>
    static void PrepareFirstMorning(DataManager life)
    {
        life.PlayerData.money = 3000;
        life.PlayerData.gameStatus = FirstDayStep.Over;
        life.Homes.dealRent(life.GameData.AllHouses[0]);
        life.Hiring.Employ(life.GameData.AllJobs[0]);
        life.InitMyWeekTask();
        life.PlayerData.triggerEventList.Clear(); // the stories have tests of their own
        foreach (var host in (int[])[ContactId.Coach, ContactId.Librarian, ContactId.Shopkeeper]) life.changNpcSayHello(host);
    }

    static JsonNode? StateOf(DataManager life) => JsonSerializer.SerializeToNode(life.PlayerData, AllFields);

    /// <summary>The fields in which two states differ, at any depth.</summary>
    static IEnumerable<string> Differences(JsonNode? rules, JsonNode? screen, string field = "") => (rules, screen) switch
    {
        _ when DisplayOnlyFields.Contains(field) || JsonNode.DeepEquals(rules, screen) => [],
        (JsonObject first, JsonObject second) => first.SelectMany(part => Differences(part.Value, second[part.Key], part.Key)),
        (JsonArray first, JsonArray second) when first.Count == second.Count =>
            first.SelectMany((part, place) => Differences(part, second[place], $"{field}[{place}]")),
        _ => [$"{field} is {screen?.ToJsonString()} on the screen and {rules?.ToJsonString()} by the rules"],
    };
}
