using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Career.Work;

/// <summary>What a shift has brought, on paper. Everything stands there the moment it is seen.</summary>
sealed class PayslipPaper : Column
{
    const int Wages = 11453;
    const int Studies = 11454;
    const int Bonus = 11455;
    const int Hours = 82017;
    const int Points = 81014;
    const int Times = 11377;
    const int Reward = 14134;
    const int Title = 69040;
    const int Thanks = 69042;

    readonly GameStage game;
    readonly Employer employer;

    /// <summary>Asks for the same again.</summary>
    public required Action<PayslipPaper> Twice { get; init; }

    public required Action Close { get; init; }

    public PayslipPaper(GameStage game, Employer employer, Payslip slip) : base(Gap.Block)
    {
        this.game = game;
        this.employer = employer;
        FixedWidth = 590;
        MinHeight = 564;
        BitmapCacheMargin = 60;
        this.WithSurface(Paper.PaperSurface, (40, 36));
        Touchable = true;
        Write(slip);
    }

    /// <summary>Shows it as it is when it was paid so many times.</summary>
    public void Multiply(Payslip slip)
    {
        Clear();
        Write(slip);
        this.Burst(ParticleStyle.Coins);
    }

    void Write(Payslip slip)
    {
        Add(Paper.PrintedLabel(game.Text(Title), 40, bold: true).Centered());
        Add(Paper.PrintedLabel($"{employer.Name(game)} · {game.DataManager.GetJobName(game.PlayerData.job!)}", 21).Centered());
        Add(Paper.Divider());
        Add(new Row(Gap.Inner)
        {
            new Icon("coin", 50, Theme.Gold), new Label($"+{Coins(slip.TotalMoney)}", TextStyle.Figure, Theme.Price),
        }.AlignSelf(Alignment.Center));
        var lines = new Ledger { { $"{game.Text(Wages)} · {slip.Hours}{game.Text(Hours).TrimEnd()}", Coins(slip.Pay.Salary) } };
        if (slip.Pay.StudyBonus != 0) lines.Add(game.Text(Studies), Coins(slip.Pay.StudyBonus));
        if (slip.Pay.WinBonus != 0) lines.Add(game.Text(Bonus), Coins(slip.Pay.WinBonus), Theme.Good);
        if (slip.Payments > 1) lines.Add(game.Text(Reward), $"×{slip.Payments}", Theme.Good);
        Add(lines);
        Add(new Flow(Gap.Tight).WithChildren(
        [
            .. Outcome.OnTalents(game, slip.TotalGains).Select(gain => gain.ToChip()),
            .. Outcome.Change(game, Points, slip.TotalPoints, "star").Select(gain => gain.ToChip()),
            .. Outcome.OnVitals(game, slip.Energy, 0, 0).Select(change => change.ToChip()),
        ]));
        Add(new Space());
        Add(new Row(Gap.Block)
        {
            !slip.CanBePaidAgain ? null : new Button($"2{game.Text(Times)}{game.Text(Reward)}")
            {
                Kind = ButtonKind.Secondary, Icon = "film", Pressed = () => Twice(this),
            },
            new Button(game.Text(Thanks)) { Name = "payslip.close", Pressed = () => Close() }.Grow(),
        });
    }

    static string Coins(int amount) => $"{amount:#,0}";
}
