using LanternStreet.Game.Companies;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Ecommerce;

/// <summary>The next financing round: its terms, the wheel that decides it, and the investor's offer.</summary>
sealed class FinancingView : Column
{
    const float WheelSize = 430;
    const float InvestorSize = 120;
    const float OfferPortraitSize = 280;
    const float FirstSpinSeconds = 3;
    const float NextSpinSeconds = 1.5f;

    static readonly SKColor WinColor = Colors.Rgb(0x2fb583);
    static readonly SKColor[] LoseColors = [Colors.Rgb(0xd8cfe6), Colors.Rgb(0xc4b9d8)];

    readonly GameStage game;

    public FinancingView(GameStage game) : base(Gap.Block)
    {
        this.game = game;
        Financing.VisitInvestor();
        Refresh();
    }

    /// <summary>Called when the player has answered an investor.</summary>
    public Action? Answered { get; init; }

    ShopFinancingRules Financing => game.DataManager.ShopFinancing;
    ShareholderRules Shareholders => game.DataManager.Shareholders;
    ShopStockRules Stock => game.DataManager.ShopStock;

    /// <param name="tryAgain">Whether the player has just asked for another try.</param>
    void Refresh(bool tryAgain = false)
    {
        Clear();
        if (Financing.Next is not { } round)
        {
            Add(new Label(Financing.RefusalOfRound()!, TextStyle.Lead).Centered());
            return;
        }
        if (Financing.HasOffer)
        {
            AddOffer(round);
            return;
        }
        Add(new Row(Gap.Block) { PortraitOf(round, InvestorSize), Terms(round).Grow() }.WithSurface(Surfaces.Warm, Gap.Block));
        if (Financing.RefusalOfRound() is { } refusal)
        {
            Add(new Label(refusal, TextStyle.Lead).Centered());
            AddRequirement();
            return;
        }
        if (Financing.RequiredOrders > 0) Add(new Label(game.Text(Txt.LastDayCounts), TextStyle.Body.Strong).Centered());
        AddWheel(round, tryAgain);
    }

    /// <summary>Shows how many orders the shop has had in a day, and what would bring as many as the investor wants.</summary>
    void AddRequirement()
    {
        var required = Financing.RequiredOrders;
        var lastDay = game.PlayerData.businessCompanyBase.DailyOrders;
        Add(new StatBar(
            game.Text(Txt.LastDay), "cart", Theme.BrightInfo, (float)lastDay / required, $"{Number(lastDay)} / {Number(required)}"));
        Add(new Label(string.Format(game.Text(Txt.BestDay), Number(Stock.BestDay)), TextStyle.Note).Centered());

        var day = game.DataManager.ShopDays.RecordDay;
        var steps = new Ledger();
        if (Stock.Lines.Any()) steps.Add(game.Text(Txt.AtLowestPrices), Number(day.OrdersAtLowestPrices));
        if (day.NewGoods > 0)
        {
            steps.Add(new Row(Gap.Block)
            {
                new Label(string.Format(game.Text(Txt.NewGoods), day.NewGoods, ShopStockRules.LotSize), TextStyle.Body).Grow(),
                BuyButton(),
                new Label($"+{Number(day.OrdersForNewGoods)}", TextStyle.Body.Strong) { CanShrink = false },
            });
        }
        if (day.Advert is { } advert)
        {
            var step = game.Text(day.IsAdvertLater ? Txt.LaterAdvert : Txt.Advert);
            steps.Add(string.Format(step, game.NameOf(advert), Number(advert.Price)), $"+{Number(day.OrdersThroughAdvert)}");
        }
        if (day.OrdersThroughBoost > 0) AddBoost(steps, day);
        var isEnough = day.Orders >= required;
        Add(new Column(Gap.Tight)
        {
            new Label(game.Text(Txt.HowToGetMore), TextStyle.Body.Strong),
            steps.WithTotal(game.Text(Txt.MostOrders), Number(day.Orders), isEnough ? Theme.Good : Theme.Text),
        }.WithSurface(Surfaces.Well, (Gap.Block, Gap.Tight)));
        var advice = !isEnough ? DescribeWayTo(required, day) : game.Text(day.IsSureOf(required) ? Txt.IsEnough : Txt.IsNearlySure);
        Add(new Row(Gap.Block)
        {
            new Label(advice, TextStyle.Note, isEnough ? Theme.Good : Theme.Text).Grow(),
            Stock.Lines.Any() ? PricesButton() : null,
        });
    }

