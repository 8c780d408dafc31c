using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Ecommerce;

/// <summary>The whiteboard: what the next day brings, from visitors to parcels, and where it is stuck.</summary>
sealed class ShopBoardView : Node
{
    const float Margin = 8;
    const float NumberWidth = 140;

    readonly GameStage game;
    ShopOutlook? shownOutlook;

    public ShopBoardView(GameStage game, SKRect board)
    {
        this.game = game;
        Width = board.Width;
        Height = board.Height;
        BitmapCacheMargin = 0;
    }

    protected override void Update(float seconds)
    {
        var outlook = game.DataManager.ShopDays.Outlook;
        if (outlook == shownOutlook) return;
        shownOutlook = outlook;
        Clear();
        var column = new Column(Gap.Tiny) { Padding = Margin }
            .WithChildren(OrderStation.Of(game).Select(station => NumberRow(station.Icon, station.Name, station.Expected, station.IsStuck)));
        column.Add(NumberRow("box", game.Text(Txt.StockOnSale), outlook.StockOnSale, isStuck: false));
        // People stand in front of the board's lower right corner.
        column.Add(OrderStation.CreateAdvice(game, TextStyle.Tiny.Strong).FixedWidth(Width - NumberWidth).AlignSelf(Alignment.Start));
        Add(column.Dock(Alignment.Stretch, Alignment.Start));
    }

    Row NumberRow(string icon, string name, long number, bool isStuck)
    {
        var color = isStuck ? Theme.Bad : Theme.Text;
        return new Row(Gap.Tight)
        {
            new Icon(icon, 30, isStuck ? Theme.Bad : Theme.Info),
            new Label(name, TextStyle.Note, color).ShrinkToFit().Grow(),
            new Label(WalletView.FormatMoney(game, number), TextStyle.Body.Strong, color) { TextAlign = Align.Right }.FixedWidth(NumberWidth),
        };
    }

    static class Txt
    {
        public const int StockOnSale = 770015;
    }
}
