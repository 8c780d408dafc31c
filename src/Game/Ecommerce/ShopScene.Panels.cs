using LanternStreet.Game.Companies;
using LanternStreet.Game.Companies.Reports;
using LanternStreet.Game.Companies.Tasks;
using LanternStreet.Game.MiniGames.Puzzle.Blocks;

namespace LanternStreet.Game.Ecommerce;

// Which panel belongs to which step, and which to which button of the dock.
public sealed partial class ShopScene
{
    Sheet? CreatePanelOfNextStep() => visit.Next switch
    {
        ShopStep.Hire => CreateCapacityPanel(),
        ShopStep.StartApp => new GrowthPanel(Game, GrowthPanel.Page.App),
        ShopStep.BuyGoods => new GoodsPanel(Game, GoodsPanel.Page.Buying),
        ShopStep.ChooseSchedule => new SchedulePanel(Game, visit.ChooseSchedule),
        ShopStep.ReadReport => new WeekReportPanel(Game, visit.EndWeek, GoHome, () => OpenPanel(new GrowthPanel(Game, GrowthPanel.Page.Investors))),
        _ => null,
    };

    void AddDockButtons()
    {
        AddDockButton("shop.goods", "box", Colors.Rgb(0xb97a0e), Game.ShopText(PanelBusinessCommonTxt.Goods),
            () => OpenOperation(() => new GoodsPanel(Game)), () => Life.ShopStock.NewLines + (Life.ShopNewGoods.Best == null ? 0 : 1));
        AddDockButton("shop.capacity", "people", Colors.Rgb(0x2f8f83), Game.Text(PanelTxt.Capacity),
            () => OpenUnlessEventIsDue(() => CreateCapacityPanel(PageOfBottleneck)));
        AddDockButton("shop.growth", "rocket", Colors.Rgb(0xc7304e), Game.Text(PanelTxt.Growth), () => OpenOperation(() => new GrowthPanel(Game, GrowthPanel.PageWithNews(Life))),
            () => GrowthPanel.CountNews(Life));
        AddDockButton("shop.complaints", "chat", Colors.Rgb(0xd9622b), Game.ShopText(PanelBusinessCommonTxt.Complaints),
            () => OpenOperation(() => new ComplaintPanel(Game)), () => Life.OnlineShop.IsWeekDone ? 0 : Shop.complains.Count);
        AddDockButton("shop.parcels", "gift", Colors.Rgb(0x5a86d6), Game.Text(PanelTxt.Unpack), OpenParcels,
            () => Life.Blocks.IsReminderDue ? 1 : 0);
        AddDockButton("shop.boss", "crown", Colors.Rgb(0x8f6fc0), Game.Text(PanelTxt.Boss), () => OpenOperation(() => new ShopBoostPanel(Game)));
        AddDockButton("shop.report", "chart", Colors.Rgb(0x4f78c8), Game.Text(PanelTxt.Report), () => OpenUnlessEventIsDue(() => CreateReport(Game).ShowNews()),
            () => Life.CompanyInvests.SellableCount);
        AddDockButton("shop.tasks", "list", Colors.Rgb(0x43a08a), Game.Text(PanelTxt.Tasks), () => OpenOperation(() => new CompanyTaskPanel(Game)),
            () => Life.CompanyTasks.ClaimableCount);
        if (Life.testVersion) AddDockButton("shop.dev", "wrench", Theme.Soft, "Dev", () => Game.Views.OpenShopCheats(ShowComplains));
    }

    CapacityPanel CreateCapacityPanel(CapacityPanel.Page page = CapacityPanel.Page.People) => new(Game, page) { Changed = Refresh };

    /// <summary>Creates the company's report, with a page for the current month.</summary>
    internal static ReportPanel CreateReport(GameStage game) =>
        new(game, new ReportPage(game.ShopText(PanelBusinessCommonTxt.Month), _ => new MonthReportView(game)));

    /// <summary>The page with what the shop lacks most. Without people, it does not work at all.</summary>
    CapacityPanel.Page PageOfBottleneck => !Life.ShopStaff.MustHire && Life.ShopDays.Outlook.Bottleneck == ShopBottleneck.Servers
        ? CapacityPanel.Page.Rooms
        : CapacityPanel.Page.People;

    void OpenCapacity() => OpenUnlessEventIsDue(() => CreateCapacityPanel());

    void OpenUnlessEventIsDue(Func<Sheet> create)
    {
        if (!StartEventIfDue(resume: () => OpenUnlessEventIsDue(create))) OpenPanel(create());
    }

    /// <summary>Opens a panel, unless an event is due, or the one for hiring while the office waits for people.</summary>
    void OpenOperation(Func<Sheet> create)
    {
        if (StartEventIfDue(resume: () => OpenOperation(create))) return;
        if (Life.ShopStaff.MustHire) ShowWhomToHire();
        else OpenPanel(create());
    }

    /// <summary>Says for whom the office waits, and leads to the panel that marks them.</summary>
    void ShowWhomToHire()
    {
        var names = Life.ShopStaff.MissingKinds.Select(kind => Game.GameData.Pick(kind.name, kind.name_cht, kind.name_eng));
        new ConfirmDialog(
            "people", Theme.Info, Game.ShopText(BusinessCommonTxt.HireFirst), string.Join(Game.Text(SharedTxt.ListSeparator), names),
            new Button(Game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary },
            new Button(Game.ShopText(BusinessCommonTxt.Hire)) { Name = "hire.first", Pressed = () => OpenPanel(CreateCapacityPanel()) }).Open(Game);
    }

    /// <summary>Opens the game with the week's parcels.</summary>
    void OpenParcels()
    {
        if (StartEventIfDue(resume: OpenParcels)) return;
        if (!Game.GlobalTip.ShowIfRefused(Life.Blocks.RefusalOfGame())) new BlockGamePanel(Game) { Paid = Refresh }.Open();
    }

    /// <summary>Opens the servers after the player has decided to buy some for an overloaded shop.</summary>
    void OpenServers()
    {
        visit.WantsServers = false;
        OpenPanel(CreateCapacityPanel(CapacityPanel.Page.Rooms));
    }

    static class PanelTxt
    {
        public const int Capacity = 770040;
        public const int Growth = 770070;
        public const int Boss = 766189;
        public const int Report = 760559;
        public const int Tasks = 760543;
        public const int Unpack = 779015;
    }

    static class PanelBusinessCommonTxt
    {
        public const int Month = 10010;
        public const int Goods = 10039;
        public const int Complaints = 10044;
    }
}
