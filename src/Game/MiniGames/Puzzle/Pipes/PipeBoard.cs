namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>A board of pipes as it is seen, heard and played.</summary>
public sealed class PipeBoard : Node
{
    const int FirstPraise = 67100;
    const float Frame = Plate.Frame;
    const float MaxCellSize = 190;
    const float PauseBeforeFlow = .1f;
    const float TimeToLight = .2f;
    const float TimeToSeeIt = .7f;
    const float TimeToFall = .6f;
    const float TimeToPraise = .6f;

    readonly GameStage game;
    readonly PipeGamePlayManager rules;
    readonly Level level;
    readonly List<CellView> views = [];
    readonly float cellSize;
    readonly bool alone;

    /// <summary>Called at once when the level is solved, before anything of it is seen.</summary>
    public Action? Solved { get; set; }

    /// <summary>Called when the player has seen enough of it.</summary>
    public Action? Celebrated { get; set; }

    public bool IsGameOver => rules.IsGameOver;
    public IReadOnlyList<Cell> Cells => rules.AllCellList;

    /// <param name="game">Where it is shown.</param>
    /// <param name="level">What is laid on it.</param>
    /// <param name="room">The board becomes as large as it can be in it.</param>
    /// <param name="alone">It shows something by itself: nobody can touch it, and it keeps quiet.</param>
    public PipeBoard(GameStage game, Level level, SKSize room, bool alone = false)
    {
        this.game = game;
        this.level = level;
        this.alone = alone;
        rules = new PipeGamePlayManager(level, game.DataManager.Random);
        cellSize = MathF.Floor(Math.Min(MaxCellSize,
            Math.Min((room.Width - Frame * 2) / level.Column, (room.Height - Frame * 2) / level.Row)));
        Width = cellSize * level.Column + Frame * 2;
        Height = cellSize * level.Row + Frame * 2;
        Add(new Plate(rules, cellSize) { Width = Width, Height = Height });
        foreach (var cell in rules.VisibleCellList)
            views.Add(AddChild(new CellView(cell, cellSize, view => TurnCell(view.Cell))
            {
                X = Frame + cell.X * cellSize,
                Y = Frame + cell.Y * cellSize,
                Touchable = !alone,
                Focusable = !alone,
            }));
        Flow(pause: 0);
        // What flows from the beginning is there from the beginning.
        foreach (var view in views) view.Settle();
    }

    /// <summary>Turns a cell, as a touch on it does.</summary>
    public void TurnCell(Cell cell)
    {
        var view = View(cell);
        if (!rules.Turn(cell))
        {
            if (!IsGameOver) view.Shake(5, .3f);
            return;
        }
        Play("pipe-turn");
        view.ShowTurn(1);
        Flow(PauseBeforeFlow);
    }

    public void Undo()
    {
        if (rules.Undo() is not { } cell) return;
        Play("pipe-turn");
        View(cell).ShowTurn(-1);
        Flow(PauseBeforeFlow);
    }

    /// <summary>Puts some cells right. False if none was wrong.</summary>
    public bool GiveHint()
    {
        var before = rules.AllCellList.ToDictionary(cell => cell, cell => cell.RotationValue);
        var shown = rules.GiveHint();
        foreach (var cell in shown)
        {
            View(cell).ShowTurn(cell.RotationValue - before[cell] & 3);
            View(cell).Burst(ParticleStyle.Sparks, 10);
        }
        if (shown.Count > 0) Play("pipe-turn");
        Flow(PauseBeforeFlow);
        return shown.Count > 0;
    }

    /// <summary>The keyboard begins at the first cell.</summary>
    public void TakeFocus() => Stage.MoveFocus(views[0]);

    public SKPoint MiddleOf(Cell cell) => new(Frame + (cell.X + .5f) * cellSize, Frame + (cell.Y + .5f) * cellSize);

    CellView View(Cell cell) => views.First(view => view.Cell == cell);

    void Play(string sound)
    {
        if (!alone) Stage.Sound.Play(sound);
    }

    /// <summary>Has the liquid follow the rules, beginning with the cell that changed.</summary>
    void Flow(float pause)
    {
        var streams = views.SelectMany(view => view.Streams).ToArray();
        var first = streams.Select(stream => stream.Compare()).Min();
        foreach (var stream in streams) stream.Follow(first ?? 0, pause);
        if (!IsGameOver || !OnStage) return;
        Solved?.Invoke();
        Run(Celebrate(streams.Max(stream => stream.TimeLeft)));
    }

    IEnumerable<Wait> Celebrate(float timeToFlow)
    {
        yield return timeToFlow + TimeToLight;
        Play("pipe-solved");
        if (!alone) Fire();
        var idle = views.Where(view => view.Cell is { PipeCellType: CellType.Middle, HasAnyColor: false }).ToArray();
        foreach (var view in idle)
        {
            view.BringToFront();
            view.Touchable = view.Focusable = false;
            var up = new SKPoint(Stage.Random.Next(-160, 161), -Stage.Random.Next(300, 620));
            view.Throw(up, seconds: 1.6f, spin: Stage.Random.Next(-160, 161)).Then(view.Remove);
        }
        if (idle.Length > 0) yield return TimeToFall;
        if (level.ComplimentType != ComplimentType.None)
        {
            Add(new Compliment(game.Text(FirstPraise + (int)level.ComplimentType)) { Width = Width, Height = Height });
            Play("compliment");
            yield return TimeToPraise;
        }
        yield return TimeToSeeIt;
        Celebrated?.Invoke();
    }

    void Fire()
    {
        this.Burst(ParticleStyle.Confetti, 110);
        foreach (var lantern in views.Where(view => view.Cell.IsLit)) lantern.Burst(ParticleStyle.Stars, 9);
    }
}
