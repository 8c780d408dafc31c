namespace LanternStreet.Game.Finance.CashFlow;

/// <summary>
/// Yesterday's receipt. It comes out below the purse in the morning, is read in three seconds and goes by itself; a touch opens
/// the account book instead.
/// </summary>
public sealed class DayCashFlowPanel : Pressable
{
    const int Yesterday = 11247;
    const int Printer = 25;
    const int MostLines = 2;
    const float Breadth = 330;
    const float Below = 96;
    const float Edge = 18;
    const float TimeToPrint = .55f;
    const float TimeToRead = 6;
    const float Tooth = 15;
    const float IconSize = 32;

    readonly GameStage game;

    public DayCashFlowPanel(GameStage game)
    {
        this.game = game;
        FixedWidth = Breadth;
        CornerRadius = Corner.Chip;
        BitmapCacheMargin = Gap.Edge;
        Dock = (Alignment.End, Alignment.Start);
        Margin = new Padding(0, Below, Edge, 0);
        this.WithSurface(Roll, new Padding(Gap.Edge, Gap.Edge, Gap.Edge, Gap.Edge + Tooth));
        var day = game.PlayerData.previousDayCashFlow;
        var left = day.income - day.outlay;
        Add(new Column(Gap.Tight)
        {
            Paper.PrintedLabel(game.Text(Yesterday), TextStyle.Lead.Size, bold: true).Centered(),
            new Label($"{left:+#,0;−#,0;0}", TextStyle.Figure with { Serif = true }, left < 0 ? Theme.Bad : Theme.Good).Centered(),
            Paper.Divider(),
        }.WithChildren(
        [
            .. Lines(CashLine.Largest(CashLine.Income, day, day.income, MostLines), "+", Theme.Good),
            .. Lines(CashLine.Largest(CashLine.Outlay, day, day.outlay, MostLines), "−", Theme.Price),
        ]).Grow());
        Pressed = OpenBook;
    }

    IEnumerable<Row> Lines(IEnumerable<(CashLine Line, long Amount)> lines, string sign, SKColor color) =>
        lines.Select(each => new Row(Gap.Tight)
        {
            new IconTile(each.Line.Icon, IconSize, color, round: true),
            Paper.PrintedLabel(game.Text(each.Line.Name), TextStyle.Note.Size).ShrinkToFit().Grow(),
            new Label($"{sign}{each.Amount:#,0}", TextStyle.Body.Strong, color),
        });

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Run(Live());
    }

    IEnumerable<Wait> Live()
    {
        game.Sound.Play(Printer);
        Pivot = new SKPoint(.5f, 0);
        ScaleY = 0;
        yield return Animate(TimeToPrint, at => ScaleY = at, Ease.OutBack);
        yield return TimeToRead;
        yield return FadeTo(0, .4f);
        Remove();
    }

    void OpenBook()
    {
        Remove();
        new WeekCashFlowPanel(game).Open(game);
    }

    /// <summary>Paper off a roll, torn at its lower end.</summary>
    static void Roll(SKCanvas canvas, Element on)
    {
        var w = on.Width;
        var h = on.Height - Tooth;
        canvas.Shadow(0, 0, w, h, 6, 12, .35f, 6);
        canvas.GradientBox(0, 0, w, h, Colors.Rgb(0xffffff), Colors.Rgb(0xfdf6e6));
        var teeth = (int)(w / Tooth);
        var paper = Colors.Rgb(0xfdf6e6);
        for (var tooth = 0; tooth < teeth; tooth++)
        {
            var from = w * tooth / teeth;
            var to = w * (tooth + 1) / teeth;
            canvas.Polygon(paper, from, h - 1, to, h - 1, (from + to) / 2, h + Tooth * .7f);
        }
        canvas.Box(0, 0, w, 8, Theme.Shadow.Fade(.1f));
    }
}
