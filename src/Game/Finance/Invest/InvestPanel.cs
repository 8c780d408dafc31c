namespace LanternStreet.Game.Finance.Invest;

/// <summary>The role's investments, which stand on a windowsill and grow.</summary>
public sealed class InvestPanel : HeaderSheet
{
    const int Title = 18005;
    const int Invested = 11468;
    const int Coins = 15014;
    const int EmptySill = 68395;
    const int Columns = 4;
    const float TwoRows = 760;

    public InvestPanel(GameStage game) : base(null, game.Text(Title), Sum(game), Colors.Rgb(0x3f9a78))
    {
        var held = game.PlayerData.myInvests.Where(invest => InvestCard.IsShown(game, invest)).ToArray();
        var sill = new Grid(Columns, Gap.Block).WithChildren(held.Select(invest => new InvestCard(game, invest)));
        Add(held.Length == 0 ? Nothing(game) : held.Length <= 2 * Columns ? sill : new ScrollArea(sill).FixedHeight(TwoRows));
        // Whoever has seen this needs no guide to their first investment any more.
        Closed = () => game.PlayerData.FirstNewsInvest = 0;
    }

    static string Sum(GameStage game)
    {
        var sum = game.PlayerData.myInvests.Sum(invest => (long)invest.cost);
        return sum == 0 ? "" : $"{game.Text(Invested)} {sum:#,0}{game.Text(Coins)}";
    }

    static Column Nothing(GameStage game) => new Column(Gap.Edge)
    {
        new Picture("plant/0", 360, 258) { Light = Light.Noon, Radius = 0, CropsToFill = false }.AlignSelf(Alignment.Center),
        new Label(game.Text(EmptySill), TextStyle.Head).Centered(),
    }.Padding(Gap.Huge);
}
