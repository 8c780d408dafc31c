using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.DevTools;

/// <summary>Words and things for the gallery's pages, from the game's own tables where they have them.</summary>
static class Samples
{
    public static SKColor Hue(int index) => Labels.Hue(index);

    /// <summary>A word of the gallery itself, in the player's language.</summary>
    public static string Say(this GameStage stage, string simplified, string traditional, string english) =>
        stage.GameData.Pick(simplified, traditional, english);

    public static Goods Goods(this GameStage stage, Shop good, int index, Element? mark = null)
    {
        var data = stage.GameData;
        var gems = good.costDiamonds > 0;
        var buy = new Button(stage.Say("买", "買", "Buy"), small: true)
        {
            Kind = gems ? ButtonKind.Gem : ButtonKind.Main,
            Price = (gems ? good.costDiamonds : good.shopPrice).ToString("#,0"),
        };
        var name = data.Pick(good.shopName, good.shopName_cht, good.shopName_eng);
        return new Goods(IconOf(good.sprite), Hue(index), name, data.Pick(good.Des, good.Des_cht, good.Des_eng), buy, mark);
    }

    public static string IconOf(string sprite) => Art.Has($"icon/{sprite}") ? sprite : "gift";

    public static Element Card(string title, params IEnumerable<Element?> parts) =>
        new Column(Gap.Block) { new Label(title, TextStyle.Note.Strong, Colors.Rgb(0x9a7bd6)) }
            .Holding(parts).On(Surfaces.CardOf(Role.Paper), 20);

    /// <summary>A page of three columns on an evening sky.</summary>
    public static Element Board(string title, params IEnumerable<Element> columns) =>
        new Column(Gap.Edge)
        {
            new Row(Gap.Block) { new Tile("star", 56, Role.Main), new Label(title, TextStyle.Title, SKColors.White).Wide() },
            new Row(Gap.Edge) { Align = Place.Start }.Holding(columns.Select(column => column.Wide())),
        }.On((canvas, on) => canvas.Grad(0, 0, on.Width, on.Height, Colors.Rgb(0x4a4488), Colors.Rgb(0x8a669f)), 36)
         .Docked(Place.Fill, Place.Fill);
}
