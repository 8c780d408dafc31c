using static LanternStreet.Tests.Core.SmallStreet;

namespace LanternStreet.Tests.Core.Rules;

public class ConditionTests
{
    // A life that has a little of everything.
    readonly DataManager life = LifeWith(null,
        ("Shop", """
            {"shopId":80,"shopType":19}
            {"shopId":30,"shopType":3}
            """),
        ("Certificate", """{"id":40}"""));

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
        player.myCompanyType = 2;
        player.gameCompanyBase.funds = 50_999;
        player.businessCompanyBase.LastDailyOrderCompleted = 9;
        player.myHouse.id = 2;
        player.previousDayCashFlow.investBonus = 60;
        player.triggeredStoryEventIDList.Add(21001);
        player.job = new Job { jobLevel = 3 };
        player.flowerpot2_id = 12;
        player.pet_cat = new MyPet();
        player.pet_dog = new MyPet();
        life.GetCerById(40);
        life.AddInvest(10001, 0);
        life.AddProp(30, 3);
        life.AddProp2(80, 1);
        life.AddProp2(6, 1);
        life.raiseByNpc(2, 1);
    }

    [Theory]
    [InlineData(2, 30, 3, 4)] // pieces in the backpack
    [InlineData(4, 14, Map, Home)] // where the role is
    [InlineData(5, 1, 1, 2)]
    [InlineData(5, 2, 2, 3)]
    [InlineData(5, 3, 3, 4)]
    [InlineData(5, 4, 4, 5)]
    [InlineData(5, 5, 5, 6)]
    [InlineData(6, 1, 5_000_000_001, 5_000_000_002)]
    [InlineData(6, 2, 5_000_000_000, 5_000_000_001)]
    [InlineData(6, 3, 50, 51)] // thousands
    [InlineData(7, 1, 2, 3)]
    [InlineData(7, 3, 1, 2, 1)]
    [InlineData(7, 3, 60, 61, 2)]
    [InlineData(7, 5, 2, 1)]
    [InlineData(7, 6, 21001, 21002)]
    [InlineData(7, 7, 3, 4)]
    [InlineData(7, 8, 9, 10)]
    public void A_condition_holds_up_to_what_the_role_has(int type, int kind, long holds, long fails, int detail = 0)
    {
        Assert.Equal(1, Ask(type, kind, holds, detail));
        Assert.Equal(0, Ask(type, kind, fails, detail));
    }

    [Theory]
    [InlineData(2, 80, 1)] // owned for good
    [InlineData(3, 40, 1)]
    [InlineData(3, 41, 0)]
    [InlineData(7, 9, 1)] // a computer
    [InlineData(7, 10, 1)] // a flowerpot
    [InlineData(7, 11, 1)] // a cat
    [InlineData(7, 12, 0)] // a dog that nobody bought
    [InlineData(5, 6, 0)] // there are five attributes
    [InlineData(6, 4, 0)]
    [InlineData(7, 4, 0)]
    [InlineData(9, 1, 0)]
    public void Some_conditions_are_a_plain_yes_or_no(int type, int kind, int answer) => Assert.Equal(answer, Ask(type, kind, 0));

    [Theory]
    [InlineData(1, 3)]
    [InlineData(4, 13)]
    [InlineData(7, 2)]
    [InlineData(8, 5)]
    public void A_condition_can_ask_how_far_a_task_is(int type, int kind)
    {
        var condition = new Condition { type = type, para1 = kind, para2 = 5 };

        Assert.Equal(0, life.GetConditionResult(condition));
        Assert.Equal(0, life.GetConditionResult(condition, new MyTask { currValue = 4 }));
        Assert.Equal(1, life.GetConditionResult(condition, new MyTask { currValue = 5 }));
    }

    int Ask(int type, int kind, long wanted, int detail = 0) =>
        life.GetConditionResult(new Condition { type = type, para1 = kind, para2 = wanted, para4 = detail });
}
