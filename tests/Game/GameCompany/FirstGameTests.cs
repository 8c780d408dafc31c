using LanternStreet.Game.DevTools;
using LanternStreet.Tests.Life.Days;

namespace LanternStreet.Tests.GameCompany;

/// <summary>Makes the first game of a new company, from its plan to its release, only by pressing what the screens show.</summary>
public class FirstGameTests(ITestOutputHelper output)
{
    const int MaxWeeks = 12;
    const int MaxClicks = 90;
    const double MaxMinutes = 5.5;

    readonly GameStage game = TestGame.Create();
    int clicks;

    GameCompanyBase Company => game.PlayerData.gameCompanyBase;

    StudioStep Next => game.DataManager.Studio.Visit.Next;

    [Fact]
    public void A_first_game_takes_some_minutes_from_its_plan_to_its_release()
    {
        SetUp();
        var start = game.Time;
        Plan();
        for (var week = 0; week < MaxWeeks && Company.onSaleProjects.Count == 0; week++)
        {
            while (Next is not (StudioStep.WeekOver or StudioStep.ChooseWork)) TakeStep();
            if (Next == StudioStep.WeekOver) SpendWeekend();
        }

        var minutes = (game.Time - start) / 60;
        output.WriteLine($"From plan to release: {clicks} clicks, {minutes:0.0} minutes, score {Company.onSaleProjects.Single().score}.");
        Assert.True(clicks <= MaxClicks, $"{clicks} clicks");
        Assert.True(minutes <= MaxMinutes, $"{minutes:0.0} minutes");
    }

    void SetUp()
    {
        var life = game.DataManager;
        SampleStudio.New(game);
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.PlayerData.UnlockGameCompany = UnlockState.Open;
        game.PlayerData.money = 50_000; // enough for the rent and a doctor
        life.OpenCashFlow();
        life.Homes.dealRent(life.GameData.AllHouses[0]);
        life.Birth.MoveToStreet(1);
        game.PlayerData.week = 1;
        game.LoadScene(SceneName.GameCompany);
        game.Advance(1);
    }

    void Plan()
    {
        Press("studio.next");
        Press("develop.game");
        foreach (var option in new[] { 10001, 20001, 10001, 20001, 30001, 10001, 1 }) Press($"plan.option.{option}");
        Press("plan.engine.buy");
        ((TextField)game.Get("plan.name")).Type("Duck");
        Press("plan.begin");
    }

    void TakeStep()
    {
        foreach (var staff in Company.staffs) (staff.bubbleNormalDays, staff.isTriggerEvent) = (0, false); // nobody's idea is heard
        switch (Next)
        {
            case StudioStep.ChooseSchedule:
                Press("studio.next");
                Press("schedule.begin");
                break;
            case StudioStep.PrepareStage:
                OpenNextStep("stage.start");
                foreach (var staff in Company.staffs.Take(3)) Press($"stage.staff.{staff.Id}");
                game.MoveFocus(game.Get("stage.points.0"));
                game.PressKey(Key.Eight);
                clicks++;
                Press("stage.start");
                break;
            case StudioStep.FixBugs:
                OpenNextStep("bugs.hunt");
                Press("bugs.hunt");
                if (game.Root.Find("rules.close") != null) Press("rules.close");
                game.WaitUntil(() => game.Root.Find("bugs.leave") != null, timeout: 120);
                Press("bugs.leave");
                if (game.Root.Find("bugs.keep") != null) Press("bugs.keep");
                break;
            case StudioStep.ChooseLanguages:
                OpenNextStep("languages.ok");
                Press("languages.ok");
                break;
            case StudioStep.Review:
                OpenNextStep("review.wait");
                Press("review.wait");
                game.WaitUntil(() => game.Root.Find("review.sell") != null, timeout: 30);
                Press("review.sell");
                Press("quality.ok");
                break;
            default:
                game.Advance(.5);
                break;
        }
    }

    /// <summary>A step that comes up during a week opens by itself.</summary>
    void OpenNextStep(string button)
    {
        game.Advance(2);
        if (game.Root.Find(button) == null) Press("studio.next");
    }

    void SpendWeekend()
    {
        Press("studio.next");
        var navigator = new DayNavigator(game);
        do
        {
            Assert.True(navigator.TryEndDay());
            clicks += CountWayClicks(navigator.Steps);
        }
        while (game.PlayerData.week > 5);

        // A story may come first, on the way or at the office.
        while (game.Root.Find("studio.next") == null)
        {
            navigator.GoOut(PlaceId.GameCompany);
            game.WaitUntil(() => game.Root.Find("studio.next") != null || game.Popups.Top != null);
            navigator.ClosePopups();
        }
        clicks += 3;
        navigator.ClosePopups();
    }

    /// <summary>
    /// The clicks on buildings and furniture. The lines of stories do not count, nor do repeated clicks while the player still walks.
    /// </summary>
    static int CountWayClicks(List<string> steps) => steps.Where((step, index) => IsOnTheWay(step) && (index == 0 || step != steps[index - 1])).Count();

    static bool IsOnTheWay(string step) =>
        step.Contains("'home.", StringComparison.Ordinal) || step.Contains("'map.", StringComparison.Ordinal);

    void Press(string name)
    {
        clicks++;
        game.Press(name);
    }
}
