namespace LanternStreet.Game.Finance.Invest;

/// <summary>
/// How the sale of an investment usually ends, from best to worst, each with its chance. Accidents have a line of their own, because they
/// cost extra.
/// </summary>
sealed class SaleEndingsView : Column
{
    readonly GameStage game;

    /// <param name="game">The stage.</param>
    /// <param name="sale">The sale.</param>
    /// <param name="damages">What an accident costs at worst; 0 if the player has no cash to lose.</param>
    public SaleEndingsView(GameStage game, InvestmentSale sale, int damages) : base(Gap.Tight)
    {
        this.game = game;
        Add(new Label(game.Text(Txt.HowItEnds), TextStyle.Note));
        Add(new Grid(sale.Endings.Count, Gap.Tiny).WithChildren(sale.Endings.Select(Cell)));
        if (damages == 0) return;
        // Either accident then takes everything.
        var takesAllCash = damages == sale.LossOf(SaleOutcome.SmallLoss);
        Add(new Flow(Gap.Tight)
        {
            new Label(string.Format(game.Text(Txt.Accident), sale.Roulette.AccidentPercent), TextStyle.Note) { MinHeight = 36 },
            new Chip(takesAllCash ? game.Text(Txt.AllCash) : string.Format(game.Text(Txt.Damages), damages), Theme.Bad, "coin"),
            DiamondsInstead(game, SaleOutcome.LargeLoss),
        });
    }

    /// <summary>The diamonds that the player can pay instead of a loss.</summary>
    public static Chip DiamondsInstead(GameStage game, SaleOutcome loss) =>
        new(string.Format(game.Text(Txt.OrDiamonds), InvestmentSale.DiamondsAgainst(loss)), Theme.Gem, "gem");

    Column Cell(SaleEnding ending)
    {
        var (text, color) = ending.Outcome switch
        {
            SaleOutcome.Ruin => (game.Text(Txt.Lost), Theme.Bad),
            SaleOutcome.OfferAtCost => (game.Text(Txt.MoneyBack), Theme.Soft),
            var offer => ($"×{(int)offer}", Theme.Good),
        };
        var tint = Colors.Mix(color, SKColors.White, .88f);
        return new Column
        {
            new Label(text, TextStyle.Tiny.Strong, color.ForText()).Centered(),
            new Label($"{ending.Percent}%", TextStyle.Note).Centered(),
        }.WithSurface((canvas, cell) => canvas.Box(0, 0, cell.Width, cell.Height, tint, Corner.Chip), (0, Gap.Tiny));
    }

    static class Txt
    {
        public const int Damages = 754881;
        public const int AllCash = 754882;
        public const int HowItEnds = 754940;
        public const int MoneyBack = 754941;
        public const int Lost = 754942;

        /// <summary>{0} is the chance of an accident at each spin, in percent.</summary>
        public const int Accident = 754943;

        /// <summary>{0} is a number of diamonds.</summary>
        public const int OrDiamonds = 754944;
    }
}
