using System.Text.Json;
using System.Text.Json.Nodes;
using LanternStreet.Tests.Life.Days;

namespace LanternStreet.Tests.Life;

/// <summary>
/// A week through the screens and a week by the rules alone are the same week. Where they part, a screen has a rule of its own,
/// or whoever reckons with the rules has forgotten one.
/// </summary>
public class WeekTests
{
    const int Dancing = ServiceId.DanceLesson;
    const int Coach = 26;
    const int Librarian = 27;
    const int Shopkeeper = 23;
    const int Seed = 7;

    /// <summary>What the life only knows so that the player sees it once.</summary>
    static readonly string[] seen = [nameof(PlayerData.seasonTip), nameof(PlayerData.mapTip)];

    static readonly JsonSerializerOptions everything = new() { IncludeFields = true };

    [Fact]
    public void A_week_on_the_screen_is_the_week_of_the_rules()
    {
        var game = TestGame.Create(seed: Seed);
        var life = DataManager.NewLife(TestGame.Tables, new SilentShell(), new StoppedClock(), new Random(Seed));
        Settle(game.DataManager);
        Settle(life);
        life.senceNow = TestGame.Tables.AllSences.Find(1)!;
        game.LoadScene("Home");
        IDays screen = new DaysOnScreen(game);
        IDays rules = new DaysByTheRules(life);

        var firstMorning = life.PlayerData.day;
        for (var day = 1; day <= 7; day++)
        {
            foreach (var (name, deed) in Day(day))
            {
                deed(rules);
                deed(screen);
                var different = Differences(StateOf(life), StateOf(game.DataManager)).ToArray();
                Assert.True(different.Length == 0, $"Day {day}, {name}: {string.Join(", ", different)}");
            }
        }
        Assert.Equal((firstMorning + 7, 7), (game.PlayerData.day, game.PlayerData.hour));
    }

    static IEnumerable<(string Name, Action<IDays> Deed)> Day(int day) =>
    [
        ("work", days => days.Work()),
        .. (day % 3) switch
        {
            0 => [("read", days => days.Read(2))],
            1 => [("train", days => days.Train(Dancing))],
            _ => new (string, Action<IDays>)[] { ("shop", days => days.Shop()) },
        },
        ("sleep", days => days.Sleep()),
    ];

    /// <summary>The first morning after the first day, in a street where one has been introduced.</summary>
    static void Settle(DataManager life)
    {
        life.PlayerData.money = 3000;
        life.PlayerData.gameStatus = FirstDayStep.Over;
        life.Homes.dealRent(life.GameData.AllHouses[0]);
        life.Hiring.Employ(life.GameData.AllJobs[0]);
        life.InitMyWeekTask();
        foreach (var host in (int[])[Coach, Librarian, Shopkeeper]) life.changNpcSayHello(host);
    }

    static JsonNode? StateOf(DataManager life) => JsonSerializer.SerializeToNode(life.PlayerData, everything);

    /// <summary>The fields in which two states differ, however deep they lie.</summary>
    static IEnumerable<string> Differences(JsonNode? rules, JsonNode? screen, string field = "") => (rules, screen) switch
    {
        _ when seen.Contains(field) || JsonNode.DeepEquals(rules, screen) => [],
        (JsonObject first, JsonObject second) => first.SelectMany(part => Differences(part.Value, second[part.Key], part.Key)),
        (JsonArray first, JsonArray second) when first.Count == second.Count =>
            first.SelectMany((part, place) => Differences(part, second[place], $"{field}[{place}]")),
        _ => [$"{field} is {screen?.ToJsonString()} on the screen and {rules?.ToJsonString()} by the rules"],
    };
}
