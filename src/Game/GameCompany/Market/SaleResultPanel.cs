using LanternStreet.Game.Companies;
using LanternStreet.Game.GameCompany.Boxes;

namespace LanternStreet.Game.GameCompany.Market;

/// <summary>The result of a game whose sale has ended.</summary>
sealed class SaleResultPanel : OfficeSheet
{
    const float BoxHeight = 330;

    static readonly SKColor HeaderColor = Colors.Rgb(0x3f7f5a);

    readonly SaleResult result;

    public SaleResultPanel(GameStage game, SaleResult result)
        : base(game, "box", HeaderColor, game.StudioText(GameCommonTxt.Title))
    {
        this.result = result;
        FitsContents = true;
    }

    protected override IEnumerable<Element?> Fill()
    {
        var sold = result.Game;
        var turnover = sold.price * sold.totalSales;
        var ledger = new Ledger();
        ledger.Add(Game.StudioText(GameCommonTxt.Score), $"{sold.score}");
        ledger.Add(Game.StudioText(GameCommonTxt.Copies), $"{sold.totalSales:#,0}");
        ledger.Add(Game.StudioText(GameCommonTxt.Price), $"{sold.price:#,0}");

        // Games sold by an older version have no record of what the company got.
        var income = sold.income > 0 ? sold.income : turnover;
        if (income < turnover) ledger.Add(Game.Text(Txt.PartnersShare), $"−{turnover - income:#,0}", Theme.Bad);
        ledger.WithTotal(Game.StudioText(GameCommonTxt.Income), $"{income:#,0}");
        yield return new Row(Gap.Wide)
        {
            new GameBoxPicture(GameCover.Of(Game, sold), BoxHeight),
            new Column(Gap.Block)
            {
                new Label(sold.name, TextStyle.Title),
                ledger,
                FansRow(),
            }.Grow(),
        };
        yield return new Button(Game.Text(SharedTxt.Continue)) { Name = "result.ok", Large = true, Pressed = Close }
            .AlignSelf(Alignment.Center);
    }

    Row FansRow()
    {
        var isGain = result.FansChange >= 0;
        var text = string.Format(Game.Text(isGain ? Txt.FansGained : Txt.FansLost), $"{Math.Abs(result.FansChange):#,0}");
        return new Row(Gap.Inner)
        {
            new IconTile(isGain ? "heart" : "broken", 52, isGain ? Theme.BrightBad : Theme.Soft, round: true),
            new Label(text, TextStyle.Lead, isGain ? Theme.Good : Theme.Bad).Grow(),
        }.WithSurface(Surfaces.Warm, (Gap.Block, Gap.Tight));
    }

    static class Txt
    {
        public const int PartnersShare = 765730;
        public const int FansGained = 765731;
        public const int FansLost = 765732;
    }

    static class GameCommonTxt
    {
        public const int Title = 43286;
        public const int Copies = 43288;
        public const int Price = 43289;
        public const int Income = 43290;
        public const int Score = 43291;
    }
}
