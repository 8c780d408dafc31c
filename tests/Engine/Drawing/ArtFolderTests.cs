namespace LanternStreet.Tests.Drawing;

public sealed class ArtFolderTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("art").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData("<rect width='10' height='10' fill='var(--c,#112233)'/>", "", "#112233")]
    [InlineData("<rect width='10' height='10' fill='var(--c,#112233)'/>", "--c:#ff8c69", "#ff8c69")]
    [InlineData("<g style='--c:#445566'><rect width='10' height='10' style='fill:var(--c)'/></g>", "", "#445566")]
    [InlineData("<rect width='10' height='10'/><rect class='winter' width='10' height='10' fill='white'/>", "", "#000000")]
    [InlineData("<rect width='10' height='10'/><rect class='noon dusk' width='10' height='10' fill='white'/>", "", "#ffffff")]
    [InlineData("<use href='pieces/kit.svg#lamp' style='--c:#778899'/>", "", "#778899")]
    [InlineData("<use href='pieces/kit.svg#sign'/>", "", "#99aabb")]
    [InlineData("<g fill='url(#blue)'><use href='pieces/kit.svg#bare'/></g>" + Gradient, "", "#0000ff")]
    [InlineData("<path d='M0 5H10' stroke='white' stroke-width='4' stroke-dasharray='3 9'/>", "", "#00000000")]
    [InlineData(ClockAtEdge, "--hands:180", "#112233")]
    [InlineData(ClockAtEdge, "--hands:540", "#00000000")]
    public void Colours_come_from_variables_references_and_classes(string shapes, string colors, string expected)
    {
        Write("pieces/kit", """
            <g id='lamp'><rect width='10' height='10' fill='var(--c)'/></g>
            <g id='bare'><rect width='10' height='10'/></g>
            <g id='sign'><rect width='10' height='10' fill='#99aabb'/><rect class='slot' id='sign' width='9' height='9'/></g>
            """);
        Write("house", shapes);

        Assert.Equal(SKColor.Parse(expected), CenterPixel(Open(), "house", colors));
    }

    [Theory]
    [InlineData("<rect width='wide'/>", "house.svg, line 2: width should be a number, not \"wide\".")]
    [InlineData("<g>", "house.svg, line 3: invalid XML.")]
    [InlineData("<rect width='9' height='9' fill='#12'/>", "house.svg, line 2: invalid colour \"#12\".")]
    [InlineData("<rect width='9' height='9' clip-path='no'/>", "house.svg, line 2: there is no file no.svg.")]
    [InlineData("<text>hello</text>", "house.svg, line 2: unknown element \"text\".")]
    [InlineData("<use href='parts.svg#roof'/>", "house.svg, line 2: there is no file parts.svg.")]
    [InlineData("<g id='a'><use href='#a'/></g>", "house.svg, line 2: <use> refers to itself.")]
    [InlineData("<defs><mask/></defs>", "house.svg, line 2: unknown element \"mask\".")]
    [InlineData("<circle r='1' x='2'/>", "house.svg, line 2: unknown <circle> attribute \"x\".")]
    [InlineData("<g style='fil:white'/>", "house.svg, line 2: unknown <g> attribute \"fil\".")]
    [InlineData("<g data-on='head'/>", "house.svg, line 2: unknown <g> attribute \"data-on\".")]
    [InlineData("<path class='hour-hand' d='M0 0V-9'/>", "house.svg, line 2: --hands should be the minutes since midnight, not \"\".")]
    [InlineData("<g class='dusk nigth'/>", "house.svg, line 2: unknown class \"nigth\".")]
    [InlineData("<g stroke-linejoin='miter'/>", "house.svg, line 2: unknown stroke-linejoin \"miter\".")]
    [InlineData("<g filter='url(#shadow)'/>", "house.svg, line 2: unknown filter \"url(#shadow)\".")]
    [InlineData("<rect width='9'/>", "house.svg, line 2: missing attribute \"height\" on <rect>.")]
    public void A_faulty_picture_is_reported_with_file_and_line_and_replaced_by_a_placeholder(string shapes, string message)
    {
        Write("house", shapes);
        var art = Open();

        Assert.NotEqual(SKRect.Empty, art.Get("house").ViewBox);
        Assert.StartsWith(message, Assert.Single(art.Errors));
        Assert.Empty(art.Missing);
    }

    [Theory]
    [InlineData(".nite { --tint:#fff }", "line 2: unknown rule \"nite\".")]
    [InlineData(".night { tint:#fff }", "line 2: unknown key \"tint\".")]
    [InlineData(".night { --tint:#fff }", "line 2: missing key \"--haze\".")]
    [InlineData(".winter { --leaf1:green }", "line 2: invalid colour \"green\"")]
    [InlineData(".winter { --leaf1:#fff", "line 2: expected")]
    [InlineData(".winter { --leaf1:#fff }", "line 1: missing rule \"morning\".")]
    public void A_faulty_lighting_file_throws_with_its_line(string rule, string message)
    {
        File.WriteAllText(Path.Combine(folder, "look.css"), $"/* A comment. */\n{rule}");

        Assert.StartsWith($"look.css, {message}", Assert.Throws<ArtException>(Open).Message);
    }

    [Fact]
    public void A_picture_without_a_version_for_the_language_falls_back_to_the_general_one()
    {
        Write("book", "<rect width='10' height='10' fill='#112233'/>");
        Write("cup", "<rect width='10' height='10' fill='#112233'/>");
        Write("cup_3", "<rect width='10' height='10' fill='#445566'/>");
        var art = Open();

        Assert.Equal(SKColor.Parse("#112233"), CenterPixel(art, "book_3"));
        Assert.Equal(SKColor.Parse("#445566"), CenterPixel(art, "cup_3"));
        Assert.Empty(art.Missing);
    }

    [Fact]
    public void Paths_ignore_case_and_may_be_Chinese_and_missing_ones_are_reported()
    {
        Write("City/灯笼", "<rect class='slot' id='牌' x='1' y='2' width='3' height='4'/>");
        var art = Open();

        Assert.Equal(SKRect.Create(1, 2, 3, 4), art.Get("city/灯笼").Slot("牌"));
        Assert.Equal(["City/灯笼"], art.List("CITY/"));
        art.Get("city/灯");
        Assert.Equal(["city/灯"], art.Missing);
    }

    /// <summary>An hour hand that covers the middle only at three o'clock.</summary>
    const string ClockAtEdge =
        "<g transform='translate(0 5)'><path class='hour-hand' d='M0 0V-10' stroke='#112233' stroke-width='4'/></g>";

    const string Gradient =
        "<linearGradient id='blue'><stop stop-color='#0000ff'/><stop stop-color='#0000ff' offset='100%'/></linearGradient>";

    ArtFolder Open() => new(folder);

    void Write(string path, string shapes)
    {
        var file = Path.Combine(folder, path + ".svg");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, $"<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 10 10'>\n{shapes}\n</svg>");
    }

    static SKColor CenterPixel(ArtFolder art, string path, string colors = "")
    {
        var picture = art.Get(path, colors: colors).Picture;
        using var image = ParallelRenderer.Paint(picture, SKMatrix.Identity, new SKSizeI(10, 10));
        using var pixels = SKBitmap.FromImage(image);
        return pixels.GetPixel(5, 5);
    }
}
