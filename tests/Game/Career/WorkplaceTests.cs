using LanternStreet.Game.Career.Work;
using LanternStreet.Game.DevTools;
using LanternStreet.Game.GameCompany;
using LanternStreet.Game.MiniGames.Arcade.Ball;
using LanternStreet.Game.Shell.Games;
using LanternStreet.Game.Shell.Tips;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Shopping;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Tests.Career;

/// <summary>The screens of a day at work. The player has the cinema's lowest job, from 12:00 to 20:00 for 140 coins.</summary>
public class WorkplaceTests
{
    const int LowestBankJob = 1;
    const int LowestBarJob = 7;
    const int LowestCinemaJob = 17;
    const int SecondCinemaJob = 18;
    const int CertificateForPromotion = 7;
    const int CertificateTask = 1007;
    const int FirstAward = 14;
    const int SecondAward = 24;

    // The cinema's first story about the ball game.
    const int LastReelOpening = 733297;
    const int LastReelClosing = 733298;
    const int GameWithoutGains = 2;
    const int BossCloseness = 730002;
    const double TripSeconds = 6;

    /// <summary>What the boss of the cinema says after a missed shift.</summary>
    static readonly TextRange cinemaRemarks = new(734106, 3);

    readonly GameStage game = TestGame.Create();

    public WorkplaceTests()
    {
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.PlayerData.money = 100;
        game.PlayerData.energy = 100;
        game.PlayerData.healthy = 100;
        game.PlayerData.rentHome = true;
        game.PlayerData.seasonTip = int.MaxValue;
        game.PlayerData.jobExp = 8;
        TestGame.RemoveAwardStories(game.PlayerData);
        Employ(LowestCinemaJob);
    }

    [Theory]
    [InlineData(SceneName.Home, LowestCinemaJob, 12, 12, 20)]
    [InlineData(SceneName.Map, LowestCinemaJob, 12, 12, 20)]
    [InlineData(SceneName.Map, LowestCinemaJob, 10, 10, 20)] // the building opens before the shift: the player waits inside
    [InlineData(SceneName.Home, LowestBankJob, 7, 9, 17)] // the building is still closed: the player waits at its door
    public void One_press_leads_to_the_workplace_and_one_more_to_the_payslip(
        string scene, int job, int hour, int arrivalHour, int endHour)
    {
        Employ(job);
        game.PlayerData.hour = hour;
        game.LoadScene(scene);
        game.Advance(.5);

        game.Press("hud.work");
        game.Advance(2 * TripSeconds);
        Assert.IsType<WorkplacePanel>(game.Popups.Top);
        Assert.Equal(arrivalHour, game.PlayerData.hour);

        game.Press("work.start", thenWait: .5);
        // The shift is settled before the animation has played.
        Assert.Equal((WorkRules.ShiftDone, endHour), (game.PlayerData.dayWork, game.PlayerData.hour));
        game.Advance(5);
        FinishCard();
        var money = game.PlayerData.money;
        game.Press("payslip.next");

        Assert.Null(game.Popups.Top);
        Assert.Equal(money, game.PlayerData.money);
        Assert.True(game.PlayerData.ShowJobRemind);
    }

    [Theory]
    [InlineData(LowestCinemaJob, 10)] // opens at 10:00, after a wait at the door
    [InlineData(LowestBarJob, null)] // opens with the shift at 16:00, too late to wait for
    public void Long_before_the_shift_the_work_button_offers_to_wait_there_if_that_is_possible(int job, int? arrivalHour)
    {
        Employ(job);
        game.PlayerData.hour = 8;
        game.LoadScene(SceneName.Map);
        game.Advance(.5);

        game.Press("hud.work");

        Assert.Equal(8, game.PlayerData.hour);
        if (arrivalHour == null)
        {
            Assert.Single(game.Toasts());
            return;
        }
        game.PressButton(GlobalTip.Txt.Ok, thenWait: 2 * TripSeconds);
        Assert.IsType<WorkplacePanel>(game.Popups.Top);
        Assert.Equal(arrivalHour, game.PlayerData.hour);
    }

