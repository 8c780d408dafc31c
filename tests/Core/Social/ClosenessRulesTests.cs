using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Social;

public class ClosenessRulesTests
{
    const int LikedGift = 51;
    const int OtherGift = 52;

    const string OfferColumns =
        """
        "behavorID1":[1,3,-7],"behavorID2":[1],"behavorID3":[7],"behavorID4":[1,3,7,6,9],"behavorID7":[9]
        """;

    readonly DataManager life;
    readonly Npc npc;

    public ClosenessRulesTests()
    {
        life = CreateLifeWith(null,
            ("Contact", $$"""
                {"id":23,"behavorID1":[0]}
                {"id":26,"behavorID1":[1],"closeLevel":[20]}
                {"id":27,{{OfferColumns}},"closeLevel":[20,70,160],"giftID":[51],"breakUpID":3}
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
                {"npcId":26,"diaId":261,"dia_chs":"I'm Coach Ox","known":"You again","options":[5,6],"nextID":[262,263]}
                {"npcId":26,"diaId":262,"options":[0],"nextID":[0],"gymCard":1,"closeValue":5}
                {"npcId":26,"diaId":263,"options":[0],"nextID":[0],"closeValue":5}
                """),
            ("StoryEvent", """{"id":70,"dialogueId":71}"""),
            ("StoryDialogue", """
                {"id":71,"nextID":72}
                {"id":72,"npcID":26}
                """));
        npc = life.GetNpcById(ContactId.Librarian)!;
    }

    [Theory]
    [InlineData(0, 0, 2, 0, 0, 2, 2, 0, false, 0)]
    [InlineData(0, 0, 2, 1, 0, 2, 2, 0, false, 0)]
    [InlineData(0, 0, 2, 3, 0, 12, 2, 10, false, 0)]
    [InlineData(1, 20, -50, 0, 1, 0, -20, 0, false, 0)]
    [InlineData(0, 15, 900, 0, 1, 0, 900, 0, true, 895)] // one heart, and what is left over is lost
    public void An_action_changes_closeness_and_a_high_job_level_adds_a_bonus(
        int hearts, int close, int value, int jobLevel, int heartsAfter, int closeAfter,
        int gained, int bonus, bool newHeart, int lost)
    {
        npc.Level = hearts;
        npc.close = close;
        life.PlayerData.isEmployee = jobLevel > 0;
        life.PlayerData.job = new Job { jobLevel = jobLevel };

        var change = life.Closeness.checkLock(npc, value, CloseSource.Reading);

        Assert.Equal(new CloseChange(CloseSource.Reading, gained, bonus, newHeart, lost), change);
        Assert.Equal((heartsAfter, closeAfter), (npc.Level, npc.close));
    }

    [Fact]
    public void Closeness_stops_at_six_hearts()
    {
        npc.Level = 6;

        Assert.Null(life.Closeness.checkLock(npc, 500, CloseSource.Reading));
        Assert.Equal(0, npc.close);
    }

    [Fact]
    public void More_hearts_unlock_more_actions()
    {
        Assert.Empty(life.NpcActions.OffersOf(life.GetNpcById(ContactId.Shopkeeper)!));
        Assert.Equal([(ActionName.Hello, OfferState.Open, 0), (ActionName.GiveGift, OfferState.Open, 0),
            (ActionName.Treat, OfferState.Locked, 2)], CurrentOffers());

        npc.Level = 3;
        npc.toRaise = PledgeState.Declined;
        npc.gfState = RomanceState.Together;
        Assert.Equal([OfferState.Open, OfferState.Open, OfferState.Open, OfferState.Refused, OfferState.Done, OfferState.Open],
            CurrentOffers().Select(offer => offer.State));

        IEnumerable<(ActionName Action, OfferState State, int Hearts)> CurrentOffers() =>
            life.NpcActions.OffersOf(npc).Select(offer => (offer.Action, offer.State, offer.Hearts));
    }

    [Theory]
    [InlineData(0, "yes")]
    [InlineData(1, "no")]
    public void A_hello_raises_closeness_whatever_the_answer(int hearts, string answer)
    {
        life.PlayerData.myWeekTasks = [new MyWeekTask { id = TaskId.Week.Greet, maxValue = 9 }];
        npc.Level = hearts;

        Assert.Equal(answer, life.NpcActions.Hello(npc).Answer);
        life.NpcActions.Hello(npc);

        // The first hello also counts as a new acquaintance.
        Assert.Equal((4, true, true, 3), (npc.close, npc.Interacted, npc.sayHello, life.PlayerData.myWeekTasks[0].currValue));
    }

