using static LanternStreet.Tests.Core.SmallStreet;

namespace LanternStreet.Tests.Core.Career;

/// <summary>A shift from the door to the payslip. The job is from nine to five, for 250 coins.</summary>
public class WorkRulesTests
{
    const int Card = 1;
    const int Harmless = 2;
    const int Penny = 30;

    readonly DataManager life = LifeWith(null, ("Job", """
        {"id":1,"jobType":1,"jobLevel":1,"money":250,"StartWorkHour":9,"EndWorkHour":17,"costEnergy":-5,"baseAttr":[1,2,3,4,5],"limitValue":100,"upTaskIds":[0]}
        {"id":2,"jobType":1,"jobLevel":2,"money":500,"StartWorkHour":9,"EndWorkHour":17,"costEnergy":-5,"baseAttr":[1,2,3,4,5],"limitValue":7,"upTaskIds":[5]}
        """),
        ("JobTask", """{"id":5,"para1":3,"para2":500}"""),
        ("Contact", """{"id":30,"closeLevel":[100,100]}"""),
        ("RandomEvent", """
            {"id":1,"type":1,"mode":[1],"head":1,"options":[10,11],"changePro_1":[-20,0,5,0,0,0,0,0,0],"changePro_2":[0,0,2,0,0,0,0,0,0],"nextEvent_1":[0],"nextEvent_2":[2]}
            {"id":2,"mode":[1],"changePro_1":[60,0,1,0,0,0,0,0,0],"nextEvent_1":[0]}
            """));

    PlayerData Player => life.PlayerData;

    public WorkRulesTests()
    {
        life.Hiring.Employ(life.GetJobById(1)!);
        Player.energy = 100;
        Player.healthy = 100;
        Player.press = 40;
        Player.money = 1000;
        Player.payRatio = 1;
    }

    [Theory]
    [InlineData("9:00", 100, 100, 0)]
    [InlineData("9:00", 49, 100, 0)]
    [InlineData("9:00", 48, 100, SharedTxt.TooTired)] // six for each hour, and something left to go home with
    [InlineData("13:00", 25, 100, 0)]
    [InlineData("7:00", 56, 100, SharedTxt.TooTired)] // waiting makes tired, too
    [InlineData("7:00", 57, 100, 0)]
    [InlineData("9:00", 100, 69, WorkRules.Txt.TooIll)]
    [InlineData("17:00", 100, 100, WorkRules.Txt.ShiftIsOver)]
    public void Whoever_is_ill_tired_or_late_does_not_work(string time, int energy, int health, int refusal)
    {
        SetClock(time);
        Player.energy = energy;
        Player.healthy = health;

        Assert.Equal(refusal, life.Work.RefusalOfShift());
    }

    [Theory]
    [InlineData("7:00", 8, 92, "9:00")]
    [InlineData("8:30", 8, 100, "9:00")] // half an hour goes by while one says hello
    [InlineData("9:30", 8, 100, "9:30")]
    [InlineData("13:00", 4, 100, "13:00")]
    public void Early_birds_wait_and_latecomers_work_less(string time, int hours, int energy, string begin)
    {
        SetClock(time);

        life.Work.BeginShift();

        Assert.Equal((hours, energy, begin), (life.workTimes, Player.energy, $"{Player.hour}:{Player.minute:00}"));
    }

    [Theory]
    [InlineData(0, 0, 1.0, 250, 0, "5 1 2 3 4", 0)]
    [InlineData(0, 0, 1.5, 250, 125, "5 1 2 3 4", 0)]
    [InlineData(0, 0, 1.2, 250, 50, "5 1 2 3 4", 0)]
    [InlineData(1, 10, 1.0, 500, 0, "30 10 0 20 0", 6)]
    [InlineData(2, 10, 1.0, 500, 0, "5 1 2 3 4", 6)]
    [InlineData(1, 0, 1.0, 250, 0, "30 10 0 20 0", 0)] // a game that was lost teaches all the same
    public void A_shift_pays_at_once(int kind, int value, double payRatio, int pay, int studies, string talents, int impression)
    {
        Player.payRatio = payRatio;
        life.Work.BeginShift();
        life.workValue = value;
        var before = Player.Attributes;

        var slip = life.Work.SettleShift(life.workTimes, value, new Attributes(Leader: 30, Social: 10, Passion: 20), kind);

        Assert.Equal((pay + studies, studies), (slip.Pay.Total, slip.Pay.StudyBonus));
        Assert.Equal(talents, string.Join(' ', Attributes.Kinds.Select(attribute => slip.Gains[attribute])));
        Assert.Equal(before + slip.Gains, Player.Attributes);
        Assert.Equal((1000 + pay + studies, 60, 17, 2), (Player.money, Player.energy, Player.hour, Player.dayWork));
        Assert.Equal((impression, value), (Player.job!.value, Player.point));
        Assert.Equal(WorkRules.Txt.ShiftIsOver, life.Work.RefusalOfShift());
    }

