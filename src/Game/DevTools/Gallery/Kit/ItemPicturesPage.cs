/*
 * Shows the pictures of the goods and book folders in one scrolling grid, goods first.
 */
using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.DevTools;

/// <summary>Every picture of a good or a book.</summary>
static class ItemPicturesPage
{
    const int Columns = 14;
    const float PictureSize = 116;

    static readonly string[] Folders = ["goods", "book"];

    public static Node Make(GameStage game)
    {
        // The folder is put back in front of each name, because the two lists are merged and
        // ItemPicture gets nothing but the path to tell them apart.
        var paths = Folders.SelectMany(folder => SampleScenes.PicturesIn(folder).Select(name => $"{folder}/{name}"));
        var grid = new Grid(Columns, Gap.Tight).WithChildren(paths.Select(path => new ItemPicture(path, PictureSize)));
        return KitSamples.Board(game.Say("商品和书", "商品和書", "Goods and books"),
            new Column { new ScrollArea(grid).FixedHeight(870) }.WithSurface(Surfaces.Card, Gap.Block));
    }
}
