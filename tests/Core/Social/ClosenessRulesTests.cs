using static LanternStreet.Tests.Core.SmallStreet;

namespace LanternStreet.Tests.Core.Social;

public class ClosenessRulesTests
{
    const int Paige = 27;
    const int Coach = 26;
    const int Keeper = 23;
    const int Tea = 51;
    const int Biscuits = 52;
    const int Bank = 14;

    const string Offers =
        """
        "behavorID1":[1,3,-7],"behavorID2":[1],"behavorID3":[7],"behavorID4":[1,3,7,6,9],"behavorID7":[9]
        """;

    readonly DataManager life;
    readonly Npc npc;

    public ClosenessRulesTests()
    {
        life = LifeWith(null,
            ("Contact", $$"""
                {"id":23,"behavorID1":[0]}
                {"id":26,"behavorID1":[1],"closeLevel":[20]}
                {"id":27,{{Offers}},"closeLevel":[20,70,160],"giftID":[51],"breakUpID":3}
                """),
            ("NpcActive", """
                {"id":1,"NpcId":27,"behavorID":1,"closeLevel":1,"SuccessRate":[100],"dialogueId":[1],"failId":[2],"changeClose":2}
                {"id":2,"NpcId":27,"behavorID":1,"closeLevel":2,"SuccessRate":[0],"dialogueId":[1],"failId":[2],"changeClose":2}
                {"id":3,"NpcId":27,"behavorID":10,"closeLevel":1,"dialogueId":[4]}
                """),
            ("NpcDialogue", """
                {"id":1,"dialogue":"yes"}
                {"id":2,"dialogue":"no"}
                {"id":4,"dialogue":"cold"}
                """),
            ("CommonContent", """{"id":3,"content_chs":"farewell"}"""),
            ("Shop", """
                {"shopId":51,"close":100}
                {"shopId":52,"close":12}
                """),
            ("HelloDia", """
                {"npcId":26,"diaId":261,"options":[5,6],"nextID":[262,263]}
                {"npcId":26,"diaId":262,"options":[0],"nextID":[0],"gymCard":1,"closeValue":5}
                {"npcId":26,"diaId":263,"options":[0],"nextID":[0],"closeValue":5}
                """));
        npc = life.GetNpcById(Paige)!;
    }

    [Theory]
    [InlineData(0, 0, 2, 0, 0, 2, 2, 0, false)]
    [InlineData(0, 0, 2, 1, 0, 2, 2, 0, false)]
    [InlineData(0, 0, 2, 3, 0, 12, 2, 10, false)]
    [InlineData(1, 20, -50, 0, 1, 0, -20, 0, false)]
    [InlineData(0, 15, 900, 0, 1, 0, 900, 0, true)] // one heart, and what is left over is lost
    public void An_action_brings_somebody_closer_and_a_good_position_helps(
        int hearts, int close, int value, int jobLevel, int heartsThen, int closeThen, int gained, int bonus, bool newHeart)
    {
        npc.Level = hearts;
        npc.close = close;
        life.PlayerData.isEmployee = jobLevel > 0;
        life.PlayerData.job = new Job { jobLevel = jobLevel };

        var change = life.Closeness.checkLock(npc, value, CloseSource.Reading);

        Assert.Equal(new CloseChange(CloseSource.Reading, gained, bonus, newHeart), change);
        Assert.Equal((heartsThen, closeThen), (npc.Level, npc.close));
    }

    [Fact]
    public void Nobody_comes_closer_than_six_hearts()
    {
        npc.Level = 6;

        Assert.Null(life.Closeness.checkLock(npc, 500, CloseSource.Reading));
        Assert.Equal(0, npc.close);
    }

