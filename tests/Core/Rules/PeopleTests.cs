/*
 * Checks how contacts grow closer and what the relationship is called. Closeness fills hearts by
 * the limits in closeLevel, groups are judged by the hearts of their members, and the name depends
 * on hearts, pledge, romance and the black list. The first two tests share the table in the field
 * life, which xUnit builds anew for each case; the naming test needs texts and makes its own life.
 */
using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Rules;

public class PeopleTests
{
    // Rows of the table below.
    const int Friend = 27;
    const int OtherFriend = 28;
    const int UnknownContact = 99;

    // Names of relationships.
    const int TwoHeartsText = 11167;
    const int DearInvestorText = 11171;
    const int InvestorText = 11172;
    const int MarriedText = 11435;
    const int NotSpeakingText = 11514;
    const int LikeFamilyText = 14117;

    readonly DataManager life = CreateLifeWith(null,
        ("Contact", """
            {"id":27,"closeLevel":[50,100,200]}
            {"id":28,"closeLevel":[50,100,200]}
            """));

    /// <summary>
    /// The number of hearts picks the limit: with 1 heart it is 100, so 90 + 30 gives a second
    /// heart and closeness starts at 0. Reaching the limit exactly is enough. Closeness may fall
    /// below zero without costing a heart, and with three hearts it grows without a limit being
    /// applied.
    /// </summary>
    [Theory]
    [InlineData(1, 90, 9, 1, 99)]
    [InlineData(1, 90, 30, 2, 0)] // the excess is lost
    [InlineData(0, 0, 900, 1, 0)] // one heart at a time
    [InlineData(1, 100, 0, 2, 0)] // the heart was full already
    [InlineData(2, 10, -15, 2, -5)]
    [InlineData(3, 500, 500, 3, 1000)] // all hearts are full
    public void Closeness_fills_one_heart_after_the_other(int hearts, int close, int gained, int heartsAfter, int closeAfter)
    {
        var npc = life.GetNpcById(Friend)!;
        npc.Level = hearts;
        npc.close = close;

        life.changeNpcCloseById(Friend, gained);

        Assert.Equal((heartsAfter, closeAfter), (npc.Level, npc.close));
    }

    /// <summary>
    /// An unknown contact fails the check even when 0 hearts are asked for, while an empty group
    /// passes whatever is asked.
    /// </summary>
    [Theory]
    [InlineData(new[] { Friend, OtherFriend }, 2, true)]
    [InlineData(new[] { Friend, OtherFriend }, 3, false)]
    [InlineData(new[] { Friend, UnknownContact }, 0, false)]
    [InlineData(new int[0], 6, true)]
    public void A_group_is_close_only_if_every_member_has_the_hearts(int[] friends, int hearts, bool areClose)
    {
        life.setNpcLevel(Friend, 3);
        life.setNpcLevel(OtherFriend, 2);

        Assert.Equal(areClose, life.CheckNpcLevelByIDList(friends, hearts));
    }

    /// <summary>
    /// The black list outranks marriage, marriage outranks a pledge, and a pledge outranks the
    /// hearts.
    /// </summary>
    [Theory]
    [InlineData(2, PledgeState.NotAsked, RomanceState.None, false, TwoHeartsText)]
    [InlineData(6, PledgeState.NotAsked, RomanceState.None, false, LikeFamilyText)]
    [InlineData(2, PledgeState.Invests, RomanceState.None, false, DearInvestorText)]
    [InlineData(2, PledgeState.Invests, RomanceState.Married, false, MarriedText)]
    [InlineData(2, PledgeState.NotAsked, RomanceState.Married, true, NotSpeakingText)]
    [InlineData(7, PledgeState.NotAsked, RomanceState.None, true, null)]
    public void A_relationship_is_named_by_its_most_important_fact(
        int hearts, int pledge, int romance, bool isBlackListed, int? textId)
    {
        // Each text is its own id.
        int[] textIds = [TwoHeartsText, DearInvestorText, InvestorText, MarriedText, NotSpeakingText, LikeFamilyText];
        var texts = string.Join('\n', textIds.Select(id => $$"""{"id":{{id}},"content_chs":"{{id}}"}"""));
        var lifeWithTexts = CreateLifeWith(null, ("Contact", """{"id":1,"breakUpID":5}"""), ("CommonContent", texts));
        var npc = new Npc { id = 1, Level = hearts, toRaise = pledge, gfState = romance, inBlackList = isBlackListed };

        // A null id is formatted as an empty text, which is how the last case says that no name is
        // found.
        Assert.Equal($"{textId}", lifeWithTexts.getNpcLevelName(npc));
    }
}
