using LanternStreet.Tests.Core.Events;

namespace LanternStreet.Tests.Core.Social;

/// <summary>What friends say when the player meets them every day, with the game's own tables.</summary>
public class RepetitionTests
{
    const int TwoWeeks = 14;

    readonly DataManager life = EventLife.Create();

    IEnumerable<Npc> Friends => life.PlayerData.npcs.Where(npc => life.NpcActions.CanBefriend(npc.id));

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    [InlineData(5)]
    public void No_greeting_and_no_first_line_of_a_chat_or_a_call_returns_within_two_weeks(int hearts)
    {
        foreach (var friend in Friends) friend.sayHello = true;
        var openings = Friends.ToDictionary(friend => friend, _ => new List<string>());
        for (var day = 0; day < TwoWeeks; day++)
        {
            foreach (var (friend, heard) in openings)
            {
                life.PlayerData.hour = 9;
                friend.Level = hearts;
                var (words, topics) = life.Chats.Preview(friend)!;
                Assert.Equal(words, life.Chats.Preview(friend)!.Words); // looking again changes nothing
                heard.AddRange([life.NpcActions.Welcome(friend, life.Random)!, words.Text]);
                heard.AddRange(life.Calls.GreetingOf(friend).Select(line => line.Text));
                Assert.Null(life.NpcActions.Welcome(friend, life.Random)); // once a day
                life.Chats.Choose(friend, topics.First(life.GetContactById(friend.id)!.likeId.Contains));
            }
            PassDay();
        }

        Assert.All(openings.Values, heard => Assert.Equal(heard.Distinct(), heard));
    }

    [Fact]
    public void Who_calls_once_a_week_hears_new_words_for_a_season()
    {
        var heard = new List<string>();
        for (var week = 0; week < 4; week++)
        {
            heard.AddRange(life.Calls.GreetingOf(Friends.First()).Select(line => line.Text));
            for (var day = 0; day < DataManager.DaysPerWeek; day++) PassDay();
        }
        Assert.Equal(heard.Distinct(), heard);
    }

    [Fact]
    public void Three_refusals_of_a_confession_have_different_words()
    {
        foreach (var friend in Friends)
        {
            friend.Level = 5;
            if (life.NpcActions.GetNpcAcitve(friend, ActionName.Love) == null) continue;
            var refusals = new List<string>();
            while (refusals.Count < 3)
            {
                if (life.Romance.Love(friend) is RomanceRefusal refusal) refusals.Add(refusal.Words);
            }
            Assert.Equal(refusals.Distinct(), refusals);
        }
    }

    [Fact]
    public void The_first_greeting_of_a_Saturday_and_of_a_Sunday_is_about_the_day()
    {
        foreach (var friend in Friends) friend.sayHello = true;
        var today = life.PlayerData;
        while (today.week != 6) PassDay();
        AssertGreetings(contact => contact.saturday);
        PassDay();
        AssertGreetings(contact => contact.sunday);

        void AssertGreetings(Func<Contact, int[]> linesOf) => Assert.All(Friends, friend =>
        {
            var lines = linesOf(life.GetContactById(friend.id)!).Select(life.NpcActions.GetDialogue);
            Assert.Contains(life.NpcActions.Welcome(friend, life.Random), lines);
        });
    }

    [Fact]
    public void A_story_is_told_once_and_waits_for_a_topic_that_the_friend_likes()
    {
        var friend = life.GetNpcById(ContactId.Librarian)!;
        var (liked, other) = (life.GetContactById(friend.id)!.likeId[0], 1);

        var opening = life.Chats.Preview(friend)!.Words;
        life.Chats.Choose(friend, other);
        PassDay();
        var reminder = life.Chats.Preview(friend)!.Words;
        var story = life.Chats.Choose(friend, liked).Lines;
        PassDay();
        var laterOpening = life.Chats.Preview(friend)!.Words;
        var smallTalk = life.Chats.Choose(friend, liked).Lines;

        Assert.Equal(3, new[] { opening, reminder, laterOpening }.Distinct().Count());
        Assert.Equal([MeetingSpeaker.Player, MeetingSpeaker.Friend, MeetingSpeaker.Narrator], smallTalk.Select(line => line.Speaker));
        Assert.Empty(story.Skip(1).Intersect(smallTalk.Skip(2)));
    }

    [Fact]
    public void Who_has_won_hearts_without_a_chat_still_hears_every_story_in_order()
    {
        var friend = life.GetNpcById(ContactId.Barkeeper)!;
        friend.Level = ClosenessRules.MaxHearts;
        for (var chat = 0; chat <= ClosenessRules.MaxHearts + 1; chat++) life.Chats.Choose(friend, life.GetContactById(friend.id)!.likeId[0]);

        Assert.Equal(Enumerable.Range(friend.id * 10 + 1, ClosenessRules.MaxHearts + 1), friend.toldChats);
    }

    [Fact]
    public void Friends_thank_in_their_own_words_and_notice_the_same_present()
    {
        var thanks = Friends.ToArray().ToDictionary(friend => friend.id, friend =>
        {
            friend.Level = 2;
            var favourite = life.GetContactById(friend.id)!.giftID[0];
            return (First: life.NpcActions.AcceptGift(friend, favourite).Thanks, Again: life.NpcActions.AcceptGift(friend, favourite).Thanks,
                Name: life.GetPropName(favourite));
        });

        Assert.Equal(thanks.Count, thanks.Values.Select(words => words.First).Distinct().Count());
        Assert.All(thanks.Values, words => Assert.Contains(words.Name, words.Again));
        Assert.All(thanks.Values, words => Assert.DoesNotContain(words.Name, words.First));
    }

    void PassDay() => life.ChangeDate(0, 0, 1, 0, 0);
}
