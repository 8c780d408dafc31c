/*
 * Holds what the gallery's sample pages share: colours by index, the choice of language, product
 * cards and titled frames. Say and Goods extend GameStage and read its GameData. Board makes the
 * whole page, and Card makes a titled block that a page can pass to Board as a column.
 */
using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.DevTools;

/// <summary>Texts and containers that the pages of the kit share.</summary>
static class KitSamples
{
    static readonly SKColor[] Hues =
    [
        Colors.Rgb(0xc98a5e), Colors.Rgb(0xf08a4b), Colors.Rgb(0x5aa9e6), Colors.Rgb(0x8b7cf6),
        Colors.Rgb(0xff8fb0), Colors.Rgb(0x43b89a), Colors.Rgb(0xe4586a), Colors.Rgb(0xa78bda),
    ];

    /// <summary>
    /// Wraps round the eight colours, so index 10 gives Hues[2]. The index must not be negative,
    /// since the remainder would be negative too and the lookup would throw.
    /// </summary>
    public static SKColor Hue(int index) => Hues[index % Hues.Length];

    /// <summary>Picks the current language. The gallery's own texts are in no table, since no player sees them.</summary>
    public static string Say(this GameStage game, string simplified, string traditional, string english) =>
        game.GameData.Pick(simplified, traditional, english);

    /// <summary>
    /// Builds a card from a row of the shop table, with texts in the current language. The index
    /// sets only the colour, and mark is an optional extra such as a badge. The price format groups
    /// thousands and still prints a zero.
    /// </summary>
    public static ProductCard Goods(this GameStage game, Shop good, int index, Element? mark = null)
    {
        var data = game.GameData;
        // A diamond cost wins over the ordinary price: with costDiamonds 5 and shopPrice 200, the
        // button is of the Gem kind and reads 5.
        var gems = good.costDiamonds > 0;
        var buy = new Button(game.Say("买", "買", "Buy"), small: true)
        {
            Kind = gems ? ButtonKind.Gem : ButtonKind.Main,
            Price = (gems ? good.costDiamonds : good.shopPrice).ToString("#,0"),
        };
        var name = data.Pick(good.shopName, good.shopName_cht, good.shopName_eng);
        var description = data.Pick(good.Des, good.Des_cht, good.Des_eng);
        return new ProductCard(ItemPicture.PathOf(good), Hue(index), name, description, buy, mark);
    }

    /// <summary>
    /// The title is added before the parts, so it stays the first child of the column.
    /// </summary>
    public static Element Card(string title, params IEnumerable<Element?> parts) =>
        new Column(Gap.Inner) { new Label(title, TextStyle.Note.Strong, Theme.Soft) }
            .WithChildren(parts).WithSurface(Surfaces.CardOf(Theme.Paper), Gap.Block);

    /// <summary>A full-screen page with a title and columns of equal width.</summary>
    public static Element Board(string title, params IEnumerable<Element> columns) =>
        new Column(Gap.Edge)
        {
            new Row(Gap.Block) { new IconTile("star", 56, Theme.Main), new Label(title, TextStyle.Title, SKColors.White).Grow() },
            new Row(Gap.Edge) { AlignChildren = Alignment.Start }.WithChildren(columns.Select(column => column.Grow())),
        }.WithSurface(DrawBackground, Gap.Edge).Dock(Alignment.Stretch, Alignment.Stretch);

    /// <summary>
    /// Passed to WithSurface as a painter. It reads the page's size while drawing, so the gradient
    /// follows the page.
    /// </summary>
    static void DrawBackground(SKCanvas canvas, Element page) =>
        canvas.GradientBox(0, 0, page.Width, page.Height, Colors.Rgb(0x4a4488), Colors.Rgb(0x8a669f));
}
