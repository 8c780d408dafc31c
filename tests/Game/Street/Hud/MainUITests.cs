using LanternStreet.Engine.Audit;
using LanternStreet.Game.Finance.Estate;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Tips;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Street.Hud;

namespace LanternStreet.Tests.Street.Hud;

public class MainUITests
{
    const int ChatWithLibrarian = 1; // a row of the table TaskDaily

    readonly GameStage game = TestGame.Create();

    public MainUITests()
    {
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.PlayerData.money = 1000;
        game.LoadScene(SceneName.Map);
        game.Advance(.5);
    }

    [Fact]
    public void The_wallet_shows_new_money_after_the_coin_animation()
    {
        game.DataManager.ChangePlayerPro(234);
        game.Advance(.5);
        Assert.Contains("1,000", game.Screen.Texts());
        game.Advance(3);
        Assert.Contains("1,234", game.Screen.Texts());
    }

    [Fact]
    public void The_next_goal_is_readable_on_the_first_frame_of_the_street()
    {
        game.PlayerData.day = 10;
        game.PlayerData.myTaskFollows.Clear();
        // In the middle of a frame, as after a ride.
        game.Root.After(0, () => game.LoadScene(SceneName.Map));
        game.Advance(.01);

        Assert.NotEmpty(game.Get("hud.goal").Texts());
        Assert.Empty(StageAudit.FindTruncatedTexts(game));
    }

    [Fact]
    public void The_sky_beside_the_clock_stands_still_while_no_time_passes()
    {
        var sky = game.Get("hud.sky");
        game.DataManager.ChangeDate(0, 0, 0, 0, 50);
        game.Advance(2);
        for (var i = 0; i < 20; i++)
        {
            game.DataManager.ChangePlayerPro(1);
            game.Advance(.1);
            Assert.Empty(sky.Motions);
        }
    }

    [Fact]
    public void The_pressure_is_computed_when_the_scene_loads()
    {
        var pressure = game.PlayerData.press;
        game.DataManager.RefreshVitals();
        Assert.Equal(pressure, game.PlayerData.press);
        Assert.NotEqual(0, pressure);
    }

    [Fact]
    public void An_open_building_hides_the_hud_and_shows_its_own_readouts()
    {
        var agent = new AgentPanel(game);
        agent.Open();
        game.DataManager.ChangePlayerPro(500);
        game.Advance(3);
        Assert.DoesNotContain("1,500", game.Screen.Texts());
        Assert.Contains("1,500", agent.Texts());
        Assert.Contains(game.PlayerData.energy.ToString(), agent.Texts());
        agent.Close();
        game.Advance(.1);
        Assert.Contains("1,500", game.Screen.Texts());
    }

    [Fact]
    public void A_story_ticks_its_week_task_only_after_its_last_line()
    {
        const int KiteTask = 11;
        var player = game.PlayerData;
        player.myWeekTasks.Clear();
        player.myWeekTasks.Add(new MyWeekTask { id = KiteTask, maxValue = 1 });
        player.runningEvent = new RunningEvent { kind = EventKind.Story, stepId = StoryEventId.Kite };
        game.DataManager.SyncMyWeekTaskById(KiteTask, 1);
        game.Advance(1);
        Assert.False(IsMoving(game.Get("hud.tasks")));

        player.runningEvent = null;
        game.Advance(1);
        Assert.True(IsMoving(game.Get("hud.tasks")));
    }

    [Fact]
    public void Free_points_are_counted_and_spent_behind_the_button_of_the_attributes()
    {
        game.DataManager.Hiring.Employ(game.GameData.AllJobs[0]); // the promotion asks for points
        game.DataManager.changePlayerPoint(12);
        game.Advance(1);
        Assert.Contains("12", game.Get("hud.radar").Texts());

        game.Press("hud.radar");
        game.Press($"radar.spend.{AttributeKind.Leader}");
        Assert.Equal((110, 2), (game.PlayerData.leader, game.PlayerData.point));

        game.Popups.CloseAll();
        game.Advance(1);
        Assert.Contains("2", game.Get("hud.radar").Texts());

        game.DataManager.changePlayerPoint(5);
        game.Advance(1);
        Assert.Contains("7", game.Get("hud.radar").Texts());
    }

