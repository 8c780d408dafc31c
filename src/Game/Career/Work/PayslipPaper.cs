using LanternStreet.Game.Career.Market;
using LanternStreet.Game.MiniGames;
using LanternStreet.Game.Shell.Clips;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Career.Work;

/// <summary>Shows a <see cref="Payslip"/>. The amounts come from <see cref="ShiftPay"/>.</summary>
sealed class PayslipPaper : Column
{
    const float PaperWidth = 640;

    readonly GameStage game;
    readonly Employer employer;
    readonly Column buttons;
    readonly ShiftTask? wonTask;

    /// <summary>Called when the player wants to watch a sponsor clip for a second payment.</summary>
    public required Action<PayslipPaper> ClipPressed { get; init; }

    /// <param name="game">The stage.</param>
    /// <param name="employer">The player's employer.</param>
    /// <param name="slip">The result of the shift.</param>
    /// <param name="buttons">The buttons at the bottom, which lead on.</param>
    /// <param name="wonTask">What the shift was played as, if the player has won it.</param>
    public PayslipPaper(GameStage game, Employer employer, Payslip slip, Column buttons, ShiftTask? wonTask) : base(Gap.Inner)
    {
        this.wonTask = wonTask;
        this.game = game;
        this.employer = employer;
        this.buttons = buttons;
        FixedWidth = PaperWidth;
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
        var life = game.DataManager;
        var position = $"{employer.Name(game)} · {life.GetJobName(game.PlayerData.job!)}";
        Add(Paper.PrintedLabel(game.Text(Txt.Title), TextStyle.Title.Size, bold: true).Centered());
        Add(Paper.PrintedLabel(position, TextStyle.Note.Size).Centered());
        Add(Paper.Divider());
        if (wonTask != null) Add(new Label(game.Text(wonTask.ClosingText), TextStyle.Body.Strong, employer.Color.ForText()).Centered());
        Add(new Row(Gap.Inner)
        {
            new Icon("coin", 50, Theme.Gold),
            new Label($"+{FormatMoney(slip.TotalMoney)}", TextStyle.Figure, Theme.Price),
        }.AlignSelf(Alignment.Center));
        Add(PayLines(slip));
        Add(new Flow(Gap.Tight).WithChildren(OtherOutcomes(slip).Select(outcome => outcome.ToChip())));
        Add(Paper.Divider());
        if (slip.Won) Add(AwardLines(slip));
        var earnedAwards = slip.Awards.Where(award => award.IsReached).ToList();
        foreach (var award in earnedAwards) Add(HandoverNote(award));
        if (!life.CheckTopWork(game.PlayerData.job!)) Add(new PerformanceBar(game, game.PlayerData.job!, gained: slip.Performance));

        // There is room for only one of the notes. What the promotion still needs is on the job's card, too.
        if (earnedAwards.Count == 0) Add(PromotionNote());
        Add(new Column(Gap.Inner) { slip.CanBePaidAgain ? SecondPaymentButton() : null, buttons }
            .Padding(new Padding(0, Gap.Inner, 0, 0)));
    }

    Ledger PayLines(Payslip slip)
    {
        var hours = DurationText.Hours(game, slip.Hours);
        var lines = new Ledger();
        foreach (var line in slip.Pay.Lines.Where(line => line.Amount != 0))
            lines.Add(string.Format(game.Text(line.NameId), hours), FormatMoney(line.Amount));
        if (slip.Payments > 1) lines.Add(game.Text(Txt.ClipBonus), $"×{slip.Payments}", Theme.Good);
        return lines;
    }

    /// <summary>The progress of the awards that a won shift has counted for. Null if there is none.</summary>
    Ledger? AwardLines(Payslip slip)
    {
        var career = game.DataManager.Career;
        var lines = new Ledger();
        foreach (var award in slip.Awards)
        {
            var name = string.Format(game.Text(Txt.Award), career.GetJobAwardName(award.Id));
            var progress = string.Format(game.Text(award.IsReached ? Txt.AwardReached : Txt.AwardWins), award.Wins, award.RequiredWins);
            lines.Add(name, progress, Theme.Good.Darken(.1f));
        }
        return lines.Children.Count == 0 ? null : lines;
    }

    /// <summary>Says when an award that was earned is handed over, and what it brings.</summary>
    Label HandoverNote(AwardProgress award)
    {
        var life = game.DataManager;
        var reward = life.GetRewardDes(life.WorkStories.RewardOfAward(award.Id));
        return new Label(string.Format(game.Text(Txt.AwardHandover), reward), TextStyle.Note.Strong, Theme.Good.Darken(.1f));
    }

    /// <summary>Names the tasks that a promotion still needs once the performance is enough, or else null.</summary>
    Label? PromotionNote()
    {
        var life = game.DataManager;
        var job = game.PlayerData.job!;
        if (life.CheckTopWork(job) || life.Career.RefusalOfPromotion() == null || job.value < job.PerformanceForPromotion) return null;
        var openTasks = life.Career.UpdatePromotionTasks().Where(task => !task.IsDone).Select(task => life.GeJobTaskNameById(task.Id));
        var missing = string.Join(game.Text(Txt.ListSeparator), openTasks);
        return new Label(string.Format(game.Text(Txt.StillNeeds), missing), TextStyle.Note, Theme.Soft);
    }

    /// <summary>What the shift has changed besides the money and the performance, which has its own bar.</summary>
    IEnumerable<EffectCaption> OtherOutcomes(Payslip slip) =>
    [
        .. JobText.WinEffects(game, performance: 0, slip.BossCloseness, slip.TotalPoints),
        .. EffectCaption.ForAttributes(game, slip.TotalGains),
        .. EffectCaption.ForVitals(game, slip.Energy, 0, 0),
    ];

    Button SecondPaymentButton()
    {
        var reward = string.Format(game.Text(Txt.ClipReward), Payslip.MaxPayments);
        return ClipButton.Create(game, reward, () => ClipPressed(this), ClipReward.Shift);
    }

    static string FormatMoney(int amount) => $"{amount:#,0}";

    static class Txt
    {
        public const int Title = 69040;
        public const int AwardWins = 730066;
        public const int AwardReached = 730067;
        public const int ClipBonus = 730030;
        public const int ClipReward = 730031;
        public const int Award = 730032;
        public const int ListSeparator = 731035;
        public const int StillNeeds = 734130;
        public const int AwardHandover = 734493;
    }
}
