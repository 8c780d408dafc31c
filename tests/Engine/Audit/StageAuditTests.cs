using LanternStreet.Engine.Audit;

namespace LanternStreet.Tests.Audit;

public class StageAuditTests
{
    const string Sentence = "Three evenings and a pot of tea, at least.";

    readonly Stage stage = new(seed: 1);

    public static TheoryData<string, Func<Stage, Node>> Problems => new()
    {
        { "does not fit into", _ => new Column { new Label(Sentence).FixedHeight(20) }.FixedWidth(100) },
        { "longer than its line", _ => new Column { new Label("Uncharacteristically") }.FixedWidth(60) },
        { "no font can draw", _ => new Label("\U0010FFFD") },
        { "runs off the canvas", _ => new Label(Sentence)
        {
            Dock = (Alignment.Start, Alignment.Start),
            Margin = new Padding(-50, 0, 0, 0),
        } },
        { "reaches out of", _ => new Column { new Column { FixedHeight = 200 } }.FixedWidth(100).FixedHeight(100) },
        { "lies on it", _ => new ZStack { new Button("Buy"), new IconButton("star", size: 90).AlignSelf(Alignment.Center) } },
        { "lies off the canvas", _ => new IconButton("star")
        {
            Dock = (Alignment.Start, Alignment.Start),
            Margin = new Padding(3000, 0, 0, 0),
        } },
        { "There is no picture icon/no-such-icon.", _ => new Icon("no-such-icon", 30, Theme.Main) },
        { "There is no effect 9999.", stage =>
        {
            stage.Sound.Play(9999);
            return new Node();
        } },
    };

    [Theory, MemberData(nameof(Problems))]
    public void Each_problem_is_found_and_described(string expected, Func<Stage, Node> createNode)
    {
        stage.Screen.Add(createNode(stage));
        stage.Screenshot().Dispose();
        Assert.Contains(StageAudit.FindProblems(stage), problem => problem.Contains(expected));
    }

    [Fact]
    public void Nodes_behind_a_popup_or_scrolled_out_of_view_are_not_reported()
    {
        var buttons = Enumerable.Range(0, 50).Select(i => new Button($"{i}"));
        var list = new ScrollArea(new Column(10).WithChildren(buttons));
        stage.Screen.Add(new Column { list.FixedHeight(300) }.FixedWidth(300));
        new ConfirmDialog("star", Theme.Main, Sentence, "", new Button("Yes")).Open(stage);
        stage.Advance(1);
        Assert.DoesNotContain(StageAudit.FindProblems(stage), problem => !problem.Contains("no-such"));
    }
}
