using LanternStreet.Game.DevTools;
using LanternStreet.Game.Events;
using LanternStreet.Game.MiniGames.Arcade.Bugs;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Tests.GameCompany;

/// <summary>Plays the last steps of a game by clicks: the search for bugs, the languages, the reviews and the sales.</summary>
public class ReleaseTests
{
    readonly GameStage game = TestGame.Create();

    GameCompanyBase Company => game.PlayerData.gameCompanyBase;

    bool CanSell => game.Root.Find("review.sell") != null;

    [Fact]
    public void A_finished_game_is_cleaned_translated_reviewed_and_sold()
    {
        OpenOffice(bugs: 30);
        game.Press("studio.next");
        game.Press("bugs.hunt");
        game.Press("rules.close");
        game.WaitUntil(() => game.Popups.Top is not FixBugGame, timeout: 120);
        Assert.Equal(6, game.PlayerData.day);

        Company.myGameProject.bugs = 0;
        game.PressKey(Key.Escape);
        game.Press("studio.next");
        game.Press("bugs.leave");
        game.Press("languages.all");
        game.Press("languages.ok");
        game.Press("review.wait");
        game.WaitUntil(() => CanSell, timeout: 30);
        game.Press("review.sell");
        game.Press("quality.ok");

        var sold = Company.onSaleProjects.Single();
        Assert.Equal((StudioStep.ChooseWork, 0), (game.DataManager.Studio.Visit.Next, sold.soldDays));
        var funds = Company.funds;
        game.DataManager.ChangeDate(0, 0, 1, 0, 0);
        game.Advance(3);
        Assert.Equal(funds + sold.income, Company.funds);
        Assert.True(sold.income > 0);
    }

    [Fact]
    public void Closing_the_window_during_a_search_keeps_the_bugs_that_were_caught()
    {
        OpenOffice(bugs: 500);
        game.Press("studio.next");
        game.Press("bugs.hunt");
        game.Press("rules.close");
        var search = Assert.IsType<FixBugGame>(game.Popups.Top);
        while (search.Search.CaughtBugs == 0 && !search.Search.IsOver) game.Advance(.1);

        search.SettleOnQuit();
        search.SettleOnQuit();

        Assert.Equal(500 - search.Search.CaughtBugs, Company.myGameProject.bugs);
        Assert.True(game.DataManager.BugFixes.HasSearched);
    }

    [Fact]
    public void A_paid_search_says_that_it_leaves_too_little_for_the_salaries()
    {
        const int salariesClose = 736037;
        OpenOffice(bugs: 30);
        game.PlayerData.day = DataManager.DaysPerMonth;
        Company.myGameProject.bugFixCost = BugFixRules.Prices[1];
        var salaries = game.DataManager.Personnel.MonthlyPay;
        Company.funds = salaries + BugFixRules.Prices[1] - 1;

        game.Press("studio.next");

        Assert.Contains(string.Format(game.Text(salariesClose), salaries, salaries - 1), game.Front().Texts());
    }

    [Fact]
    public void A_page_that_warns_of_the_end_of_the_company_leads_to_the_rewards_that_save_it()
    {
        OpenOffice(bugs: 0);
        (Company.myGameProject.steps, Company.myGameProject.hasLanguages, game.PlayerData.day) = (5, true, DataManager.DaysPerMonth);
        game.DataManager.InitCompanyTask();
        Company.funds = game.DataManager.Personnel.MonthlyPay - 1;
        game.Press("studio.next");

        game.Press("tasks.claim");
        game.Press($"task.{CompanyTaskId.FirstOfGameCompany}");
        for (var i = 0; i < 4 && !game.Toasts().Any(); i++) game.PressKey(Key.Enter);
        game.Press("leave");

        Assert.NotNull(game.Root.Find("review.wait"));
        Assert.Null(game.Root.Find("tasks.claim"));
    }

    [Fact]
    public void A_search_that_would_leave_too_little_to_go_on_leads_to_the_rewards_too()
    {
        OpenOffice(bugs: 30);
        game.DataManager.InitCompanyTask();
        Company.myGameProject.bugFixCost = BugFixRules.Prices[1];
        Company.funds = StudioRules.MinWorkingFunds + BugFixRules.Prices[1] - 1;

        game.Press("studio.next");

        Assert.NotNull(game.Root.Find("tasks.claim"));
    }

