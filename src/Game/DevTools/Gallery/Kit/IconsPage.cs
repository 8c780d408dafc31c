/*
 * Finds the art under icon/ and shows it as a scrolling grid of tinted tiles, each captioned with
 * its file name.
 */
namespace LanternStreet.Game.DevTools;

/// <summary>Every icon, with the name that code and tables use for it.</summary>
static class IconsPage
{
    const int Columns = 13;
    const float IconSize = 38;

    public static Node Make(GameStage game)
    {
        // The folder is cut off because Icon builds each tile from the bare name. ToList runs the
        // listing once, for both the count in the title and the tiles.
        var names = Art.List("icon/").Select(path => Path.GetFileName(path)).ToList();
        var grid = new Grid(Columns, Gap.Tight).WithChildren(names.Select(Icon));
        return KitSamples.Board(game.Say($"{names.Count} 个图标", $"{names.Count} 個圖示", $"{names.Count} icons"),
            new Column { new ScrollArea(grid).FixedHeight(870) }.WithSurface(Surfaces.CardOf(Theme.Paper), 20));
    }

    /// <summary>
    /// Select passes the position as index, so tile 8 gets the same hue as tile 0.
    /// </summary>
    static Column Icon(string name, int index) => new Column(Gap.Tight)
    {
        new Icon(name, IconSize, KitSamples.Hue(index).Darken(.12f)).AlignSelf(Alignment.Center),
        new Label(name, TextStyle.Tiny, Theme.Soft).Centered().ShrinkToFit(),
    }.WithSurface(Surfaces.Card, (Gap.Tiny, Gap.Inner));
}
