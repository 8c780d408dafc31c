using LanternStreet.Game.Career.Work;
using LanternStreet.Game.MiniGames.Arcade.Stars;
using LanternStreet.Game.Shopping;

namespace LanternStreet.Tests.Career;

/// <summary>A day at work, as it is played. The role tears tickets from noon to eight.</summary>
public class WorkTests
{
    const int Teller = 1;
    const int TicketTearer = 17;
    const int Popcorn = 18;
    const double Ride = 6;

    readonly GameStage game = TestGame.Create();

    public WorkTests()
    {
        game.PlayerData.gameStatus = 0;
        game.PlayerData.money = 100;
        game.PlayerData.energy = 100;
        game.PlayerData.healthy = 100;
        game.PlayerData.rentHome = true;
        Employ(TicketTearer);
    }

    [Theory]
    [InlineData("Home", TicketTearer, 12, 13, 20)]
    [InlineData("Map", TicketTearer, 12, 12, 20)]
    [InlineData("Map", TicketTearer, 10, 10, 20)] // the doors are open, the shift is not: one waits inside
    [InlineData("Home", Teller, 7, 9, 17)] // and here before the door, without being asked
    public void One_press_leads_to_the_boss_and_one_more_to_the_payslip(string from, int job, int hour, int arrival, int end)
    {
        Employ(job);
        game.PlayerData.hour = hour;
        game.LoadScene(from);
        game.Advance(.5);

        game.Press("hud.work");
        game.Advance(Ride);
        Assert.IsType<WorkplacePanel>(game.Popups.Top);
        Assert.Equal(arrival, game.PlayerData.hour);

        game.Press("work.start", thenWait: .5);
        var money = game.PlayerData.money;
        Assert.Equal((2, end), (game.PlayerData.dayWork, game.PlayerData.hour)); // before the first hour is seen
        game.Advance(5);
        game.Press("payslip.close");

        Assert.Null(game.Popups.Top);
        Assert.Equal(money, game.PlayerData.money);
        Assert.True(game.PlayerData.ShowJobRemind);
    }

    [Fact]
    public void A_shift_can_be_played_and_pays_double_if_it_was_won()
    {
        game.LoadScene("Map");
        game.PlayerData.PopStarPlayed = true;
        game.PlayerData.hour = 12;
        new WorkplacePanel(game).Open();
        game.Advance(1);
        var money = game.PlayerData.money;
        game.Press("work.play");
        Assert.Equal((12, 0), (game.PlayerData.hour, game.DataManager.workValue));

        game.DataManager.workValue = 10;
        ((PopStarManager)game.Popups.Top!).ExitGame();
        game.Advance(1);
        game.Press("payslip.close");

        Assert.Equal((money + 280, 20, 6), (game.PlayerData.money, game.PlayerData.hour, game.PlayerData.job!.value));
        Assert.Null(game.Popups.Top);
    }

    [Fact]
    public void Whoever_has_seen_enough_of_the_day_skips_it_and_its_card_asks_once()
    {
        game.LoadScene("Map");
        new WorkplacePanel(game).Open();
        game.Advance(1);
        game.Press("work.start");
        game.KeyPressed(new KeyPress(Key.Space));
        game.Advance(1);

        game.Press("work.card");
        var answers = Answers();
        Assert.Equal(2, answers.Length);
        game.Click(answers[0]);
        game.Advance(1);

        Assert.Empty(Answers());
        game.KeyPressed(new KeyPress(Key.Escape));
        Assert.Null(game.Popups.Top);

        Button[] Answers() => [.. game.Popups.Top!.Subtree().OfType<cardBtn>().Single().Subtree().OfType<Button>()];
    }

    [Fact]
    public void A_clip_pays_the_shift_twice_and_only_twice()
    {
        game.LoadScene("Map");
        var before = game.PlayerData.money;
        game.DataManager.Work.BeginShift();
        new WorkResultPanel(game).Show(8, 0, new Attributes(0, 0, 0, 0, 0), 2);
        game.Advance(1);
        var clip = game.Popups.Top!.Subtree().OfType<Button>().Single(button => button.Icon == "film");

        game.Click(clip);
        game.Advance(17);

        Assert.Equal(before + 280, game.PlayerData.money);
        Assert.DoesNotContain(game.Popups.Top!.Subtree().OfType<Button>(), button => button.Icon == "film");
    }

    [Fact]
    public void A_promotion_raises_the_chair()
    {
        game.LoadScene("Map");
        game.DataManager.ChangePlayerPro(0, 0, passion: 500);
        game.DataManager.GetCerById(7);
        new JobRemindPanel(game).Open(game);
        game.Advance(1);
        game.Press("job.up");
        Assert.Equal(TicketTearer, game.PlayerData.job!.id);

        game.DataManager.ChangeJobValue(80);
        game.Press("job.up");

        Assert.Equal((Popcorn, 0, 1), (game.PlayerData.job.id, game.PlayerData.job.value, game.PlayerData.dayWork));
    }

    [Fact]
    public void A_certificate_that_is_missing_leads_to_the_college()
    {
        const int college = 7;
        game.LoadScene("Map");
        new JobRemindPanel(game).Open(game);
        game.Advance(1);
        var tasks = game.PlayerData.job!.upTaskIds.Select(id => game.DataManager.GetJobTaskById(id)!);
        var certificate = game.DataManager.GeJobTaskNameById(tasks.First(task => task.para1 == 1).id);

        game.PressLabel(certificate);

        Assert.Null(game.Popups.Top);
        Assert.Equal($"map.{college}", game.Notices.Subtree().OfType<Pointer>().Single().Target.Name);
    }

    [Fact]
    public void A_boss_who_has_something_to_say_says_it_once()
    {
        Employ(Popcorn);
        game.LoadScene("Map");
        var story = game.DataManager.WorkStories.Next()!;
        new WorkplacePanel(game).Open();
        game.Advance(2);
        for (var i = 0; i < 6 && game.DataManager.WorkStories.Next() == story; i++)
        {
            game.KeyPressed(new KeyPress(Key.Space));
            game.Advance(.2);
        }

        Assert.NotEqual(story, game.DataManager.WorkStories.Next());
        Assert.Contains(story, game.PlayerData.JobTriggerEventList);
    }

    [Fact]
    public void The_first_evening_leads_from_work_to_the_shop_and_from_there_to_bed()
    {
        const int Home = 1;
        const int Shop = 6;
        game.LoadScene("Map");
        game.PlayerData.hour = 12;
        new WorkplacePanel(game).Open();
        game.Advance(1);
        game.Press("work.start");
        game.Advance(5);
        game.Press("payslip.close");
        Assert.Equal((Shop, 1), (game.DataManager.SenceID, game.Notices.Subtree().OfType<Pointer>().Count()));

        new ShopPanel(game).Open();
        game.Advance(1);
        game.KeyPressed(new KeyPress(Key.Escape));
        game.Advance(.5);
        Assert.Equal((Home, 1), (game.DataManager.SenceID, game.Notices.Subtree().OfType<Pointer>().Count()));
    }

    [Fact]
    public void Whoever_never_came_has_lost_the_chair_to_a_plant()
    {
        game.LoadScene("Map");
        game.PlayerData.lazyTime = 7;
        new WorkplacePanel(game).Open();
        game.Advance(2);
        game.KeyPressed(new KeyPress(Key.Space));
        game.KeyPressed(new KeyPress(Key.Space));

        Assert.False(game.PlayerData.isEmployee);
        Assert.Null(game.Popups.Top);
    }

    void Employ(int job) => game.DataManager.Hiring.Employ(game.GameData.AllJobs.Find(job)!);
}
