using LanternStreet.Game.Companies;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Ecommerce;

/// <summary>
/// The office of the player's online shop. The main button leads to the shop's next <see cref="ShopStep"/>; a step that needs the
/// player opens by itself.
/// </summary>
public sealed partial class ShopScene : OfficeScene
{
    /// <summary>Shorter than a working day, so that the notices of a busy week do not pile up.</summary>
    const double DayNoticeSeconds = 2;
    const float SecondsBeforeNextStep = 1;
    const int MaxNamesInNotice = 2;
    const float InvestorSize = 160;

    /// <summary>How long the day's parcels fly. The complaints come after them, so that they can be read.</summary>
    const float SecondsOfParcels = 1.2f;

    /// <summary>The complaints pass in front of the tables, where they hide nobody's face and no text.</summary>
    const float RemarksTop = 856;
    const float RemarksHeight = 96;
    const float RemarksSpeed = 400;

    static readonly SKColor FansColor = Colors.Rgb(0xff8fb0);
    static readonly SKColor OrdersColor = Colors.Rgb(0x7fd8c0);
    static readonly SKColor ComplaintsColor = Colors.Rgb(0xffab5e);

    readonly ShopVisit visit;
    readonly int officeLevel;
    readonly ShopFloorView floor;
    readonly Remarks remarks;
    ShopStep? shownStep;

    protected override WorkSchedule Schedule => Life.OnlineShop.Schedule;
    protected override bool CanWork => visit.Next == ShopStep.Work;
    protected override bool IsDone => visit.Next == ShopStep.WeekOver;

    BusinessCompanyBase Shop => Game.PlayerData.businessCompanyBase;

    public ShopScene(GameStage game) : base(game, PlaceId.OnlineShop)
    {
        visit = Life.OnlineShop.Visit;
        officeLevel = Shop.officeLevel;
        floor = Room.AddChild(new ShopFloorView(game, Room) { PersonPressed = OpenCapacity });
        remarks = Hud.AddChild(new Remarks { IsScenery = true, FixedHeight = RemarksHeight, ScrollSpeed = (RemarksSpeed, RemarksSpeed) }
            .Dock(Alignment.Stretch, Alignment.Start).Margin(new Padding(0, RemarksTop, 0, 0)));
        Plate.AddReadout("bank", Colors.Rgb(0xffc94d), game.Text(SharedTxt.Funds), () => Shop.funds);
        Plate.AddReadout("heart", FansColor, game.ShopText(BusinessCommonTxt.Fans), () => Shop.fans);
        Plate.AddReadout("cart", OrdersColor, game.ShopText(BusinessCommonTxt.Orders), () => Shop.DailyOrders);
        Plate.AddReadout("chat", ComplaintsColor, game.ShopText(BusinessCommonTxt.Complaints), () => Shop.complains.Count, lowerIsBetter: true);
        AddDockButtons();
        AddMainButton("shop.next", OpenNextStep);
        Refresh();
    }

    public override void Refresh()
    {
        floor.Refresh();
        Room.Recolor(ShopRoom.ColorsOf(Shop));
        Game.Shell.Refresh();
        ShowNextStep(DescribeNextStep());
    }

    /// <summary>Opens what belongs to the shop's next step.</summary>
    public void OpenNextStep()
    {
        if (visit.Next == ShopStep.WeekOver)
        {
            GoHome();
            return;
        }
        if (StartEventIfDue(OpenNextStep)) return;

        // After a move, the larger office is shown first, and opens the step itself.
        if (Shop.officeLevel != officeLevel) return;
        if (visit.Next == ShopStep.OfferServer) Game.Events.Start(visit.OfferServer());
        else if (CreatePanelOfNextStep() is { } panel) OpenPanel(panel);
    }

    protected override void GoOut(Action goOut)
    {
        if (Life.ShopStaff.MustHire) ShowWhomToHire();
        else if (visit.Next == ShopStep.ReadReport) OpenNextStep();
        else if (Life.ShopReports.IsMonthReportDue) OpenPanel(new MonthReportPanel(Game, goOut, EndGame, OpenPanel));
        else goOut();
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (visit.Arrive() is not { } arrival) return;
        if (arrival.FansOfNovels == 0) return;
        Notify($"{Game.Text(arrival.IsFirstVisit ? Txt.FirstNovelFans : Txt.MoreNovelFans)} +{arrival.FansOfNovels:#,0}");
    }

