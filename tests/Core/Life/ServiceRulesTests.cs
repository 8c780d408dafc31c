using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Life;

/// <summary>The services of the gym, the cinema and the café.</summary>
public class ServiceRulesTests
{
    const int Cocoa = 5005;
    const int NightFilm = 3001;
    const int Stretching = 2005;

    readonly DataManager life = CreateLifeWith(null,
        ("Sences", """
            {"id":10,"senceStartTime":700,"senceEndTime":2000}
            {"id":17,"senceStartTime":600,"senceEndTime":2200}
            """),
        ("Services", """
            {"id":2001,"serviceType":10,"servicePrice":60,"costTime":1,"energy":-12}
            {"id":2002,"serviceType":10,"servicePrice":50,"costTime":2,"energy":-15,"healthy":2}
            {"id":2003,"serviceType":10,"servicePrice":40,"costTime":1,"energy":-18}
            {"id":2004,"serviceType":10,"servicePrice":90,"costTime":2,"energy":-20}
            {"id":2005,"serviceType":10,"servicePrice":50,"costTime":1,"energy":5}
            {"id":3001,"serviceType":9,"servicePrice":45,"costTime":2,"press":-12,"energy":5}
            {"id":5005,"serviceType":18,"servicePrice":30,"costTime":2}
            """),
        ("Contact", """{"id":26,"behavorID1":[1],"closeLevel":[20,70,160,300]}"""),
        ("Certificate", string.Join('\n', Enumerable.Range(CertificateId.KungFu1, 4).Select(id => $$"""{"id":{{id}}}"""))));

    PlayerData Player => life.PlayerData;

    [Theory]
    [InlineData(ServiceId.Weights, 20, 50, 16, 0)] // ends when the street closes
    [InlineData(ServiceId.Weights, 21, 50, 16, SharedTxt.ClosingTime)]
    [InlineData(ServiceId.Weights, 20, 49, 16, SharedTxt.NoMoney)]
    [InlineData(ServiceId.Weights, 20, 50, 15, SharedTxt.TooTired)] // some energy must be left
    [InlineData(Stretching, 20, 50, 5, SharedTxt.TooTired)] // although it gives energy
    [InlineData(Stretching, 20, 50, 6, 0)]
    [InlineData(Cocoa, 22, 30, 0, 0)] // the café needs no energy, and a drink may last beyond closing time
    [InlineData(Cocoa, 23, 30, 9, SharedTxt.ClosingTime)]
    [InlineData(NightFilm, 20, 45, 0, SharedTxt.TooTired)] // although it gives energy
    [InlineData(NightFilm, 0, 45, 16, SharedTxt.ClosingTime)] // the one before has ended at midnight
    public void A_service_is_refused_for_closing_time_money_or_energy(int service, int hour, int money, int energy, int refusal)
    {
        Player.hour = hour;
        Player.money = money;
        Player.energy = energy;
        Assert.Equal(RefusalWith(refusal), life.Services.RefusalOf(Service(service)));
    }

    [Theory]
    [InlineData(0, false)] // arrives at 20:30; only whole hours count
    [InlineData(30, true)]
    public void The_way_to_the_cinema_is_too_late_only_if_no_film_is_shown_after_it(int minute, bool isTooLate)
    {
        Player.gameStatus = FirstDayStep.Over; // before, a ride takes no time
        Player.SetDate(month: 2, day: 3, hour: 20, minute);
        Player.money = 100;
        Assert.Equal(isTooLate, life.Services.IsTooLateFor(PlaceId.Cinema));
        life.Trips.Ride();
        Assert.Equal(isTooLate, life.Services.RefusalOf(Service(NightFilm)) == Refusal.ClosingTime);
    }

    [Theory]
    [InlineData(false, 950, 50)]
    [InlineData(true, 1000, 0)]
    public void A_training_is_paid_for_booked_and_over_at_once(bool hasCard, long left, int booked)
    {
        Player.hour = 9;
        Player.money = 1000;
        Player.energy = 60;
        Player.healthy = 80;
        Player.hasGymCard = hasCard;
        life.Services.Serve(Service(ServiceId.Weights));
        Assert.Equal((11, left, 45, 82), (Player.hour, Player.money, Player.energy, Player.healthy));
        Assert.Equal((booked, booked), (Player.dayCashFlow.gymCost, Player.moneyFluList[^1].gymCost));
    }

    [Theory]
    [InlineData(NightFilm, 45)]
    [InlineData(ServiceId.Weights, 0)] // a training is paid for when it is over
    public void A_film_that_ends_after_midnight_belongs_to_the_day_on_which_its_ticket_was_bought(int service, int outlay)
    {
        Player.hour = 23;
        Player.money = 1000;
        Player.energy = 60;
        var costs = life.LivingCosts.CostsAtMidnight();
        life.Services.Serve(Service(service));
        Assert.InRange(Player.previousDayCashFlow.outlay - outlay, costs.Min, costs.Max);
    }

    [Theory]
    [InlineData(NightFilm, TaskId.Week.SeeFilms)]
    [InlineData(ServiceId.KungFuLesson, TaskId.Week.KungFuLessons)]
    public void A_service_that_ends_after_Sunday_still_finishes_the_task_of_that_week(int service, int task)
    {
        Player.SetDate(month: 2, day: 7, hour: 23);
        Player.money = 1000;
        Player.myWeekTasks = [new MyWeekTask { id = task, inWeek = true, maxValue = 1 }];
        life.OpenCashFlow();
        life.Services.Serve(Service(service));
        Assert.Equal(life.TaskRewards.WeekTaskReward - 100, Player.previousDayCashFlow.taskReward);
    }

    [Theory]
    [InlineData(1, 0, 1)]
    [InlineData(2, 1, 0)] // the third heart needs a higher job level
    [InlineData(2, 2, 1)]
    [InlineData(3, 2, 0)]
    public void A_service_raises_closeness_to_the_host_unless_the_next_heart_is_locked(int hearts, int topJob, int gained)
    {
        life.GetNpcById(ContactId.Coach)!.Level = hearts;
        Player.TopJobLevel = topJob;
        Player.energy = 90;
        Player.money = 500;
        Assert.Equal(gained, life.Services.Serve(Service(ServiceId.Weights)).HostCloseness!.Value.Gained);
    }

    [Fact]
    public void A_certificate_waits_until_it_is_collected_and_is_given_once()
    {
        Player.learnkongfu = 4;
        Player.UnlockTravelClub = UnlockState.Locked;
        Assert.Equal((CertificateId.KungFu1, 5), KungFuProgress());

        life.Gym.CollectCertificate(CertificateId.KungFu1);
        Assert.Equal((null, UnlockState.JustUnlocked), (life.Gym.CertificateToCollect, Player.UnlockTravelClub));

        life.Services.Serve(Service(ServiceId.KungFuLesson));
        Assert.Equal((CertificateId.KungFu2, 10), KungFuProgress());
    }

    [Fact]
    public void Burpees_finish_no_task_but_their_own()
    {
        Player.myWeekTasks = [new MyWeekTask { id = 0, inWeek = true, maxValue = 1 }];
        life.Services.Serve(Service(ServiceId.Burpees));
        Assert.Equal(0, Player.myWeekTasks[0].currValue);
    }

    (int? Earned, int LessonsForNext) KungFuProgress() =>
        (life.Gym.CertificateToCollect, life.Gym.LessonsForNext(ServiceId.KungFuLesson));

    Services Service(int id) => life.GameData.AllServices.Find(id)!;
}