    [Fact]
    public void A_due_story_waits_if_the_shift_would_be_over_on_arrival()
    {
        (game.PlayerData.hour, game.PlayerData.minute) = (19, 40);
        game.LoadScene(SceneName.Map);
        game.Advance(.5);
        game.PlayerData.waitingBaseEvents.Add(BaseEventControlId.HomeRent);
        Assert.NotNull(game.DataManager.Events.FindDue());

        Assert.DoesNotContain(game.Screen.AllVisible<Node>(), node => node.Name == "hud.work");
        game.Press("hud.job");
        game.Press("job.work");

        Assert.Single(game.Toasts());
        Assert.False(game.DataManager.Events.IsPlaying);
    }

    [Theory]
    [InlineData(9, "路上30分钟，再等上班", 9, 60)] // opens at 10:00, and the wait for the shift costs 8 energy
    [InlineData(11, "路上30分钟，再等上班", 1, 30)]
    [InlineData(12, "30分钟", 1, 30)]
    public void The_work_button_names_what_the_way_and_the_wait_for_the_shift_cost(int hour, string way, int energy, int minutesOfWay)
    {
        game.PlayerData.hour = hour;
        game.LoadScene(SceneName.Map);
        game.Advance(.5);
        var shown = game.Get("hud.work").Parent!.Texts().ToArray();

        game.Press("hud.work", thenWait: 2 * TripSeconds);

        string[] costs = [way, $"−{energy}", $"−{TripRules.RidePrice}"];
        Assert.Empty(costs.Except(shown));
        Assert.Equal((hour * 60 + minutesOfWay, 99), (game.PlayerData.hour * 60 + game.PlayerData.minute, game.PlayerData.energy));
    }

    [Theory]
    [InlineData(100, ButtonKind.Main)]
    [InlineData(20, ButtonKind.Secondary)]
    public void A_task_invites_to_work_only_if_the_player_has_the_energy_for_it(int energy, ButtonKind kind)
    {
        (game.PlayerData.hour, game.PlayerData.energy) = (10, energy);
        game.DataManager.StartMyTaskFollow();
        game.LoadScene(SceneName.Map);
        game.Advance(.5);
        Assert.Equal(kind, ((Button)game.Get("hud.work")).Kind);
    }

    [Theory]
    [InlineData("host.Hello")]
    [InlineData("host.GiveGift", "bag.give")]
    public void The_shift_promises_no_closeness_that_no_longer_fits_into_the_heart(params string[] buttons)
    {
        var boss = game.DataManager.GetNpcById(ContactId.Projectionist)!;
        (boss.sayHello, boss.Level) = (true, 1);
        var actions = game.DataManager.NpcActions;
        var present = game.DataManager.GetGoodsDataById(GoodsId.FountainPen)!;
        var gain = buttons.Length == 1 ? actions.GainOf(boss, ActionName.Hello) : actions.GainOfGift(present, boss);
        boss.close = game.DataManager.Closeness.HeartSize(boss) - gain - 2;
        game.PlayerData.propList = [new Prop { propId = GoodsId.FountainPen, propHeld = 1 }];
        game.PlayerData.triggerEventList.Clear();
        var workplace = new WorkplacePanel(game);
        workplace.Open();
        game.Advance(2);
        Assert.Contains(Promise(closeness: 5), workplace.Texts());

        foreach (var button in buttons) game.Press(button, thenWait: 1);

        Assert.Contains(Promise(closeness: 2), workplace.Texts());

        string Promise(int closeness) => $"{game.Text(BossCloseness)} +{closeness}";
    }

