namespace LanternStreet.Game.Finance.Invest;

/// <summary>The list of the player's investments.</summary>
public sealed class InvestPanel : HeaderSheet
{
    const int Columns = 4;
    const int VisibleRows = 2;
    const float PanelWidth = 1560;
    const float EmptyWidth = 860;
    const float ScrollHeight = 860;

    static readonly SKColor HeaderColor = Colors.Rgb(0x3f9a78);

    public InvestPanel(GameStage game) : base(null, game.Text(Txt.Title), TotalText(game), HeaderColor)
    {
        var investments = game.DataManager.Investments;
        MyInvest[] listed = [.. investments.Listed];
        FixedWidth = listed.Length == 0 ? EmptyWidth : PanelWidth;
        Add(listed.Length == 0 ? EmptyNotice(game) : Cards(game, listed));
        Closed = investments.EndGuide;
    }

    static string TotalText(GameStage game)
    {
        var total = game.DataManager.Investments.TotalCost;
        return total == 0 ? "" : string.Format(game.Text(Txt.Invested), $"{total:#,0}");
    }

    static Element Cards(GameStage game, MyInvest[] listed)
    {
        var grid = new Grid(Columns, Gap.Block).WithChildren(listed.Select(invest => new InvestCard(game, invest)));
        return listed.Length <= VisibleRows * Columns ? grid : new ScrollArea(grid).FixedHeight(ScrollHeight);
    }

    static Column EmptyNotice(GameStage game) => new Column(Gap.Edge)
    {
        new Picture("plant/0", 360, 258) { Light = Light.Noon, Radius = 0, CropsToFill = false }.AlignSelf(Alignment.Center),
        new Label(game.Text(Txt.NoInvestments), TextStyle.Head).Centered(),
    }.Padding(Gap.Huge);

    public static class Txt
    {
        public const int Invested = 11468;
        public const int Title = 18005;
        public const int NoInvestments = 68395;
    }
}
