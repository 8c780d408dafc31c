namespace LanternStreet.Game.Companies.Reports;

/// <summary>A page of the company's report.</summary>
/// <param name="Name">The name on its tab.</param>
/// <param name="Create">Creates its contents, which fill the sheet. The argument rebuilds the page.</param>
public sealed record ReportPage(string Name, Func<Action, Element> Create);

/// <summary>The report of the player's company: the year's money, the owners, and the start-ups that it has invested in.</summary>
public sealed class ReportPanel : OfficeSheet
{
    static readonly SKColor HeaderColor = Colors.Rgb(0x4f78c8);

    readonly ReportPage[] pages;
    readonly Tabs tabs;

    /// <param name="game">The stage.</param>
    /// <param name="ownPages">The pages that only this kind of company has.</param>
    public ReportPanel(GameStage game, params IEnumerable<ReportPage> ownPages)
        : base(game, "chart", HeaderColor, game.Text(Txt.Title))
    {
        pages =
        [
            new(game.StudioText(GameCommonTxt.Finance), _ => new FinanceView(game)),
            new(game.StudioText(GameCommonTxt.Owners), _ => new OwnersView(game)),
            .. ownPages,
            new(game.Text(SharedTxt.Investments), refresh => new CompanyInvestView(game, refresh)),
        ];
        tabs = new Tabs(pages.Select(page => page.Name)) { Name = "report.tabs", Changed = _ => Refresh() };
    }

    /// <summary>Shows another page.</summary>
    public int Page
    {
        get => tabs.SelectedIndex;
        set => tabs.SelectedIndex = value;
    }

    /// <summary>Turns to the start-ups, which are the last page.</summary>
    public ReportPanel ShowInvestments()
    {
        Page = pages.Length - 1;
        return this;
    }

    /// <summary>Turns to the start-ups if one can be sold.</summary>
    public ReportPanel ShowNews() => Life.CompanyInvests.SellableCount > 0 ? ShowInvestments() : this;

    protected override IEnumerable<Element?> Fill()
    {
        tabs.ShowCount(pages.Length - 1, Life.CompanyInvests.SellableCount);
        yield return tabs;
        yield return pages[tabs.SelectedIndex].Create(Refresh).Grow();
    }

    static class Txt
    {
        public const int Title = 760550;
    }

    static class GameCommonTxt
    {
        public const int Owners = 43123;
        public const int Finance = 43124;
    }
}
