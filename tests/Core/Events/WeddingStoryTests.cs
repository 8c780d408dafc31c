using LanternStreet.Core.DevTools;

namespace LanternStreet.Tests.Core.Events;

public class WeddingStoryTests
{
    const int DaysOfTalk = 42;

    public static TheoryData<int> Spouses => [.. EventLife.Tables.AllCourtships.Select(row => row.id)];

    [Theory]
    [MemberData(nameof(Spouses))]
    public void A_wedding_is_spoken_of_at_home_and_then_in_the_street_and_so_is_a_second_love(int spouseId)
    {
        var life = EventLife.Create();
        life.PlayerData.triggerEventList.RemoveAll(row => row.triggerType is not (StoryTrigger.Married or StoryTrigger.SecondLove));
        new CheatRules(life).ListGameCompany();
        life.PlayerData.hasHome = true;
        Court(spouseId);
        Assert.Empty(TellAt(PlaceId.Home));

        Assert.NotNull(life.Romance.HoldWedding(life.GetNpcById(spouseId)!));
        Assert.Equal(spouseId, Assert.Single(TellAt(PlaceId.Home)).para1);
        life.NextMorning();
        Assert.Equal(spouseId, Assert.Single(TellAt(PlaceId.Home)).para1);

        var daysWithTalk = 0;
        for (var day = 0; day < DaysOfTalk; day++)
        {
            daysWithTalk += TellAt(PlaceId.Street).Concat(TellAt(PlaceId.Home)).Any() ? 1 : 0;
            life.NextMorning();
        }
        Assert.True(daysWithTalk >= 7, $"The town has spoken of the wedding on {daysWithTalk} days.");
        Assert.Empty(TellAt(PlaceId.Street));

        var lover = spouseId == ContactId.CafeOwner ? ContactId.Librarian : ContactId.CafeOwner;
        Court(lover);
        Assert.Equal(lover, life.Romance.RivalOf(life.GetNpcById(spouseId)!)?.id);
        Assert.Equal(spouseId, life.Romance.RivalOf(life.GetNpcById(lover)!)?.id);
        Assert.Equal(spouseId, Assert.Single(TellAt(PlaceId.Home)).para1);
        life.NextMorning();
        life.NextMorning();
        Assert.Single(TellAt(PlaceId.Street));
        Assert.DoesNotContain(life.PlayerData.triggerEventList, row => row.para1 == spouseId);

        void Court(int contactId) => life.GetNpcById(contactId)!.gfState = RomanceState.Together;

        List<EventControl> TellAt(int placeId)
        {
            life.GoTo(placeId);
            life.PlayerData.hour = 10; // the first morning is told before noon
            List<EventControl> told = [];
            while (life.Events.FindDue(EventKind.Story) is { } due)
            {
                told.Add(life.GameData.AllEventControls.Find(due.TriggerId)!);
                life.Events.Start(due);
                life.Events.PlayToEnd();
            }
            return told;
        }
    }
}
