namespace LanternStreet.Tests.Shell;

public class InterruptionQueueTests
{
    readonly GameStage game = TestGame.Create();
    readonly List<string> opened = [];

    [Fact]
    public void Interruptions_come_one_at_a_time_with_urgent_ones_first_and_no_key_twice()
    {
        game.Interruptions.Enqueue("call", Open("call"));
        game.Interruptions.Enqueue("call", Open("same call"));
        game.Interruptions.Enqueue("no longer due", () => null);
        game.Interruptions.Enqueue("result", Open("result"));
        game.Interruptions.EnqueueUrgent("story", Open("story"));

        for (var count = 1; count <= 3; count++)
        {
            game.Advance(1);
            Assert.Equal(count, opened.Count);
            game.Popups.CloseAll();
        }

        Assert.Equal(["story", "call", "result"], opened);
        Assert.False(game.Interruptions.IsBusy);
    }

    [Fact]
    public void Only_an_urgent_interruption_opens_above_a_panel()
    {
        game.Popups.Open(new Node());
        game.Interruptions.Enqueue("call", Open("call"));
        game.Advance(1);
        game.Interruptions.EnqueueUrgent("story", Open("story"));
        game.Advance(1);

        Assert.Equal(["story"], opened);
    }

    Func<Node> Open(string name) => () =>
    {
        opened.Add(name);
        return game.Popups.Open(new Node());
    };
}
