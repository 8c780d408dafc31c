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
                stuck is >= ShopBottleneck.InTheWay and <= ShopBottleneck.PackersFull),
        ];
    }

    /// <summary>Says where the way is stuck and what helps.</summary>
    public static Label CreateAdvice(GameStage game, TextStyle style)
    {
        var outlook = game.DataManager.ShopDays.Outlook;
        var stuck = outlook.Bottleneck;
        long[] figures = stuck switch
        {
            ShopBottleneck.Stock => [outlook.Demand, outlook.Parcels],
            ShopBottleneck.Complaints => [outlook.LostOrdersPercent],
            >= ShopBottleneck.Packers => [outlook.MaxParcels],
            _ => [],
        };
        var advice = stuck == ShopBottleneck.InTheWay
            ? DescribeGoodsInTheWay(game)
            : string.Format(game.Text(Txt.Advice[(int)stuck]), [.. figures.Select(figure => WalletView.FormatMoney(game, figure))]);
        var color = stuck switch
        {
            ShopBottleneck.None or ShopBottleneck.Complete => Theme.Good,
            // Nothing is wrong then.
            > ShopBottleneck.PackersFull => Theme.Info,
            _ => Theme.Bad,
        };
        return new Label(advice, style, color);
    }

    /// <summary>Names the good on sale that holds up the packers, or counts them if there are several.</summary>
    public static string DescribeGoodsInTheWay(GameStage game)
    {
        var lines = game.DataManager.ShopShelves.LinesInTheWay;
        return lines.Count == 1
            ? string.Format(game.Text(Txt.OneInTheWay), game.DataManager.ShopStock.NameOf(lines[0].Id), WalletView.FormatMoney(game, lines[0].amount))
            : string.Format(game.Text(Txt.ManyInTheWay), lines.Count);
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

        /// <summary>In the order of <see cref="ShopBottleneck"/>.</summary>
        public static readonly int[] Advice =
            [770056, 770057, 770059, 774203, 774827, 774208, 770058, ManyInTheWay, 770060, 770065, 770222, 770223, 770066, 770224];

        public const int OneInTheWay = 770220;
        public const int ManyInTheWay = 770221;
    }
}
