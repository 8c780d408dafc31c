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

    [Theory]
    [InlineData(Stage.Height + 100, true)]
    [InlineData(Stage.Height - 60, false)]
    public void Whose_legs_go_on_below_a_card_is_reported(float feet, bool isReported)
    {
        stage.Screen.Add(person.StandAt(Middle, feet));
        AddBox(top: Stage.Height - 230);
        AssertReported(isReported, "goes on below the card");
    }

    void AddBox(float top) => stage.Screen.Add(new Column { new Label("…") }
        .WithSurface(Surfaces.Card, Gap.Block).FixedWidth(900).FixedHeight(200)
        .Dock(Alignment.Center, Alignment.Start)
        .Margin(new Padding(0, top, 0, 0)));

    void AssertReported(bool isReported, string message = "ends in the air")
    {
        stage.Advance(.1);
        var problems = FigureAudit.FindProblems(stage);
        Assert.True(isReported == problems.Any(problem => problem.Contains(message)), string.Join('\n', problems));
    }
}
