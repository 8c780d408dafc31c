using System.Globalization;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Shelves;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Shopping.Stall;

/// <summary>The setup of the night stall: the player picks goods and a price, and a customer comments on it.</summary>
public sealed class StallPanel : VenuePanel
{
    const float BackpackWidth = 400;
    const float RowHeight = 126;
    const float PictureSize = 84;
    const float SmallPictureSize = 52;
    const float RainIconSize = 26;
    const float StepperWidth = 190;
    const float PriceCaptionWidth = 180;
    const float SpeedNoteWidth = 210;
    const float PriceStep = .1f;

    readonly StallView stall;
    readonly Column pickedList = new(Gap.Tight);
    readonly Row speedNote = new() { Justify = Alignment.End };
    readonly Label priceTimesText = new("", TextStyle.Head, Theme.Price);
    readonly Label profitLabel = new("", TextStyle.Body.Strong);
    readonly Label refusalLabel = new("", TextStyle.Body.Strong);
    readonly Button openButton;

    public StallSession Session { get; }

    public StallPanel(GameStage game) : base(game, PlaceId.NightStall, hostId: 0)
    {
        Session = Life.Stall.CreateSession();
        stall = Room.AddChild(new StallView(game, Room, Session));
        stall.AddWaitingCustomer();
        openButton = new Button("") { Name = "stall.open", Pressed = startStall };
    }

    /// <summary>Puts a good on the stall, or takes it off if it is there.</summary>
    public void TogglePick(Prop good)
    {
        if (Session.checkOnSale(good.propId)) Session.delRightData(good.propId);
        else if (!Game.GlobalTip.ShowIfRefused(Session.RefusalOfPick()))
        {
            Session.clickPend(good);
            Game.Sound.Play(Sfx.Drop);
        }
        Refresh();
    }

    protected override IEnumerable<Element?> Fill()
    {
        var backpack = new Column(Gap.Tight)
        {
            new Label(Game.Text(Txt.Backpack), TextStyle.Lead),
            new Grid(2, Gap.Tight).WithChildren(Life.Stall.Goods.Select(BackpackCard)),
            Life.Stall.Goods.Count <= StallSession.SlotCount ? RestockNote() : null,
        };
        var caption = string.Format(Game.Text(Txt.TonightsGoods), Session.onSaleList.Count, StallSession.SlotCount);
        var picked = new Column(Gap.Tight) { new Label(caption, TextStyle.Lead), pickedList };
        yield return new Row(Gap.Edge)
        {
            backpack.FixedWidth(BackpackWidth).AlignSelf(Alignment.Start),
            picked.Grow().AlignSelf(Alignment.Start),
        };
        yield return new Space();
        yield return PriceCard();
        yield return StartRow();
        ShowPickedGoods();
    }

    Card BackpackCard(Prop good)
    {
        var card = new Card(gap: 0)
        {
            Name = $"stall.good.{good.propId}",
            Padding = (Gap.Tight, Gap.Block),
            IsSelected = Session.checkOnSale(good.propId),
            Pressed = () => TogglePick(good),
        };
        card.Add(new Row(Gap.Tight)
        {
            new ItemPicture(Life.GetGoodsDataById(good.propId)!, SmallPictureSize),
            new Label($"×{good.propHeld}", TextStyle.Lead),
        }.AlignSelf(Alignment.Center));
        card.Add(new Label(Life.GetPropName(good.propId), TextStyle.Tiny).Centered());
        return card.FixedHeight(RowHeight);
    }

    Row RestockNote() => new Row(Gap.Inner)
    {
        new IconTile("cart", SmallPictureSize, Theme.Gold),
        new Label(Game.Text(Txt.WhereToRestock), TextStyle.Note).Grow(),
    }.WithSurface(Surfaces.Warm, Gap.Block);

    Column PriceCard()
    {
        var canChangePrice = Session.onSaleList.Count > 0;
        const float Lowest = (float)StallRules.LowestPriceTimes;
        const float Highest = (float)StallRules.HighestPriceTimes;
        var slider = new Slider((float)Session.priceTimes, Lowest, Highest)
        {
            Name = "stall.price",
            Step = PriceStep,
            Changed = ChangePrice,
            Released = _ => stall.CommentOnPrice(),
        };
        var (rainIcon, rainColor) = StallLanterns.StyleOf(StallOutcome.Rain);
        var rainRisk = string.Format(Game.Text(Txt.RainRisk), StallRing.RainCellCount, StallRing.YellowCellCount);
        return new Column(Gap.Tiny)
        {
            new Row(Gap.Block)
            {
                priceTimesText.FixedWidth(PriceCaptionWidth),
                canChangePrice ? slider.Grow() : new Space(),
                speedNote.FixedWidth(SpeedNoteWidth),
            }.FixedHeight(Pressable.MinTargetSize),
            canChangePrice ? profitLabel : null,
            new Label(Game.Text(Txt.PriceHelp), TextStyle.Note),
            new Row(Gap.Tight) { new Icon(rainIcon, RainIconSize, rainColor), new Label(rainRisk, TextStyle.Note).Grow() },
        }.WithSurface(Surfaces.Warm, (Gap.Edge, Gap.Inner));
    }

    Row StartRow()
    {
        var costs = new Flow(Gap.Tight) { new Label(Game.Text(StallTxt.EachRound), TextStyle.Note, Theme.Soft) };
        costs.WithChildren(DurationText.FreeTimeChips(Game, StallSession.HoursPerRound));
        costs.WithChildren(EffectCaption.ForVitals(Game, -StallSession.EnergyPerRound, 0, 0).Select(effect => effect.ToChip()));
        var relief = Math.Min(StallSession.PressureRelief, Game.PlayerData.press - Life.MinPressure);
        if (relief > 0)
        {
            costs.Add(new Label(Game.Text(Txt.FirstRound), TextStyle.Note, Theme.Soft));
            costs.WithChildren(EffectCaption.ForVitals(Game, 0, 0, -relief).Select(effect => effect.ToChip()));
        }
        return new Row(Gap.Block)
        {
            new Column(Gap.Tight) { refusalLabel, costs }.Grow(),
            openButton,
        };
    }

