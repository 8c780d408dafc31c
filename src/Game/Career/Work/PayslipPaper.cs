using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Career.Work;

/// <summary>Shows a <see cref="Payslip"/>. The amounts come from <see cref="ShiftPay"/>.</summary>
sealed class PayslipPaper : Column
{
    readonly GameStage game;
    readonly Employer employer;

    /// <summary>Called when the player wants to watch a sponsor clip for a second payment.</summary>
    public required Action<PayslipPaper> ClipPressed { get; init; }

    public required Action ClosePressed { get; init; }

    public PayslipPaper(GameStage game, Employer employer, Payslip slip) : base(Gap.Block)
    {
        this.game = game;
        this.employer = employer;
        FixedWidth = 590;
        MinHeight = 564;
        BitmapCacheMargin = 60;
        this.WithSurface(Paper.PaperSurface, (40, 36));
        Touchable = true;
        Fill(slip);
    }

    /// <summary>Replaces the contents with the payslip after the second payment.</summary>
    public void ShowSecondPayment(Payslip slip)
    {
        Clear();
        Fill(slip);
        this.Burst(ParticleStyle.Coins);
    }

    void Fill(Payslip slip)
    {
        Add(Paper.PrintedLabel(game.Text(Txt.Title), 40, bold: true).Centered());
        Add(Paper.PrintedLabel($"{employer.Name(game)} · {game.DataManager.GetJobName(game.PlayerData.job!)}", 21).Centered());
        Add(Paper.Divider());
        Add(new Row(Gap.Inner)
        {
            new Icon("coin", 50, Theme.Gold),
            new Label($"+{FormatMoney(slip.TotalMoney)}", TextStyle.Figure, Theme.Price),
        }.AlignSelf(Alignment.Center));
        Add(PayLines(slip));
        Add(new Flow(Gap.Tight).WithChildren(OtherOutcomes(slip).Select(outcome => outcome.ToChip())));
        Add(new Space());
        Add(new Row(Gap.Block)
        {
            slip.CanBePaidAgain ? ClipButton() : null,
            new Button(game.Text(Txt.Close)) { Name = "payslip.close", Pressed = () => ClosePressed() }.Grow(),
        });
    }

    Ledger PayLines(Payslip slip)
    {
        var pay = slip.Pay;
        var lines = new Ledger();
        lines.Add($"{game.Text(Txt.Salary)} · {slip.Hours}{game.Text(SharedTxt.Hours).TrimEnd()}", FormatMoney(pay.Salary));
        if (pay.StudyBonus != 0) lines.Add(game.Text(Txt.StudyBonus), FormatMoney(pay.StudyBonus));
        if (pay.WinBonus != 0) lines.Add(game.Text(Txt.WinBonus), FormatMoney(pay.WinBonus), Theme.Good);
        if (slip.Payments > 1) lines.Add(game.Text(SharedTxt.Reward), $"×{slip.Payments}", Theme.Good);
        return lines;
    }

    IEnumerable<EffectCaption> OtherOutcomes(Payslip slip) =>
    [
        .. EffectCaption.ForAttributes(game, slip.TotalGains),
        .. EffectCaption.ForChange(game, SharedTxt.TalentPoints, slip.TotalPoints, "star"),
        .. EffectCaption.ForVitals(game, slip.Energy, 0, 0),
    ];

    Button ClipButton() => new($"{Payslip.MaxPayments}{game.Text(SharedTxt.Times)}{game.Text(SharedTxt.Reward)}")
    {
        Kind = ButtonKind.Secondary,
        Icon = "film",
        Pressed = () => ClipPressed(this),
    };

    static string FormatMoney(int amount) => $"{amount:#,0}";

    static class Txt
    {
        public const int Salary = 11453;
        public const int StudyBonus = 11454;
        public const int WinBonus = 11455;
        public const int Title = 69040;
        public const int Close = 69042;
    }
}
