using LanternStreet.Game.Companies;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Ecommerce;

/// <summary>
/// The page where the player decides what to sell this week, and guesses from what people say which goods everybody wants. One button buys
/// what is missing, puts the chosen goods on sale and takes all others off.
/// </summary>
sealed class WeekRangePage : Column
{
    const float RowHeight = 88;
    const double NoticeSeconds = 4;

    readonly GameStage game;
    readonly WishesView wishes;
    readonly ScrollList<BusinessSupply> list;
    readonly Label hint = new("", TextStyle.Note, Theme.Soft);
    readonly Label remainder = new("", TextStyle.Tiny.Strong);
    readonly Row totals = new(Gap.Block);
    readonly Button sellButton;
    WeekRange range;

    public WeekRangePage(GameStage game) : base(Gap.Block)
    {
        this.game = game;
        range = new WeekRange(game.DataManager);
        list = new ScrollList<BusinessSupply>([], supply => new RangeCard(this, supply), Gap.Tight) { EmptyText = game.Text(Txt.NothingEarns) };
        sellButton = new Button(game.Text(Txt.SellOnlyThese)) { Name = "range.sell", Pressed = () => SalaryCheck.Spend(game, range.Order.Cost, Sell) };
        wishes = AddChild(new WishesView(game));
        Add(hint);
        Add(list);
        Add(remainder.ShrinkToFit());
        Add(new Row(Gap.Block) { totals.Grow(), sellButton });
    }

    /// <summary>Called when the goods are on sale.</summary>
    public required Action Sold { get; init; }

    /// <summary>Begins again with the goods on sale, because prices, stock or funds may have changed.</summary>
    public void Refresh()
    {
        wishes.Refresh();
        range = new WeekRange(game.DataManager);
        list.Items = [.. range.Goods];
        ShowTotals();
    }

    void Choose(BusinessSupply supply, bool isChosen)
    {
        range.Choose(supply, isChosen);
        foreach (var card in list.OfType<RangeCard>()) card.Refresh();
        ShowTotals();
    }

    void ShowTotals()
    {
        var order = range.Order;
        hint.Text = string.Format(game.Text(Txt.PackersDay), Number(range.MaxParcels));
        totals.Clear();
        totals.Add(new Chip(string.Format(game.Text(Txt.Earnings), Number(range.Earnings)), Theme.Good, "coin"));
        totals.Add(new Chip($"{Number(range.Parcels)} / {Number(range.MaxParcels)}", Theme.Info, "truck"));
        var isShort = order.Units < range.MissingUnits;
        remainder.Text = isShort
            ? string.Format(game.Text(Txt.NotEnoughForAll), Number(order.Units), Number(range.MissingUnits))
            : DescribeRemainder(order);
        remainder.Color = isShort ? Theme.Bad : Theme.Soft;
        sellButton.Price = order.Cost > 0 ? Number(order.Cost) : null;
        sellButton.RefusalText = range.Kinds > 0 ? "" : game.Text(Txt.ChooseSome);
    }

    /// <summary>Says what is left for other goods, and whether the customers miss some kinds.</summary>
    string DescribeRemainder(SupplyOrder order)
    {
        var stock = game.DataManager.ShopStock;
        var expectedKinds = game.DataManager.ShopDays.ExpectedKindsOfGoods;
        var kinds = stock.GetTypeNumByGoodsAmount() + order.Lines.Count(line => stock.LineOf(line.Supply) is not { amount: > 0 });
        return string.Format(
            game.Text(kinds < expectedKinds ? Txt.RemainderAndKinds : Txt.Remainder),
            Number(stock.FreeStorage - order.Units), Number(game.PlayerData.businessCompanyBase.funds - order.Cost), kinds, expectedKinds);
    }

    void Sell()
    {
        range.Sell();
        game.Sound.Play(Sfx.Cash);
        game.GlobalTip.showTips(string.Format(game.Text(Txt.OnlyTheseAreOnSale), range.Kinds), NoticeSeconds);
        Sold();
    }

    string Number(long value) => WalletView.FormatMoney(game, value);

    /// <summary>A good with what it earns now and how its price will change, and a switch.</summary>
    sealed class RangeCard : Card
    {
        readonly WeekRangePage page;
        readonly BusinessSupply supply;
        readonly Label details = new("", TextStyle.Tiny, Theme.Soft);
        readonly CaptionedNumber margin = new(GoodsCard.NumberWidth, TextStyle.Head);

        public RangeCard(WeekRangePage page, BusinessSupply supply)
        {
            this.page = page;
            this.supply = supply;
            var game = page.game;
            Padding = (Gap.Inner, Gap.Tight);
            MinHeight = RowHeight;
            Add(new Row(Gap.Block)
            {
                SupplyPage.PictureOf(supply.id),
                new Column(Gap.Tiny)
                {
                    new Row(Gap.Tight)
                    {
                        new Label(game.DataManager.ShopStock.NameOf(supply.id), TextStyle.Lead).ShrinkToFit(),
                        MarketBadge.Create(game, supply.id),
                    },
                    details.ShrinkToFit(),
                }.Grow(),
                margin,
                new Toggle(page.range.IsChosen(supply)) { Name = $"range.{supply.id}", Changed = isOn => page.Choose(supply, isOn) },
            });
            Refresh();
        }

        public void Refresh()
        {
            var game = page.game;
            var inStock = game.DataManager.ShopStock.LineOf(supply)?.amount ?? 0;
            var market = game.DataManager.ShopMarket;
            details.Text = page.range.IsChosen(supply)
                ? string.Format(game.Text(Txt.WillSend), page.Number(inStock), page.Number(page.range.ParcelsOf(supply)))
                : string.Format(game.Text(SupplyPage.Txt.Prices), market.PriceOf(supply), market.PriceNextSeason(supply));
            GoodsCard.ShowMargin(margin, game.Text(GoodsCard.Txt.PerParcel), page.range.MarginOf(supply));
        }
    }

    static class Txt
    {
        public const int PackersDay = 774819;
        public const int WillSend = 774820;
        public const int Earnings = 774821;
        public const int NotEnoughForAll = 774822;
        public const int SellOnlyThese = 774823;
        public const int OnlyTheseAreOnSale = 774824;
        public const int NothingEarns = 774825;
        public const int ChooseSome = 774843;
        public const int Remainder = 774840;
        public const int RemainderAndKinds = 774841;
    }
}
