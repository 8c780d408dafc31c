using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Ecommerce;

/// <summary>Presents the goods that the shop's orders have opened: what they earn in a week, and a button that buys and sells them.</summary>
static class NewGoodsOffer
{
    const float MeterWidth = 170;
    const float AmountWidth = 120;
    const float ComparisonWidth = 660;
    const float RingWidth = 6;

    /// <summary>Readable on a warm surface.</summary>
    internal static readonly SKColor ProfitColor = Theme.Good.Darken(.1f);

    /// <summary>The size of the pictures, by their number.</summary>
    static readonly float[] PictureSizes = [150, 120, 100];

    /// <summary>Tells the player about goods that have just opened. If there are many, it offers the last ones, which earn most.</summary>
    /// <param name="game">The stage.</param>
    /// <param name="goods">The goods. The last one that has opened comes first.</param>
    /// <param name="done">Called after the answer.</param>
    public static void Announce(GameStage game, IReadOnlyList<BusinessSupply> goods, Action done)
    {
        var shown = goods.Take(PictureSizes.Length).ToList();
        var names = string.Join(game.Text(SharedTxt.ListSeparator), shown.Select(supply => game.DataManager.ShopStock.NameOf(supply.id)));
        var title = string.Format(game.Text(goods.Count > shown.Count ? Txt.ManyNewGoods : Txt.NewGoods), names, goods.Count - shown.Count);
        var pictures = new Row(Gap.Block).WithChildren(shown.Select(supply => PictureOf(supply, PictureSizes[shown.Count - 1])));
        var later = new Button(game.Text(SharedTxt.NotNow)) { Name = "new.later", Kind = ButtonKind.Secondary, Pressed = done };
        var reason = string.Format(game.Text(Txt.OpenedByOrders), WalletView.FormatMoney(game, game.DataManager.ShopStock.BestDay));
        new ConfirmDialog(pictures, title, reason, Comparison(game, shown), later, BuyButton(game, shown, done)).Open(game);
        game.Sound.Play(Sfx.TaskDone);
        game.UpdateLayout();
        pictures.Burst(ParticleStyle.Confetti);
    }

    /// <summary>Offers the best new good wherever the player buys more of the old ones. Returns null if there is none.</summary>
    /// <param name="game">The stage.</param>
    /// <param name="done">Called when the good is on sale.</param>
    public static Row? CreateRow(GameStage game, Action done)
    {
        if (game.DataManager.ShopNewGoods.Best is not { } supply) return null;
        var title = game.DataManager.ShopStock.Lines.Count > 0 ? Txt.NewGoods : Txt.FirstGoods;
        var units = game.DataManager.ShopNewGoods.CreateOrder([supply]).Units;
        var profit = (long)units * game.DataManager.ShopStock.MarginOf(supply, units);
        return new Row(Gap.Inner)
        {
            SupplyPage.PictureOf(supply.id),
            new Column(Gap.Tiny)
            {
                new Label(string.Format(game.Text(title), game.DataManager.ShopStock.NameOf(supply.id)), TextStyle.Body.Strong),
                new Label(
                    profit > 0 ? string.Format(game.Text(Txt.PurchaseProfit), WalletView.FormatMoney(game, profit)) : DescribeProfit(game, supply),
                    TextStyle.Note.Strong, ProfitColor),
                CheapSaleNote(game),
            }.Grow(),
            BuyButton(game, [supply], done, small: true),
        }.WithSurface(Surfaces.Warm, (Gap.Inner, Gap.Tight));
    }

    /// <summary>Says what a good earns in a week. Returns an empty text if it earns nothing.</summary>
    public static string DescribeProfit(GameStage game, BusinessSupply supply)
    {
        var profit = game.DataManager.ShopNewGoods.WeekProfitOf(supply);
        return profit > 0 ? string.Format(game.Text(Txt.WeekProfit), WalletView.FormatMoney(game, profit)) : "";
    }

