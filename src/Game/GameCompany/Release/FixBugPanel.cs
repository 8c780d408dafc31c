using LanternStreet.Game.Companies;
using LanternStreet.Game.MiniGames.Arcade.Bugs;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.GameCompany.Release;

/// <summary>Offers to search a finished game or engine for bugs, as often as the player pays for it.</summary>
sealed class FixBugPanel : OfficeSheet
{
    static readonly SKColor HeaderColor = Colors.Rgb(0xc9562e);

    /// <summary>The result of the search that has just ended.</summary>
    int? caughtBugs;

    BugFixRules Rules => Life.BugFixes;

    bool IsEngine => Life.Studio.Work == StudioWork.Engine;

    string ClosureWarning => string.Format(Game.Text(Txt.SearchClosesCompany), StudioRules.MinWorkingFunds);

    public FixBugPanel(GameStage game) : base(game, "bug", HeaderColor, game.StudioText(GameCommonTxt.Title)) =>
        FitsContents = true;

    protected override IEnumerable<Element?> Fill()
    {
        yield return new BugsLeftPicture(Rules.LadybirdsLeft);
        if (Rules.Bugs == 0)
        {
            yield return new Label(Game.StudioText(GameCommonTxt.NoBugsLeft), TextStyle.Head).Centered();
            yield return new Button(Game.Text(SharedTxt.Continue)) { Name = "bugs.leave", Large = true, Pressed = Leave }
                .AlignSelf(Alignment.Center);
            yield break;
        }
        var title = string.Format(Game.Text(caughtBugs == null ? Txt.BugsLeft : Txt.BugsCaughtAndLeft), Rules.Bugs, caughtBugs);
        yield return new Label(title, TextStyle.Title).Centered();
        var consequence = Game.Text(IsEngine ? Txt.EngineNeedsNone : Txt.BugsRuinScore);
        yield return new Label(consequence, TextStyle.Body.Strong, Theme.Bad).Centered();
        yield return Rules.IsNextSearchTheEnd
            ? new Label(ClosureWarning, TextStyle.Body.Strong, Theme.Bad).Centered()
            : new Label(string.Format(Game.Text(Txt.HowToCatch), Rules.LadybirdsLeft), TextStyle.Body).Centered();
        yield return CostOfRound();
        if (BugFixRules.Prices.FirstOrDefault(price => price > Rules.Cost) is > 0 and var nextPrice)
            yield return new Label(string.Format(Game.Text(Txt.NextPrice), nextPrice), TextStyle.Note, Theme.Soft).Centered();
        foreach (var loss in AbsenceLosses.LabelsOf(Game, Rules.Days, Rules.Cost)) yield return loss.Centered();
        yield return WayToRewards(Rules.Cost + (Rules.IsNextSearchTheEnd ? StudioRules.MinWorkingFunds : Life.Personnel.PayDueIn(Rules.Days)));
        yield return HuntButton().AlignSelf(Alignment.Center);
        if (GoHome != null || Rules.CanLeave)
            yield return new Row(Gap.Block) { HomeButton(), Rules.CanLeave ? LeaveButton() : null }.AlignSelf(Alignment.Center);
    }

    /// <summary>The days that the next round takes, with the date, which the panel hides. What it costs stands on its button.</summary>
    Row CostOfRound()
    {
        var now = Life.Now;
        var end = Life.GetDateByPara([now.Year, now.Month, now.Day], Rules.Days);
        var date = DateText.Of(Game, now with { Year = end[0], Month = end[1], Day = end[2], Weekday = Rules.LastWeekday });
        var days = string.Format(Game.Text(Rules.TakesWeekend ? Txt.DaysWithWeekend : Txt.Days), Rules.Days, date);
        return new Row(Gap.Tight)
        {
            new Chip(days, Theme.Price, "clock"),
            Rules.HasSearched ? null : new Chip(Game.Text(Txt.FirstIsFree), Theme.Good, CompanyStyle.FundsIcon),
        }.AlignSelf(Alignment.Center);
    }

    Button LeaveButton() => new(Game.Text(Txt.KeepBugs))
    {
        Name = "bugs.leave",
        Kind = ButtonKind.Secondary,
        Pressed = ConfirmBugs,
    };

    Button HuntButton() => new(Game.Text(Rules.HasSearched ? Txt.HuntAgain : Txt.Hunt))
    {
        Name = "bugs.hunt",
        Kind = Rules.IsNextSearchTheEnd ? ButtonKind.Danger : ButtonKind.Main,
        Price = Rules.HasSearched ? $"{Rules.Cost:#,0}" : null,
        IsCostly = true,
        Pressed = Rules.IsNextSearchTheEnd ? ConfirmLastSearch : Hunt,
    };

    void Hunt()
    {
        if (!Rules.BeginSearch())
        {
            Close();
            return;
        }
        new FixBugGame(Game, Rules.Bugs, ShowResult).Open();
    }

    void ShowResult(int caught)
    {
        caughtBugs = caught;
        Rules.EndSearch(caught);
        Refresh();
    }

    void ConfirmLastSearch()
    {
        var stop = new Button(Game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary };
        var goOn = new Button(Game.Text(Txt.HuntAgain)) { Kind = ButtonKind.Danger, Pressed = Hunt };
        new ConfirmDialog("warn", Theme.Bad, Game.Text(Txt.CloseCompany), ClosureWarning, stop, goOn).Open(Game);
    }

    /// <summary>Asks before a game keeps its bugs, because no search is possible later.</summary>
    void ConfirmBugs()
    {
        var stay = new Button(Game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary };
        var leave = new Button(Game.Text(Txt.KeepBugs)) { Name = "bugs.keep", Kind = ButtonKind.Danger, Pressed = Leave };
        new ConfirmDialog("bug", Theme.Bad, Game.Text(Txt.BugsRuinScore), Game.Text(Txt.NoLaterSearch), stay, leave).Open(Game);
    }

    void Leave()
    {
        Rules.Leave();
        Close();
    }

    static class Txt
    {
        public const int BugsLeft = 765610;
        public const int BugsRuinScore = 765611;
        public const int EngineNeedsNone = 765612;
        public const int FirstIsFree = 765613;
        public const int Hunt = 765614;
        public const int HuntAgain = 765615;
        public const int KeepBugs = 765616;
        public const int SearchClosesCompany = 765617;
        public const int CloseCompany = 765618;
        public const int BugsCaughtAndLeft = 765619;
        public const int Days = 765627;
        public const int DaysWithWeekend = 765628;
        public const int HowToCatch = 769720;
        public const int NextPrice = 769721;
        public const int NoLaterSearch = 769723;
    }

    static class GameCommonTxt
    {
        public const int Title = 43276;
        public const int NoBugsLeft = 50022;
    }
}
