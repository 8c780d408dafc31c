using LanternStreet.Core.Save;

namespace LanternStreet.Tests.Core.Events;

/// <summary>Creates lives on the game's own tables, and plays their events without a screen.</summary>
static class EventLife
{
    const int MaxLines = 1000;
    const int SmallOrder = 5;

    public static GameData Tables { get; } = GameData.Load(Path.Combine(ContentFixture.Folder, "DataAssets"));

    /// <summary>A tenant at home on the first morning, with the tutorial over and the storylines switched on.</summary>
    public static DataManager Create(Mode birth = Mode.平民, IShell? shell = null, SaveSlots? slots = null, int seed = 1)
    {
        var life = DataManager.NewLife(Tables, shell ?? new SilentShell(), new StoppedClock(), new Random(seed), slots);
        var player = life.PlayerData;
        player.SetDate(month: 1, day: 9, hour: 7, year: 1999);
        player.mode = birth;
        player.gameStatus = FirstDayStep.Over;
        player.startMainEvent = true;
        player.money = 5000;
        player.rentHome = true;
        player.payRent = true;
        player.myHouse.id = HouseId.BoxRoom;
        life.GoTo(PlaceId.Home);
        return life;
    }

    public static void GoTo(this DataManager life, int placeId) => life.senceNow = new Sence { id = placeId };

    /// <summary>Does what the current page asks for. The branch is the answer, or the result of the game.</summary>
    public static EventReport Proceed(this EventPlayer events, int branch = 0, int amount = 0) =>
        events.CurrentPage!.Prompt switch
        {
            AnswerPrompt => events.Answer(branch, amount),
            NamePrompt => events.EnterName("Ducks"),
            OrderPrompt => events.Order(SmallOrder),
            null => events.Advance(),
            _ => events.FinishGame(branch),
        };

    /// <summary>Goes on to the next prompt, or to the end of the event.</summary>
    public static void ReadOn(this EventPlayer events)
    {
        while (events.CurrentPage is { Prompt: null }) events.Advance();
    }

    /// <summary>Plays the running event to its end, always with the same branch. Returns the steps that were shown.</summary>
    public static List<int> PlayToEnd(this EventPlayer events, int branch = 0, int amount = 0)
    {
        List<int> steps = [];
        for (var lines = 0; events.CurrentPage is { } page; lines++)
        {
            Assert.True(lines < MaxLines, $"The event does not end. It is at step {page.Step.Id}.");
            if (!steps.Contains(page.Step.Id)) steps.Add(page.Step.Id);
            Assert.Empty(events.Proceed(branch, amount).Faults);
        }
        return steps;
    }

    /// <summary>Plays all events that are due in the current scene. Returns the steps that were shown.</summary>
    public static List<int> PlayDue(this DataManager life, int branch = 0, int amount = 0)
    {
        List<int> steps = [];
        while (life.Events.FindDue() is { } due)
        {
            Assert.Empty(life.Events.Start(due).Faults);
            steps.AddRange(life.Events.PlayToEnd(branch, amount));
            Assert.True(steps.Count < MaxLines, $"The event {due} is due again and again.");
        }
        return steps;
    }

    /// <summary>Moves the clock to 7:00 of the next day, without the effects of sleep.</summary>
    public static void NextMorning(this DataManager life) => life.ChangeDate(0, 0, 0, life.Sleep.HoursToMorning, 0);
}
