namespace LanternStreet.Game.Finance.CashFlow;

/// <summary>
/// A receipt with yesterday's income and outlay. It appears below the wallet in the morning and fades after a while,
/// but not while the pointer or the focus is on it. A press opens the full report.
/// </summary>
public sealed class MorningReceipt : Pressable
{
    /// <summary>Its left edge on the stage.</summary>
    public const float LeftEdge = Stage.Width - ReceiptWidth - RightMargin;

    const int MaxLines = 6;

    /// <summary>How many lines the remark on a dividend takes the place of.</summary>
    const int LinesOfRemark = 2;

    const float ReceiptWidth = 420;
    const float TopMargin = 112;
    const float RightMargin = 18;
    const float ToothSize = 15;
    const float IconSize = 36;
    const float PrintSeconds = .55f;
    const float ReadSeconds = 20;
    const float LingerSeconds = 3;
    const float FadeSeconds = .4f;

    static readonly SKColor PaperColor = Colors.Rgb(0xfdf6e6);

    readonly GameStage game;

    bool IsInUse => Hovered || Focused;

    public MorningReceipt(GameStage game)
    {
        this.game = game;
        FixedWidth = ReceiptWidth;
        CornerRadius = Corner.Chip;
        BitmapCacheMargin = Gap.Edge;
        Dock = (Alignment.End, Alignment.Start);
        Margin = new Padding(0, TopMargin, RightMargin, 0);
        Pressed = OpenReport;
        this.WithSurface(DrawPaper, new Padding(Gap.Edge, Gap.Edge, Gap.Edge, Gap.Edge + ToothSize));

        var day = game.PlayerData.previousDayCashFlow;
        Row[] rows =
        [
            .. CashFlowCategory.IncomeLines(day).Select(line => LineRow(line, "+", Theme.Good)),
            .. CashFlowCategory.OutlayLines(day).Select(line => LineRow(line, "−", Theme.Price)),
        ];
        var hasDividend = day.investBonus > 0;
        var shownCount = hasDividend ? MaxLines - LinesOfRemark : MaxLines;
        var hiddenCount = rows.Length - shownCount;
        var link = hiddenCount > 0 ? string.Format(game.Text(Txt.MoreLines), hiddenCount) : game.Text(Txt.FullReport);
        Add(new Column(Gap.Tight).WithChildren(
        [
            Paper.PrintedLabel(game.Text(CashFlowTxt.Yesterday), TextStyle.Lead.Size, bold: true).Centered(),
            CashFlowView.Balance(game, day),
            Paper.Divider(),
            .. rows.Take(shownCount),
            Paper.Divider(),
            game.DataManager.Sleep.OverspentYesterday ? PressureRow(day) : null,
            hasDividend ? DividendRemark() : null,
            new Label(link, TextStyle.Note.Strong, Theme.Info).Centered(),
        ]).Grow());
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Run(PrintAndFade());
    }

    Row LineRow(CashFlowLine line, string sign, SKColor color) =>
        CreateRow(line.Category.Icon, game.Text(line.Category.NameId), $"{sign}{line.Amount:#,0}", color);

    /// <summary>The pressure that the day has added, and where most of the money has gone or what would have helped.</summary>
    Row PressureRow(MoneyFlu day)
    {
        var largestOutlay = game.Text(CashFlowCategory.OutlayLines(day)[0].Category.NameId);
        var reason = day switch
        {
            _ when CashFlowView.IsOnlyInvested(day) => game.Text(Txt.PressureOfInvesting),
            _ when game.DataManager.Sleep.SavingsWouldHaveHelped => game.Text(Txt.PressureWithoutSavings),
            _ => string.Format(game.Text(Txt.PressureOfSpending), $"{day.outlay - day.income:#,0}", largestOutlay),
        };
        return CreateRow("pressure", reason, $"+{SleepRules.PressureForOverspending}", Theme.Bad);
    }

    Label DividendRemark() =>
        Paper.PrintedLabel(game.TextInTurn(Txt.DividendRemarks), TextStyle.Note.Size).Centered();

    static Row CreateRow(string icon, string text, string amount, SKColor color) => new(Gap.Tight)
    {
        new IconTile(icon, IconSize, color, round: true),
        Paper.PrintedLabel(text, TextStyle.Note.Size).Grow(),
        new Label(amount, TextStyle.Body.Strong, color),
    };

    IEnumerable<Wait> PrintAndFade()
    {
        game.Sound.Play(Sfx.Cash);
        Pivot = new SKPoint(.5f, 0);
        ScaleY = 0;
        yield return Animate(PrintSeconds, progress => ScaleY = progress, Ease.OutBack);
        // A morning visit covers the receipt.
        yield return Wait.Until(() => !game.Interruptions.IsBusy);
        yield return ReadSeconds;
        do
        {
            Opacity = 1;
            while (IsInUse)
            {
                yield return Wait.Until(() => !IsInUse);
                yield return LingerSeconds;
            }
            yield return FadeTo(0, FadeSeconds);
        }
        while (IsInUse);
        Remove();
    }

    void OpenReport()
    {
        Remove();
        new DayCashFlowPanel(game).Open(game);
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
        public const int FullReport = 750003;
        public const int MoreLines = 750004;
        public static readonly int[] DividendRemarks = [.. new TextRange(754870, 6).Ids, .. new TextRange(752220, 8).Ids];
        public const int PressureOfSpending = 754220;
        public const int PressureOfInvesting = 754221;
        public const int PressureWithoutSavings = 754960;
    }
}
