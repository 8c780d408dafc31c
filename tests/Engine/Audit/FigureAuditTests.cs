using LanternStreet.Engine.Audit;
using LanternStreet.Engine.Figures;

namespace LanternStreet.Tests.Audit;

public class FigureAuditTests
{
    const float Middle = Stage.Width / 2;
    const float Waist = 700;

    readonly Stage stage = new(seed: 1);
    readonly PersonView person = new(Person.Random(new Random(1), "man"));

    [Theory]
    [InlineData(900, null, false)]
    [InlineData(Stage.Height + 200, null, false)]
    [InlineData(900, Waist, true)]
    public void Whoever_is_cut_off_above_the_floor_is_reported(float feet, float? end, bool isReported)
    {
        stage.Screen.Add(new Node { Width = Stage.Width, Height = end ?? Stage.Height, ClipsChildren = true });
        stage.Screen.Children[0].Add(person.StandAt(Middle, feet));
        AssertReported(isReported);

        // A dialogue box hides the edge.
        if (end != null) AddBox(top: end.Value - 60);
        AssertReported(false);
    }

    [Fact]
    public void Whoever_stands_behind_a_missing_counter_is_reported()
    {
        stage.Screen.Add(person.StandBehind(new SKRect(Middle, 300, Middle, Waist)));
        AssertReported(true);

        AddBox(top: Waist);
        AssertReported(false);
    }

    void AddBox(float top) => stage.Screen.Add(new Column { Surface = Surfaces.Card, FixedWidth = 900, FixedHeight = 200 }
        .Dock(Alignment.Center, Alignment.Start)
        .Margin(new Padding(0, top, 0, 0)));

    void AssertReported(bool isReported)
    {
        stage.Advance(.1);
        var problems = FigureAudit.FindProblems(stage);
        Assert.True(isReported == problems.Any(problem => problem.Contains("ends in the air")), string.Join('\n', problems));
    }
}
