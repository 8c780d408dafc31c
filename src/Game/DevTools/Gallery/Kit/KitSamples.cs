using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.DevTools;

/// <summary>Texts and containers that the pages of the kit share.</summary>
static class KitSamples
{
    public static SKColor Hue(int index) => ShelfItemFactory.ColorOf(index);

    /// <summary>Picks the current language. The gallery's own texts are in no table, since no player sees them.</summary>
    public static string Say(this GameStage game, string simplified, string traditional, string english) =>
        game.GameData.Pick(simplified, traditional, english);

    public static ProductCard Goods(this GameStage game, Shop good, int index, Element? mark = null)
    {
        var data = game.GameData;
        var gems = good.costDiamonds > 0;
        var buy = new Button(game.Say("买", "買", "Buy"), small: true)
        {
            Kind = gems ? ButtonKind.Gem : ButtonKind.Main,
            Price = (gems ? good.costDiamonds : good.shopPrice).ToString("#,0"),
        };
        var name = data.Pick(good.shopName, good.shopName_cht, good.shopName_eng);
        return new ProductCard(IconOf(good.sprite), Hue(index), name, data.Pick(good.Des, good.Des_cht, good.Des_eng), buy, mark);
    }

    public static string IconOf(string sprite) => Art.Has($"icon/{sprite}") ? sprite : "gift";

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

    static void DrawBackground(SKCanvas canvas, Element page) =>
        canvas.GradientBox(0, 0, page.Width, page.Height, Colors.Rgb(0x4a4488), Colors.Rgb(0x8a669f));
}
