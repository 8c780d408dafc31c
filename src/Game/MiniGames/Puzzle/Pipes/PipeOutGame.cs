using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Game.MiniGames.Leisure;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>
/// The screen of the pipe puzzle. It plays the level that the player has reached, has <see cref="PipeOutRules"/> settle a win,
/// and reports the end to the feature that opened it.
/// </summary>
public sealed partial class PipeOutGame : MiniGameScreen
{
    const int MixingExample = 1;
    const float RopeInset = 110;

    static readonly SKSize SideExampleSize = new(ColumnWidth - 2 * Gap.Block, 260);
    static readonly SKSize RulesExampleSize = new(560, 400);

    readonly PipeLevelCatalog catalog = new();
    readonly Node boardLayer;
    PipeBoardView? boardView;

    /// <summary>The diamonds for a solved level.</summary>
    public int addDiamond { get; init; } = PipeOutRules.DefaultDiamonds;

    /// <summary>The free talent points for a solved level.</summary>
    public int addTalent { get; init; } = PipeOutRules.DefaultPoints;

    /// <summary>Creates the chip of what the win brings where the game was opened. A clip does not multiply it.</summary>
    public Func<Chip?>? CreateMainReward { get; set; }

    /// <summary>Called as soon as a win is settled, before its animation.</summary>
    public Action? Won { get; set; }

    /// <summary>Called when the game closes at university or in an event, with 1 if it was solved and 0 if not.</summary>
    public Action<int>? endAction { get; set; }

    /// <summary>Called when the game closes in a course, in a shift or while founding a company.</summary>
    public Action? ExitAction { get; set; }

    /// <summary>Asks the player before an unsolved level is left. Its argument leaves the level.</summary>
    public Action<Action>? ConfirmGiveUp { get; set; }

    /// <summary>Asked before the next level of a course or a shift. If it returns false, the game closes instead.</summary>
    public Func<bool>? MayPlayNext { get; set; }

    public PipeOutType enterType { get; private set; }

    /// <summary>How many times the reward of this level has been paid: 1, or more after a sponsor's clip.</summary>
    public int num { get; private set; } = 1;

    PipeOutRules Rules => Life.PipeOut;

    PipeOutReward Reward => new(addDiamond, addTalent);

    bool IsSingleAttempt => enterType is PipeOutType.University or PipeOutType.Event;

    int ShiftLevelsLeft => ShiftGame.Pipes.LevelsLeft(Life);

    bool IsSolved => boardView is { IsGameOver: true };

    /// <summary>Always true, because the first levels show the rules beside the board.</summary>
    protected override bool HasSeenRules => true;

    protected override (int Button, int Question) LeaveTextIds =>
        enterType == PipeOutType.Work ? (MiniGamesTxt.EndShift, MiniGamesTxt.EndShiftNow) : base.LeaveTextIds;

    protected override string? LeaveWarning => enterType switch
    {
        PipeOutType.Event when !IsSolved => Game.Text(MiniGamesTxt.LeavingLosesEventGame),
        PipeOutType.Work when !IsSolved => Game.Text(Txt.LeavingEndsShift),
        _ => null,
    };

    /// <param name="game">The stage.</param>
    /// <param name="task">What the puzzle stands for in a shift; otherwise null.</param>
    public PipeOutGame(GameStage game, ShiftTask? task = null) : base(game, task?.TitleText ?? Txt.Title)
    {
        Field.Add(RoomPicture.CreateBackdrop(game, task?.RoomArt ?? "pipes/workshop"));
        boardLayer = Field.AddChild(new Node { Width = Width, Height = Height });
        RightColumn.Add(new Space().FixedHeight(Gap.Edge));
        RightColumn.Add(new HintTool(game, PuzzleHints.Pipes)
        {
            CanGiveHint = () => boardView is { CanGiveHint: true },
            GiveHint = () => boardView!.GiveHint(),
        }.AlignSelf(Alignment.End));
        RightColumn.Add(PuzzleTool.CreateUndo(game, () => boardView?.Undo()));
    }