    /// <summary>Adds what the boss's help brings. If the boss lacks points for it, the row is locked and says how many.</summary>
    void AddBoost(Ledger steps, ShopRecordDay day)
    {
        var name = game.Text(day.IsBoostLater ? Txt.LaterBoost : Txt.Boost);
        var orders = $"+{Number(day.OrdersThroughBoost)}";
        if (day.MissingPointsForBoost == 0)
        {
            steps.Add(name, orders);
            return;
        }
        var attribute = game.Text(AttributeStyle.For(ShopBoostRules.AttributeOf(ShopBoost.Orders)).NameTextId).Trim();
        steps.Add(new Row(Gap.Block)
        {
            new Label(name, TextStyle.Body, Theme.Soft).Grow(),
            new Chip(string.Format(game.Text(Txt.MissingPoints), attribute, day.MissingPointsForBoost), Theme.Bad, "lock"),
            new Label(orders, TextStyle.Body.Strong, Theme.Soft) { CanShrink = false },
        });
    }

    /// <summary>Buys the smallest lot of each good that the shop has never had.</summary>
    Button BuyButton()
    {
        var order = game.DataManager.ShopNewGoods.CreateSmallestOrder();
        return new Button(game.ShopText(BusinessCommonTxt.BuyGoods), small: true)
        {
            Name = "financing.goods",
            Kind = ButtonKind.Secondary,
            Price = order.Units > 0 ? Number(order.Cost) : null,
            RefusalText = order.Units > 0 ? "" : game.Text(ShopAccountRules.NotEnoughFunds),
            Pressed = () => SalaryCheck.Buy(game, order, Buy),
        };

        void Buy()
        {
            Stock.Buy(order);
            game.Sound.Play(Sfx.Cash);
            Refresh();
        }
    }

    Button PricesButton() => new(game.Text(Stock.IsCheapSaleOfAll ? Txt.EndCheapSale : Txt.BeginCheapSale), small: true)
    {
        Name = "financing.prices",
        Kind = ButtonKind.Secondary,
        Pressed = ChangePrices,
    };

    /// <summary>Says how many more fans lead to so many orders, and how many of them an advert wins.</summary>
    string DescribeWayTo(long orders, ShopRecordDay day)
    {
        var fans = day.MissingFansFor(orders);
        if (fans == 0) return game.Text(Txt.HowToGetOrders);
        if (day.Advert is not { } advert) return string.Format(game.Text(Txt.MissingFans), Number(orders), Number(fans));
        var (fewest, most) = ShopDayRules.ExpectedFansOf(advert);
        return string.Format(
            game.Text(Txt.FansOfAdvert), Number(orders), Number(fans), game.NameOf(advert), $"{Number(fewest)}–{Number(most)}");
    }

    string Number(long value) => WalletView.FormatMoney(game, value);

    void ChangePrices()
    {
        if (!Stock.IsCheapSaleOfAll)
        {
            GoodsPanel.BeginCheapSale(game, () => Refresh());
            return;
        }
        Stock.EndCheapSale();
        game.Sound.Play(Sfx.Pop);
        Refresh();
    }

    internal static Portrait PortraitOf(FinancingRound round, float size) => new(ContactAppearance.Of(round.InvestorId), size);

    Column Terms(FinancingRound round) => new(Gap.Tight)
    {
        new Label(string.Format(game.Text(Txt.Round), round.Number, game.DataManager.GetContactNameById(round.InvestorId)), TextStyle.Head),
        new Row(Gap.Tight)
        {
            new Chip($"+{WalletView.FormatMoney(game, round.Funds)}", Theme.Good, CompanyStyle.FundsIcon),
            new Chip(string.Format(game.Text(Txt.Share), round.Share), Theme.Bad, "pie"),
        },
        new Label(string.Format(game.Text(Txt.OwnShare), Shareholders.OwnShare, Shareholders.OwnShareAfter(round.Share)), TextStyle.Note, Theme.Soft),
        new Label(DescribePrice(round), TextStyle.Note.Strong),
    };

    /// <summary>Says what the share is worth in coins, now and later.</summary>
    string DescribePrice(FinancingRound round)
    {
        var funds = game.DataManager.CompanyAccount.Funds;
        return string.Format(
            game.Text(Txt.PriceOfShare), Number(ShareholderRules.PartOf(funds, Shareholders.OwnShare)),
            Number(ShareholderRules.PartOf(funds + round.Funds, Shareholders.OwnShareAfter(round.Share))), round.Share);
    }

