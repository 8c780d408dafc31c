namespace LanternStreet.Game.Finance.CashFlow;

/// <summary>The income or the outlay of a day or a week: the total, and a row with a bar for each category.</summary>
sealed class CashFlowColumn : Column
{
    const float IconSize = 44;

    /// <param name="game">The stage that has the texts.</param>
    /// <param name="titleId">The id of the heading.</param>
    /// <param name="total">The total beside the heading.</param>
    /// <param name="color">The colour of the total, the icons and the bars.</param>
    /// <param name="lines">The categories and their amounts.</param>
    /// <param name="maxAmount">The amount whose bar fills the width.</param>
    public CashFlowColumn(GameStage game, int titleId, long total, SKColor color, IEnumerable<CashFlowLine> lines, long maxAmount)
        : base(Gap.Inner)
    {
        Add(new Row(Gap.Inner)
        {
            Paper.PrintedLabel(game.Text(titleId), TextStyle.Head.Size, bold: true).Grow(),
            new Label($"{total:#,0}", TextStyle.Head with { Serif = true }, color),
        });
        Add(Paper.Divider());
        foreach (var (category, amount) in lines)
        {
            Add(new Row(Gap.Inner)
            {
                new IconTile(category.Icon, IconSize, color, round: true),
                new Column(Gap.Tiny)
                {
                    new Row(Gap.Tight)
                    {
                        Paper.PrintedLabel(game.Text(category.NameId), TextStyle.Body.Size).Grow(),
                        Paper.PrintedLabel($"{amount:#,0}", TextStyle.Body.Size, bold: true),
                    },
                    new AmountBar((float)amount / maxAmount, color),
                }.Grow(),
            });
        }
    }

    /// <summary>A bar that grows to its share of the width when the page opens.</summary>
    sealed class AmountBar : Element
    {
        const float Thickness = 9;
        const float GrowSeconds = .7f;

        readonly float share;
        readonly SKColor color;
        float progress;

        public AmountBar(float share, SKColor color)
        {
            this.share = share;
            this.color = color;
            FixedHeight = Thickness;
        }

        protected override void OnEnterStage()
        {
            base.OnEnterStage();
            Animate(GrowSeconds, value =>
            {
                progress = value;
                Redraw();
            }, Ease.OutCubic);
        }

        protected override SKSize Measure(float width) => new(float.IsInfinity(width) ? 100 : width, Thickness);

        protected override void Draw(SKCanvas canvas) =>
            canvas.Box(0, 0, Math.Max(Thickness, Width * share * progress), Thickness, color.Fade(.75f), Thickness / 2);
    }
}
