using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Ecommerce;

/// <summary>A station on the way from a visitor to a parcel.</summary>
/// <param name="Icon">Its icon.</param>
/// <param name="Name">What passes through it.</param>
/// <param name="Expected">How much of that is expected on the next day.</param>
/// <param name="LimitName">What limits it.</param>
/// <param name="Limit">The limit.</param>
/// <param name="IsStuck">Whether this station holds up the others.</param>
readonly record struct OrderStation(string Icon, string Name, long Expected, string LimitName, long Limit, bool IsStuck)
{
    public static OrderStation[] Of(GameStage game)
    {
        var outlook = game.DataManager.ShopDays.Outlook;
        var stuck = outlook.Bottleneck;

        // The player sees the goods that could be on sale.
        var isOffSale = stuck == ShopBottleneck.OffSale || (stuck == ShopBottleneck.NothingOnSale && outlook.StockOffSale > 0);
        return
        [
            new("people", game.Text(outlook.IsToday ? Txt.VisitorsToday : Txt.VisitorsNextDay), outlook.Visitors,
                game.Text(Txt.ServersTake), outlook.MaxVisitors,
                stuck == ShopBottleneck.Servers),
            new("list", game.Text(Txt.Orders), outlook.Demand, game.Text(isOffSale ? Txt.OffSale : Txt.InStock),
                isOffSale ? outlook.StockOffSale : outlook.OrdersInStock,
                stuck is > ShopBottleneck.None and < ShopBottleneck.Servers),
            new("truck", game.Text(Txt.Parcels), outlook.Parcels, game.Text(Txt.PackersSend), outlook.MaxParcels,
                stuck >= ShopBottleneck.Packers),
        ];
    }

    /// <summary>Says where the way is stuck and what helps.</summary>
    public static Label CreateAdvice(GameStage game, TextStyle style)
    {
        var outlook = game.DataManager.ShopDays.Outlook;
        var stuck = outlook.Bottleneck;
        var advice = stuck switch
        {
            ShopBottleneck.Complaints => string.Format(game.Text(Txt.ComplaintsCostOrders), outlook.LostOrdersPercent),
            ShopBottleneck.Servers => string.Format(game.Text(Txt.TooFewServers), WalletView.FormatMoney(game, outlook.MostVisitors)),
            _ => game.Text(Txt.Advice[(int)stuck]),
        };
        var color = stuck switch
        {
            ShopBottleneck.None => Theme.Good,
            // Nothing is wrong then.
            ShopBottleneck.PackersAtLimit => Theme.Info,
            _ => Theme.Bad,
        };
        return new Label(advice, style, color);
    }

    static class Txt
    {
        public const int VisitorsNextDay = 770008;
        public const int VisitorsToday = 770050;
        public const int ServersTake = 770051;
        public const int OffSale = 770016;
        public const int Orders = 770052;
        public const int InStock = 770053;
        public const int Parcels = 770054;
        public const int PackersSend = 770055;

        public const int ComplaintsCostOrders = 774208;
        public const int TooFewServers = 770058;

        /// <summary>In the order of <see cref="ShopBottleneck"/>.</summary>
        public static readonly int[] Advice = [770056, 770057, 770059, 774203, 774827, 774208, 770058, 770060, 770065, 770066];
    }
}
