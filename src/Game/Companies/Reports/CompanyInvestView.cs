using LanternStreet.Game.Finance.Invest;

namespace LanternStreet.Game.Companies.Reports;

/// <summary>The start-ups that the company has invested in. Each can be sold when its lock is over, with one try a day.</summary>
sealed class CompanyInvestView : Column
{
    const float PlantSize = 84;
    const float ActionWidth = 270;

    static readonly SKColor[] TileColors = [Colors.Rgb(0x43b89a), Colors.Rgb(0x5aa9e6), Colors.Rgb(0xf5a623), Colors.Rgb(0xa78bfa)];

    readonly GameStage game;
    readonly Action refresh;

    /// <param name="game">The stage.</param>
    /// <param name="refresh">Rebuilds the page after a sale.</param>
    public CompanyInvestView(GameStage game, Action refresh) : base(Gap.Inner)
    {
        this.game = game;
        this.refresh = refresh;
        Add(new Label(game.Text(Txt.HowItWorks), TextStyle.Note, Theme.Soft));
        var invests = game.DataManager.CompanyInvests.Held.OrderByDescending(CompanyInvestRules.CanSell);
        Add(new ScrollList<MyCompanyInvestData>([.. invests], EntryOf) { EmptyText = game.Text(Txt.None) }.Grow());
    }

    Entry EntryOf(MyCompanyInvestData invest)
    {
        var sale = new CompanySale(game.DataManager, invest);
        return new Entry(
            new IconTile("rocket", PlantSize, TileColors[invest.id % TileColors.Length]),
            sale.Name,
            string.Format(game.Text(Txt.Invested), $"{sale.Cost:#,0}"),
            ActionFor(invest, sale));
    }

    Element ActionFor(MyCompanyInvestData invest, CompanySale sale)
    {
        if (CompanyInvestRules.CanSell(invest))
        {
            return new Button(game.Text(SharedTxt.Sell)) { Name = $"invest.{invest.id}", Pressed = () => Sell(sale) }.FixedWidth(ActionWidth);
        }
        var isLocked = invest.daysLimit > 0;
        var text = isLocked ? string.Format(game.Text(Txt.DaysLeft), invest.daysLimit) : game.Text(Txt.TriedToday);
        return new Column { new Chip(text, isLocked ? Theme.Info : Theme.Soft, isLocked ? "lock" : "hourglass").AlignSelf(Alignment.Center) }
            .FixedWidth(ActionWidth);
    }

    void Sell(CompanySale sale) => new InvestSellPanel(game, sale) { Closed = refresh }.Open(game);

    static class Txt
    {
        public const int Invested = 11468;
        public const int HowItWorks = 760555;
        public const int None = 760556;
        public const int DaysLeft = 760557;
        public const int TriedToday = 760558;
    }
}
