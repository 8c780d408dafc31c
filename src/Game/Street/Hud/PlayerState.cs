namespace LanternStreet.Game.Street.Hud;

/// <summary>Who the role has become: its resident's card, how it is, what it has learnt, and what the last weeks have cost.</summary>
public sealed class PlayerState : SideSheet
{
    const int Title = 68256;
    const int None = 11077;
    const int Days = 15011;
    const int Covered = 11076;
    const int Well = 11186;
    const int AboutCredit = 15226;
    const int Certificates = 11238;
    const int NoCertificates = 68258;
    const int LastWeeks = 68257;
    const int NoWeeks = 68262;
    const int MostDays = 7;
    const int Weeks = 3;
    const int LampOfOnesOwn = 53;

    readonly GameStage game;

    PlayerData Life => game.PlayerData;

    public PlayerState(GameStage game) : base(game.Text(Title))
    {
        this.game = game;
        FixedWidth = 620;
        Add(new ResidentCard(game));
        Add(new Grid(2, Gap.Inner)
        {
            Fact("pulse", Life.isSick ? Theme.Bad : Theme.Good, 14056, SickName ?? game.Text(Well)),
            Fact("pressure", Theme.Main, 81009, $"{Life.press} / {game.DataManager.Breakdowns.MaxPressure}", () => new PressInfoPanel(game).Open(game)),
            Fact("shield", Theme.Info, 11237, Insurance),
            Fact("bank", Colors.Rgb(0x2f8f83), 11239, Life.credit.ToString(), () => game.GlobalTip.showTips(game.Text(AboutCredit), 4)),
            Fact("book", Colors.Rgb(0x8b7cf6), 14167, $"{Life.libraryHour} H"),
            Fact("pen", Colors.Rgb(0xff8fb0), 14169, Life.writingSubmissions.ToString()),
        });
        Add(Diplomas());
        Add(FundList());
        Add(new Space());
        Add(new PlayerTalkSelf(game));
    }

    string? SickName => Life is { isSick: true, sick: { } sick } ? game.GameData.Pick(sick.name, sick.name_cht, sick.name_eng) : null;

    string Insurance => Life.myInsurance is { days: > 0 } insurance
        ? $"{Math.Min(insurance.days, MostDays)} {game.Text(Days)}{game.Text(Covered)}"
        : game.Text(None);

    Card Fact(string icon, SKColor color, int name, string value, Action? explain = null)
    {
        var card = new Card { Padding = Gap.Inner, Pressed = explain };
        card.Add(new Row(Gap.Inner)
        {
            new IconTile(icon, 40, color, round: true),
            new Column
            {
                new Label(game.Text(name).Trim(), TextStyle.Tiny, Theme.Soft).ShrinkToFit(),
                new Label(value, TextStyle.Body.Strong).ShrinkToFit(),
            }.Grow(),
            explain == null ? null : new Icon("info", 18, Theme.Soft),
        });
        return card;
    }

    /// <summary>Only what counts for a job, and the one for which the whole street has signed.</summary>
    Card Diplomas()
    {
        var diplomas = Life.cers.Where(cer => cer.jobType != 0 || cer.id == LampOfOnesOwn).ToList();
        var card = new Card(game.Text(Certificates));
        if (diplomas.Count == 0) card.Add(new Label(game.Text(NoCertificates), TextStyle.Note, Theme.Soft));
        else card.Add(new Flow(Gap.Tight).WithChildren(diplomas.Select(cer =>
            new Chip(game.DataManager.GetCertificateName(cer), Theme.Price, game.DataManager.GetCertificateIcon(cer.id)))));
        return card;
    }

    Card FundList()
    {
        var card = new Card(game.Text(LastWeeks));
        var weeks = Life.moneyFluList.TakeLast(Weeks).ToList();
        if (weeks.Count == 0) card.Add(new Label(game.Text(NoWeeks), TextStyle.Note, Theme.Soft));
        var most = weeks.Select(week => Math.Max(week.income, week.outlay)).Append(1).Max();
        foreach (var week in weeks) card.Add(Week(week, most));
        return card;
    }

    Pressable Week(MoneyFlu week, long most)
    {
        var balance = week.income - week.outlay;
        var row = new Pressable(Gap.Inner) { CanShrink = true, Pressed = () => game.Views.CreateWeekCashFlow(week).Open(game) };
        return row.WithChildren(
            new Label(week.date, TextStyle.Note.Strong).ShrinkToFit().FixedWidth(130),
            new Column(Gap.Tiny)
            {
                new Meter((float)week.income / most, Theme.Good, 10) { TooltipText = Written(week.income) },
                new Meter((float)week.outlay / most, Theme.Bad, 10) { TooltipText = Written(-week.outlay) },
            }.Grow(),
            new Label(Written(balance), TextStyle.Body.Strong, balance < 0 ? Theme.Bad : Theme.Good) { TextAlign = Engine.Text.Align.Right }.FixedWidth(100),
            new Icon("right", 16, Theme.Soft));
    }

    static string Written(long money) => money < 0 ? $"−{GameFunc.NumDispose(-money)}" : $"+{GameFunc.NumDispose(money)}";
}
