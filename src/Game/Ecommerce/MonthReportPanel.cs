using LanternStreet.Game.Companies;

namespace LanternStreet.Game.Ecommerce;

/// <summary>The report that the owner reads before leaving the office at the end of a month. A shop that does not pass it must close.</summary>
public sealed class MonthReportPanel : OfficeSheet
{
    readonly Action leave;
    readonly Action endGame;

    /// <param name="game">The stage.</param>
    /// <param name="leave">Leaves the office.</param>
    /// <param name="endGame">Ends the game, because the shop cannot go on.</param>
    public MonthReportPanel(GameStage game, Action leave, Action endGame)
        : base(game, "chart", Colors.Rgb(0x2f69b8), game.ShopText(BusinessCommonTxt.Title))
    {
        this.leave = leave;
        this.endGame = endGame;
        FitsContents = true;
    }

    protected override IEnumerable<Element?> Fill()
    {
        var survives = Life.ShopReports.SurvivesMonth;
        yield return new MonthReportView(Game);
        yield return new Label(Game.Text(survives ? Txt.GoesOn : Txt.MustClose), TextStyle.Body).Centered();
        yield return new Row(Gap.Block)
        {
            new Button(Game.Text(Txt.Stay)) { Kind = ButtonKind.Secondary, Pressed = Close },
            new Button(Game.Text(SharedTxt.GoOut)) { Name = "month.leave", Kind = survives ? ButtonKind.Main : ButtonKind.Danger, Pressed = Leave },
        }.AlignSelf(Alignment.Center);
    }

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
    }

    static class BusinessCommonTxt
    {
        public const int Title = 10010;
    }
}