    /// <summary>The investor says yes, and the player can still say no.</summary>
    void AddOffer(FinancingRound round)
    {
        Add(new Space());
        Add(PortraitOf(round, OfferPortraitSize).AlignSelf(Alignment.Center));
        Add(new Label(game.ShopText(BusinessCommonTxt.Offers[round.Number - 1]), TextStyle.Head).Centered());
        Add(Terms(round).WithSurface(Surfaces.Warm, Gap.Block).AlignSelf(Alignment.Center));
        Add(new Row(Gap.Block)
        {
            new Button(game.Text(Txt.Decline)) { Name = "financing.decline", Kind = ButtonKind.Secondary, Pressed = () => Answer(Financing.Decline) },
            new Button(game.Text(Txt.Accept)) { Name = "financing.accept", IsCostly = true, Pressed = Accept },
        }.AlignSelf(Alignment.Center));
        Add(new Space());
    }

    void Accept()
    {
        Answer(Financing.Accept);
        this.Burst(ParticleStyle.Confetti);
    }

    void Answer(Action answer)
    {
        answer();
        game.Sound.Play(Sfx.Cash);
        Refresh();
        Answered?.Invoke();
    }

    /// <summary>Adds the wheel, and beside it what the player decides. The button stands above the text that changes, so that it stays.</summary>
    void AddWheel(FinancingRound round, bool spinsAtOnce)
    {
        var winning = Financing.CellsToWin;
        var sectors = Enumerable.Range(0, ShopFinancingRules.WheelCells)
            .Select(cell => winning.Contains(cell) ? new WheelSector("check", "", WinColor) : new WheelSector("close", "", LoseColors[cell % 2]));
        var wheel = new Wheel(WheelSize, [.. sectors]);
        var odds = game.Text(Financing.IsChanceHighest ? Txt.BestOdds : Txt.Odds);
        var label = new Label(string.Format(odds, winning.Count, ShopFinancingRules.WheelCells), TextStyle.Body);
        var button = new Button(game.Text(Txt.Talk)) { Name = "financing.spin", IsCostly = true };
        button.Pressed = () => Spin(wheel, label, button, FirstSpinSeconds);
        Add(new Row(Gap.Wide)
        {
            wheel,
            new Column(Gap.Edge)
            {
                new Label(string.Format(game.Text(Txt.RealQuestion), round.Share), TextStyle.Lead),
                button.AlignSelf(Alignment.Start),
                label,
            }.Grow().Padding((0, Gap.Huge)).AlignSelf(Alignment.Start),
        });
        if (spinsAtOnce) Spin(wheel, label, button, NextSpinSeconds);
    }

    /// <param name="wheel">The wheel.</param>
    /// <param name="label">Shows the odds, and then what a failed try has brought.</param>
    /// <param name="button">Starts the wheel, and after a failed try the next one.</param>
    /// <param name="seconds">How long the wheel turns.</param>
    void Spin(Wheel wheel, Label label, Button button, float seconds)
    {
        if (wheel.IsSpinning) return;
        var cell = Financing.Spin();
        wheel.Spin(cell, seconds).Then(() =>
        {
            if (Financing.HasOffer)
            {
                Refresh();
                return;
            }

            // The wheel stays where it has stopped. The next one has more winning cells.
            label.Text = game.ShopText(BusinessCommonTxt.NoDeal);
            label.Color = Theme.Bad;
            button.Text = game.Text(Txt.KeepTalking);
            button.Pressed = () => Refresh(tryAgain: true);
        });
    }

    static class Txt
    {
        public const int Round = 770080;
        public const int Share = 770081;
        public const int OwnShare = 770082;
        public const int Odds = 770083;
        public const int Accept = 770084;
        public const int Decline = 770085;
        public const int BestOdds = 770086;
        public const int PriceOfShare = 774974;
        public const int RealQuestion = 774975;
        public const int Talk = 774976;
        public const int KeepTalking = 774977;
        public const int MissingFans = 774978;
        public const int FansOfAdvert = 774979;
        public const int LastDay = 770130;
        public const int BestDay = 770131;
        public const int HowToGetMore = 770132;
        public const int LastDayCounts = 774570;
        public const int HowToGetOrders = 774815;
        public const int AtLowestPrices = 774990;
        public const int NewGoods = 774211;
        public const int Advert = 774212;
        public const int LaterAdvert = 774100;
        public const int Boost = 774213;
        public const int LaterBoost = 774217;
        public const int MissingPoints = 774218;
        public const int MostOrders = 774214;
        public const int IsEnough = 774215;
        public const int IsNearlySure = 774849;
        public const int BeginCheapSale = 774991;
        public const int EndCheapSale = 774992;
    }

    static class BusinessCommonTxt
    {
        public const int BuyGoods = 10041;
        public const int NoDeal = 30002;

        /// <summary>One for each round.</summary>
        public static readonly TextRange Offers = new(30003, 4);
    }
}
