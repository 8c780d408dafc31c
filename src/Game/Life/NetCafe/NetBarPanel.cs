using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Life.NetCafe;

/// <summary>The internet café. Its sheet shows the programs, or the browser. It closes by itself at closing time.</summary>
public sealed class NetBarPanel(GameStage game) : VenuePanel(game, PlaceId.NetCafe, ContactId.NetCafeOwner)
{
    const ComputerPlace Place = ComputerPlace.NetCafe;
    const float ClosingSeconds = 1.8f;

    readonly ProgramMenu programs = new(columns: 2) { Grow = 1 };
    BrowserView? browser;

    protected override string WelcomeLine() => Greet(Txt.Welcomes);

    /// <summary>Starts browsing, or shows why it is refused.</summary>
    public void showGifPanel(BrowsingKind kind)
    {
        if (Game.GlobalTip.ShowIfRefused(Life.Browsing.RefusalOf(Place))) return;
        browser = new BrowserView(Game, Place, kind) { HourEnded = OnHourEnded, Stopped = Rest };
        Refresh();
    }

    protected override IEnumerable<Element?> Fill() => browser != null ? [browser] : CreateMenu();

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Life.inNetBar = true;
        // Energy and time decide which games are refused, and a refill or a talk with the host changes them.
        Add(new StateSubscription(Game, RefreshMenu));
        Run(CloseAtClosingTime());
        if (Life.Computers.IsCafeHintDue) After(1, CheckGuide);
    }

    protected override void OnExitStage() => Life.inNetBar = false;

    protected override bool OnKey(KeyPress key)
    {
        if (key.Key != Key.Escape || browser == null) return base.OnKey(key);
        Rest();
        return true;
    }

    IEnumerable<Element> CreateMenu()
    {
        ProgramCard[] browsers = [.. Enum.GetValues<BrowsingKind>().Select(CreateBrowsingCard)];
        ProgramCard[] games = [.. ComputerGame.At(Place).Select(entry => ProgramCard.ForGame(Game, Place, entry, OnGameEnded))];
        var noteId = Life.Computers.PreviewClose(1) > 0 ? Txt.Note
            : Life.GetNpcLevel(ContactId.NetCafeOwner) < ClosenessRules.MaxHearts ? Txt.AwaitsPromotion
            : Txt.LastHourForGames;
        var note = Life.Computers.IsLastHourForGames
            ? NoteRow("warn", Txt.LastHourForGames, TextStyle.Note.Strong, Theme.Bad.ForText())
            : NoteRow("info", noteId, TextStyle.Note, Theme.Soft);
        programs.Show([.. browsers, .. games]);
        return [programs, note];
    }

    Row NoteRow(string icon, int textId, TextStyle style, SKColor color) => new(Gap.Inner)
    {
        new Icon(icon, 28, color),
        new Label(Game.Text(textId), style, color).Grow(),
    };

    ProgramCard CreateBrowsingCard(BrowsingKind kind) => ProgramCard.ForBrowsing(Game, Place, kind, () => showGifPanel(kind));

    void RefreshMenu()
    {
        if (browser == null) Refresh();
    }

    void CheckGuide()
    {
        if (Find("computer.web") is { } card) new Pointer(card, Game.Text(Txt.Hint)).Show(Game);
    }

    void Rest()
    {
        browser = null;
        Refresh();
    }

    void OnHourEnded(CloseChange? closeness)
    {
        Room.FollowDaylight();
        ShowClosenessChange(closeness);
    }

    void OnGameEnded(CloseChange? closeness)
    {
        if (!OnStage) return;
        ShowClosenessChange(closeness);
        var isImpressed = closeness is { Gained: > 0 };
        Host?.Play(isImpressed ? "happy" : "speak", 1);
        ShowHostLine(Game.Text(isImpressed ? Txt.AfterGoodGame : Txt.AfterGame));
    }

    IEnumerable<Wait> CloseAtClosingTime()
    {
        yield return Wait.Until(() => Life.Computers.IsCafeClosed && Game.Popups.Top == this);
        Host?.Play("wave", 1);
        ShowHostLine(Game.Text(Txt.Closing));
        Game.GlobalTip.showTips(Game.Text(SharedTxt.ClosingTime), 1.2);
        yield return ClosingSeconds;
        // Closing would close the popups above this one too.
        yield return Wait.Until(() => Game.Popups.Top == this);
        Close();
    }

    static class Txt
    {
        public const int Note = 736508;
        public const int AwaitsPromotion = 735635;
        public const int LastHourForGames = 739788;
        public const int Hint = 736509;
        public const int Closing = 736517;
        public const int AfterGame = 736525;
        public const int AfterGoodGame = 736526;

        public static readonly int[] Welcomes = [.. new TextRange(736520, 4).Ids, .. new TextRange(737580, 8).Ids];
    }
}