    [Fact]
    public void The_badge_of_an_illness_leads_to_the_hospital()
    {
        game.PlayerData.isSick = true;
        game.PlayerData.sick = game.GameData.AllSicks[0];
        game.DataManager.RefreshVitals();
        game.Advance(.5);

        game.Press("hud.illness");
        game.PressButton(GlobalTip.Txt.Ok, thenWait: 12);

        Assert.Equal(PlaceId.Hospital, ((VenuePanel)game.Popups.Top!).Sence.id);
    }

    [Fact]
    public void The_reminder_button_swings_until_it_is_pressed()
    {
        game.DataManager.ResetUpRemind();
        var bell = game.Get("hud.reminders");
        Assert.True(IsMoving(bell));
        game.Click(bell);
        game.Advance(1);
        Assert.IsType<RemindPanel>(game.Popups.Top);
        game.Popups.CloseAll();
        game.Advance(1);
        Assert.False(IsMoving(bell));
    }

    [Fact]
    public void A_neglected_partner_is_named_in_the_reminders_and_after_leaving()
    {
        var partner = game.DataManager.GetNpcById(ContactId.CafeOwner)!;
        (partner.gfState, partner.gfDays) = (RomanceState.Together, ClosenessRules.DaysUntilBreakUp - 4);
        game.DataManager.ChangeDate(0, 0, 1, 0, 0);
        game.Press("hud.reminders", thenWait: 1);
        Assert.Contains(game.Front().Texts(), text => text.Contains(NameOfPartner()) && text.Contains('3'));

        partner.gfDays = ClosenessRules.DaysUntilBreakUp - 1;
        game.DataManager.ChangeDate(0, 0, 1, 0, 0);
        game.Popups.CloseAll();
        game.Advance(1);
        Assert.Contains(game.Front().Texts(), text => text.Contains(NameOfPartner()));

        string NameOfPartner() => game.DataManager.GetContactNameById(partner.id);
    }

    [Theory]
    [InlineData(RemindType.Rent, 17, RemindPanel.Txt.TooLateForRent)]
    [InlineData(RemindType.Loan, 16, AbsenceLosses.Txt.MissedInstalment)]
    [InlineData(RemindType.Pet, 21, PetRules.Txt.NoFood)]
    public void A_reminder_of_the_last_day_says_when_its_building_has_closed(int type, int lastHour, int textWhenClosed)
    {
        var player = game.PlayerData;
        (player.day, player.week, player.hour) = (14, WeekdayId.Sunday, lastHour);
        (player.rentHome, player.payRent, player.myHouse.id, player.delayDay) = (true, false, HouseId.BoxRoom, HomeRules.MaxDaysOverdue);
        (player.bankLoan, player.bankLoanTurn) = (10_000, 8);
        player.pet_dog = new MyPet { id = GoodsId.DumplingTheDog, type = GoodsKind.Dog, hp = 1, feedTimes = 1, status = PetStatus.Hungry };
        player.remindList = [new Remind { type = type, infoID = HomeRules.Txt.LastDayToPay }];
        Assert.False(WayThere().Disabled);

        player.hour++;
        Assert.True(WayThere().Disabled);
        Assert.Contains(game.Front().Texts(), text => text.EndsWith(game.Text(textWhenClosed)));

        Button WayThere()
        {
            game.Popups.CloseAll();
            game.Press("hud.reminders", thenWait: 1);
            return game.Front().All<Button>().Single(button => button.Name?.StartsWith("reminder.go.") == true);
        }
    }

    [Theory]
    [InlineData(22, 55, false)]
    [InlineData(23, 5, true)]
    public void A_late_way_names_the_pet_that_nobody_would_be_home_in_time_to_feed(int hour, int minute, bool isNamed)
    {
        const int PetLeaves = 714111;
        var player = game.PlayerData;
        (player.hour, player.minute, player.isSick, player.sick) = (hour, minute, true, game.GameData.AllSicks[0]);
        player.pet_dog = new MyPet { id = GoodsId.DumplingTheDog, hp = 1, status = PetStatus.Hungry };
        game.DataManager.ResetSickRemind();

        game.Press("hud.reminders", thenWait: 1);

        Assert.NotNull(game.Root.Find($"reminder.go.{PlaceId.Hospital}"));
        Assert.Equal(isNamed, game.Front().Texts().Contains(game.Text(PetLeaves)));
    }