    [Fact]
    public void Friends_can_do_more_with_each_other()
    {
        Assert.Empty(life.NpcActions.OffersOf(life.GetNpcById(Keeper)!));
        Assert.Equal([(ActionName.Hello, OfferState.Open, 0), (ActionName.GiveGift, OfferState.Open, 0),
            (ActionName.Treat, OfferState.Locked, 2)], CanDo());

        npc.Level = 3;
        npc.toRaise = 2;
        npc.gfState = 1;
        Assert.Equal([OfferState.Open, OfferState.Open, OfferState.Open, OfferState.Refused, OfferState.Done, OfferState.Open],
            CanDo().Select(offer => offer.State));

        IEnumerable<(ActionName Action, OfferState State, int Hearts)> CanDo() =>
            life.NpcActions.OffersOf(npc).Select(offer => (offer.Action, offer.State, offer.Hearts));
    }

    [Theory]
    [InlineData(0, "yes")]
    [InlineData(1, "no")]
    public void A_hello_is_worth_something_whatever_the_answer(int hearts, string answer)
    {
        life.PlayerData.myWeekTasks = [new MyWeekTask { id = 5, maxValue = 9 }];
        npc.Level = hearts;

        Assert.Equal(answer, life.NpcActions.Hello(npc).Answer);
        life.NpcActions.Hello(npc);

        // The first one is also a new acquaintance.
        Assert.Equal((4, true, true, 3), (npc.close, npc.Interacted, npc.sayHello, life.PlayerData.myWeekTasks[0].currValue));
    }

    [Theory]
    [InlineData(Tea, 1, 100)]
    [InlineData(Tea, 3, 104)]
    [InlineData(Biscuits, 1, 2)]
    [InlineData(Biscuits, 3, 2)] // half a point of bonus is none
    public void A_present_that_is_liked_is_worth_five_times_as_much(int good, int topJobLevel, int gained)
    {
        npc.Level = 2;
        life.PlayerData.TopJobLevel = topJobLevel;
        life.PlayerData.propList = [new Prop { propId = good, propHeld = 1 }];
        life.PlayerData.getLetters =
            [new Letter { formNpcId = Paige, arriveDay = 2 }, new Letter { formNpcId = Paige, arriveDay = 0 }];

        Assert.Equal(gained, life.NpcActions.AcceptGift(npc, good)!.Value.Gained);

        Assert.Empty(life.PlayerData.propList);
        Assert.Equal([16, 0], life.PlayerData.getLetters.Select(letter => letter.arriveDay)); // what has come stays
    }

    [Fact]
    public void A_lost_love_says_goodbye_once_and_is_cool_from_then_on()
    {
        Assert.Null(life.NpcActions.ColdWords(npc));
        npc.gfState = 2;

        Assert.Equal(["farewell", "cold", "cold"], Enumerable.Range(0, 3).Select(_ => life.NpcActions.ColdWords(npc)));
    }

    [Theory]
    [InlineData(799, false, false, 799, 0)]
    [InlineData(800, false, true, 0, 800)]
    [InlineData(900, true, true, 900, 0)] // heard before, and left in the middle of it
    public void The_gym_card_is_sold_once(long money, bool hasCard, bool sold, long left, int cost)
    {
        life.PlayerData.money = money;
        life.PlayerData.hasGymCard = hasCard;
        life.OpenBooks();

        Assert.Equal(sold, life.Greetings.Hear(life.GameData.AllHelloDias.Find(262)!, out var change));

        Assert.Equal((left, sold, sold), (life.PlayerData.money, life.PlayerData.hasGymCard, life.getNpcHelloStatus(Coach)));
        Assert.Equal((cost, cost), (life.PlayerData.moneyFluList[^1].gymCost, life.PlayerData.dayCashFlow.gymCost));
        Assert.Equal(sold ? 5 : null, change?.Gained);
    }

    [Fact]
    public void People_introduce_themselves_once_and_not_to_their_staff()
    {
        Assert.Equal(261, life.Greetings.FirstWords(Coach, Bank)?.diaId);
        Assert.Null(life.Greetings.FirstWords(Paige, Bank)); // has nothing to say

        life.PlayerData.isEmployee = true;
        life.PlayerData.job = new Job { jobType = 1 };
        Assert.Null(life.Greetings.FirstWords(Coach, Bank));

        life.PlayerData.isEmployee = false;
        life.changNpcSayHello(Coach);
        Assert.Null(life.Greetings.FirstWords(Coach, Bank));
    }
}