    protected override void Update(float seconds)
    {
        base.Update(seconds);
        if (IsBusy) return;
        if (visit.Next == ShopStep.Closed) ShowClosure();
        else if (Shop.officeLevel != officeLevel) MoveOffice(SceneName.OnlineShop);
        else if (visit.WantsServers) OpenServers();
        else if (visit.Next != shownStep) ShowStep(visit.Next);
        else if (visit.NoticeInvestor() is { } round) ShowInvestor(round);
        else if (visit.NoticeComplaints()) WarnOfComplaints();
    }

    protected override void WorkDay()
    {
        if (visit.WorkDay() is not { } day) return;
        floor.ShowDay(day, Plate.ReadoutOf("cart"));
        Refresh();
        if (day.HadNothingToSend) NotifyOfDay(DescribeEmptyDay());
        else if (day.IsNearlyOverloaded) NotifyOfDay(Game.ShopText(BusinessCommonTxt.ServersAreFull));
        if (day.SoldOut.Count > 0) NotifyOfDay(DescribeSoldOut(day.SoldOut));
        if (day.HadAdvert) NotifyOfDay(string.Format(Game.Text(Txt.AdvertBringsFans), day.NewFans.ToString("#,0")));
        if (day.LostFans > 0) NotifyOfDay(string.Format(Game.Text(Txt.FansLeft), day.LostFans.ToString("#,0")));
        if (day.NewComplaints > 0) After(SecondsOfParcels, ShowComplains);
        if (day.IsOverloaded && visit.NoticeOverload() is { } question)
        {
            Game.Events.Start(question, OfferGoods);
            return;
        }
        if (day.IsOverloaded) Notify(Game.Text(Txt.OverloadedAgain));
        if (!Game.Events.StartIfDue(OfferGoods)) OfferGoods();
    }

    /// <summary>Says what a day has brought. The next days replace it.</summary>
    void NotifyOfDay(string text) => Game.GlobalTip.showTips(text, DayNoticeSeconds);

    /// <summary>Names the first goods that have sold out, and counts the others, so that the notice stays short.</summary>
    string DescribeSoldOut(IReadOnlyList<int> supplyIds)
    {
        var names = NamesOf(supplyIds.Take(MaxNamesInNotice));
        var others = supplyIds.Count - MaxNamesInNotice;
        return string.Format(Game.Text(others > 0 ? Txt.MoreSoldOut : Txt.SoldOut), names, others);
    }

    string NamesOf(IEnumerable<int> supplyIds) => string.Join(Game.Text(SharedTxt.ListSeparator), supplyIds.Select(Life.ShopStock.NameOf));

    /// <summary>Says why nothing was sent.</summary>
    string DescribeEmptyDay()
    {
        if (Life.ShopStock.GetAllGoodsAmount() == 0) return Game.ShopText(BusinessCommonTxt.NothingSent);
        return Game.Text(Life.ShopStock.GetAllGoodsOrders() > 0 ? Txt.SaleIsSoldOut : Txt.StockIsOffSale);
    }

    /// <summary>
    /// Presents goods that have just opened, and stops the week if something must be done about the others: if they are off sale or run out.
    /// </summary>
    void OfferGoods()
    {
        if (visit.NoticeNewGoods() is { Count: > 0 } newGoods)
        {
            floor.Cheer();
            NewGoodsOffer.Announce(Game, newGoods, AskAgain);
        }
        else if (visit.ShouldOfferShelves) AskAboutShelves();
        else if (visit.ShouldOfferGoods) AskToRestock();
    }

    void AskAgain()
    {
        Refresh();
        OfferGoods();
    }