    /// <summary>Says during a sale at the lowest prices that new goods join it.</summary>
    static Label? CheapSaleNote(GameStage game) =>
        game.DataManager.ShopStock.IsCheapSale ? new Label(game.Text(Txt.JoinsCheapSale), TextStyle.Note.Strong, Theme.Bad) : null;

    static Button BuyButton(GameStage game, IReadOnlyList<BusinessSupply> goods, Action done, bool small = false)
    {
        var order = game.DataManager.ShopNewGoods.CreateOrder(goods);
        return new Button(small ? game.Text(Txt.BuyAndSell) : string.Format(game.Text(Txt.BuyUnitsAndSell), WalletView.FormatMoney(game, order.Units)), small)
        {
            Name = "new.buy",
            Price = order.Units > 0 ? WalletView.FormatMoney(game, order.Cost) : null,
            RefusalText = game.Text(game.DataManager.ShopNewGoods.RefusalOf(order, goods)),
            Pressed = () => SalaryCheck.Buy(game, order, Buy),
        };

        void Buy()
        {
            game.DataManager.ShopNewGoods.BuyAndSell(order);
            game.Sound.Play(Sfx.Cash);
            done();
        }
    }

    static Column PictureOf(BusinessSupply supply, float size) =>
        new Column { new Picture($"supply/{supply.id}", size, size) { CropsToFill = false, Radius = 0 } }.WithSurface(DrawDisc, size / 5);

    static void DrawDisc(SKCanvas canvas, Element disc)
    {
        var radius = disc.Width / 2;
        canvas.Dot(radius, radius, radius, Theme.Gold);
        canvas.Dot(radius, radius, radius - RingWidth, Colors.Rgb(0xfff3e0));
    }

    /// <summary>Compares what the new goods earn with the best one that the shop has.</summary>
    static Column Comparison(GameStage game, IReadOnlyList<BusinessSupply> goods)
    {
        var rules = game.DataManager.ShopNewGoods;
        var bestSoFar = rules.BestSoFar;
        var most = Math.Max(goods.Append(bestSoFar).OfType<BusinessSupply>().Max(rules.WeekProfitOf), 1);
        var column = new Column(Gap.Tight) { new Label(game.Text(Txt.EarnsInWeek), TextStyle.Note.Strong, Theme.Soft) };
        foreach (var supply in goods) column.Add(ProfitRow(supply, game.DataManager.ShopStock.NameOf(supply.id), Theme.BrightGood));
        if (bestSoFar != null)
            column.Add(ProfitRow(bestSoFar, string.Format(game.Text(Txt.BestSoFar), game.DataManager.ShopStock.NameOf(bestSoFar.id)), Theme.BrightInfo));
        column.Add(CheapSaleNote(game));
        return column.WithSurface(Surfaces.Well, Gap.Block).FixedWidth(ComparisonWidth);

        Row ProfitRow(BusinessSupply supply, string name, SKColor color)
        {
            var profit = rules.WeekProfitOf(supply);
            return new Row(Gap.Inner)
            {
                new Label(name, TextStyle.Note).Grow(),
                new Meter((float)profit / most, color).FixedWidth(MeterWidth),
                new Label(WalletView.FormatMoney(game, profit), TextStyle.Body.Strong) { TextAlign = Align.Right }.FixedWidth(AmountWidth),
            };
        }
    }

    static class Txt
    {
        public const int NewGoods = 774860;
        public const int FirstGoods = 774865;
        public const int ManyNewGoods = 774866;
        public const int OpenedByOrders = 774855;
        public const int WeekProfit = 774856;
        public const int PurchaseProfit = 774870;
        public const int EarnsInWeek = 774857;
        public const int BestSoFar = 774858;
        public const int JoinsCheapSale = 774869;
        public const int BuyUnitsAndSell = 774859;
        public const int BuyAndSell = 774864;
    }
}
