namespace LanternStreet.Game.Finance.CashFlow;

/// <summary>Money that came in, or went out: the sum, and a stroke of the marker for each of its parts.</summary>
sealed class CashColumn : Column
{
    const float IconSize = 40;

    /// <param name="game">Where the names are.</param>
    /// <param name="title">The text above the sum.</param>
    /// <param name="total">The sum.</param>
    /// <param name="color">The colour of the marker.</param>
    /// <param name="lines">What the sum is made of.</param>
    /// <param name="most">The amount whose stroke is as long as there is room.</param>
    public CashColumn(
        GameStage game, int title, long total, SKColor color, IEnumerable<(CashLine Line, long Amount)> lines, long most)
        : base(Gap.Inner)
    {
        Add(new Row(Gap.Inner)
        {
            Paper.PrintedLabel(game.Text(title), TextStyle.Head.Size, bold: true).Grow(),
            new Label($"{total:#,0}", TextStyle.Head with { Serif = true }, color),
        });
        Add(Paper.Divider());
        foreach (var (line, amount) in lines)
        {
            Add(new Row(Gap.Inner)
            {
                new IconTile(line.Icon, IconSize, color, round: true),
                new Column(Gap.Tiny)
                {
                    new Row(Gap.Tight)
                    {
                        Paper.PrintedLabel(game.Text(line.Name), TextStyle.Body.Size).Grow(),
                        Paper.PrintedLabel($"{amount:#,0}", TextStyle.Body.Size, bold: true),
                    },
                    new Stroke((float)amount / most, color),
                }.Grow(),
            });
        }
    }

    /// <summary>A line of the marker, drawn when the page is opened.</summary>
    sealed class Stroke : Element
    {
        const float Thickness = 9;
        const float Seconds = .7f;

        readonly float share;
        readonly SKColor color;
        float drawn;

        public Stroke(float share, SKColor color)
        {
            this.share = share;
            this.color = color;
            FixedHeight = Thickness;
        }

        protected override void OnEnterStage()
        {
            base.OnEnterStage();
            Animate(Seconds, at =>
            {
                drawn = at;
                Redraw();
            }, Engine.Scene.Ease.OutCubic);
        }

        protected override SKSize Measure(float width) => new(float.IsInfinity(width) ? 100 : width, Thickness);

        protected override void Draw(SKCanvas canvas) =>
            canvas.Box(0, 0, Math.Max(Thickness, Width * share * drawn), Thickness, color.Fade(.75f), Thickness / 2);
    }
}
