using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Game.Shopping.Stall;

/// <summary>Creates the panel that sums up an evening at the stall: takings, costs and profit.</summary>
static class StallSummary
{
    public static MiniGameResultPanel Create(GameStage game, StallSession session, Action done)
    {
        var hasProfit = session.Profit > 0;
        var panel = new MiniGameResultPanel(hasProfit, "coin", game.Text(Txt.Title)) { PlaysEffects = session.IsWorthCelebrating };
        panel.Add(new Column(Gap.Tight)
        {
            AmountRow(string.Format(game.Text(Txt.Takings), session.PiecesSold), session.Takings, TextStyle.Body),
            AmountRow(game.Text(Txt.CostOfSales), -session.CostOfSales, TextStyle.Body),
            session.RainLoss > 0 ? AmountRow(game.Text(Txt.RainLoss), -session.RainLoss, TextStyle.Body) : null,
            AmountRow(game.Text(Txt.Profit), session.Profit, TextStyle.Head),
        }.WithSurface(Surfaces.Warm, (Gap.Edge, Gap.Block)));
        if (session.onSaleList.Count > 0) panel.AddNote(game.Text(Txt.GoodsKept));
        panel.AddChoice(new Button(game.Text(SharedTxt.Continue)) { Name = "stall.done", Pressed = done });
        return panel;
    }

    static Row AmountRow(string name, int coins, TextStyle style) => new(Gap.Tight)
    {
        new Label(name, style).Grow(),
        new Label($"{coins:+#,0;−#,0;0}", style.Strong, coins < 0 ? Theme.Bad : Theme.Good),
        new Icon("coin", 24, Theme.Price),
    };

    static class Txt
    {
        public const int Title = 747704;
        public const int Takings = 747705;
        public const int CostOfSales = 747706;
        public const int RainLoss = 747707;
        public const int Profit = 747708;
        public const int GoodsKept = 747709;
    }
}
