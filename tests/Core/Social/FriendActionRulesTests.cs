using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Social;

public class FriendActionRulesTests
{
    const int Topics = 20;
    const int Coffee = 0;
    const int DeclinedTreat = 2;
    const int AcceptedDate = 5;
    const int DeclinedDate = 6;

    readonly DataManager life;
    readonly Npc npc;

    public FriendActionRulesTests()
    {
        life = CreateLifeWith(null,
            ("Contact", """
                {"id":28,"closeLevel":[900],"likeId":[12,14],"giftID":[51],"datePres":[5],"raisedAmount":[20000]}
                """),
            ("NpcActive", """
                {"id":1,"NpcId":28,"behavorID":2,"closeLevel":1,"SuccessRate":[100],"dialogueId":[1]}
                {"id":2,"NpcId":28,"behavorID":5,"closeLevel":1,"SuccessRate":[100],"gameMoney":300,"changeClose":15}
                {"id":3,"NpcId":28,"behavorID":6,"closeLevel":1,"SuccessRate":[0],"dialogueId":[1]}
                {"id":4,"NpcId":28,"behavorID":7,"closeLevel":1,"SuccessRate":[100],"changeClose":20}
                {"id":5,"NpcId":28,"behavorID":8,"closeLevel":1,"SuccessRate":[100],"changeClose":30}
                """),
            ("Chat", """{"id":1,"startId":1,"interestId":[2,3],"uninterestId":[1],"closeValue":12,"costTime":2}"""),
            ("ChatText", """
                {"id":1,"npcId":28,"content":"hm"}
                {"id":2,"npcId":28,"content":"{0}, good"}
                {"id":3,"npcId":-1,"content":"story"}
                {"id":4,"npcId":-2,"content":"one more round"}
                """),
            ("ChatLike", string.Join('\n', Enumerable.Range(1, Topics).Select(topic =>
                $$"""{"id":{{topic}},"likeId":3,"openers":[4],"bridge":"on to other things"}"""))),
            ("CommonContent", """{"id":3,"content_chs":"games"}"""),
            ("Treat", """{"npcId":28,"btn1":[1],"btn2":[1],"btn3":[0]}"""),
            ("TreatText", """{"Id":1,"changePro":[-60,0,0,0,0,0,0,0,-3],"costTime":1}"""),
            ("DateEvent", """{"dateId":5,"content":"kite","changePro":[-40,0,0,0,0,0,0,0,0],"costTime":3,"lines":[1,2,3]}"""),
            ("OutingLine", """
                {"id":1,"speaker":2,"content":"mine"}
                {"id":2,"speaker":1,"onlyWith":27,"content":"another friend's"}
                {"id":3,"speaker":1,"onlyWith":28,"content":"this friend's"}
                """),
            ("OutingKind", """
                {"id":0}
                {"id":1,"hours":[16,2]}
                """),
            ("ActivePre", """
                {"npcId":28,"type":8,"content":"present?"}
                {"npcId":28,"type":8,"content":"house?","again":"still the house?"}
                """),
            ("House", """
                {"id":1,"type":1}
                {"id":2,"type":2}
                """));
        npc = life.GetNpcById(ContactId.NetCafeOwner)!;
        life.PlayerData.money = 1000;
        life.PlayerData.energy = 50;
        life.PlayerData.hour = 10;
    }

    [Fact]
    public void A_chat_offers_exactly_one_liked_topic_among_three_and_in_any_place()
    {
        var offers = Enumerable.Range(0, 50).Select(_ =>
        {
            npc.offeredTopics.Clear();
            return life.Chats.StartChat(npc).Topics;
        }).ToArray();

        Assert.All(offers, topics => Assert.Equal((3, 1), (topics.Distinct().Count(), topics.Count(topic => topic > 10))));
        Assert.Equal([0, 1, 2], offers.Select(topics => Array.FindIndex(topics, topic => topic > 10)).Distinct().Order());
    }

    [Fact]
    public void Looking_again_shows_the_same_choices_until_the_next_day()
    {
        npc.dateNum = 1;
        var first = Look();

        Assert.Equal(first, Look());
        Assert.False(npc.Interacted);
        life.ChangeDate(0, 0, 0, 24, 0);
        Assert.NotEqual(first, Look());

        int[] Look() => [.. life.Chats.Preview(npc)!.Topics, .. life.Outings.Preview(npc, ActionName.Date).Kinds];
    }

    [Fact]
    public void A_liked_topic_takes_time_and_is_remembered_once()
    {
        life.Chats.Choose(npc, 12);
        var result = life.Chats.Choose(npc, 12);

        Assert.Equal(["one more round", "games, good", "on to other things", "story"], result.Lines.Select(line => line.Text));
        Assert.Equal((24, 14), (npc.close, life.PlayerData.hour));
        Assert.Equal([12], npc.unlockTopics);
    }

    [Fact]
    public void A_dull_topic_takes_no_time_and_is_remembered()
    {
        life.Chats.Choose(npc, 3);

        Assert.Equal((2, 10), (npc.close, life.PlayerData.hour));
        Assert.Empty(npc.unlockTopics);
        Assert.Equal([3], npc.dullTopics);
    }