    /// <summary>Starts the level that the player has reached.</summary>
    public void InitGame(PipeOutType type)
    {
        enterType = type;
        num = 1;
        var levelNumber = Rules.StartLevel();
        var level = catalog.GetLevel(levelNumber);
        boardView = new PipeBoardView(Game, level, BoardArea.Size) { Solved = GameWin, WinAnimationEnded = ShowLevelResult };
        boardView.X = MathF.Round((Width - boardView.Width) / 2);
        boardView.Y = MathF.Round((Height - boardView.Height) / 2);
        boardLayer.Clear();
        AddRope(boardView.X + RopeInset, boardView.Y);
        AddRope(boardView.X + boardView.Width - RopeInset, boardView.Y);
        boardLayer.Add(boardView);
        ShowLevel(levelNumber);
        ShowGoal(level.MessagePopupIndex);
    }

    /// <summary>Adds one of the ropes from which the board hangs.</summary>
    void AddRope(float x, float boardTop) =>
        boardLayer.Add(new Polyline(new SKPoint(x, 0), new(x, boardTop + Gap.Tight)) { Color = Theme.Dark, Thickness = 6 });

    /// <summary>Settles the win before its animation, so that quitting meanwhile loses nothing.</summary>
    void GameWin()
    {
        Rules.SettleWin(enterType, Reward);
        Won?.Invoke();
    }

    /// <summary>Fills the left column with the goal, and with the level's example if it has one.</summary>
    void ShowGoal(int exampleNumber)
    {
        var goal = new Label(Game.Text(Txt.Goal), TextStyle.Note, SKColors.White);
        LeftColumn.Clear();
        LeftColumn.Add(new Column { goal }.WithSurface(Surfaces.Dark, (Gap.Edge, Gap.Inner)));
        if (exampleNumber == Level.NoExample) return;
        LeftColumn.Add(new Column(Gap.Inner)
        {
            new FittedBox(new PipeExampleView(Game, catalog.GetExample(exampleNumber), SideExampleSize)),
            new Label(Game.Text(Txt.ExampleCaptions[exampleNumber]), TextStyle.Body.Strong).Centered(),
        }.WithSurface(Surfaces.CardOf(Theme.Paper), Gap.Block));
    }

    /// <summary>Leaving during the win animation counts as solved.</summary>
    public override void AskToLeave()
    {
        if (!IsSolved && ConfirmGiveUp != null) ConfirmGiveUp(Close);
        else base.AskToLeave();
    }

    /// <summary>A single attempt is not lost by quitting: it is played again.</summary>
    public override void SettleOnQuit()
    {
        if (IsSolved || !IsSingleAttempt) Close();
    }

    protected override void Settle()
    {
        if (IsSingleAttempt) endAction?.Invoke(IsSolved ? 1 : 0);
        else ExitAction?.Invoke();
    }

    protected override MiniGameHelp CreateHelp()
    {
        var example = new PipeExampleView(Game, catalog.GetExample(MixingExample), RulesExampleSize);
        return new MiniGameHelp(example, Game.Text(Txt.Rules), "hand", "lantern", "brush");
    }

    protected override bool OnKey(KeyPress key)
    {
        if (base.OnKey(key)) return true;
        if (key.Key is not (Key.Z or Key.Backspace)) return false;
        boardView?.Undo();
        return true;
    }

    static class Txt
    {
        public const int LessonLearnt = 14035;
        public const int Title = 67104;
        public const int CollectCertificate = 69407;
        public const int Goal = 775019;
        public const int LeavingEndsShift = 775503;
        public const int Rules = 775504;
        public const int ClipReward = 779864;

        /// <summary>One for each file in content/levels/pipes/examples.</summary>
        public static readonly TextRange ExampleCaptions = new(67107, 3);
    }
}
