namespace LanternStreet.Game.Street.Hud;

/// <summary>The player's profile panel: resident card, health, certificates and the cash flow of the last weeks.</summary>
public sealed class PlayerState : SideSheet
{
    const int MaxInsuranceDays = 7;
    const int WeeksShown = 3;

    readonly GameStage game;

    PlayerData Player => game.PlayerData;

    public PlayerState(GameStage game) : base(game.Text(HudTxt.PlayerStateTitle))
    {
        this.game = game;
        FixedWidth = 620;
        Add(new ResidentCard(game));
        Add(new Grid(2, Gap.Inner)
        {
            CreateStatCard("pulse", Player.isSick ? Theme.Bad : Theme.Good, Txt.HealthStatus, SickName ?? game.Text(Txt.Healthy)),
            CreateStatCard("pressure", Theme.Main, SharedTxt.Pressure, PressureText, ExplainPressure),
            CreateStatCard("shield", Theme.Info, Txt.Insurance, InsuranceText),
            CreateStatCard("bank", Colors.Rgb(0x2f8f83), Txt.Credit, Player.credit.ToString(), ExplainCredit),
            CreateStatCard("book", Colors.Rgb(0x8b7cf6), Txt.Reading, $"{Player.libraryHour} H"),
            CreateStatCard("pen", Colors.Rgb(0xff8fb0), Txt.Submissions, Player.writingSubmissions.ToString()),
        });
        Add(CreateCertificatesCard());
        Add(CreateCashFlowCard());
        Add(new Space());
        Add(new PlayerTalkSelf(game));
    }

    string? SickName =>
        Player is { isSick: true, sick: { } sick } ? game.GameData.Pick(sick.name, sick.name_cht, sick.name_eng) : null;

    string PressureText => $"{Player.press} / {game.DataManager.Breakdowns.MaxPressure}";

    string InsuranceText => Player.myInsurance is { days: > 0 } insurance
        ? $"{Math.Min(insurance.days, MaxInsuranceDays)} {game.Text(HudTxt.Days)}{game.Text(Txt.Valid)}"
        : game.Text(HudTxt.None);

    void ExplainPressure() => new PressInfoPanel(game).Open(game);

    void ExplainCredit() => game.GlobalTip.showTips(game.Text(Txt.AboutCredit), 4);

    Card CreateStatCard(string icon, SKColor color, int captionId, string value, Action? explain = null)
    {
        var card = new Card { Padding = Gap.Inner, Pressed = explain };
        card.Add(new Row(Gap.Inner)
        {
            new IconTile(icon, 40, color, round: true),
            new Column
            {
                new Label(game.Text(captionId).Trim(), TextStyle.Tiny, Theme.Soft).ShrinkToFit(),
                new Label(value, TextStyle.Body.Strong).ShrinkToFit(),
            }.Grow(),
            explain == null ? null : new Icon("info", 18, Theme.Soft),
        });
        return card;
    }

    /// <summary>Lists the certificates that count for a job, and the honorary residency.</summary>
    Card CreateCertificatesCard()
    {
        var certificates = Player.cers
            .Where(cer => cer.jobType != JobLine.None || cer.id == CertificateId.HonoraryResident)
            .ToList();
        var card = new Card(game.Text(Txt.Certificates));
        var life = game.DataManager;
        var chips = certificates.Select(cer =>
            new Chip(life.GetCertificateName(cer), Theme.Price, life.GetCertificateIcon(cer.id)));
        if (certificates.Count == 0) card.Add(new Label(game.Text(Txt.NoCertificates), TextStyle.Note, Theme.Soft));
        else card.Add(new Flow(Gap.Tight).WithChildren(chips));
        return card;
    }

    Card CreateCashFlowCard()
    {
        var card = new Card(game.Text(Txt.LastWeeks));
        var weeks = Player.moneyFluList.TakeLast(WeeksShown).ToList();
        if (weeks.Count == 0) card.Add(new Label(game.Text(Txt.NoWeeks), TextStyle.Note, Theme.Soft));
        var maxAmount = weeks.Select(week => Math.Max(week.income, week.outlay)).Append(1).Max();
        foreach (var week in weeks) card.Add(CreateWeekRow(week, maxAmount));
        return card;
    }

    Pressable CreateWeekRow(MoneyFlu week, long maxAmount)
    {
        var balance = week.income - week.outlay;
        var balanceColor = balance < 0 ? Theme.Bad : Theme.Good;
        var row = new Pressable(Gap.Inner)
        {
            CanShrink = true,
            Pressed = () => game.Views.CreateWeekCashFlow(week).Open(game),
        };
        return row.WithChildren(
            new Label(week.date, TextStyle.Note.Strong).ShrinkToFit().FixedWidth(130),
            new Column(Gap.Tiny)
            {
                new Meter((float)week.income / maxAmount, Theme.Good, 10) { TooltipText = FormatSigned(week.income) },
                new Meter((float)week.outlay / maxAmount, Theme.Bad, 10) { TooltipText = FormatSigned(-week.outlay) },
            }.Grow(),
            new Label(FormatSigned(balance), TextStyle.Body.Strong, balanceColor) { TextAlign = Engine.Text.Align.Right }
                .FixedWidth(100),
            new Icon("right", 16, Theme.Soft));
    }

    static string FormatSigned(long money) =>
        money < 0 ? $"−{GameFunc.NumDispose(-money)}" : $"+{GameFunc.NumDispose(money)}";

    static class Txt
    {
        public const int Valid = 11076;
        public const int Healthy = 11186;
        public const int Insurance = 11237;
        public const int Certificates = 11238;
        public const int Credit = 11239;
        public const int HealthStatus = 14056;
        public const int Reading = 14167;
        public const int Submissions = 14169;
        public const int AboutCredit = 15226;
        public const int LastWeeks = 68257;
        public const int NoCertificates = 68258;
        public const int NoWeeks = 68262;
    }
}