    [Theory]
    [InlineData(OutingKindId.MidnightSnack, 2, 60, true)]
    [InlineData(OutingKindId.MidnightSnack, 3, 60, false)]
    [InlineData(OutingKindId.MidnightSnack, 15, 60, false)]
    [InlineData(OutingKindId.MidnightSnack, 16, 60, true)]
    [InlineData(Coffee, 10, 60, true)]
    [InlineData(Coffee, 10, 59, false)]
    public void An_outing_needs_its_hour_and_its_price(int kind, int hour, int money, bool isPossible)
    {
        life.PlayerData.hour = hour;
        life.PlayerData.money = money;
        life.PlayerData.energy = 1;

        Assert.Equal(isPossible, life.Outings.RefusalOf(kind) == null);
    }

    [Fact]
    public void An_outing_promises_only_the_closeness_that_fits_into_the_heart()
    {
        npc.close = 890;
        var promised = life.NpcActions.GainOf(npc, ActionName.Date);
        var date = Assert.IsType<FinishedOuting>(life.Outings.Choose(npc, AcceptedDate));
        Assert.Equal((10, 10), (promised, date.Change!.Value.WithoutLoss.Gained));
    }

    [Theory]
    [InlineData(DeclinedTreat)]
    [InlineData(DeclinedDate)]
    public void A_declined_kind_costs_nothing_and_is_noted(int kind)
    {
        Assert.IsType<DeclinedOuting>(life.Outings.Choose(npc, kind));

        Assert.Equal([kind], npc.declinedOutings);
        Assert.Empty(npc.knownOutings);
        Assert.Equal((1000, 10, 0, 0), (life.PlayerData.money, life.PlayerData.hour, npc.close, npc.treatNum + npc.dateNum));
    }

    [Fact]
    public void A_date_plays_the_lines_of_this_friend_and_is_settled_at_once()
    {
        npc.gfDays = 20;

        var date = Assert.IsType<FinishedOuting>(life.Outings.Choose(npc, AcceptedDate));

        Assert.Equal(["kite", "mine", "this friend's"], date.Lines.Select(line => line.Text));
        Assert.Equal((960, 13, 30, 1, 0), (life.PlayerData.money, life.PlayerData.hour, npc.close, npc.dateNum, npc.gfDays));
        Assert.Equal((40, 0), (life.PlayerData.dayCashFlow.friendCost, life.PlayerData.dayCashFlow.mishapCost));
    }

    [Theory]
    [InlineData(0, 2, 0, "present?", 0)]
    [InlineData(1, 1, 0, "house?", 0)]
    [InlineData(1, 2, 0, "house?", 5)]
    [InlineData(0, 1, 1, null, 5)]
    public void Only_the_first_date_has_a_condition(int gifts, int house, int dates, string? question, int kinds)
    {
        npc.giftNum = gifts;
        npc.dateNum = dates;
        life.PlayerData.myHouse.id = house;

        var invitation = life.Outings.Date(npc);

        Assert.Equal((question, kinds), (invitation.Question?.content, invitation.Kinds.Distinct().Count()));
    }

    [Theory]
    [InlineData(DeclinedTreat, "house?")]
    [InlineData(DeclinedDate, "still the house?")]
    public void The_condition_is_asked_for_in_other_words_after_a_declined_date(int declined, string question)
    {
        npc.giftNum = 1;
        life.Outings.Choose(npc, declined);

        Assert.Equal(question, life.Outings.Date(npc).Question?.content);
    }

    [Fact]
    public void A_match_pays_or_charges_once_and_never_more_than_the_cash()
    {
        var outcomes = new HashSet<(long Money, int Closeness)>();
        for (var matches = 0; matches < 20; matches++)
        {
            life.PlayerData.money = 700;
            npc.close = 0;
            var match = life.FriendGames.GameStart(npc);
            while (!match.IsOver) life.FriendGames.Play(match, RpsHand.Paper);
            life.FriendGames.GameEnd(match);
            outcomes.Add((life.PlayerData.money, npc.close));
        }

        Assert.Equal([(0, 0), (2400, 15)], outcomes.Order());
    }

    [Theory]
    [InlineData(RpsHand.Rock, RpsHand.Scissors)]
    [InlineData(RpsHand.Scissors, RpsHand.Paper)]
    [InlineData(RpsHand.Paper, RpsHand.Rock)]
    public void Each_hand_beats_one_other(RpsHand winner, RpsHand loser) =>
        Assert.Equal((true, false), (new RpsRound(winner, loser).IsWon, new RpsRound(loser, winner).IsWon));

    [Fact]
    public void A_contact_who_has_refused_to_invest_cannot_be_asked_again()
    {
        Assert.True(life.Fundraising.Fundraising(npc).Agrees);
        life.Fundraising.FundRaisingGameEnd(npc, FundraisingRules.SumsToPass - 1);

        Assert.False(life.Fundraising.Fundraising(npc).Agrees);
        Assert.Equal((PledgeState.Declined, 0), (npc.toRaise, npc.Shares));
    }
}
