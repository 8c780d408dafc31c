namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>Shows a <see cref="PipeGamePlayManager"/> with animation and sound, and passes the player's moves to it.</summary>
public sealed class PipeBoardView : Node
{
    const float FrameWidth = PipeBoardBackground.FrameWidth;
    const float MaxCellSize = 190;
    const float PauseBeforeFlow = .1f;
    const float PauseAfterFlow = .2f;
    const float PauseAfterRemovingCells = .6f;
    const float PauseAfterCompliment = .6f;
    const float PauseAtEnd = .7f;

    readonly GameStage game;
    readonly PipeGamePlayManager board;
    readonly Level level;
    readonly List<PipeCellView> views = [];
    readonly float cellSize;
    readonly bool isInteractive;

    /// <summary>Called as soon as the level is solved, before the win animation.</summary>
    public Action? Solved { get; set; }

    /// <summary>Called when the win animation has ended.</summary>
    public Action? WinAnimationEnded { get; set; }

    public bool IsGameOver => board.IsGameOver;
    public bool CanGiveHint => board.CanGiveHint;
    public IReadOnlyList<Cell> Cells => board.AllCellList;

    /// <param name="maxSize">The space that the board fills as far as it can.</param>
    /// <param name="isInteractive">False for a demonstration, which takes no input and has no sound or confetti.</param>
    public PipeBoardView(GameStage game, Level level, SKSize maxSize, bool isInteractive = true)
    {
        this.game = game;
        this.level = level;
        this.isInteractive = isInteractive;
        board = new PipeGamePlayManager(level, game.DataManager.Random);
        var maxCellWidth = (maxSize.Width - FrameWidth * 2) / level.Column;
        var maxCellHeight = (maxSize.Height - FrameWidth * 2) / level.Row;
        cellSize = MathF.Floor(Math.Min(MaxCellSize, Math.Min(maxCellWidth, maxCellHeight)));
        Width = cellSize * level.Column + FrameWidth * 2;
        Height = cellSize * level.Row + FrameWidth * 2;
        Add(new PipeBoardBackground(Cells, cellSize) { Width = Width, Height = Height });
        foreach (var cell in board.VisibleCellList)
        {
            views.Add(AddChild(new PipeCellView(cell, cellSize, TurnCell)
            {
                X = FrameWidth + cell.X * cellSize,
                Y = FrameWidth + cell.Y * cellSize,
                Touchable = isInteractive,
                Focusable = isInteractive,
            }));
        }
        // Pipes that are connected at the start are shown full, without animation.
        ShowFlowAndCheckWin(delay: 0);
        foreach (var view in views) view.FinishFlows();
    }

    /// <summary>Turns a cell, as a click does. A locked cell shakes instead.</summary>
    public void TurnCell(Cell cell)
    {
        var view = ViewOf(cell);
        if (!board.Turn(cell))
        {
            if (!IsGameOver) view.Shake(5, .3f);
            return;
        }
        PlaySound(Sfx.PipeTurn);
        view.ShowTurn(1);
        ShowFlowAndCheckWin(PauseBeforeFlow);
    }

    public void Undo()
    {
        if (board.Undo() is not { } cell) return;
        PlaySound(Sfx.PipeTurn);
        ViewOf(cell).ShowTurn(-1);
        ShowFlowAndCheckWin(PauseBeforeFlow);
    }

    /// <summary>Solves and locks some cells.</summary>
    public void GiveHint()
    {
        var oldRotations = Cells.ToDictionary(cell => cell, cell => cell.RotationValue);
        var hinted = board.GiveHint();
        foreach (var cell in hinted)
        {
            ViewOf(cell).ShowTurn((cell.RotationValue - oldRotations[cell]) & 3);
            ViewOf(cell).Burst(ParticleStyle.Sparks, 10);
        }
        if (hinted.Count > 0) PlaySound(Sfx.PipeTurn);
        ShowFlowAndCheckWin(PauseBeforeFlow);
    }

    public SKPoint CenterOf(Cell cell) => new(FrameWidth + (cell.X + .5f) * cellSize, FrameWidth + (cell.Y + .5f) * cellSize);

    PipeCellView ViewOf(Cell cell) => views.First(view => view.Cell == cell);

    void PlaySound(string sound)
    {
        if (isInteractive) Stage.Sound.Play(sound);
    }

    /// <summary>Animates the liquid to the board's state, starting with the new colour that is nearest to its lamp.</summary>
    void ShowFlowAndCheckWin(float delay)
    {
        var flows = views.SelectMany(view => view.Flows).ToArray();
        foreach (var flow in flows) flow.DrainLostColors();
        var startDistance = flows.Min(flow => flow.NearestNewDistance) ?? 0;
        foreach (var flow in flows) flow.FillNewColors(startDistance, delay);
        if (!IsGameOver || !OnStage) return;
        Solved?.Invoke();
        Run(PlayWinAnimation(flows.Max(flow => flow.SecondsLeft)));
    }

    IEnumerable<Wait> PlayWinAnimation(float flowSeconds)
    {
        yield return flowSeconds + PauseAfterFlow;
        PlaySound(Sfx.PipeSolved);
        if (isInteractive) ShowConfetti();
        var unusedViews = views.Where(view => view.Cell is { PipeCellType: CellType.Middle, HasAnyColor: false }).ToArray();
        foreach (var view in unusedViews) ThrowOffBoard(view);
        if (unusedViews.Length > 0) yield return PauseAfterRemovingCells;
        if (level.ComplimentType != ComplimentType.None)
        {
            var textId = Txt.Compliments[level.ComplimentType - ComplimentType.Amazing];
            Add(new Compliment(game.Text(textId)) { Width = Width, Height = Height });
            PlaySound(Sfx.Compliment);
            yield return PauseAfterCompliment;
        }
        yield return PauseAtEnd;
        WinAnimationEnded?.Invoke();
    }

    void ThrowOffBoard(PipeCellView view)
    {
        view.BringToFront();
        view.Focusable = false;
        view.Touchable = false;
        var velocity = new SKPoint(Stage.Random.Next(-160, 161), -Stage.Random.Next(300, 620));
        view.Throw(velocity, seconds: 1.6f, spin: Stage.Random.Next(-160, 161)).Then(view.Remove);
    }

    void ShowConfetti()
    {
        this.Burst(ParticleStyle.Confetti, 110);
        foreach (var lantern in views.Where(view => view.Cell.IsLit)) lantern.Burst(ParticleStyle.Stars, 9);
    }

    static class Txt
    {
        /// <summary>In the order of <see cref="ComplimentType"/>, from <see cref="ComplimentType.Amazing"/> on.</summary>
        public static readonly TextRange Compliments = new(67101, 3);
    }
}