    [Fact]
    public void A_good_shift_paid_twice_tires_and_impresses_once()
    {
        life.Work.BeginShift();
        life.workValue = 10;
        var slip = life.Work.SettleShift(8, 10, new Attributes(1, 1, 1, 1, 1), WorkRules.GameWithGains);

        slip = life.Work.PayShiftAgain(slip);
        slip = life.Work.PayShiftAgain(slip); // refused

        Assert.Equal((1000, 20), (slip.TotalMoney, slip.TotalPoints));
        Assert.Equal((2000, 20, 60, 1), (Player.money, Player.point, Player.energy, Player.workdays));
        Assert.Equal((6, 5), (Player.job!.value, life.GetNpcById(Penny)!.close));
    }

    [Fact]
    public void A_shift_that_ends_after_midnight_was_yesterdays()
    {
        SetClock("16:30");

        life.Work.SettleShift(8, 0, default, WorkRules.NoGame);

        Assert.Equal((0, 0), (Player.hour, Player.dayWork));
    }

    [Theory]
    [InlineData(0, Card, 980, 45, "-20 0 5")]
    [InlineData(1, Harmless, 1060, 43, "60 0 3")] // what follows from an answer happens at once, and both are told
    public void A_card_does_what_was_decided_once(int answer, int shown, int money, int pressure, string effect)
    {
        var card = life.WorkCards.Deal()!;
        Assert.Equal((true, 1000), (card.Asks, (int)Player.money));

        card = life.WorkCards.Answer(card, answer);

        Assert.Equal((shown, false), (card.Card.id, card.Asks));
        Assert.Equal((money, pressure), ((int)Player.money, Player.press));
        Assert.Equal(effect, $"{card.Effect.Money} {card.Effect.Health} {card.Effect.Pressure}");
    }

    [Theory]
    [InlineData(79, 15318, 1)]
    [InlineData(80, 0, 2)]
    public void Good_work_moves_up_and_may_be_done_again_today(int performance, int refusal, int job)
    {
        life.Work.SettleShift(8, 0, default, WorkRules.NoGame);
        life.ChangeJobValue(performance);

        Assert.Equal((refusal, refusal == 0), (life.Career.RefusalOfPromotion(), life.Career.Promote()));

        Assert.Equal((job, refusal == 0 ? 1 : 2), (Player.job!.id, Player.dayWork));
    }

    [Theory]
    [InlineData(1, 95, 5, true, 100, 0)]
    [InlineData(1, 10, 4, false, 10, 4)]
    [InlineData(1, 100, 5, false, 100, 5)] // nobody pays for nothing
    [InlineData(2, 0, 5, true, 1, 0)]
    public void An_impression_can_be_bought_where_there_is_a_better_one(
        int job, int performance, int diamonds, bool bought, int after, int left)
    {
        life.Hiring.Employ(life.GetJobById(job)!);
        life.ChangeJobValue(performance);
        Player.Diamonds = diamonds;

        Assert.Equal(bought, life.Career.BuyImpression());

        Assert.Equal((after, left), (Player.job!.value, Player.Diamonds));
    }

    [Fact]
    public void One_boss_in_ten_lets_nobody_go()
    {
        var refusals = 0;
        for (var i = 0; i < 1000; i++)
        {
            life.Hiring.Employ(life.GetJobById(1)!);
            if (life.Career.Resign()) Assert.False(Player.isEmployee);
            else refusals++;
        }

        Assert.InRange(refusals, 60, 140);
        Assert.Equal(1, Player.TopJobLevel);
    }

    void SetClock(string time)
    {
        var parts = time.Split(':');
        Player.hour = int.Parse(parts[0]);
        Player.minute = int.Parse(parts[1]);
    }
}