    [Fact]
    public void The_work_button_leads_an_owner_without_a_job_to_the_company()
    {
        SampleStudio.New(game);
        game.PlayerData.isEmployee = false;
        game.PlayerData.hour = 10;
        game.PlayerData.triggerEventList.Clear();
        game.LoadScene(SceneName.Home);
        game.Advance(.5);

        game.Press("hud.work", thenWait: 2 * TripSeconds);

        Assert.IsType<StudioScene>(game.Screen.Children[0]);
    }

    [Fact]
    public void No_boss_repeats_a_greeting_within_two_weeks() =>
        Assert.All(game.GameData.AllJobs.Where(job => job.jobLevel == 1).ToArray(), job =>
        {
            Employ(job.id);
            game.PlayerData.hour = job.StartWorkHour;
            game.PlayerData.triggerEventList.Clear();
            game.DataManager.setNpcLevel(WorkRules.GetNpcIdByJob(job.jobType), 1);
            game.LoadScene(SceneName.Map);

            var heard = Enumerable.Range(0, 14).Select(_ => Assert.Single(VisitWorkplace())).ToArray();
            Assert.Equal(heard.Distinct(), heard);
        });

    [Fact]
    public void The_boss_mentions_a_missed_shift_at_the_next_visit_only()
    {
        game.PlayerData.hour = 12;
        game.PlayerData.triggerEventList.Clear();
        game.DataManager.setNpcLevel(ContactId.Projectionist, 1);
        game.PlayerData.missedShift = true;
        game.LoadScene(SceneName.Map);
        var remarks = cinemaRemarks.Ids.Select(game.Text).ToArray();

        Assert.Contains(VisitWorkplace(), remarks.Contains);
        Assert.DoesNotContain(VisitWorkplace(), remarks.Contains);
    }

    [Fact]
    public void A_payslip_names_what_a_promotion_needs_once_the_performance_is_enough()
    {
        game.LoadScene(SceneName.Map);
        game.DataManager.ChangeJobValue(100);
        game.DataManager.Work.BeginShift();
        new WorkResultPanel(game).Show(hours: 1, points: 0, gameGains: default, GameWithoutGains);
        game.Advance(1);

        var certificate = game.DataManager.GeJobTaskNameById(CertificateTask);
        Assert.Contains(game.Front().Texts(), text => text.Contains(certificate));
    }

    [Theory]
    [InlineData("stars", false)]
    [InlineData("stars", true)]
    [InlineData("pipes", false)]
    [InlineData("pipes", true)]
    [InlineData("ball", false)]
    [InlineData("ball", true)]
    public void A_shift_can_be_played_and_pays_double_if_it_was_won(string name, bool closesWindow)
    {
        game.LoadScene(SceneName.Map);
        game.PlayerData.PopStarPlayed = true;
        game.PlayerData.hour = 12;
        new WorkplacePanel(game).Open();
        game.Advance(1);
        var money = game.PlayerData.money;
        game.Press("work.play");
        game.Press($"shift.{name}");
        Assert.Equal((12, 0), (game.PlayerData.hour, game.DataManager.workValue));

        game.DataManager.workValue = 20;
        if (closesWindow) game.SaveProgress();
        else game.Popups.All<MiniGameScreen>().Single().Close();
        game.Advance(1);

        Assert.Equal((money + 2 * game.PlayerData.job!.money, 20, 6), (game.PlayerData.money, game.PlayerData.hour, game.PlayerData.job!.value));
        Assert.IsType<WorkResultPanel>(game.Popups.Top);
    }

    [Fact]
    public void A_key_skips_the_animation()
    {
        game.LoadScene(SceneName.Map);
        new WorkplacePanel(game).Open();
        game.Advance(1);
        game.Press("work.start");
        game.KeyPressed(new KeyPress(Key.Space));
        game.Advance(1);

        Assert.IsType<WorkResultPanel>(game.Popups.Top);
    }

