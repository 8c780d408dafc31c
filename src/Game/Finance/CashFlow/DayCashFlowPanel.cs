using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Finance.CashFlow;

/// <summary>The report behind the morning's receipt. It switches between yesterday and the running week.</summary>
public sealed class DayCashFlowPanel : Paper
{
    const int WeekTab = 1;
    const float TabsWidth = 520;

    readonly GameStage game;
    readonly Column page = new(Gap.Block);

    public DayCashFlowPanel(GameStage game) : base(CashFlowView.PageWidth)
    {
        this.game = game;
        game.DataManager.OpenCashFlow();

        // Docked at the top, so that the tabs stay in place when the page's height changes.
        Dock = (Alignment.Center, Alignment.Start);
        Margin = new Padding(0, 2 * Gap.Huge, 0, 0);
        var tabs = new Tabs(game.Text(CashFlowTxt.Yesterday), game.Text(Txt.ThisWeek))
        {
            Changed = tab => ShowPanel(showsWeek: tab == WeekTab),
        };
        Add(tabs.FixedWidth(TabsWidth).AlignSelf(Alignment.Center));
        Add(page);
        ShowPanel(showsWeek: false);
    }

    void ShowPanel(bool showsWeek)
    {
        var player = game.PlayerData;
        page.Clear();
        page.Add(new CashFlowView(game, showsWeek ? player.moneyFluList[^1] : player.previousDayCashFlow));
        if (showsWeek || !game.DataManager.Sleep.OverspentYesterday) return;

        var warning = string.Format(game.Text(Txt.OverspendingRule), SleepRules.PressureForOverspending);
        page.Add(new Chip(warning, Theme.Bad, "pressure").AlignSelf(Alignment.Center));
        if (player.myCompanyType == CompanyType.OnlineShop)
            page.Add(new Label(ShopPay.Describe(game), TextStyle.Note, Theme.Soft).Centered());
    }

    static class Txt
    {
        public const int ThisWeek = 750005;
        public const int OverspendingRule = 750006;
    }
}
