/*
 * Checks routines, which are iterators that a node runs and that yield what they wait for. The
 * constructor puts the node on the screen, the tests advance the stage's clock, and Log records
 * each step with the time at which it ran.
 */
namespace LanternStreet.Tests.Scene;

public class RoutineTests
{
    readonly Stage stage = new(seed: 1);
    readonly Node node = new();
    readonly List<string> log = [];
    bool doorOpen;

    public RoutineTests() => stage.Screen.Add(node);

    void Log(string step) => log.Add($"{step} {stage.Time:0.0}");

    [Fact]
    public void A_routine_waits_for_seconds_conditions_motions_and_other_routines()
    {
        node.Run(Outer());
        // The first step is logged before any Advance, so Run executes the routine up to its first
        // yield at once.
        Assert.Equal(["start 0.0"], log);
        stage.Advance(2);
        doorOpen = true;
        stage.Advance(4);
        // The door opens at 2.0, Inner waits .5 until 2.5, and Outer resumes a little later, which
        // rounds to 2.6; the motion of one second then ends at 3.6.
        Assert.Equal(["start 0.0", "second 1.0", "door 2.0", "inner 2.5", "outer 2.6", "moved 3.6"], log);

        IEnumerable<Wait> Outer()
        {
            Log("start");
            yield return 1f;
            Log("second");
            yield return Wait.Until(() => doorOpen);
            Log("door");
            yield return node.Run(Inner());
            Log("outer");
            yield return node.MoveTo(10, 0, 1);
            Log("moved");
        }

        IEnumerable<Wait> Inner()
        {
            yield return .5f;
            Log("inner");
        }
    }

    [Fact]
    public void Many_short_waits_take_as_long_as_their_sum()
    {
        var steps = 0;
        node.Run(Steps());
        // The tiny surplus absorbs rounding. Waits stretched to whole frames would complete fewer
        // than 100 steps.
        stage.Advance(1.0001);
        Assert.Equal(100, steps);

        IEnumerable<Wait> Steps()
        {
            for (; ; steps++) yield return .01f;
        }
    }

    [Fact]
    public void A_wait_of_zero_seconds_lasts_one_frame()
    {
        var steps = 0;
        node.Run(Endless());
        // If a zero wait took no frame, this call would never return.
        stage.Advance(.1);
        Assert.InRange(steps, 1, 10);

        IEnumerable<Wait> Endless()
        {
            for (; ; steps++) yield return 0;
        }
    }

    [Fact]
    public void A_routine_ends_when_its_node_is_removed()
    {
        node.Run(TwoSteps());
        stage.Advance(.5);
        node.Remove();
        // Adding the node again shows that its routine has ended and was not just paused.
        stage.Screen.Add(node);
        stage.Advance(5);
        Assert.Equal(["once 0.0"], log);

        IEnumerable<Wait> TwoSteps()
        {
            Log("once");
            yield return 1f;
            Log("upon a time");
        }
    }
}