    void ChangePrice(float times)
    {
        Session.ChangePrice((decimal)times);
        ShowPickedGoods();
    }

    void ShowPickedGoods()
    {
        pickedList.Clear();
        pickedList.WithChildren(Session.onSaleList.Select(PickedRow));
        for (var slot = Session.onSaleList.Count; slot < StallSession.SlotCount; slot++) pickedList.Add(EmptyRow());
        ShowTotals();
    }

    void ShowTotals()
    {
        priceTimesText.Text = Game.Text(Txt.PriceTimes) + Session.priceTimes.ToString("0.0", CultureInfo.InvariantCulture);
        refusalLabel.Text = Game.Text(Session.RefusalOfSpin());
        refusalLabel.Visible = refusalLabel.Text != "";
        ShowProfit();
        var isInVain = Session.RefusalOfSpin() == null && Session.StockProfit <= 0;
        openButton.Text = Game.Text(isInVain ? Txt.SellInVain : Txt.OpenStall);
        openButton.Kind = Session.RefusalOfSpin() != null ? ButtonKind.Locked : isInVain ? ButtonKind.Secondary : ButtonKind.Main;
        speedNote.Clear();
        speedNote.Add(SpeedChip());
        stall.ShowGoods();
    }

    /// <summary>Says what a stop on a star and all goods earn at this price, or that they earn nothing.</summary>
    void ShowProfit()
    {
        if (Session.onSaleList.Count == 0) return;
        var (least, most) = (Session.onSaleList.Min(Session.SellOutProfitOf), Session.onSaleList.Max(Session.SellOutProfitOf));
        var perStar = AmountRange.Of(least, most);
        var earns = Session.StockProfit > 0;
        profitLabel.Text = earns ? string.Format(Game.Text(Txt.Profit), perStar, Session.StockProfit) : Game.Text(Txt.NoProfit);
        profitLabel.Color = ColorOfProfit(Session.StockProfit);
    }

    static SKColor ColorOfProfit(int coins) => coins > 0 ? Theme.Good : Theme.Bad;

    Chip SpeedChip()
    {
        var (textId, color) = Session.priceTimes switch
        {
            <= StallRing.HighestSlowPrice => (Txt.SlowLights, Theme.Good),
            <= StallRing.HighestFastPrice => (Txt.FastLights, Theme.Gold),
            _ => (Txt.FastestLights, Theme.Bad),
        };
        return new Chip(Game.Text(textId), color, "lantern");
    }

    Row PickedRow(Prop good) => new Row(Gap.Inner)
    {
        new ItemPicture(Life.GetGoodsDataById(good.propId)!, PictureSize),
        new Column(Gap.Tiny)
        {
            new Label(Life.GetPropName(good.propId), TextStyle.Body.Strong).ShrinkToFit(),
            new Label(string.Format(Game.Text(Txt.PriceAndCost), Session.PriceOf(good), good.stallPrice), TextStyle.Note,
                Theme.Soft),
            new Label(string.Format(Game.Text(Txt.EarningPerPiece), Session.ProfitOf(good)), TextStyle.Body.Strong,
                ColorOfProfit(Session.ProfitOf(good))),
        }.Grow(),
        new Stepper(good.stallNum, 1, good.propHeld) { FixedWidth = StepperWidth, Changed = pieces => SetPieces(good, pieces) },
        new IconButton("close", () => TogglePick(good)) { TooltipText = Game.Text(Txt.TakeOff) },
    }.WithSurface(Surfaces.Card, (Gap.Inner, 0)).FixedHeight(RowHeight);

    Row EmptyRow()
    {
        var hasMoreGoods = Life.Stall.Goods.Count > Session.onSaleList.Count;
        var text = Game.Text(hasMoreGoods ? Txt.EmptySlot : Txt.NoMoreGoods);
        return new Row { new Label(text, TextStyle.Note, Theme.Soft).Centered().Grow() }.WithSurface(Surfaces.Well).FixedHeight(RowHeight);
    }

    void SetPieces(Prop good, int pieces)
    {
        Session.SetPieces(good, pieces);
        ShowTotals();
    }

    void startStall() => new StallGame(Game, Session) { Ended = EndSelling }.Open();

    /// <summary>Leaves the market after an evening's work. Before the first round, the player can still change the setup.</summary>
    void EndSelling()
    {
        if (Session.RoundsPlayed > 0) Close();
        else Refresh();
    }

    static class Txt
    {
        public const int TonightsGoods = 11414;
        public const int PriceTimes = 11495;
        public const int PriceHelp = 15228;
        public const int Backpack = 746500;
        public const int WhereToRestock = 746501;
        public const int FirstRound = 746504;
        public const int OpenStall = 746505;
        public const int SlowLights = 746506;
        public const int FastLights = 746507;
        public const int FastestLights = 747700;
        public const int PriceAndCost = 746509;
        public const int TakeOff = 746510;
        public const int EmptySlot = 746511;
        public const int NoMoreGoods = 749200;
        public const int RainRisk = 747701;
        public const int EarningPerPiece = 749350;

        /// <summary>{0} is what a stop on a star earns, {1} what all goods earn.</summary>
        public const int Profit = 749803;
        public const int NoProfit = 749804;
        public const int SellInVain = 749869;
    }
}
