using LanternStreet.Core.MiniGames.Tiles;
using LanternStreet.Game.MiniGames;
using LanternStreet.Game.MiniGames.Puzzle.Tiles;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Clips;
using LanternStreet.Game.Shell.Games;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Career.Writing;

/// <summary>A <see cref="WritingSession"/> at the desk: the tile game, the page that it fills, and its result.</summary>
sealed class WritingGameScreen : MiniGameScreen
{
    const float BoardHeight = 1048;
    const float FieldCenterY = 450;
    const float CoverBottom = 850;
    const float CoverScale = 1.9f;
    const float ResultDelay = .8f;
    const double TipSeconds = 3;

    readonly WritingSession session;
    readonly StoryPageView page;
    readonly Label wordsLabel = new("", TextStyle.Figure, Theme.Info);
    readonly Ledger figures = new();
    readonly AnimatedNumber words;
    TileBoardView? board;

    /// <summary>Called after the session has been settled.</summary>
    public Action? Ended { get; init; }

    protected override (int Button, int Question) LeaveTextIds => (Txt.StopWriting, Txt.StopNow);

    protected override string? LeaveWarning => session.Words == 0
        ? null
        : string.Format(Game.Text(Txt.LeaveWarning), $"{session.Words:#,0}", session.Points, session.Hours, session.Energy);

    protected override bool HasSeenRules => Game.PlayerData.WritingPlayed;

    public WritingGameScreen(GameStage game, WritingSession session) : base(game, Txt.Title)
    {
        this.session = session;
        page = new StoryPageView(game);
        words = new AnimatedNumber(wordsLabel, count => wordsLabel.Text = $"{count:#,0}");
        Field.Add(new SceneryPicture("writing/desk", Light.Noon, Season.Summer));
        var coverPath = NovelLook.CoverOf(game.PlayerData.WritingType);
        var cover = new SceneryPicture(coverPath, Light.Noon, Season.Summer) { Rotation = -8 };
        Field.Add(cover.StandAt(ColumnWidth / 2 + Gap.Edge, CoverBottom, CoverScale));
        LeftColumn.Add(new Card(string.Format(game.Text(Txt.WordsInHours), session.Hours)) { wordsLabel, figures });
        RightColumn.Add(page);
        ShowNewGame();
    }

    protected override void MarkRulesSeen() => Life.Writing.MarkRulesShown();

    protected override MiniGameHelp CreateHelp() =>
        new(new TileExampleView(), string.Join('\n', Txt.Rules.Select(Game.Text)), "cards", "star", "warn");

    protected override void Settle()
    {
        var wordsWritten = NovelLook.Words(Game, session.Words);
        var gains = string.Join(Game.Text(Txt.ListSeparator), Gains().Select(gain => gain.Text));
        if (session.Settle())
        {
            Game.Sound.Play(Sfx.WorkDone);
            Game.GlobalTip.showTips(string.Format(Game.Text(Txt.Settled), wordsWritten, gains), TipSeconds);
        }
        Ended?.Invoke();
    }

    IEnumerable<EffectCaption> Gains() =>
    [
        .. EffectCaption.ForAttributes(Game, session.Gains),
        .. EffectCaption.ForChange(Game, SharedTxt.TalentPoints, session.Points, "star"),
    ];

    void ShowNewGame()
    {
        board?.Remove();
        board = new TileBoardView(session.Game, BoardHeight, FieldCenterY) { Moved = OnMoved };
        board.X = (Width - board.Width) / 2;
        Field.Add(board);
        page.StartAgain();
        words.Set(0);
        ShowFigures();
    }

    void ShowFigures()
    {
        ShowLevel(session.Game.lv);
        figures.Clear();
        figures.Add(Game.Text(Txt.WordsAnHour), $"{session.Game.score:#,0}");
        figures.Add(Game.Text(Txt.BestSpeed), $"{Game.PlayerData.WritingBestScore:#,0}");
        figures.Add(Game.Text(SharedTxt.TalentPoints), $"+{session.Points}", Theme.Good);
    }

