using LanternStreet.Game.Shell.Clips;

namespace LanternStreet.Tests.Shell.Clips;

public class ZumoVideoTests
{
    const double TimeToWatch = ZumoVideo.Seconds + 1;

    readonly GameStage game = TestGame.Create();
    readonly List<string> heard = [];

    [Theory]
    [InlineData("AD_Sign", "end, reward")]
    [InlineData("AD_Nonsense", "end")]
    public void A_clip_pays_once_at_its_end_and_only_for_what_is_known(string reason, string expected)
    {
        game.ZumoVideo.EndAction = () => heard.Add("end");
        Watch(reason, "reward");
        game.Advance(ZumoVideo.Seconds - 1);
        Assert.Empty(heard);
        game.Advance(TimeToWatch);
        Assert.Equal(expected, string.Join(", ", heard));
        Assert.Null(game.Popups.Top);
    }

    [Fact]
    public void Whoever_leaves_gets_nothing_and_may_watch_again()
    {
        Watch("AD_Sign", "first");
        game.Advance(10);
        game.KeyPressed(new KeyPress(Key.Escape));
        game.Advance(TimeToWatch);
        Assert.Empty(heard);

        Watch("AD_Sign", "second");
        game.Advance(TimeToWatch);
        Assert.Equal(["second"], heard);
    }

    [Fact]
    public void While_a_clip_is_shown_another_request_neither_begins_one_nor_takes_its_reward()
    {
        Watch("AD_Sign", "first");
        game.Advance(5);
        Watch("AD_Boxing", "second");
        game.Advance(2 * TimeToWatch);
        Assert.Equal(["first"], heard);
    }

    [Fact]
    public void A_reward_may_ask_for_the_next_clip()
    {
        game.ZumoVideo.LoadRewardAd("AD_Sign", 0, 18, () => Watch("AD_Boxing", "second"));
        game.Advance(2 * TimeToWatch);
        Assert.Equal(["second"], heard);
    }

    void Watch(string reason, string reward) => game.ZumoVideo.LoadRewardAd(reason, 0, 17, () => heard.Add(reward));
}