    [Fact]
    public void The_task_button_moves_while_a_reward_waits()
    {
        game.PlayerData.day = 10;
        game.PlayerData.myWeekTasks = [new MyWeekTask { id = TaskId.Week.FinishShifts, maxValue = 3 }];
        game.Shell.Refresh();
        game.Advance(.1);
        Assert.False(IsMoving(game.Get("hud.tasks")));

        game.DataManager.SyncMyWeekTaskById(TaskId.Week.FinishShifts, 3);
        Assert.True(IsMoving(game.Get("hud.tasks")));

        game.DataManager.TaskRewards.GetReward(TaskId.Week.FinishShifts, times: 1);
        game.Advance(1);
        Assert.False(IsMoving(game.Get("hud.tasks")));
    }

    [Theory]
    [InlineData(10, 0, true)]
    [InlineData(15, 0, true)]
    [InlineData(15, 64, false)] // enough for the promotion
    [InlineData(17, 0, false)]
    public void Without_a_guided_task_the_next_goal_is_the_task_of_the_day_while_it_is_of_use(int hour, int performance, bool isNamed)
    {
        game.DataManager.Hiring.Employ(game.GameData.AllJobs.First(job => job.jobType == JobLine.Bank));
        game.DataManager.ChangeJobValue(performance);
        game.PlayerData.myTaskDaily = new MyTaskDaily { id = TaskId.Daily.Box };
        (game.PlayerData.day, game.PlayerData.hour) = (10, hour);
        game.Shell.Refresh();
        game.Advance(.1);
        Assert.False(game.Root.Find("hud.goal")!.Visible);

        game.PlayerData.myTaskFollows.Clear();
        game.Shell.Refresh();
        game.Advance(.1);
        Assert.Equal(isNamed, game.Get("hud.goal").Texts().Contains(game.DataManager.GetTaskDailyDesById()));
    }

    [Theory]
    [InlineData(9, false)]
    [InlineData(10, true)]
    [InlineData(20, false)]
    public void The_task_of_the_day_is_left_for_after_work_if_it_would_cost_pay(int hour, bool isForLater)
    {
        game.DataManager.Hiring.Employ(game.GameData.AllJobs.First(job => job.jobType == JobLine.Cinema)); // 12:00 to 20:00
        game.PlayerData.myTaskDaily = new MyTaskDaily { id = TaskId.Daily.PlayColourReflex };
        (game.PlayerData.week, game.PlayerData.hour) = (WeekdayId.Monday, hour);

        var task = game.GameData.AllTaskDailies.Find(TaskId.Daily.PlayColourReflex)!.des;
        var expected = isForLater ? string.Format(game.Text(TaskRewardRules.Txt.AfterWork), task) : task;
        Assert.Equal(expected, game.DataManager.GetTaskDailyDesById());
    }

    [Theory]
    [InlineData(TaskId.Daily.HandInManuscript, ManuscriptStatus.None, false, false)]
    [InlineData(TaskId.Daily.HandInManuscript, ManuscriptStatus.Written, true, true)]
    [InlineData(ChatWithLibrarian, ManuscriptStatus.None, false, true)]
    [InlineData(ChatWithLibrarian, ManuscriptStatus.None, true, false)]
    public void The_task_of_the_day_needs_a_manuscript_that_is_begun_or_somebody_not_met_today(
        int task, int manuscript, bool hasMetLibrarian, bool isWithinReach)
    {
        game.DataManager.Hiring.Employ(game.GameData.AllJobs.First(job => job.jobType == JobLine.Bank));
        game.PlayerData.myTaskDaily = new MyTaskDaily { id = task };
        game.PlayerData.WritingStatus = manuscript;
        game.DataManager.GetNpcById(ContactId.Librarian)!.Interacted = hasMetLibrarian;

        Assert.Equal(isWithinReach, game.DataManager.TaskRewards.DailyTaskWithinReach != null);
    }

    static bool IsMoving(Node node) => node.Subtree().Any(part => part.Motions.Count > 0);
}
