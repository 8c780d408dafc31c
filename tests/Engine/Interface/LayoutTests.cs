using LanternStreet.Engine.Audit;

namespace LanternStreet.Tests.Interface;

public class LayoutTests
{
    const string LongWord = "Uncharacteristically";
    const string Sentence = "Three sentences about a tea that should be hot, and about whoever lets it get cold.";

    readonly Stage stage = new(seed: 1) { Language = Language.English };

    public static TheoryData<string, Func<Element>> HardCases => new()
    {
        { "a long word in a narrow place", () => new Column { new Label(LongWord) }.FixedWidth(200) },
        { "a title of three lines", () => new Entry("mug", Theme.Main, Sentence, Sentence,
            new Button("Buy it now", small: true) { Price = "1,280" }).FixedWidth(600) },
        { "a row that lacks room", () => new Row(Gap.Inner)
        {
            new Label(Sentence).Grow(),
            new Label(Sentence),
            new Button("Let me think"),
        }.FixedWidth(420) },
        { "framed amounts in a row that lacks room", () => new Row(Gap.Inner)
        {
            new Label(Sentence),
            new Row { new Purse("88,888,888") }.WithSurface(Surfaces.Dark, Gap.Tiny),
        }.FixedWidth(420) },
        { "goods in a narrow grid", () => new Grid(3, Gap.Inner).WithChildren(Enumerable.Range(0, 3).Select(_ =>
            new ProductCard("goods/apple", Theme.Main, LongWord, Sentence, new Button("Buy", small: true) { Price = "12,800" })))
            .FixedWidth(760) },
        { "tabs with long names", () =>
            new Tabs("Uncharacteristic abilities", "Work history", "Everybody I know").FixedWidth(620) },
        { "nothing at all", () => new Column
        {
            new Grid(3),
            new Flow(),
            new ScrollList<int>([], _ => new Space()) { EmptyText = Sentence }.FixedHeight(100),
            new Label(""),
        }.FixedWidth(200) },
        { "a grid without a limit", () => new Row { new Grid(2, Gap.Inner) { new Button("One"), new Button("Two") } } },
    };

    [Theory, MemberData(nameof(HardCases))]
    public void Difficult_layouts_pass_the_audit(string hardCase, Func<Element> make)
    {
        stage.Screen.Add(make());
        Assert.True(Faults() == "", $"{hardCase}: {Faults()}");
        // Changing the language changes the size of the text in an open panel.
        stage.Language = Language.Traditional;
        Assert.Equal("", Faults());
    }

    [Theory]
    [InlineData("Coach Ox at Try Again Gym: +4 closeness fills a heart.")]
    [InlineData("Help out (attributes −50 until lunch)")]
    public void A_text_fits_into_the_width_and_the_height_that_it_asks_for(string text)
    {
        var box = new Column { new Label(text).AlignSelf(Alignment.Start) };
        stage.Screen.Add(box);
        var tooNarrow = Enumerable.Range(200, 800).Where(width =>
        {
            box.FixedWidth = width;
            return Faults() != "";
        });
        Assert.Empty(tooNarrow);
    }

    /// <summary>What the audit finds. Missing pictures are recorded for the whole process, so those of other tests are left out.</summary>
    string Faults() => string.Join('\n', StageAudit.FindProblems(stage).Where(fault => !fault.Contains("no-such")));

    [Theory]
    [InlineData(100, 440)]
    [InlineData(300, 440)]
    [InlineData(900, 180)] // no room below
    public void A_panel_that_keeps_its_top_moves_only_if_it_must(float height, float top)
    {
        var panel = new Column { KeepsTop = true, FixedWidth = 300, FixedHeight = 200 };
        stage.Screen.Add(panel);
        stage.Advance(.1);
        panel.FixedHeight = height;
        stage.Advance(.1);
        Assert.Equal(top, panel.Y);
    }

    [Fact]
    public void Each_paragraph_of_a_text_breaks_at_its_punctuation()
    {
        var size = TextStyle.Body.Size;
        var label = new Label("昨天你没去上班，大家问起你了。今天也要上班\n海豚银行，9:00–17:00");
        stage.Screen.Add(new Column { label.AlignSelf(Alignment.Start) }.FixedWidth(20 * size));
        stage.UpdateLayout();
        Assert.Equal(13 * size, label.Width, size / 2);
    }

    [Fact]
    public void Resizing_or_hiding_an_element_moves_its_siblings()
    {
        var title = new Label("One line");
        var below = new Label("Below");
        stage.Screen.Add(new Column(10) { title, below }.FixedWidth(200).Dock(Alignment.Start, Alignment.Start));
        stage.UpdateLayout();
        var before = below.Y;
        title.Text = Sentence;
        stage.UpdateLayout();
        Assert.Equal(title.Height + 10, below.Y);
        Assert.True(below.Y > before);
        title.Visible = false;
        stage.UpdateLayout();
        Assert.Equal(0, below.Y);
    }

    [Fact]
    public void A_flow_wraps_children_that_do_not_fit_and_lets_them_fill_their_line()
    {
        Element[] children = [.. new[] { 100, 80, 150 }.Select(width => new Space { MinWidth = width, Grow = 1 }.FixedHeight(50))];
        stage.Screen.Add(new Flow(10).WithChildren(children).FixedWidth(210).Dock(Alignment.Start, Alignment.Start));
        stage.UpdateLayout();
        Assert.Equal([(0, 0, 110), (120, 0, 90), (0, 60, 210)], children.Select(child => (child.X, child.Y, child.Width)));
    }
}
