using LanternStreet.Game.Shell.Clips;

namespace LanternStreet.Tests.Shell.Clips;

public class ZumoVideoTests
{
    const double TimeToWatch = ZumoVideo.Seconds + 1;

    readonly GameStage game = TestGame.Create();
    readonly List<string> calls = [];

    [Fact]
    public void A_clip_pays_once_at_its_end()
    {
        Watch(ClipReward.GameScore, "reward");
        game.Advance(ZumoVideo.Seconds - 1);
        Assert.Empty(calls);
        game.Advance(TimeToWatch);
        Assert.Equal(["reward"], calls);
        Assert.Null(game.Popups.Top);
    }

    [Fact]
    public void Closing_a_clip_early_gives_no_reward_and_allows_another_clip()
    {
        Watch(ClipReward.GameScore, "first");
        game.Advance(10);
        game.KeyPressed(new KeyPress(Key.Escape));
        game.Advance(TimeToWatch);
        Assert.Empty(calls);

        Watch(ClipReward.GameScore, "second");
        game.Advance(TimeToWatch);
        Assert.Equal(["second"], calls);
    }

    [Fact]
    public void While_a_clip_is_shown_another_request_neither_begins_one_nor_takes_its_reward()
    {
        Watch(ClipReward.GameScore, "first");
        game.Advance(5);
        Watch(ClipReward.StallGoods, "second");
        game.Advance(2 * TimeToWatch);
        Assert.Equal(["first"], calls);
    }

    [Fact]
    public void A_reward_may_ask_for_the_next_clip()
    {
        game.ZumoVideo.LoadRewardAd(ClipReward.GameScore, () => Watch(ClipReward.StallGoods, "second"));
        game.Advance(2 * TimeToWatch);
        Assert.Equal(["second"], calls);
    }

    [Fact]
    public void A_clip_that_was_seen_pays_at_once_and_new_ones_come_on_monday()
    {
        game.PlayerData.weeks = 1;
        game.PlayerData.seenClips = ClipScript.AllPaths.Select(path => Path.GetFileNameWithoutExtension(path)).ToList();
        for (var clip = 1; clip <= 2; clip++)
        {
            Watch(ClipReward.WeekTask, $"{clip}");
            game.Advance(1);
            game.KeyPressed(new KeyPress(Key.Escape));
            game.Advance(1);
        }
        Assert.Equal(["1"], calls);

        game.DataManager.ChangeDate(0, 0, 7, 0, 0);
        Watch(ClipReward.WeekTask, "next week");
        game.Advance(TimeToWatch);
        Assert.Equal(["1", "next week"], calls);
    }

    void Watch(ClipReward reward, string call) =>
        game.ZumoVideo.LoadRewardAd(reward, () => calls.Add(call));
}