    [Fact]
    public void The_reviews_of_an_ordered_game_begin_with_the_score_that_it_needs_and_the_fine()
    {
        const int terms = 765128;
        const int fineClosesCompany = 765129;
        OpenOffice(bugs: 0);
        (Company.myGameProject.steps, Company.myGameProject.hasLanguages, Company.myGameProject.isContract) = (5, true, true);
        Company.CurrentContract = new GameCompanyContract { Id = 1, score = 4, fine = 150_000 };
        Company.funds = 149_999;

        game.Press("studio.next");

        Assert.Contains(string.Format(game.Text(terms), 4, WalletView.FormatMoney(game, 150_000)), game.Front().Texts());
        Assert.Contains(game.Text(fineClosesCompany), game.Front().Texts());
    }

    [Fact]
    public void A_click_hurries_the_reviews()
    {
        OpenOffice(bugs: 0);
        Company.myGameProject.steps = 5;
        Company.myGameProject.hasLanguages = true;
        game.Press("studio.next");
        game.Press("review.wait", thenWait: 2);
        Assert.False(CanSell);

        game.Press(game.Popups.Top!);
        game.Advance(2);

        Assert.True(CanSell);
    }

    [Fact]
    public void A_story_waits_until_the_player_has_closed_the_news_of_the_release()
    {
        OpenOffice(bugs: 0);
        game.PlayerData.gameStatus = FirstDayStep.Over;
        Company.myGameProject.steps = 5;
        Company.myGameProject.hasLanguages = true;
        game.DataManager.GameReviews.Publish();
        game.Press("studio.next");
        game.Press("review.sell");
        game.Press("quality.ok", thenWait: 5);
        Assert.IsType<ConfirmDialog>(game.Popups.Top);

        game.Press<Button>(_ => true);

        // Then the new box lands on the shelf.
        Assert.Null(game.Popups.Top);
        game.WaitUntil(() => game.Popups.Top is EventScreen);
    }

    [Fact]
    public void A_sponsors_clip_raises_a_low_score_once()
    {
        OpenOffice(bugs: 1);
        Company.myGameProject.steps = 5;
        Company.myGameProject.hasLanguages = true;
        game.DataManager.GameReviews.Publish();
        var score = game.DataManager.GameReviews.Score;
        game.Press("studio.next");

        game.PressClipButton();
        game.WaitUntil(() => game.DataManager.GameReviews.Score == score + 2, timeout: 40);
        game.Advance(3);

        Assert.False(game.DataManager.GameReviews.CanAddClipBonus);
        game.Press("review.sell");
        Assert.Equal(score + 2, Company.onSaleProjects.Single().score);
    }

    [Theory]
    [InlineData(4, true)]
    [InlineData(5, false)]
    public void The_release_names_the_fans_that_a_bad_game_costs(int score, bool costsFans)
    {
        OpenOffice(bugs: 0);
        Company.myGameProject.steps = 5;
        Company.myGameProject.hasLanguages = true;
        game.DataManager.GameReviews.Publish();
        Company.myGameProject.review!.scores = [score, score, score, score, score];

        game.Press("studio.next");

        Assert.Equal(costsFans, game.Front().Texts().Any(text => text.EndsWith(" −5%")));
    }

    [Fact]
    public void A_sale_that_ended_elsewhere_is_reported_in_the_office()
    {
        SampleStudio.New(game);
        game.PlayerData.month = 2; // In autumn, the game show calls first.
        Company.soldProjects.Add(new SoldProject { name = "Duck", totalSales = 20_000, score = 7 });
        Company.soldProjects.Add(new SoldProject { name = "Goose", totalSales = 10_000, score = 7 });
        game.LoadScene(SceneName.GameCompany);
        game.Advance(2);
        Assert.Equal(2_000, Company.fans);

        game.Press("result.ok");
        game.Press("result.ok");

        Assert.Equal(3_000, Company.fans);
        Assert.Null(game.Popups.Top);
    }

    void OpenOffice(int bugs)
    {
        SampleStudio.New(game);
        Company.myGameProject = new MyGameProject
        {
            id = game.GameData.AllGameProjects[0].id,
            name = "Duck",
            steps = 4,
            paidUntilWeek = game.PlayerData.weeks,
            bugs = bugs,
            degree = 1,
            price = 40,
            step_job = [6, 6, 6],
            step_unlock = [1, 1, 1],
            quality = [900, 900, 900, 900, 900, 900],
            name_size = GameSize.Small.Id,
            platformId = game.GameData.AllGamingPlatforms[0].id,
        };
        game.LoadScene(SceneName.GameCompany);
        game.Advance(1);
    }
}
