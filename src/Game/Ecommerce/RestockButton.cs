using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Ecommerce;

/// <summary>The button that buys, with one press, what the goods on sale will need this week.</summary>
static class RestockButton
{
    /// <summary>How many goods fit in the line that names what is bought.</summary>
    const int NamedGoods = 2;

    const double NoticeSeconds = 4;

    /// <param name="game">The stage.</param>
    /// <param name="done">Called when the goods have been bought.</param>
    public static Button Create(GameStage game, Action done)
    {
        var life = game.DataManager;
        var order = life.ShopRestock.CreateOrder();
        var refusal = life.ShopRestock.RefusalOf(order);
        return new Button(game.Text(Txt.Restock))
        {
            Name = "goods.restock",
            Price = refusal == null ? WalletView.FormatMoney(game, order.Cost) : null,
            RefusalText = game.Text(refusal),
            Pressed = () => SalaryCheck.Buy(game, order, Buy),
        };

        void Buy()
        {
            var goodsOnSale = life.ShopStock.LinesOnSale.Count();
            life.ShopRestock.Buy(order);
            game.Sound.Play(Sfx.Cash);
            var takenOff = goodsOnSale - life.ShopStock.LinesOnSale.Count();
            if (takenOff > 0) game.GlobalTip.showTips(string.Format(game.Text(Txt.TakenOff), takenOff), NoticeSeconds);
            done();
        }
    }

    /// <summary>Says how many units are missing and, if the button buys less, why.</summary>
    public static string DescribeNeed(GameStage game)
    {
        return string.Join('\n', new[] { DescribeLimit(game) ?? DescribeOrder(game), DescribeContents(game), DescribeLeftOut(game) }.OfType<string>());
    }

    /// <summary>Names the goods of which the button buys most. Returns null if there are none.</summary>
    public static string? DescribeContents(GameStage game)
    {
        var goods = game.DataManager.ShopRestock.CreateOrder().Lines
            .Where(line => line.Units > 0)
            .OrderByDescending(line => line.Units)
            .Select(line => $"{game.DataManager.ShopStock.NameOf(line.Supply.id)} ×{Number(game, line.Units)}")
            .ToList();
        if (goods.Count == 0) return null;
        var named = string.Join(game.Text(SharedTxt.ListSeparator), goods.Take(NamedGoods));
        return string.Format(game.Text(goods.Count > NamedGoods ? Txt.BuysMore : Txt.Buys), named, goods.Count - NamedGoods);
    }

    static string DescribeOrder(GameStage game)
    {
        var restock = game.DataManager.ShopRestock;
        if (restock.LeavesCheapGoods) return string.Format(game.Text(Txt.BuysBest), Number(game, game.DataManager.ShopStaff.GetDailyCostOrders()));
        var need = string.Format(game.Text(Txt.Need), game.DataManager.OnlineShop.DaysToWork, Number(game, restock.MissingUnits));
        return restock.CreateOrder().Units > restock.MissingUnits
            ? $"{need}\n{string.Format(game.Text(Txt.BuysForLater), ShopStockRules.UnitsForLowestPrice)}"
            : need;
    }

    /// <summary>Says of which goods on sale the button buys no more, and why. Returns null if there are none.</summary>
    public static string? DescribeLeftOut(GameStage game)
    {
        var lines = game.DataManager.ShopRestock.LinesLeftOut.ToList();
        if (lines.Count == 0) return null;
        return string.Format(game.Text(lines.Count > 1 ? Txt.LeavesManyOut : Txt.LeavesOneOut), game.DataManager.ShopStock.NameOf(lines[0].Id), lines.Count - 1);
    }

    /// <summary>Says if the money does not suffice for all that the week needs. Returns null if it does, or if nothing is bought.</summary>
    public static string? DescribeLimit(GameStage game)
    {
        var units = game.DataManager.ShopRestock.CreateOrder().Units;
        var missing = game.DataManager.ShopRestock.MissingUnits;
        return units > 0 && units < missing ? string.Format(game.Text(Txt.NoMoneyForAll), Number(game, units), Number(game, missing)) : null;
    }

    static string Number(GameStage game, long value) => WalletView.FormatMoney(game, value);

    static class Txt
    {
        public const int BuysForLater = 770037;
        public const int BuysBest = 770138;
        public const int Buys = 774844;

        /// <summary>{0} are the goods that are named, and {1} the number of others.</summary>
        public const int BuysMore = 774885;
        public const int Need = 774300;
        public const int NoMoneyForAll = 774302;
        public const int Restock = 774805;
        public const int TakenOff = 774872;
        public const int LeavesOneOut = 774831;
        public const int LeavesManyOut = 774832;
    }
}
