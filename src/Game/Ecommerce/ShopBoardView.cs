using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Ecommerce;

/// <summary>The whiteboard: what the next day brings, from visitors to parcels, and where it is stuck.</summary>
sealed class ShopBoardView : Node
{
    const float Margin = 12;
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
        var column = new Column(Gap.Tiny) { Padding = Margin };
        foreach (var station in OrderStation.Of(game))
        {
            var color = station.IsStuck ? Theme.Bad : Theme.Text;
            column.Add(new Row(Gap.Tight)
            {
                new Icon(station.Icon, 30, station.IsStuck ? Theme.Bad : Theme.Info),
                new Label(station.Name, TextStyle.Note, color).ShrinkToFit().Grow(),
                new Label(WalletView.FormatMoney(game, station.Expected), TextStyle.Lead, color) { TextAlign = Align.Right }.FixedWidth(NumberWidth),
            });
        }
        column.Add(OrderStation.CreateAdvice(game, TextStyle.Tiny.Strong));
        Add(column.Dock(Alignment.Stretch, Alignment.Center));
    }
}
