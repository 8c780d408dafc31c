using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Game.Shell.Clips;
using LanternStreet.Game.Shell.Games;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.MiniGames.Leisure;

/// <summary>
/// A game that is played for fun on a computer. It shows what the visit has earned, offers a clip that multiplies an award, and
/// settles the <see cref="LeisureVisit"/> when it closes.
/// </summary>
public abstract class LeisureGameScreen : MiniGameScreen
{
    const double TipSeconds = 3;

    readonly Flow earnings = new(Gap.Tight);
    readonly Label freeNote;

    /// <summary>The visits that were settled since the game was opened, and what they earned.</summary>
    int earlierVisits;
    LeisureAward earlierEarnings;

    /// <summary>Called after the visit has been settled.</summary>
    public Action? gameOverAction { get; set; }

    public override int QuitNoticeTextId => HasBegun ? Txt.SettledOnQuit : 0;

    protected LeisureVisit Visit { get; private set; }

    /// <summary>
    /// Whether the player has made a move in this visit, so that leaving takes its time and energy. A game that is only looked at is free.
    /// </summary>
    protected abstract bool HasBegun { get; }

    protected override string? LeaveWarning
    {
        get
        {
            if (!HasBegun) return null;
            var (money, points) = Visit.Total;
            return string.Format(Game.Text(Txt.LeaveWarning), money, points, LeisureVisit.Hours, LeisureVisit.EnergyCost);
        }
    }

    protected LeisureGameScreen(GameStage game, int titleTextId) : base(game, titleTextId)
    {
        Visit = new LeisureVisit(game.DataManager);
        freeNote = new Label(game.Text(Txt.FreeUntilFirstMove), TextStyle.Note, Theme.Soft);
        LeftColumn.Add(new Card(game.Text(Txt.ThisVisit)) { earnings, freeNote });
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        ShowEarnings();
    }

    protected override void Settle()
    {
        if (HasBegun) SettleVisit();
        if (HasBegun || earlierVisits > 0) gameOverAction?.Invoke();
    }

    void SettleVisit()
    {
        var (money, points) = Visit.Total;
        Visit.Settle();
        if (money > 0)
        {
            Game.Sound.Play(Sfx.Cash);
            Game.GlobalTip.showTips(string.Format(Game.Text(Txt.Settled), money, points), TipSeconds);
        }
    }

    /// <summary>Settles the visit, and begins another that takes time and energy of its own.</summary>
    protected void StartNewVisit()
    {
        earlierVisits++;
        earlierEarnings += Visit.Total;
        Visit.Settle();
        Visit = new LeisureVisit(Life);
        ShowEarnings();
    }

    /// <summary>Shows an award that has been added to the visit, with a clip that multiplies it, beside the board.</summary>
    /// <param name="title">The title of the result.</param>
    /// <param name="note">What ended the game, or null.</param>
    /// <param name="choices">What the player can do next. The clip is offered below them, where the puzzles have no tools.</param>
    protected void ShowAward(LeisureAward award, string title, string? note, params IReadOnlyList<Button> choices)
    {
        var result = new MiniGameResultPanel(isWon: award.Money > 0, "star", title, isBesideBoard: true);
        if (note != null) result.AddNote(note);
        var chips = new Row(Gap.Tight) { Justify = Alignment.Center };
        result.Add(chips);
        ShowChips(award);

        Button? clipButton = null;
        var reward = ClipButton.RewardTimes(Game, LeisureVisit.ClipMultiplier);
        clipButton = ClipButton.Create(Game, reward, VideoLogic, ClipReward.LeisureGame);
        foreach (var choice in choices) result.AddChoice(choice);
        if (award.Money > 0) result.AddChoice(clipButton, closes: false);
        ShowEarnings();
        ShowResult(result);

        void VideoLogic() => Game.ZumoVideo.LoadRewardAd(ClipReward.LeisureGame, HideVideo);

        void HideVideo()
        {
            clipButton!.Visible = false;
            ShowChips(Visit.Multiply(award));
            ShowEarnings();
        }

        void ShowChips(LeisureAward shown)
        {
            chips.Clear();
            chips.WithChildren(ChipsOf(shown));
        }
    }

    IEnumerable<Chip> ChipsOf(LeisureAward award) =>
    [
        new($"{Game.Text(SharedTxt.Money).Trim()} +{award.Money}", Theme.Good, "coin"),
        new($"{Game.Text(SharedTxt.TalentPoints).Trim()} +{award.Points}", Theme.Good, "star"),
    ];

    /// <summary>Shows what the player has earned since the game was opened, and what that costs.</summary>
    protected void ShowEarnings()
    {
        earnings.Clear();
        earnings.WithChildren(ChipsOf(earlierEarnings + Visit.Total));
        // The cost of the first visit is shown before it begins.
        earnings.WithChildren(CostChips(Math.Max(1, earlierVisits + (HasBegun ? 1 : 0))));
        freeNote.Visible = !HasBegun && earlierVisits == 0;
    }

    /// <summary>The time and the energy that visits take.</summary>
    protected IEnumerable<Chip> CostChips(int visits) =>
    [
        .. DurationText.FreeTimeChips(Game, visits * LeisureVisit.Hours),
        .. EffectCaption.ForVitals(Game, -visits * LeisureVisit.EnergyCost, 0, 0).Select(cost => cost.ToChip()),
    ];

    static class Txt
    {
        public const int ThisVisit = 777000;
        public const int LeaveWarning = 777001;
        public const int Settled = 777002;
        public const int SettledOnQuit = 777003;
        public const int FreeUntilFirstMove = 777008;
    }
}
