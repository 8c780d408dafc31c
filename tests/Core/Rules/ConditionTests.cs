using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Rules;

public class ConditionTests
{
    const int Holds = 1;
    const int Fails = 0;

    // Rows of the tables.
    const int Cat = 80;
    const int Apple = 30;
    const int OwnedCertificate = 40;
    const int Investor = 2;
    const int Stranger = 1;
    const int ToldStory = 21001;

    readonly DataManager life = CreateLifeWith(null,
        ("Shop", $$"""
            {"shopId":80,"shopType":{{GoodsKind.Cat}}}
            {"shopId":30,"shopType":3}
            """),
        ("Certificate", """{"id":40}"""));

    // Gives the player a known value of everything that a condition can test.
    public ConditionTests()
    {
        var player = life.PlayerData;
        player.money = 5_000_000_000;
        player.bankAccount = 1;
        player.leader = 1;
        player.passion = 2;
        player.foresight = 3;
        player.social = 4;
        player.iq = 5;
        life.raiseByNpc(Investor, PledgeState.Invests);
        player.myCompanyType = CompanyType.GameCompany;
        player.gameCompanyBase.funds = 50_999;
        player.businessCompanyBase.LastDailyOrderCompleted = 9;
        player.myHouse.id = 2;
        player.previousDayCashFlow.investBonus = 60;
        player.triggeredStoryEventIDList.Add(ToldStory);
        player.isEmployee = true;
        player.job = new Job { jobLevel = 3 };
        player.flowerpot2_id = 12;
        player.pet_cat = new MyPet();
        player.pet_dog = new MyPet();
        life.GetCerById(OwnedCertificate);
        life.AddInvest(InvestId.NoodleCart, 0);
        life.AddProp(Apple, 3);
        life.AddProp2(Cat, 1);
        life.AddProp2(GoodsId.QuietComputer, 1);
    }

    [Theory]
    [InlineData(ConditionType.Goods, Apple, 3, 4)]
    [InlineData(ConditionType.Activity, ConditionSubject.Activity.CurrentPlace, PlaceId.Street, PlaceId.Home)]
    [InlineData(ConditionType.Attribute, ConditionSubject.Attribute.Leader, 1, 2)]
    [InlineData(ConditionType.Attribute, ConditionSubject.Attribute.Passion, 2, 3)]
    [InlineData(ConditionType.Attribute, ConditionSubject.Attribute.Foresight, 3, 4)]
    [InlineData(ConditionType.Attribute, ConditionSubject.Attribute.Social, 4, 5)]
    [InlineData(ConditionType.Attribute, ConditionSubject.Attribute.Iq, 5, 6)]
    [InlineData(ConditionType.Wealth, ConditionSubject.Wealth.CashAndSavings, 5_000_000_001, 5_000_000_002)]
    [InlineData(ConditionType.Wealth, ConditionSubject.Wealth.Cash, 5_000_000_000, 5_000_000_001)]
    [InlineData(ConditionType.Wealth, ConditionSubject.Wealth.CompanyFundsInThousands, 50, 51)]
    [InlineData(ConditionType.Life, ConditionSubject.Life.Home, 2, 3)]
    [InlineData(ConditionType.Life, ConditionSubject.Life.Investments, 1, 2, ConditionSubject.Investments.Count)]
    [InlineData(ConditionType.Life, ConditionSubject.Life.Investments, 60, 61, ConditionSubject.Investments.PayoutYesterday)]
    [InlineData(ConditionType.Life, ConditionSubject.Life.ContactInvests, Investor, Stranger)]
    [InlineData(ConditionType.Life, ConditionSubject.Life.StoryTold, ToldStory, ToldStory + 1)]
    [InlineData(ConditionType.Life, ConditionSubject.Life.JobLevel, 3, 4)]
    [InlineData(ConditionType.Life, ConditionSubject.Life.DailyOrders, 9, 10)]
    public void A_condition_holds_up_to_the_value_that_the_player_has(int type, int subject, long met, long unmet, int detail = 0)
    {
        Assert.Equal(Holds, Evaluate(type, subject, met, detail));
        Assert.Equal(Fails, Evaluate(type, subject, unmet, detail));
    }

    [Theory]
    [InlineData(ConditionType.Goods, Cat, Holds)]
    [InlineData(ConditionType.Certificate, OwnedCertificate, Holds)]
    [InlineData(ConditionType.Certificate, OwnedCertificate + 1, Fails)]
    [InlineData(ConditionType.Life, ConditionSubject.Life.Computer, Holds)]
    [InlineData(ConditionType.Life, ConditionSubject.Life.Flowerpot, Holds)]
    [InlineData(ConditionType.Life, ConditionSubject.Life.Cat, Holds)]
    [InlineData(ConditionType.Life, ConditionSubject.Life.Dog, Fails)] // it has a record, but is not among the possessions
    [InlineData(ConditionType.Attribute, 6, Fails)] // unknown subjects
    [InlineData(ConditionType.Wealth, 4, Fails)]
    [InlineData(ConditionType.Life, 4, Fails)]
    [InlineData(9, 1, Fails)] // unknown type
    public void Some_conditions_need_no_required_value(int type, int subject, int result) =>
        Assert.Equal(result, Evaluate(type, subject, required: 0));

    [Theory]
    [InlineData(ConditionType.MiniGame, ConditionSubject.MiniGame.PlaneGame)]
    [InlineData(ConditionType.Activity, ConditionSubject.Activity.LastCounted)]
    [InlineData(ConditionType.Life, ConditionSubject.Life.TaskProgress)]
    [InlineData(ConditionType.TaskProgress, 5)]
    public void A_condition_can_test_the_progress_of_a_task(int type, int subject)
    {
        var condition = new Condition { type = type, para1 = subject, para2 = 5 };

        Assert.Equal(Fails, life.GetConditionResult(condition));
        Assert.Equal(Fails, life.GetConditionResult(condition, new MyTask { currValue = 4 }));
        Assert.Equal(Holds, life.GetConditionResult(condition, new MyTask { currValue = 5 }));
    }

    int Evaluate(int type, int subject, long required, int detail = 0) =>
        life.GetConditionResult(new Condition { type = type, para1 = subject, para2 = required, para4 = detail });
}