    [Fact]
    public void The_payslip_stays_until_its_card_is_answered_and_the_result_can_have_been_read()
    {
        game.LoadScene(SceneName.Map);
        WorkUntilCardAsks(turnCard: () => game.KeyPressed(new KeyPress(Key.Escape)));

        game.KeyPressed(new KeyPress(Key.Escape));
        game.Advance(1);
        var answers = Answers();
        Assert.Equal(2, answers.Length);
        game.Click(answers[0]);
        game.Advance(.5);

        Assert.Empty(Answers());
        game.KeyPressed(new KeyPress(Key.Escape));
        Assert.IsType<WorkResultPanel>(game.Popups.Top);
        game.Press("payslip.next");
        Assert.Null(game.Popups.Top);
    }

    [Fact]
    public void A_shift_without_a_won_game_leaves_the_meeting_with_the_boss_to_the_player()
    {
        var life = game.DataManager;
        var boss = life.GetNpcById(ContactId.Projectionist)!;

        life.Work.BeginShift();
        var slip = life.Work.SettleShift(hours: 1, points: 0, gameGains: default, WorkRules.NoGame);

        Assert.Equal((0, 0, false, false), (slip.BossCloseness, boss.close, boss.Interacted, boss.sayHello));
    }

    [Fact]
    public void The_bedtime_message_after_a_late_shift_waits_until_the_payslip_is_closed()
    {
        Employ(LowestBarJob);
        game.PlayerData.hour = 16;
        game.LoadScene(SceneName.Map);
        new WorkplacePanel(game).Open();
        game.Advance(1);

        game.Press("work.start", thenWait: 5);
        Assert.IsType<WorkResultPanel>(game.Popups.Top);

        FinishCard();
        game.Press("payslip.next");
        Assert.IsType<ConfirmDialog>(game.Popups.Top);
    }

    [Fact]
    public void The_payslip_leads_straight_home()
    {
        Employ(LowestBarJob);
        (game.PlayerData.month, game.PlayerData.hour) = (2, 16); // the first evening leads to the shop
        game.PlayerData.triggerEventList.Clear(); // no story comes first
        game.LoadScene(SceneName.Map);
        new WorkplacePanel(game).Open();
        game.Advance(1);
        game.Press("work.start", thenWait: 5);
        FinishCard();

        game.Press("payslip.home", thenWait: 2 * TripSeconds);

        Assert.Equal((PlaceId.Home, null), (game.DataManager.senceNow.id, game.Popups.Top));
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(80, true)]
    public void The_street_marks_the_job_while_a_promotion_can_be_had(int performance, bool isMarked)
    {
        FinishPromotionTasks();
        game.DataManager.ChangeJobValue(performance);
        game.LoadScene(SceneName.Map);
        game.Advance(1);

        Assert.Equal(isMarked, game.Get("hud.job").Texts().Contains("1"));
    }

    [Fact]
    public void The_other_floors_can_be_visited_before_the_very_first_shift()
    {
        game.LoadScene(SceneName.Map);
        game.PlayerData.jobExp = 0;
        game.DataManager.Hiring.Employ(TestGame.Tables.AllJobs.First(job => job.sceneId == PlaceId.OfficeTower));
        new WorkplacePanel(game).Open();
        game.Advance(1);
        const int TakeTheLift = 69560;
        game.PressButton(TakeTheLift);
        Assert.False(Assert.IsAssignableFrom<VenuePanel>(game.Popups.Top).IsForStaff);
    }

    [Fact]
    public void The_payslip_leads_straight_to_a_promotion()
    {
        game.LoadScene(SceneName.Map);
        FinishPromotionTasks();
        game.DataManager.ChangeJobValue(80);
        new WorkplacePanel(game).Open();
        game.Advance(1);
        game.Press("work.start", thenWait: 5);
        FinishCard();

        game.Press("payslip.up", thenWait: 1);

        Assert.Equal(SecondCinemaJob, game.PlayerData.job!.id);
        Assert.IsType<JobRemindPanel>(game.Popups.Top);
    }

