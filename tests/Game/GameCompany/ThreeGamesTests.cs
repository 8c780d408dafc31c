using LanternStreet.Game.DevTools;

namespace LanternStreet.Tests.GameCompany;

/// <summary>Makes games from the plan to the sale by clicks, as a player who follows what the screens say.</summary>
public class ThreeGamesTests
{
    const int Adventure = 10001;
    const int Ducks = 20001;
    const int Trains = 20003;

    // 11 for the plan, 10 for five weeks, 21 for three stages, and 10 for bugs, languages and reviews.
    const int MaxClicks = 52;

    readonly GameStage game = TestGame.Create();
    int clicks;

    GameCompanyBase Company => game.PlayerData.gameCompanyBase;
    MyGameProject Project => Company.myGameProject;
    StudioVisit Visit => game.DataManager.Studio.Visit;

    public ThreeGamesTests()
    {
        SampleStudio.New(game);
        game.LoadScene(SceneName.GameCompany);
        game.Advance(1);
        Company.fans = 1000;
    }

    [Fact]
    public void What_the_first_games_teach_makes_the_third_one_better()
    {
        // The musician writes the code, and nothing gets five points.
        var first = MakeGame(Trains, stage => stage < 3 ? [10004, 10003, 10002] : [10001, 10002, 10004], [4, 3, 3]);

        // Each press seats somebody where the screen wants them, and a guess gets five points.
        var second = MakeGame(Ducks, WantedPeople, [5, 4, 1]);
        Assert.True(clicks <= MaxClicks, $"The second game took {clicks} clicks.");

        // The second game has shown some of what matters. Where the guess was wrong, the player makes another.
        var third = MakeGame(Ducks, WantedPeople, [1, 4, 5]);

        Assert.True(second > first && third > first, $"The scores are {first}, {second} and {third}.");
    }

    static int[] WantedPeople(int stage) => stage switch
    {
        1 => [10001, 10002, 10003],
        2 => [10001, 10003, 10002],
        _ => [10004, 10003, 10001],
    };

    /// <summary>Makes a game and returns its score.</summary>
    /// <param name="content">The content of the adventure.</param>
    /// <param name="people">Whom the player presses in each stage.</param>
    /// <param name="points">The points of the three stations, where the company does not know yet what matters.</param>
    int MakeGame(int content, Func<int, int[]> people, int[] points)
    {
        clicks = 0;
        var gamesBefore = Company.developedGameNums;
        while (Company.developedGameNums == gamesBefore)
        {
            // The investors and their offers are another story, and so are the ideas of the team.
            game.PlayerData.waitingBaseEvents.Clear();
            Company.isTriggerStaffEvent = true;
            game.Advance(.1);
            if (game.Root.Find("result.ok") != null) game.Press("result.ok");
            TakeStep(content, people, points);
        }
        Press("quality.ok");
        if (game.Popups.Top is ConfirmDialog) game.Press<Button>(_ => true);
        return Company.onSaleProjects[^1].score;
    }

    void TakeStep(int content, Func<int, int[]> people, int[] points)
    {
        switch (Visit.Next)
        {
            case StudioStep.ChooseWork:
                PlanGame(content);
                break;
            case StudioStep.ChooseSchedule:
                Press("studio.next", "schedule.begin");
                break;
            case StudioStep.PrepareStage:
                OpenStep("stage.start");
                PrepareStage(people(game.DataManager.DevelopmentStages.Stage), points);
                break;
            case StudioStep.Work:
                game.Advance(1);
                break;
            case StudioStep.WeekOver:
                BeginNextWeek();
                break;
            case StudioStep.FixBugs:
                Project.bugs = 0;
                OpenStep("bugs.leave");
                Press("bugs.leave");
                break;
            case StudioStep.ChooseLanguages:
                OpenStep("languages.ok");
                Press("languages.ok");
                break;
            case StudioStep.Review:
                OpenStep("review.wait");
                Press("review.wait");
                game.WaitUntil(() => game.Root.Find("review.sell") != null, timeout: 30);
                Press("review.sell");
                break;
        }
    }

    /// <summary>A step that comes up during a visit opens by itself. After coming back, the main button leads to it.</summary>
    void OpenStep(string control)
    {
        game.Advance(2);
        if (game.Root.Find(control) == null) Press("studio.next");
    }

    void PlanGame(int content)
    {
        Press("studio.next", "develop.game");
        foreach (var id in new[] { Adventure, content, 10001, 20001, 30001, game.DataManager.GamePlans.Platforms.First().id, 1 }) Press($"plan.option.{id}");
        if (!Company.gameEngines[0].unlock) Press("plan.engine.buy");
        ((TextField)game.Get("plan.name")).Type("Duck");
        Press("plan.begin");
    }

    void PrepareStage(int[] people, int[] points)
    {
        var stage = game.DataManager.DevelopmentStages.Stage;
        var known = game.DataManager.DevelopmentStages.KnownFocusOf(stage);
        if (known > 0) points = [.. Enumerable.Range(0, 3).Select(station => (known - 1) % 3 == station ? 6 : 2)];
        foreach (var id in people) Press($"stage.staff.{id}");
        for (var station = 0; station < points.Length; station++)
        {
            if (points[station] == 1) continue;
            game.MoveFocus(game.Get($"stage.points.{station}"));
            game.PressKey(Key.One + points[station] - 1, thenWait: .2);
            clicks++;
        }
        Press("stage.start");
    }

    void BeginNextWeek()
    {
        game.DataManager.ChangeDate(0, 0, 8 - game.PlayerData.week, 0, 0);
        game.PlayerData.hour = 10;
        game.DataManager.Studio.BeginVisit();
        game.LoadScene(SceneName.GameCompany);
        game.Advance(1);
    }

    void Press(params string[] names)
    {
        foreach (var name in names)
        {
            game.Press(name);
            clicks++;
        }
    }
}