    /// <summary>Asks what to do about goods that nobody can order. The stock then only matters if the next day needs more.</summary>
    void AskAboutShelves()
    {
        visit.IsPreparing = false;
        var goodsToSell = Life.ShopStock.LinesToPutOnSale.Count();
        var answer = goodsToSell > 0 ? FillShelvesButton.Create(Game, AskAgain) : BuyingButton();
        var stuck = Life.ShopDays.Outlook.Bottleneck;
        if (stuck == ShopBottleneck.InTheWay)
            AskAboutGoods(OrderStation.DescribeGoodsInTheWay(Game), Game.Text(Txt.OthersWait), FillShelvesButton.MakeRoom(Game, AskAgain), Skip);
        else if (stuck == ShopBottleneck.Unprofitable)
        {
            if (Life.ShopStock.IsCheapSale) answer = GoodsPanel.MarketPricesButton(Game, AskAgain);
            AskAboutGoods(Game.Text(Txt.NothingLeftOnSale), Game.Text(Txt.MoreWouldEarnNothing), answer, Skip);
        }
        else if (Life.ShopStock.LinesOnSale.Any()) AskAboutGoods(string.Format(Game.Text(Txt.OffSale), goodsToSell), Game.Text(Txt.SwitchThemOn), answer, Skip);
        else AskAboutGoods(Game.Text(Txt.NothingOnSale), Game.Text(Txt.NoOrders), answer, Skip);

        void Skip() => visit.SkipsShelves = true;

        // Leads to the goods that the shop could sell instead.
        Button BuyingButton() => new(Game.Text(Txt.ChooseGoods))
        {
            Name = "stock.buying",
            Pressed = () => OpenPanel(new GoodsPanel(Game, GoodsPanel.Page.Buying)),
        };
    }

    void AskToRestock()
    {
        var soldOut = Life.ShopRestock.SoldOut.Select(supply => supply.id).ToList();
        var title = soldOut.Count > 0 ? DescribeSoldOut(soldOut) : Game.Text(Txt.RunsOut);
        AskAboutGoods(title, RestockButton.DescribeNeed(Game), RestockButton.Create(Game, AskAgain), () => visit.SkipsRestocking = true);
    }

    /// <summary>Asks a question about the goods, and offers a new one below it.</summary>
    void AskAboutGoods(string title, string text, Button answer, Action skipped)
    {
        var skip = new Button(Game.Text(SharedTxt.NotNow))
        {
            Name = "stock.skip",
            Kind = ButtonKind.Secondary,
            Pressed = () =>
            {
                skipped();
                AskAgain();
            },
        };
        var shelves = new Button(Game.ShopText(BusinessCommonTxt.Shelves))
        {
            Name = "stock.shelves",
            Kind = ButtonKind.Secondary,
            Pressed = () => OpenPanel(new GoodsPanel(Game)),
        };
        ConfirmDialog? question = null;
        var newGood = NewGoodsOffer.CreateRow(Game, () =>
        {
            question?.Close();
            AskAgain();
        });
        question = new ConfirmDialog("box", Theme.Price, title, text, newGood, skip, shelves, answer);
        question.Open(Game);
    }

    /// <summary>Stops the week for an investor who has seen enough orders, because the next day can bring fewer.</summary>
    void ShowInvestor(FinancingRound round)
    {
        var title = string.Format(Game.Text(Txt.Investor), Life.GetContactNameById(round.InvestorId));
        var text = string.Format(
            Game.Text(Txt.EnoughOrders), WalletView.FormatMoney(Game, Shop.DailyOrders),
            WalletView.FormatMoney(Game, Life.ShopFinancing.RequiredOrders));
        var goOn = new Button(Game.Text(Txt.NoInvestor))
        {
            Name = "investor.skip",
            Kind = ButtonKind.Secondary,
            Pressed = () => visit.SkipsInvestors = true,
        };
        var meet = new Button(Game.Text(Txt.MeetInvestor))
        {
            Name = "investor.meet",
            Pressed = () => OpenPanel(new GrowthPanel(Game, GrowthPanel.Page.Investors)),
        };
        new ConfirmDialog(FinancingView.PortraitOf(round, InvestorSize), title, text, null, goOn, meet) { RequiresAnswer = true }.Open(Game);
    }

    /// <summary>Stops the week before complaints drive fans away.</summary>
    void WarnOfComplaints()
    {
        var title = string.Format(
            Game.Text(Txt.ComplaintsCostFans), ShopComplaintRules.ManyComplaints, ShopDayRules.MinLostFansPercent, ShopDayRules.MaxLostFansPercent);
        var goOn = new Button(Game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary };
        var settle = new Button(Game.Text(Txt.SettleComplaints))
        {
            Name = "complaints.open",

            // So many complaints have kept back the question about the goods.
            Pressed = () => OpenPanel(new ComplaintPanel(Game) { Closed = OfferGoods }),
        };
        new ConfirmDialog("chat", Theme.Bad, title, Game.Text(Txt.SettlingIsFree), goOn, settle).Open(Game);
    }

