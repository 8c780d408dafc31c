using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Street.Hud;

/// <summary>The player's profile: resident card, health, home, certificates and the cash flow of the last weeks.</summary>
public sealed class PlayerState : HeaderSheet
{
    const int WeeksShown = 3;
    const float SideWidth = 640;
    const float CertificateListHeight = 250;

    readonly GameStage game;

    PlayerData Player => game.PlayerData;
    DataManager Life => game.DataManager;

    public PlayerState(GameStage game) : base(null, game.Text(StreetTxt.PlayerStateTitle), "", Theme.Main)
    {
        this.game = game;
        FixedWidth = 1640;
        var facts = new Grid(2, Gap.Inner)
        {
            CreateHealthCard(),
            CreateStatCard("pressure", Theme.Main, SharedTxt.Pressure, PressureText, game.Text(Txt.ClickForHelp), ExplainVitals),
            CreateHomeCard(),
            CreateStatCard("bank", Colors.Rgb(0x2f8f83), Txt.Credit, $"{Player.credit}", game.Text(Txt.AboutCredit)),
            CreateInsuranceCard(),
            new Column(Gap.Inner)
            {
                CreateStatCard("book", Colors.Rgb(0x8b7cf6), Txt.Reading, DurationText.Hours(game, Player.libraryHour)),
                CreateStatCard("pen", Colors.Rgb(0xff8fb0), Txt.Submissions, $"{Player.writingSubmissions:#,0}"),
            },
        };
        Add(new Row(Gap.Edge)
        {
            new Column(Gap.Block) { new ResidentCard(game), facts }.Grow(),
            new Column(Gap.Block) { CreateCertificatesCard().Grow(), CreateCashFlowCard(), new PlayerTalkSelf(game) }
                .FixedWidth(SideWidth),
        }.AlignChildren(Alignment.Stretch));
    }

    string PressureText => $"{Player.press} / {Life.Breakdowns.MaxPressure}";

    string Format(int textId, long amount) => string.Format(game.Text(textId), amount);

    void ExplainVitals() => new PressInfoPanel(game).Open(game);

    Card CreateHealthCard()
    {
        var sick = Life.Hospital.Illness;
        var state = sick == null ? game.Text(Txt.Healthy) : Life.Hospital.GetSickName(sick);
        var note = game.Text(sick == null ? Txt.ClickForHelp : Txt.SeeDoctor);
        return CreateStatCard("pulse", sick == null ? Theme.Good : Theme.Bad, Txt.HealthStatus, state, note, ExplainVitals);
    }

    Card CreateHomeCard()
    {
        if (game.GameData.AllHouses.Find(Player.myHouse.id) is not { } house)
            return CreateStatCard("home", Theme.Price, Txt.Home, game.Text(SharedTxt.None), game.Text(Txt.WhereToRent));
        var (month, day) = Life.Homes.NextRentDay;
        var note = Player.hasHome ? game.Text(Txt.OwnHome)
            : Life.Homes.OwesRent ? Format(Txt.RentIsDue, house.price)
            : string.Format(game.Text(Txt.Rent), house.price, HomeRules.RentPeriodDays, Life.getMonth(month), day);
        return CreateStatCard("home", Theme.Price, Txt.Home, Life.GetHouseNameById(house.id), note);
    }

    Card CreateInsuranceCard() => Player.myInsurance is { days: > 0 } insurance
        ? CreateStatCard(
            "shield", Theme.Info, Txt.Insurance, Format(SharedTxt.DaysLeft, insurance.days), Format(Txt.Pays, insurance.pay))
        : CreateStatCard("shield", Theme.Info, Txt.Insurance, game.Text(SharedTxt.None), game.Text(Txt.NotInsured));

    Card CreateStatCard(string icon, SKColor color, int captionId, string value, string note = "", Action? explain = null)
    {
        var card = new Card { Padding = Gap.Inner, Pressed = explain };
        card.Add(new Row(Gap.Inner)
        {
            new IconTile(icon, 52, color, round: true),
            new Column
            {
                new Label(game.Text(captionId).Trim(), TextStyle.Note, Theme.Soft),
                new Label(value, TextStyle.Lead),
                note == "" ? null : new Label(note, TextStyle.Tiny, Theme.Soft),
            }.Grow(),
            explain == null ? null : new Icon("right", 22, Theme.Soft),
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
        var chips = certificates.Select(cer =>
            new Chip(Life.GetCertificateName(cer), Theme.Price, Life.GetCertificateIcon(cer.id)));
        if (certificates.Count == 0) card.Add(new Label(game.Text(Txt.NoCertificates), TextStyle.Note, Theme.Soft));
        else card.Add(new ScrollArea(new Flow(Gap.Tight).WithChildren(chips)).FixedHeight(CertificateListHeight));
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
        var balanceColor = BalanceStyle.ColorOf(week);
        var row = new Pressable(Gap.Inner)
        {
            CanShrink = true,
            MinHeight = 56,
            Pressed = () => game.Views.CreateWeekCashFlow(week).Open(game),
        };
        return row.WithChildren(
            new Label(game.DataManager.CaptionOf(week), TextStyle.Note.Strong).FixedWidth(180),
            new Column(Gap.Tiny)
            {
                new Meter((float)week.income / maxAmount, Theme.BrightGood, 12) { TooltipText = FormatSigned(week.income) },
                new Meter((float)week.outlay / maxAmount, Theme.BrightBad, 12) { TooltipText = FormatSigned(-week.outlay) },
            }.Grow(),
            new Label(FormatSigned(balance), TextStyle.Body.Strong, balanceColor) { TextAlign = Engine.Text.Align.Right }
                .FixedWidth(130),
            new Icon("right", 22, Theme.Soft));
    }

    string FormatSigned(long money) =>
        (money < 0 ? "−" : "+") + WalletView.FormatShort(game, Math.Abs(money));

    static class Txt
    {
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
        public const int ClickForHelp = 725041;
        public const int SeeDoctor = 725042;
        public const int Home = 725043;
        public const int WhereToRent = 725044;
        public const int OwnHome = 725045;
        public const int Rent = 725046;
        public const int Pays = 725047;
        public const int NotInsured = 725048;
        public const int RentIsDue = 725049;
    }
}
