namespace LanternStreet.Tests.Text;

public class ParagraphTests
{
    const float Size = 20;
    static readonly TextStyle Style = new(Size);

    /// <summary>The width, given in characters, forces each text to wrap. A bar marks an expected line break.</summary>
    [Theory]
    [InlineData("他说：“好。”走了", 5, "他说：|“好。”|走了")]                   // an opening quote stays with its word
    [InlineData("今天的面，真好吃", 4, "今天的|面，|真好吃")]                  // no comma at the start of a line
    [InlineData("我等了……半天", 4, "我等|了……|半天")]                        // nor half an ellipsis
    [InlineData("钱包里有1,280元", 6, "钱包里有|1,280元")]                    // numbers stay whole
    [InlineData("Well-known for -20 health", 4.9f, "Well-|known for |-20 health")] // a hyphen ends a line, a minus does not
    [InlineData("买 Lantern 灯", 4.5f, "买 |Lantern |灯")]
    [InlineData("one\ntwo\n", 20, "one|two|")]
    public void Lines_break_only_where_the_typographic_rules_allow(string text, float characters, string lines)
    {
        var paragraph = Paragraph.Layout(text, Style, Language.Simplified, characters * Size);
        Assert.Equal(lines, string.Join('|', paragraph.Lines));
        var widths = paragraph.Lines.Select(line => Paragraph.Layout(line.TrimEnd(), Style, Language.Simplified).Width);
        Assert.All(widths, width => Assert.True(width <= characters * Size + 1));
    }

    [Theory]
    [InlineData("他说：“好。”", Language.Simplified, 6)]
    [InlineData("他說：「好。」", Language.Traditional, 6.5f)] // the full stop stands in the middle of its square
    public void Two_punctuation_marks_leave_no_hole_in_the_line(string text, Language language, float characters) =>
        Assert.Equal(characters * Size, Paragraph.Layout(text, Style, language).Width, tolerance: .1f);

    /// <summary>Lines that players saw break in the wrong place.</summary>
    [Theory]
    [InlineData("在家里看新闻", 5, "在家里看|新闻")]
    [InlineData("今晚放映《迟到的伞》", 8, "今晚放映|《迟到的伞》")]
    [InlineData("想升职还要证书", 6, "想升职还要|证书")]
    [InlineData("其實他們已經到了", 5, "其實他們|已經到了")]
    [InlineData("最多可以借1,000,000元", 9, "最多可以借|1,000,000元")]
    [InlineData("工期從22天變成11天", 8, "工期從22天變成|11天")]
    [InlineData("夜里三点钟声又响起来", 9, "夜里三点钟声又|响起来")]
    [InlineData("It takes 22 days", 6, "It takes |22 days")]
    [InlineData("Each hour: Stress −1 now", 11, "Each hour: |Stress −1 now")]
    public void Words_and_numbers_with_their_units_stay_whole(string text, float characters, string lines) =>
        Assert.Equal(lines, string.Join('|', Paragraph.Layout(text, Style, Language.Simplified, characters * Size).Lines));

    /// <summary>A | marks an expected line break. Null means that ordinary wrapping is used instead.</summary>
    [Theory]
    [InlineData("我是姓牛的！两个都是真的！", 8, 2, "我是姓牛的！|两个都是真的！")]
    [InlineData("好的，我马上就到，你先吃。", 9, 2, "好的，我马上就到，|你先吃。")]
    [InlineData("他说：“好。”然后他走了", 8, 2, "他说：“好。”|然后他走了")]        // the quote ends with the first line
    [InlineData("So this is my room. The window is next door.", 14, 2, "So this is my room. |The window is next door.")]
    [InlineData("来份《日报》吧，只要两元", 8, 2, "来份《日报》吧，|只要两元")]          // a title bracket ends no clause
    [InlineData("一。两个人一起吃了一碗面", 11, 2, null)]                             // the first line would be too short
    [InlineData("存款1,280元整", 5, 2, null)]                                         // a comma in a number ends no clause
    [InlineData("你好，<color=#d6405c>灯</color>亮了", 4, 2, null)]
    public void Clause_breaking_splits_at_punctuation_or_returns_null(
        string text, float characters, int lines, string? expected) =>
        Assert.Equal(expected?.Replace('|', '\n'),
            ClauseBreaker.Break(text, Style, Language.Simplified, characters * Size + 1, lines));

    [Fact]
    public void The_caret_advances_with_each_character()
    {
        var line = Paragraph.Layout("fi灯é🦆!", Style with { Plain = true }, Language.English);
        var positions = new[] { 0, 1, 2, 3, 4, 6, 7 }.Select(line.CaretAt).ToArray();
        Assert.Equal(positions.Distinct().Order(), positions);
        Assert.Equal(line.Width, positions[^1], 1);
    }

    [Fact]
    public void Color_tags_take_no_space()
    {
        var plain = Paragraph.Layout("three evenings long", Style, Language.English);
        var colored = Paragraph.Layout("three <color=#d6405c>evenings</color> long", Style, Language.English);
        Assert.Equal((plain.Width, plain.Length), (colored.Width, colored.Length));
    }
}
