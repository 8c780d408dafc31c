using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.DevTools;

/// <summary>Every picture of a good or a book.</summary>
static class ItemPicturesPage
{
    const int Columns = 14;
    const float PictureSize = 116;

    public static Node Make(GameStage game)
    {
        var paths = Art.List("goods/").Concat(Art.List("book/")).Where(path => Path.GetFileName(path) != "parts");
        var grid = new Grid(Columns, Gap.Tight).WithChildren(paths.Select(path => new ItemPicture(path, PictureSize)));
        return KitSamples.Board(game.Say("商品和书", "商品和書", "Goods and books"),
            new Column { new ScrollArea(grid).FixedHeight(870) }.WithSurface(Surfaces.Card, Gap.Block));
    }
}
