namespace LanternStreet.Game.DevTools;

/// <summary>Every icon, with the name that code and tables use for it.</summary>
static class IconsPage
{
    const int Columns = 18;
    const float IconSize = 38;

    public static Node Make(GameStage game)
    {
        var names = Art.List("icon/").Select(path => Path.GetFileName(path)).ToList();
        var grid = new Grid(Columns, Gap.Tight).Holding(names.Select(Icon));
        return KitSamples.Board(game.Say($"{names.Count} 个图标", $"{names.Count} 個圖示", $"{names.Count} icons"),
            new Column { new ScrollArea(grid).Tall(870) }.On(Surfaces.CardOf(Role.Paper), 20));
    }

    static Column Icon(string name, int index) => new Column(Gap.Tight)
    {
        new Icon(name, IconSize, KitSamples.Hue(index).Dark(.12f)).At(Place.Middle),
        new Label(name, TextStyle.Tiny, Role.Soft).Centered().Fitted(),
    }.On(Surfaces.Card, (Gap.Hair, Gap.Inner));
}
