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
            ShopBottleneck.PackersAtLimit when game.DataManager.CompanyTasks.Nearest is { } task => DescribeGoal(game, task),
            _ => game.Text(Txt.Advice[(int)stuck]),
        };
        var color = stuck switch
        {
            ShopBottleneck.None => Theme.Good,
            // Nothing is wrong then, and the advice names a goal.
            ShopBottleneck.PackersAtLimit => Theme.Info,
            _ => Theme.Bad,
        };
        return new Label(advice, style, color);
    }

    /// <summary>Says that the packers are at their limit, and what the shop can aim at instead.</summary>
    static string DescribeGoal(GameStage game, MyCompanyTask task)
    {
        var tasks = game.DataManager.CompanyTasks;
        var counted = tasks.RowOf(task).Goal switch
        {
            CompanyGoal.Fans => game.ShopText(BusinessCommonTxt.Fans),
            CompanyGoal.KindsOfGoods => game.Text(Txt.KindsOfGoods),
            CompanyGoal.Wishes => game.Text(Txt.Wishes),
            CompanyGoal.ShopFunds or CompanyGoal.ShopOffice => game.Text(SharedTxt.Funds),
            CompanyGoal.Investors when game.DataManager.ShopFinancing.CanMeetInvestor => game.ShopText(BusinessCommonTxt.Investors),
            _ => game.ShopText(BusinessCommonTxt.Orders),
        };
        var (current, goal) = tasks.ProgressOf(task) ?? default;
        return string.Format(
            game.Text(Txt.NextGoal), counted, WalletView.FormatMoney(game, current), WalletView.FormatMoney(game, goal));
    }

    static class BusinessCommonTxt
    {
        public const int Orders = 10027;
        public const int Investors = 10043;
        public const int Fans = 10089;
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

        public const int NextGoal = 774207;
        public const int KindsOfGoods = 774219;
        public const int Wishes = 774848;
        public const int ComplaintsCostOrders = 774208;
        public const int TooFewServers = 770058;

        /// <summary>In the order of <see cref="ShopBottleneck"/>.</summary>
        public static readonly int[] Advice = [770056, 770057, 770059, 774203, 774827, 774208, 770058, 770060, 770065, 770066];
    }
}
