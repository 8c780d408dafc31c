namespace LanternStreet.Tests.Scene;

public class RoutineTests
{
    readonly Stage stage = new();
    readonly Node node = new();
    readonly List<string> diary = [];
    bool doorOpen;

    public RoutineTests() => stage.Screen.Add(node);

    void Note(string what) => diary.Add($"{what} {stage.Time:0.0}");

    [Fact]
    public void It_waits_for_seconds_conditions_motions_and_other_routines()
    {
        node.Run(Outer());
        Assert.Equal(["start 0.0"], diary);
        stage.Advance(2);
        doorOpen = true;
        stage.Advance(4);
        Assert.Equal(["start 0.0", "second 1.0", "door 2.0", "inner 2.5", "outer 2.6", "moved 3.6"], diary);

        IEnumerable<Wait> Outer()
        {
            Note("start");
            yield return 1f;
            Note("second");
            yield return Wait.Until(() => doorOpen);
            Note("door");
            yield return node.Run(Inner());
            Note("outer");
            yield return node.MoveTo(10, 0, 1);
            Note("moved");
        }

        IEnumerable<Wait> Inner()
        {
            yield return .5f;
            Note("inner");
        }
    }

    [Fact]
    public void Many_short_waits_take_as_long_as_their_sum()
    {
        var steps = 0;
        node.Run(Steps());
        stage.Advance(1.0001);
        Assert.Equal(100, steps);

        IEnumerable<Wait> Steps()
        {
            for (; ; steps++) yield return .01f;
        }
    }

    [Fact]
    public void One_that_waits_for_nothing_still_lets_the_others_live()
    {
        var turns = 0;
        node.Run(Restless());
        stage.Advance(.1);
        Assert.InRange(turns, 1, 10);

        IEnumerable<Wait> Restless()
        {
            for (; ; turns++) yield return 0;
        }
    }

    [Fact]
    public void It_ends_with_its_node()
    {
        node.Run(Story());
        stage.Advance(.5);
        node.Remove();
        stage.Screen.Add(node);
        stage.Advance(5);
        Assert.Equal(["once 0.0"], diary);

        IEnumerable<Wait> Story()
        {
            Note("once");
            yield return 1f;
            Note("upon a time");
        }
    }
}
