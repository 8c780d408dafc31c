namespace LanternStreet.Game.Finance.CashFlow;

/// <summary>
/// A receipt with yesterday's income and outlay. It appears below the wallet in the morning and fades after a few seconds.
/// A press opens the account book.
/// </summary>
public sealed class DayCashFlowPanel : Pressable
{
    const int MaxLines = 2;
    const float ReceiptWidth = 330;
    const float TopMargin = 96;
    const float RightMargin = 18;
    const float ToothSize = 15;
    const float IconSize = 32;
    const float PrintSeconds = .55f;
    const float ReadSeconds = 6;
    const float FadeSeconds = .4f;

    static readonly SKColor PaperColor = Colors.Rgb(0xfdf6e6);

    readonly GameStage game;

    public DayCashFlowPanel(GameStage game)
    {
        this.game = game;
        FixedWidth = ReceiptWidth;
        CornerRadius = Corner.Chip;
        BitmapCacheMargin = Gap.Edge;
        Dock = (Alignment.End, Alignment.Start);
        Margin = new Padding(0, TopMargin, RightMargin, 0);
        Pressed = OpenAccountBook;
        this.WithSurface(DrawPaper, new Padding(Gap.Edge, Gap.Edge, Gap.Edge, Gap.Edge + ToothSize));

        var day = game.PlayerData.previousDayCashFlow;
        var balance = day.income - day.outlay;
        var balanceColor = balance < 0 ? Theme.Bad : Theme.Good;
        var income = CashFlowCategory.LargestLines(CashFlowCategory.Income, day, day.income, MaxLines);
        var outlay = CashFlowCategory.LargestLines(CashFlowCategory.Outlay, day, day.outlay, MaxLines);
        Add(new Column(Gap.Tight).WithChildren(
        [
            Paper.PrintedLabel(game.Text(Txt.Yesterday), TextStyle.Lead.Size, bold: true).Centered(),
            new Label($"{balance:+#,0;−#,0;0}", TextStyle.Figure with { Serif = true }, balanceColor).Centered(),
            Paper.Divider(),
            .. income.Select(line => LineRow(line, "+", Theme.Good)),
            .. outlay.Select(line => LineRow(line, "−", Theme.Price)),
        ]).Grow());
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Run(PrintAndFade());
    }

    Row LineRow(CashFlowLine line, string sign, SKColor color) => new(Gap.Tight)
    {
        new IconTile(line.Category.Icon, IconSize, color, round: true),
        Paper.PrintedLabel(game.Text(line.Category.NameId), TextStyle.Note.Size).ShrinkToFit().Grow(),
        new Label($"{sign}{line.Amount:#,0}", TextStyle.Body.Strong, color),
    };

    IEnumerable<Wait> PrintAndFade()
    {
        game.Sound.Play(Sfx.Cash);
        Pivot = new SKPoint(.5f, 0);
        ScaleY = 0;
        yield return Animate(PrintSeconds, progress => ScaleY = progress, Ease.OutBack);
        yield return ReadSeconds;
        yield return FadeTo(0, FadeSeconds);
        Remove();
    }

    void OpenAccountBook()
    {
        Remove();
        new WeekCashFlowPanel(game).Open(game);
    }

    /// <summary>Draws a strip of paper with a serrated lower edge.</summary>
    static void DrawPaper(SKCanvas canvas, Element receipt)
    {
        var width = receipt.Width;
        var height = receipt.Height - ToothSize;
        canvas.Shadow(0, 0, width, height, 6, 12, .35f, 6);
        canvas.GradientBox(0, 0, width, height, SKColors.White, PaperColor);
        var teeth = (int)(width / ToothSize);
        for (var tooth = 0; tooth < teeth; tooth++)
        {
            var left = width * tooth / teeth;
            var right = width * (tooth + 1) / teeth;
            canvas.Polygon(PaperColor, left, height - 1, right, height - 1, (left + right) / 2, height + ToothSize * .7f);
        }
        canvas.Box(0, 0, width, 8, Theme.Shadow.Fade(.1f));
    }

    static class Txt
    {
        public const int Yesterday = 11247;
    }
}
