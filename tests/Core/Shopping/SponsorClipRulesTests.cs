namespace LanternStreet.Tests.Core.Shopping;

public class SponsorClipRulesTests
{
    readonly DataManager life = TestLife.CreateLife();

    SponsorClipRules Clips => life.SponsorClips;

    [Fact]
    public void All_rewards_share_the_clips_of_a_week_except_the_tripled_sale_of_each_year()
    {
        Assert.Equal(0, Clips.CountFor(ClipReward.InvestmentSale));
        life.ChangeDate(1, 0, 0, 0, 0);
        for (var clip = 0; clip < SponsorClipRules.NewClipsPerWeek; clip++) Clips.Watch("bank", "AD_WorkSettle");
        Assert.Equal((0, 1), (Clips.CountFor("AD_TaskReward"), Clips.CountFor(ClipReward.InvestmentSale)));

        Clips.Watch("bank", ClipReward.InvestmentSale);
        life.ChangeDate(0, 1, 0, 0, 0);
        Assert.Equal(0, Clips.CountFor(ClipReward.CompanyInvestmentSale));

        life.ChangeDate(1, 0, 0, 0, 0);
        Assert.Equal((SponsorClipRules.NewClipsPerWeek, 1), (Clips.CountFor("AD_TaskReward"), Clips.CountFor(ClipReward.InvestmentSale)));
    }

    [Theory]
    [InlineData(ClipReward.Revival, 100, 50, 5, 1)]
    [InlineData(ClipReward.ExamAgain, 100, 50, 5, 1)]
    [InlineData(ClipReward.Phone, 100, 50, 5, 1)]
    [InlineData(ClipReward.Diamonds, 1, 50, 0, 1)] // no fare
    [InlineData(ClipReward.Diamonds, 2, 1, 0, 1)] // no energy for a ride
    [InlineData(ClipReward.Diamonds, 2, 1, 1, 0)]
    [InlineData(ClipReward.Diamonds, 2, 50, 0, 0)]
    public void Some_rewards_have_a_clip_when_that_of_the_week_is_spent(string reward, int money, int energy, int diamonds, int count)
    {
        life.PlayerData.clipsLeft = 0;
        (life.PlayerData.money, life.PlayerData.energy, life.PlayerData.Diamonds) = (money, energy, diamonds);

        Assert.Equal(count, Clips.CountFor(reward));
    }

    [Fact]
    public void The_street_begins_with_a_new_clip_whatever_was_watched_before()
    {
        life.PlayerData.clipsLeft = 0;
        life.Birth.MoveToStreet(1);
        Assert.Equal(SponsorClipRules.NewClipsPerWeek, Clips.CountFor("AD_TaskReward"));
    }

    [Fact]
    public void A_clip_comes_again_only_after_all_others()
    {
        string[] clips = ["bank", "bar", "cafe"];
        var shown = new List<string>();
        for (var i = 0; i < 6; i++)
        {
            shown.Add(Clips.Choose(clips));
            Clips.Watch(shown[^1], "AD_Sign");
        }

        Assert.Equal(clips, shown.Take(3).Order());
        Assert.Equal(shown.Take(3), shown.Skip(3));
    }
}
