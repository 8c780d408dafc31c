namespace LanternStreet.Tests.Text;

public class ParagraphTests
{
    const float Size = 20;
    static readonly TextStyle style = new(Size);

    /// <summary>Each text is set so narrow that it has to break; a | stands where the lines end.</summary>
    [Theory]
    [InlineData("他说：“好。”走了", 5, "他说：|“好。”走|了")]                   // an opening quote stays with its word
    [InlineData("今天的面，真好吃", 4, "今天的|面，真好|吃")]                  // no comma at the start of a line
    [InlineData("我等了……半天", 4, "我等|了……半|天")]                        // nor half an ellipsis
    [InlineData("钱包里有1,280元", 6, "钱包里有|1,280元")]                    // numbers stay whole
    [InlineData("Well-known for -20 health", 4.9f, "Well-|known for |-20 health")] // a hyphen ends a line, a minus does not
    [InlineData("买 Lantern 灯", 4.5f, "买 |Lantern |灯")]
    [InlineData("one\ntwo\n", 20, "one|two|")]
    public void Lines_end_where_readers_expect_it(string text, float characters, string lines)
    {
        var paragraph = Paragraph.Lay(text, style, Language.Simplified, characters * Size);
        Assert.Equal(lines, string.Join('|', paragraph.Lines));
        Assert.All(paragraph.Lines, line => Assert.True(Paragraph.Lay(line.TrimEnd(), style,
            Language.Simplified).Width <= characters * Size + 1));
    }

    /// <summary>How a label would like its lines to end. What can't be set so is left to it.</summary>
    [Theory]
    [InlineData("我是姓牛的！两个都是真的！", 8, 2, "我是姓牛的！|两个都是真的！")]
    [InlineData("好的，我马上就到，你先吃。", 9, 2, "好的，我马上就到，|你先吃。")]
    [InlineData("他说：“好。”然后他走了", 8, 2, "他说：“好。”|然后他走了")]        // the quote ends with the first line
    [InlineData("So this is my room. The window is next door.", 14, 2, "So this is my room. |The window is next door.")]
    [InlineData("来份《日报》吧，只要两元", 8, 2, "来份《日报》吧，|只要两元")]          // a title is no end
    [InlineData("一。两个人一起吃了一碗面", 11, 2, null)]                             // nothing so short stands alone
    [InlineData("存款1,280元整", 5, 2, null)]                                         // a number is no clause
    [InlineData("你好，<color=#d6405c>灯</color>亮了", 4, 2, null)]
    public void Lines_would_rather_end_between_clauses(string text, float characters, int lines, string? set) =>
        Assert.Equal(set?.Replace('|', '\n'), Clauses.Break(text, style, Language.Simplified, characters * Size + 1, lines));

    [Fact]
    public void The_caret_moves_on_with_each_character()
    {
        var line = Paragraph.Lay("fi灯é🦆!", style with { Plain = true }, Language.English);
        var places = new[] { 0, 1, 2, 3, 4, 6, 7 }.Select(line.CaretAt).ToArray();
        Assert.Equal(places.Distinct().Order(), places);
        Assert.Equal(line.Width, places[^1], 1);
    }

    [Fact]
    public void Coloured_words_take_no_more_room_than_plain_ones()
    {
        var plain = Paragraph.Lay("three evenings long", style, Language.English);
        var coloured = Paragraph.Lay("three <color=#d6405c>evenings</color> long", style, Language.English);
        Assert.Equal((plain.Width, plain.Length), (coloured.Width, coloured.Length));
    }
}