    /// <summary>Lets the first complaints pass across the room, unless some are still on their way.</summary>
    void ShowComplains()
    {
        if (remarks.Children.Count > 0) return;
        foreach (var complaint in Shop.complainBarrages) remarks.Say(Game.ShopText(complaint.infoId));
    }

    void ShowStep(ShopStep step)
    {
        shownStep = step;
        Refresh();
        if (step == ShopStep.WeekOver) Notify(Game.Text(Txt.WeekIsOver));

        // Before the first day of a week, and before the next one of a week that goes on after loading.
        if (step == ShopStep.Work) OfferGoods();

        // The player sees the room first. What needs the player then comes by itself.
        if (step is ShopStep.ChooseSchedule or ShopStep.Work or ShopStep.WeekOver) return;
        After(SecondsBeforeNextStep, () =>
        {
            if (visit.Next == step && !IsBusy) OpenNextStep();
        });
    }

    void ShowClosure()
    {
        IsClosing = true;
        Game.GlobalTip.ShowTipsNoClose(Game.Text(Txt.Bankrupt));
        Run(EndWhenRead());

        IEnumerable<Wait> EndWhenRead()
        {
            yield return Wait.Until(() => Game.Popups.Top == null);
            EndGame();
        }
    }

    void EndGame()
    {
        IsClosing = true;
        Life.Progress.EndLifeWithShop();
        Game.DarkPanel.showDarkPanelNoTip(Game.Text(Txt.GameOver), BlackOutKind.EndGame);
    }

    (string Text, bool IsEnabled) DescribeNextStep() => visit.Next switch
    {
        ShopStep.Hire => (Game.ShopText(BusinessCommonTxt.Hire), true),
        ShopStep.OfferServer => (Game.Text(SharedTxt.Continue), true),
        ShopStep.StartApp => (Game.Text(Txt.StartApp), true),
        ShopStep.BuyGoods => (Game.ShopText(BusinessCommonTxt.BuyGoods), true),
        ShopStep.ChooseSchedule => (Game.StudioText(GameCommonTxt.BeginWeek), true),
        ShopStep.Work => (Game.StudioText(GameCommonTxt.Working), false),
        ShopStep.ReadReport => (Game.Text(Txt.ReadReport), true),
        _ => (Game.Text(SharedTxt.GoHome), true),
    };

    static class Txt
    {
        public const int FirstNovelFans = 15271;
        public const int MoreNovelFans = 15291;
        public const int Bankrupt = 15342;
        public const int GameOver = 180001;
        public const int FansLeft = 770021;
        public const int WeekIsOver = 770022;
        public const int ReadReport = 770023;
        public const int StartApp = 774862;
        public const int ComplaintsCostFans = 770027;
        public const int SettlingIsFree = 770095;
        public const int SettleComplaints = 770229;
        public const int OthersWait = 770230;
        public const int AdvertBringsFans = 770024;
        public const int OverloadedAgain = 770025;
        public const int StockIsOffSale = 770017;
        public const int ChooseGoods = 774835;
        public const int SaleIsSoldOut = 774828;
        public const int NothingLeftOnSale = 774829;
        public const int MoreWouldEarnNothing = 774830;
        public const int OffSale = 774200;
        public const int SwitchThemOn = 774201;
        public const int RunsOut = 770026;
        public const int SoldOut = 774813;
        public const int MoreSoldOut = 774303;
        public const int NothingOnSale = 774900;
        public const int NoOrders = 774901;
        public const int Investor = 774571;
        public const int EnoughOrders = 774572;
        public const int MeetInvestor = 774573;
        public const int NoInvestor = 774574;
    }

    static class BusinessCommonTxt
    {
        public const int Hire = 10001;
        public const int Orders = 10027;
        public const int Complaints = 10035;
        public const int Shelves = 10039;
        public const int BuyGoods = 10041;
        public const int Fans = 10089;
        public const int HireFirst = 20002;
        public const int NothingSent = 20006;
        public const int ServersAreFull = 20013;
    }

    static class GameCommonTxt
    {
        public const int BeginWeek = 43095;
        public const int Working = 43096;
    }
}
