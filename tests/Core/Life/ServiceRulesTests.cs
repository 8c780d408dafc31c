using static LanternStreet.Tests.Core.SmallStreet;

namespace LanternStreet.Tests.Core.Life;

/// <summary>What the gym, the cinema and the café sell.</summary>
public class ServiceRulesTests
{
    const int Weights = 2002;
    const int Cocoa = 5005;
    const int NightFilm = 3001;
    const int Coach = 26;

    readonly DataManager life = LifeWith(null,
        ("Sences", """
            {"id":9,"senceStartTime":1600,"senceEndTime":200}
            {"id":10,"senceStartTime":700,"senceEndTime":2200}
            {"id":18,"senceEndTime":2400}
            """),
        ("Services", """
            {"id":2001,"serviceType":10,"servicePrice":60,"costTime":1,"energy":-12}
            {"id":2002,"serviceType":10,"servicePrice":50,"costTime":2,"energy":-15,"healthy":2}
            {"id":2003,"serviceType":10,"servicePrice":40,"costTime":1,"energy":-18}
            {"id":2004,"serviceType":10,"servicePrice":90,"costTime":2,"energy":-20}
            {"id":3001,"serviceType":9,"servicePrice":45,"costTime":2,"press":-12}
            {"id":5005,"serviceType":18,"servicePrice":30,"costTime":1,"energy":6}
            """),
        ("Contact", """{"id":26,"behavorID1":[1],"closeLevel":[20,70,160,300]}"""),
        ("Certificate", string.Join('\n', Enumerable.Range(44, 4).Select(id => $$"""{"id":{{id}}}"""))));

    PlayerData Player => life.PlayerData;

    [Theory]
    [InlineData(Weights, 20, 50, 16, 0)] // ends as the lights go out
    [InlineData(Weights, 21, 50, 16, 82002)]
    [InlineData(Weights, 20, 49, 16, 15025)]
    [InlineData(Weights, 20, 50, 15, 15297)] // nobody trains until they drop
    [InlineData(Cocoa, 20, 30, 0, 0)] // what wakes the tired is for them
    [InlineData(NightFilm, 23, 45, 1, 0)]
    [InlineData(NightFilm, 1, 45, 1, 82002)]
    public void Who_can_be_served(int service, int hour, int money, int energy, int reason)
    {
        Player.hour = hour;
        Player.money = money;
        Player.energy = energy;
        Assert.Equal(reason, life.Services.RefusalOf(Row(service)));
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
        life.Services.Serve(Row(Weights));
        Assert.Equal((11, left, 45, 82), (Player.hour, Player.money, Player.energy, Player.healthy));
        Assert.Equal((booked, booked), (Player.dayCashFlow.gymCost, Player.moneyFluList[^1].gymCost));
    }

    [Theory]
    [InlineData(1, 0, 1)]
    [InlineData(2, 1, 0)] // the coach waits for a career
    [InlineData(2, 2, 1)]
    [InlineData(3, 2, 0)]
    public void A_guest_comes_closer(int hearts, int topJob, int gained)
    {
        life.GetNpcById(Coach)!.Level = hearts;
        Player.TopJobLevel = topJob;
        Player.energy = 90;
        Player.money = 500;
        Assert.Equal(gained, life.Services.Serve(Row(Weights))!.Value.Gained);
    }

    [Fact]
    public void A_certificate_waits_until_it_is_collected_and_is_given_once()
    {
        Player.learnkongfu = 4;
        Player.UnlockTravelClub = 0;
        Assert.Equal((44, 5), (life.Gym.CertificateToCollect, life.Gym.LessonsForNext(ServiceId.KungFuLesson)));

        life.Gym.CollectCertificate(44);
        Assert.Equal((0, 1), (life.Gym.CertificateToCollect, Player.UnlockTravelClub));

        life.Services.Serve(Row(ServiceId.KungFuLesson));
        Assert.Equal((45, 10), (life.Gym.CertificateToCollect, life.Gym.LessonsForNext(ServiceId.KungFuLesson)));
    }

    [Fact]
    public void Burpees_finish_no_task_but_their_own()
    {
        Player.myWeekTasks = [new MyWeekTask { id = 0, inWeek = true, maxValue = 1 }];
        life.Services.Serve(Row(ServiceId.Burpees));
        Assert.Equal(0, Player.myWeekTasks[0].currValue);
    }

    Services Row(int id) => life.GameData.AllServices.Find(id)!;
}
