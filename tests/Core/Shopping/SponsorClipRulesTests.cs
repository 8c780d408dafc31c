namespace LanternStreet.Tests.Core.Shopping;

public class SponsorClipRulesTests
{
    readonly DataManager life = TestLife.CreateLife();

    SponsorClipRules Clips => life.SponsorClips;

    public static TheoryData<ClipReward, int, int> Supplies => new()
    {
        { ClipReward.WeekTask, 6, 7 },
        { ClipReward.InvestmentSale, 27, 28 },
        { ClipReward.Match3Boost, 0, 0 },
    };

    [Theory]
    [MemberData(nameof(Supplies))]
    public void A_clip_for_a_gift_comes_again_with_the_next_week_or_season(ClipReward reward, int lastDayWithout, int firstDayWith)
    {
        life.ChangeDate(0, 1, DataManager.DaysPerMonth - life.PlayerData.day + 1, 0, 0); // the first day of a season
        Clips.Watch("bank", reward);

        life.ChangeDate(0, 0, lastDayWithout, 0, 0);
        Assert.Equal(firstDayWith == 0, Clips.IsLeft(reward));
        life.ChangeDate(0, 0, firstDayWith - lastDayWithout, 0, 0);
        Assert.True(Clips.IsLeft(reward));
    }

    [Fact]
    public void Pay_points_and_diamonds_share_one_clip_a_week_from_the_second_week_on()
    {
        ClipReward[] rewards = [ClipReward.Shift, ClipReward.WeekTask, ClipReward.SignIn, ClipReward.DailyMoney];
        Assert.DoesNotContain(rewards, Clips.IsLeft);

        life.ChangeDate(0, 0, life.DaysLeftInWeek + 1, 0, 0);
        Assert.All(rewards, reward => Assert.True(Clips.IsLeft(reward)));
        Clips.Watch("bank", ClipReward.SignIn);
        Assert.DoesNotContain(rewards, Clips.IsLeft);
        Assert.True(Clips.IsLeft(ClipReward.ExamAgain));
    }

    [Theory]
    [InlineData(1, 50, 0, true)] // no fare
    [InlineData(2, 1, 0, true)] // no energy for a ride
    [InlineData(2, 1, 1, false)]
    [InlineData(2, 50, 0, false)]
    public void A_stranded_player_always_has_a_clip_for_diamonds(int money, int energy, int diamonds, bool isLeft)
    {
        life.PlayerData.weeks = 1;
        Clips.Watch("bank", ClipReward.Diamonds);
        (life.PlayerData.money, life.PlayerData.energy, life.PlayerData.Diamonds) = (money, energy, diamonds);

        Assert.Equal(isLeft, Clips.IsLeft(ClipReward.Diamonds));
    }

    [Fact]
    public void A_clip_comes_again_only_after_all_others()
    {
        string[] clips = ["bank", "bar", "cafe"];
        var shown = new List<string>();
        for (var i = 0; i < 6; i++)
        {
            shown.Add(Clips.Choose(clips));
            Clips.Watch(shown[^1], ClipReward.SignIn);
        }

        Assert.Equal(clips, shown.Take(3).Order());
        Assert.Equal(shown.Take(3), shown.Skip(3));
    }
}
