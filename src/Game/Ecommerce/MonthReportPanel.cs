using LanternStreet.Game.Companies;
using LanternStreet.Game.Companies.Tasks;

namespace LanternStreet.Game.Ecommerce;

/// <summary>
/// The report that the owner reads before leaving the office at the end of a month. A shop that does not pass it must close, so the
/// report leads to whatever could still bring money.
/// </summary>
public sealed class MonthReportPanel : OfficeSheet
{
    readonly Action leave;
    readonly Action endGame;
    readonly Action<Sheet> open;

    /// <param name="game">The stage.</param>
    /// <param name="leave">Leaves the office.</param>
    /// <param name="endGame">Ends the game, because the shop cannot go on.</param>
    /// <param name="open">Opens another panel of the office.</param>
    public MonthReportPanel(GameStage game, Action leave, Action endGame, Action<Sheet> open)
        : base(game, "chart", Colors.Rgb(0x2f69b8), game.ShopText(BusinessCommonTxt.Title))
    {
        this.leave = leave;
        this.endGame = endGame;
        this.open = open;
        FitsContents = true;
    }

    protected override IEnumerable<Element?> Fill()
    {
        var survives = Life.ShopReports.SurvivesMonth;
        yield return new MonthReportView(Game);
        yield return new Label(Game.Text(survives ? Txt.GoesOn : Txt.MustClose), TextStyle.Body).Centered();
        if (!survives && WaysOut().ToList() is { Count: > 0 } waysOut)
        {
            yield return new Label(Game.Text(Txt.StillPossible), TextStyle.Body.Strong).AlignSelf(Alignment.Center);
            yield return new Row(Gap.Tight).WithChildren(waysOut).AlignSelf(Alignment.Center);
        }
        yield return new Row(Gap.Block)
        {
            new Button(Game.Text(Txt.Stay)) { Kind = ButtonKind.Secondary, Pressed = Close },
            new Button(Game.Text(SharedTxt.GoOut)) { Name = "month.leave", IsCostly = true, Kind = survives ? ButtonKind.Main : ButtonKind.Danger, Pressed = Leave },
        }.AlignSelf(Alignment.Center);
    }

    /// <summary>What brings the shop money without another working day.</summary>
    IEnumerable<Button> WaysOut()
    {
        if (CompanyTaskPanel.ClaimCaption(Game) is { } claim)
            yield return CreateWayOut("month.tasks", claim, () => new CompanyTaskPanel(Game));
        if (Life.ShopFinancing.CanMeetInvestor)
            yield return CreateWayOut("month.investor", Game.Text(Txt.MeetInvestor), () => new GrowthPanel(Game, GrowthPanel.Page.Investors));
        if (Life.CompanyInvests.SellableCount > 0)
            yield return CreateWayOut("month.start-ups", Game.Text(Txt.SellStartUps), () => ShopScene.CreateReport(Game).ShowInvestments());
    }

    Button CreateWayOut(string name, string text, Func<Sheet> createPanel) => new(text, small: true)
    {
        Name = name,
        Pressed = () =>
        {
            Close();
            open(createPanel());
        },
    };

    void Leave()
    {
        Close();
        if (Life.ShopReports.SurvivesMonth) leave();
        else endGame();
    }

    static class Txt
    {
        public const int GoesOn = 770112;
        public const int MustClose = 770113;
        public const int Stay = 770114;
        public const int StillPossible = 770118;
        public const int SellStartUps = 770124;
        public const int MeetInvestor = 774573;
    }

    static class BusinessCommonTxt
    {
        public const int Title = 10010;
    }
}