    [Theory]
    [InlineData(LikedGift, 1, 100)]
    [InlineData(LikedGift, 3, 104)]
    [InlineData(OtherGift, 1, 2)]
    [InlineData(OtherGift, 3, 2)] // a bonus of half a point is rounded down
    public void A_present_that_is_liked_is_worth_five_times_as_much(int good, int topJobLevel, int gained)
    {
        npc.Level = 2;
        life.PlayerData.TopJobLevel = topJobLevel;
        life.PlayerData.propList = [new Prop { propId = good, propHeld = 1 }];
        life.PlayerData.getLetters =
        [
            new Letter { formNpcId = ContactId.Librarian, arriveDay = 2 },
            new Letter { formNpcId = ContactId.Librarian, arriveDay = 0 },
        ];

        Assert.Equal(gained, life.NpcActions.AcceptGift(npc, good).Change!.Value.Gained);

        Assert.Empty(life.PlayerData.propList);
        Assert.Equal([16, 0], life.PlayerData.getLetters.Select(letter => letter.arriveDay)); // a delivered letter is not delayed
    }

    [Theory]
    [InlineData(LikedGift, 2)]
    [InlineData(OtherGift, 2)]
    [InlineData(LikedGift, ClosenessRules.MaxHearts)]
    public void The_closeness_named_before_a_present_includes_every_bonus(int good, int hearts)
    {
        var player = life.PlayerData;
        npc.Level = hearts;
        (player.isEmployee, player.job, player.TopJobLevel) = (true, new Job { jobLevel = 3 }, 5);
        player.propList = [new Prop { propId = good, propHeld = 1 }];

        var named = life.NpcActions.GainOfGift(life.GetGoodsDataById(good)!, npc);
        var change = life.NpcActions.AcceptGift(npc, good).Change;

        Assert.Equal(change is { } came ? came.Gained + came.JobBonus : 0, named);
        Assert.Equal(hearts < ClosenessRules.MaxHearts, named > 0);
    }

    [Fact]
    public void A_former_partner_says_goodbye_once_and_then_answers_coldly()
    {
        Assert.Null(life.NpcActions.ColdWords(npc));
        npc.gfState = RomanceState.Parted;

        Assert.Equal(["farewell", "cold", "cold"], Enumerable.Range(0, 3).Select(_ => life.NpcActions.ColdWords(npc)));
    }

    [Theory]
    [InlineData(799, false, false, 799, 0)]
    [InlineData(800, false, true, 0, 800)]
    [InlineData(900, true, true, 900, 0)] // bought in an earlier, unfinished dialogue
    public void The_gym_card_is_sold_once(long money, bool hasCard, bool sold, long left, int cost)
    {
        life.PlayerData.money = money;
        life.PlayerData.hasGymCard = hasCard;
        life.OpenCashFlow();

        Assert.Equal(sold, life.Greetings.Hear(life.GameData.AllHelloDias.Find(262)!, out var change));

        var hasMet = life.getNpcHelloStatus(ContactId.Coach);
        Assert.Equal((left, sold, sold), (life.PlayerData.money, life.PlayerData.hasGymCard, hasMet));
        Assert.Equal((cost, cost), (life.PlayerData.moneyFluList[^1].gymCost, life.PlayerData.dayCashFlow.gymCost));
        Assert.Equal(sold ? 5 : null, change?.Gained);
    }

    [Fact]
    public void People_introduce_themselves_once_and_not_to_their_staff()
    {
        Assert.Equal(261, life.Greetings.FirstWords(ContactId.Coach, PlaceId.Bank)?.diaId);
        Assert.Null(life.Greetings.FirstWords(ContactId.Librarian, PlaceId.Bank)); // has no introduction

        life.PlayerData.isEmployee = true;
        life.PlayerData.job = new Job { jobType = JobLine.Bank };
        Assert.Null(life.Greetings.FirstWords(ContactId.Coach, PlaceId.Bank));

        life.PlayerData.isEmployee = false;
        life.changNpcSayHello(ContactId.Coach);
        Assert.Null(life.Greetings.FirstWords(ContactId.Coach, PlaceId.Bank));
    }
    [Fact]
    public void Nobody_introduces_himself_to_somebody_from_a_story()
    {
        var firstWords = life.GameData.AllHelloDias.Find(261)!;
        Assert.Equal("I'm Coach Ox", life.Greetings.WordsOf(firstWords));

        life.PlayerData.triggeredStoryEventIDList.Add(70);
        Assert.Equal("You again", life.Greetings.WordsOf(firstWords));
    }
}