    [Fact]
    public void A_clip_pays_the_shift_a_second_time_and_is_not_offered_again()
    {
        game.PlayerData.weeks = 1;
        game.LoadScene(SceneName.Map);
        game.DataManager.Work.BeginShift();
        new WorkResultPanel(game).Show(8, 0, gameGains: default, GameWithoutGains);
        game.Advance(1);
        var before = game.PlayerData.money;
        var clip = game.Popups.Top!.All<Button>().Single(button => button.Icon == "film");

        game.Click(clip);
        game.Advance(17);

        Assert.Equal(before + game.PlayerData.job!.money, game.PlayerData.money);
        Assert.DoesNotContain(game.Popups.Top!.All<Button>(), button => button.Icon == "film");
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_payslip_tells_what_a_won_task_has_done_for_the_workplace(bool isWon)
    {
        game.LoadScene(SceneName.Map);
        game.Doors.Enter(game.PlayerData.job!.sceneId);
        game.Press("work.play");
        Assert.Contains(game.Text(LastReelOpening), game.Front().Texts());
        game.Press("shift.ball");
        game.DataManager.workValue = isWon ? ShiftGame.Ball.PointsPerLevel : 0;

        game.Popups.Subtree().OfType<BallLevelManager>().Single().Close();
        game.Advance(1);

        Assert.Equal(isWon, game.Front().Texts().Contains(game.Text(LastReelClosing)));
    }

    [Theory]
    [InlineData(1)] // the same game every day
    [InlineData(3)] // in turn with the two others
    public void A_game_tells_all_its_stories_before_one_returns(int shiftsUntilNext)
    {
        const int Stories = 18;
        var openings = Enumerable.Range(0, Stories).Select(story => game.Text(LastReelOpening + 2 * story)).ToArray();
        game.LoadScene(SceneName.Map);
        game.Doors.Enter(game.PlayerData.job!.sceneId);

        var told = Enumerable.Range(0, Stories).Select(turn =>
        {
            game.PlayerData.workdays = turn * shiftsUntilNext;
            game.Press("work.play");
            var texts = game.Front().Texts();
            game.Popups.Close(game.Popups.Top!);
            return openings.Single(texts.Contains);
        }).ToHashSet();

        Assert.Equal(Stories, told.Count);
    }

    [Fact]
    public void The_promotion_button_works_only_with_enough_performance()
    {
        game.LoadScene(SceneName.Map);
        FinishPromotionTasks();
        new JobRemindPanel(game).Open(game);
        game.Advance(1);
        game.Press("job.up");
        Assert.Equal(LowestCinemaJob, game.PlayerData.job!.id);

        game.DataManager.ChangeJobValue(80);
        game.Press("job.up");

        var job = game.PlayerData.job;
        Assert.Equal((SecondCinemaJob, 0, WorkRules.ShiftOpen), (job.id, job.value, game.PlayerData.dayWork));
    }

    [Fact]
    public void After_a_promotion_at_the_workplace_the_boss_tells_the_story_of_the_new_level()
    {
        game.LoadScene(SceneName.Map);
        FinishPromotionTasks();
        game.DataManager.ChangeJobValue(80);
        new WorkplacePanel(game).Open();
        game.Advance(1);
        game.Press("work.up");
        var story = game.DataManager.WorkStories.NextDue();

        game.KeyPressed(new KeyPress(Key.Escape));
        game.Advance(2);

        Assert.Equal(SecondCinemaJob, game.PlayerData.job!.id);
        Assert.NotNull(story);
        Assert.IsNotType<WorkplacePanel>(game.Popups.Top);
    }

    [Fact]
    public void The_button_of_a_missing_certificate_leads_from_the_workplace_to_the_college()
    {
        game.LoadScene(SceneName.Map);
        game.Doors.Enter(game.PlayerData.job!.sceneId);
        new JobRemindPanel(game).Open(game);
        game.Advance(1);

        game.Press($"task.place.{PlaceId.College}", thenWait: 2);

        Assert.Equal(PlaceId.College, Assert.IsAssignableFrom<VenuePanel>(game.Popups.Top).Sence.id);
    }

    [Fact]
    public void Free_points_that_are_enough_for_a_promotion_task_can_be_spent_in_the_job_panel()
    {
        var needed = game.DataManager.Career.AttributesForPromotion;
        var kind = Attributes.Kinds.First(kind => needed[kind] > 0);
        game.DataManager.changePlayerPoint(needed[kind] - game.PlayerData.Attributes[kind]);
        game.LoadScene(SceneName.Map);
        new JobRemindPanel(game).Open(game);
        game.Advance(1);

        game.Press("points.open");
        game.DataManager.SpendPoints(kind, game.PlayerData.point);
        game.Popups.Close(game.Popups.Top!);
        game.Advance(1);

        Assert.True(game.DataManager.Career.UpdatePromotionTasks()[0].IsDone);
        Assert.Null(game.Front().Find("points.open"));
    }

    [Theory]
    [InlineData(WorkRules.ShiftOpen)]
    [InlineData(WorkRules.ShiftDone)]
    public void The_job_panel_leads_to_the_boss_to_resign(int dayWork)
    {
        game.PlayerData.dayWork = dayWork;
        game.LoadScene(SceneName.Map);
        new JobRemindPanel(game).Open(game);
        game.Advance(1);

        game.Press("job.resign");
        game.Press("job.resign.way", thenWait: 2);

        Assert.IsType<WorkplacePanel>(game.Popups.Top);
    }

    [Theory]
    [InlineData(SceneName.Home, PlaceId.College, 12, 30)]
    [InlineData(SceneName.Home, PlaceId.Cinema, 12, 30)]
    [InlineData(SceneName.Home, PlaceId.Bar, 12, 0)] // opens too late to wait for
    [InlineData(SceneName.Home, PlaceId.Bank, 7, 120)] // with the wait at the door
    [InlineData(SceneName.Map, PlaceId.Bank, 7, 120)]
    [InlineData(SceneName.Map, PlaceId.College, 12, 30)]
    [InlineData(SceneName.Map, PlaceId.GameCompany, 12, 0)] // refused, as the player has no company
    [InlineData(SceneName.Map, PlaceId.Bank, 12, 30)]
    [InlineData(SceneName.Map, PlaceId.BoxingRing, 12, 30)]
    [InlineData(SceneName.Map, PlaceId.BoxingRing, 17, 0)] // closes before the building around it
    [InlineData(SceneName.Home, PlaceId.BoxingRing, 17, 0)]
    public void Heading_for_a_building_charges_the_cost_that_is_shown(string scene, int placeId, int hour, int minutes)
    {
        var player = game.PlayerData;
        player.hour = hour;
        player.minute = 0;
        game.LoadScene(scene);
        game.Advance(.5);
        var shown = MapNavigation.CostOf(game, placeId);

        MapNavigation.GoTo(game, placeId);
        game.Advance(2 * TripSeconds);

        Assert.Equal(minutes, shown.Minutes);
        var elapsedMinutes = (player.hour - hour) * 60 + player.minute;
        Assert.Equal(shown, new TripCost(elapsedMinutes, 100 - player.energy, 100 - (int)player.money));
    }

    [Fact]
    public void Quitting_at_the_payslip_answers_a_waiting_card_once()
    {
        game.LoadScene(SceneName.Map);
        WorkUntilCardAsks(turnCard: () => game.Press("work.card"));
        var changes = 0;
        game.DataManager.changePlayerEvent += () => changes++;

        game.SaveProgress();
        Assert.NotEqual(0, changes);

        // The player may stay, if saving has failed.
        changes = 0;
        game.SaveProgress();
        game.Advance(4);
        Assert.Equal(0, changes);
        Assert.Empty(Answers());
        game.Press("payslip.next");
        Assert.Null(game.Popups.Top);
    }

    [Fact]
    public void A_work_story_is_told_once()
    {
        Employ(SecondCinemaJob);
        game.LoadScene(SceneName.Map);
        var story = game.DataManager.WorkStories.NextDue()!;
        new WorkplacePanel(game).Open();
        game.Advance(2);
        for (var i = 0; i < 100 && game.DataManager.WorkStories.NextDue() == story; i++)
        {
            game.KeyPressed(new KeyPress(Key.Space));
            game.Advance(.2);
        }

        Assert.NotEqual(story, game.DataManager.WorkStories.NextDue());
        Assert.Contains(story, game.PlayerData.JobTriggerEventList);
    }

    [Fact]
    public void The_first_evening_leads_from_work_to_the_shop_and_then_home()
    {
        game.LoadScene(SceneName.Map);
        game.PlayerData.hour = 12;
        new WorkplacePanel(game).Open();
        game.Advance(1);
        game.Press("work.start");
        game.Advance(5);
        FinishCard();
        game.Press("payslip.next");
        Assert.Equal((PlaceId.Shop, 1), (game.DataManager.SenceID, game.Notices.All<Pointer>().Count()));

        new ShopPanel(game).Open();
        game.Advance(1);
        game.KeyPressed(new KeyPress(Key.Escape));
        game.Advance(.5);
        Assert.Equal((PlaceId.Home, 1), (game.DataManager.SenceID, game.Notices.All<Pointer>().Count()));
    }

    [Fact]
    public void A_player_who_was_absent_seven_times_is_dismissed()
    {
        game.LoadScene(SceneName.Map);
        game.PlayerData.lazyTime = 7;
        new WorkplacePanel(game).Open();
        game.Advance(2);
        game.KeyPressed(new KeyPress(Key.Space));
        game.KeyPressed(new KeyPress(Key.Space));

        Assert.False(game.PlayerData.isEmployee);
        Assert.Null(game.Popups.Top);
    }

    public static TheoryData<int> JobsThatLeadOnWithAward =>
    [
        .. TestGame.Tables.AllJobs.Where(job => job.upTaskIds.Any(IsAwardTask)).Select(job => job.id),
    ];

    [Theory, MemberData(nameof(JobsThatLeadOnWithAward))]
    public void The_award_for_a_promotion_is_announced_in_time_and_can_be_won(int jobId)
    {
        var life = TestGame.Create().DataManager;
        life.GetCerById(CertificateId.School);
        life.Hiring.Employ(life.GetJobById(jobId)!);
        HearUrgentStories(life);

        var awardId = life.GetJobTaskById(AwardTask().Id)!.para2;
        var award = life.Career.Awards().Single(award => award.Id == awardId);
        for (var i = 0; i < award.RequiredWins; i++)
        {
            Assert.False(AwardTask().IsDone);
            life.AddMyJobAwardValueById();
        }
        Assert.True(AwardTask().IsDone);

        PromotionTask AwardTask() => life.Career.UpdatePromotionTasks().Single(task => IsAwardTask(task.Id));
    }

    public static TheoryData<int> AwardsThatAreHandedOver =>
        [.. TestGame.Tables.AllEventControls.Where(story => story.triggerType == StoryTrigger.JobAward).Select(story => story.para2)];

    [Theory, MemberData(nameof(AwardsThatAreHandedOver))]
    public void An_award_is_handed_over_at_the_next_visit_even_after_a_promotion(int awardId)
    {
        var life = TestGame.Create().DataManager;
        var line = life.GetJobAwardById(awardId)!.type;
        life.Hiring.Employ(TestGame.Tables.AllJobs.First(job => job.jobType == line && job.jobLevel == 2));
        HearUrgentStories(life);
        life.ChangeMyJobAwardStatusById(awardId, JobAwardStatus.Reached);
        life.Hiring.Employ(life.Career.JobAfter(life.PlayerData.job!)!);

        HearUrgentStories(life);

        Assert.Contains(life.PlayerData.JobTriggerEventList, story => (story.triggerType, story.para2) == (StoryTrigger.JobAward, awardId));
    }

    [Theory]
    [InlineData(9, JobAwardStatus.Collecting)]
    [InlineData(20, JobAwardStatus.NotAnnounced)] // no shift could count for it today
    public void After_a_promotion_one_visit_brings_its_reward_and_the_won_award_and_announces_the_next_before_a_shift(int hour, int nextAward)
    {
        var life = game.DataManager;
        life.PlayerData.hour = hour;
        life.PlayerData.triggerEventList = [.. TestGame.Tables.AllEventControls];
        Employ(SecondCinemaJob);
        life.ChangeMyJobAwardStatusById(FirstAward, JobAwardStatus.Reached);
        game.LoadScene(SceneName.Map);
        new WorkplacePanel(game).Open();
        game.Advance(2);

        for (var i = 0; i < 100 && game.Popups.Top is not WorkplacePanel; i++)
        {
            game.KeyPressed(new KeyPress(Key.Space));
            game.Advance(.2);
        }

        Assert.IsType<WorkplacePanel>(game.Popups.Top);
        Assert.Equal([FirstAward], life.PlayerData.JobTriggerEventList
            .Where(story => story.triggerType == StoryTrigger.JobAward).Select(story => story.para2));
        Assert.Equal(nextAward, life.GetMyJobAwardStatusById(SecondAward));
        Assert.Contains(life.PlayerData.JobTriggerEventList, story => story is { triggerType: StoryTrigger.JobLevel, joblevel: 2 });
        Assert.NotNull(life.WorkStories.NextDue()); // the rest waits for another visit
    }

    [Fact]
    public void Every_first_promotion_asks_for_won_shifts_so_that_it_cannot_be_bought() =>
        Assert.All(TestGame.Tables.AllJobs.Where(job => job.jobLevel == 1), job => Assert.Contains(job.upTaskIds, IsAwardTask));

    static void HearUrgentStories(DataManager life)
    {
        do
        {
            var story = life.WorkStories.NextDue()!;
            life.WorkStories.EndPart(story, life.WorkStories.FirstPartOf(story)!);
        }
        while (life.WorkStories.IsNextUrgent);
    }

    Button[] Answers() => [.. game.Popups.Top!.All<cardBtn>().Single().All<Button>()];

    /// <summary>Works shifts until the card after one of them asks a question.</summary>
    void WorkUntilCardAsks(Action turnCard)
    {
        do
        {
            game.Popups.CloseAll();
            game.PlayerData.hour = 12;
            game.PlayerData.energy = 100;
            game.PlayerData.healthy = 100;
            new WorkResultPanel(game).Show(hours: 1, points: 0, gameGains: default, GameWithoutGains);
            game.Advance(1);
            turnCard();
            game.Advance(1);
        }
        while (Answers().Length == 0);
    }

    void FinishCard()
    {
        game.Advance(2);
        while (Answers() is [var first, ..]) game.Press(first);
    }

    /// <summary>Enters the workplace, and returns what the boss says.</summary>
    IEnumerable<string> VisitWorkplace()
    {
        game.Popups.CloseAll();
        new WorkplacePanel(game).Open();
        game.Advance(2);
        return game.Front().All<SpeechBubble>().SelectMany(bubble => bubble.Texts());
    }

    void FinishPromotionTasks()
    {
        game.DataManager.ChangePlayerPro(new StatChange(Attributes: new Attributes(Passion: 500)));
        game.DataManager.GetCerById(CertificateForPromotion);
        game.DataManager.GetCerById(CertificateId.School);
        game.DataManager.ChangeMyJobAwardStatusById(FirstAward, JobAwardStatus.Reached);
    }

    void Employ(int job) => game.DataManager.Hiring.Employ(game.GameData.AllJobs.Find(job)!);

    static bool IsAwardTask(int taskId) => TestGame.Tables.AllJobTasks.Find(taskId)?.para1 == JobTaskKind.HoldAward;
}