    void OnMoved(TileMove move)
    {
        if (move.Triple is [var tile, ..])
        {
            page.Write(tile.ItemType);
            words.CountTo(session.Words);
            ShowFigures();
        }
        if (move.ClearedLevel)
        {
            Field.Add(new Compliment(Game.Text(Txt.ChapterDone)) { Width = Width, Height = 2 * FieldCenterY });
            Game.Sound.Play(Sfx.Compliment);
        }
        if (!session.Game.IsOver) return;
        var isBestScore = session.RecordScore();
        After(ResultDelay, () => ShowGameResultPanel(isBestScore));
    }

    void ShowGameResultPanel(bool isBestScore)
    {
        ShowFigures();
        var title = Game.Text(isBestScore ? Txt.NewBest : Txt.BarIsFull);
        var result = new MiniGameResultPanel(isWon: session.Words > 0, "pen", title, isBesideBoard: true)
        {
            PlaysEffects = isBestScore,
        };
        if (!isBestScore) Game.Sound.Play(Sfx.NoMore);
        if (session.Words > 0) AddWordsAndGains(result);
        else result.AddChoice(new Button(Game.Text(Txt.StopWriting)) { Kind = ButtonKind.Secondary, Pressed = Close });

        if (session.replays > 0)
        {
            result.AddNote(Game.Text(session.Words > 0 ? Txt.ReplayDiscards : Txt.NothingWritten));
            var caption = string.Format(Game.Text(Txt.Replay), session.replays);
            var replayButton = new Button(caption) { Name = "writing.replay", Icon = "again", Pressed = RestartLogic };
            if (session.Words > 0) replayButton.Kind = ButtonKind.Secondary;
            result.AddChoice(replayButton);
        }
        ShowResult(result);
    }

    void AddWordsAndGains(MiniGameResultPanel result)
    {
        var chips = new Flow(Gap.Tight);
        ShowChips();
        result.Add(new Label(NovelLook.Words(Game, session.Words), TextStyle.Title, Theme.Info).Centered());
        result.Add(chips);
        result.AddChoice(new Button(Game.Text(Txt.KeepWords)) { Name = "writing.keep", Icon = "check", Pressed = Close });
        if (session.times > 1) return;

        Button? clipButton = null;
        var reward = string.Format(Game.Text(Txt.PointsTimes), WritingSession.ClipMultiplier);
        clipButton = ClipButton.Create(Game, reward, ReadyVideo, ClipReward.Novel);
        result.AddChoice(clipButton, closes: false);

        void ShowChips()
        {
            chips.Clear();
            chips.WithChildren(Gains().Select(gain => gain.ToChip()));
            chips.WithChildren(JobText.CostChips(Game, session.Hours, -session.Energy));
        }

        void ReadyVideo() => Game.ZumoVideo.LoadRewardAd(ClipReward.Novel, () =>
        {
            session.DoublePoints();
            clipButton!.Visible = false;
            ShowChips();
            ShowFigures();
        });
    }

    void RestartLogic()
    {
        if (session.Replay()) ShowNewGame();
    }

    static class Txt
    {
        public const int WordsAnHour = 11183;
        public const int Title = 731020;
        public const int StopWriting = 731021;
        public const int StopNow = 731022;
        public const int LeaveWarning = 731023;
        public const int WordsInHours = 731024;
        public const int BestSpeed = 731025;
        public const int ChapterDone = 731026;
        public const int NewBest = 731027;
        public const int BarIsFull = 731028;
        public const int ReplayDiscards = 731029;
        public const int NothingWritten = 731030;
        public const int Replay = 731031;
        public const int KeepWords = 731032;
        public const int PointsTimes = 731033;
        public const int Settled = 731034;
        public const int ListSeparator = 731035;
        public static readonly int[] Rules = [220006, 220007, 220008];
    }
}
