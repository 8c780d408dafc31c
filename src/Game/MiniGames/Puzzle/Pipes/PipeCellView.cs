namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>
/// Takes the clicks on a cell, and draws what changes often: hover, focus and bubbles. <see cref="PipeCellPicture"/> draws
/// the pipes.
/// </summary>
public sealed class PipeCellView : Node
{
    const float CellSize = PipeDrawing.CellSize;
    const float TurnSeconds = .2f;
    const float BubbleCellsPerSecond = .5f;

    readonly PipeCellPicture picture;
    readonly Action<Cell> clicked;
    bool isHovered;

    public Cell Cell { get; }

    /// <summary>One for each pipe of the cell.</summary>
    internal IReadOnlyList<PipeFlowAnimation> Flows { get; }

    public PipeCellView(Cell cell, float size, Action<Cell> clicked)
    {
        Cell = cell;
        this.clicked = clicked;
        AllowsRapidPresses = true;
        Width = size;
        Height = size;
        Flows = [.. cell.Pipes.Select(pipe => new PipeFlowAnimation(pipe))];
        picture = AddChild(new PipeCellPicture(cell, Flows, size));
    }

    /// <summary>Animates a turn that the cell has already made. A negative number is anticlockwise.</summary>
    public void ShowTurn(int quarterTurns)
    {
        StopMotions(nameof(ShowTurn));
        var startOffset = picture.TurnOffset - 90 * quarterTurns;
        Animate(TurnSeconds, t => picture.TurnOffset = startOffset * (1 - t), Ease.OutBack).Named(nameof(ShowTurn));
    }

    /// <summary>Skips to the end of the filling animation.</summary>
    public void FinishFlows()
    {
        foreach (var flow in Flows) flow.Update(flow.SecondsLeft);
    }

    protected override void OnClick() => clicked(Cell);

    protected override void OnHover(bool over) => SetAndRedraw(ref isHovered, over);

    protected override void Update(float seconds)
    {
        if (Cell.HasAnyColor) Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Scale(Width / CellSize);
        if (isHovered && !Cell.IsHint) canvas.Box(3, 3, CellSize - 6, CellSize - 6, SKColors.White.Fade(.1f), 14);
        if (Focused) canvas.Frame(4, 4, CellSize - 8, CellSize - 8, Colors.Rgb(0xffe08a), 13, 3.5f);
        canvas.Scale(CellSize / Width);
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        if (Cell.PipeCellType != CellType.Middle || picture.TurnOffset != 0) return;
        canvas.Scale(Width / CellSize);
        foreach (var flow in Flows) flow.DrawBubbles(canvas, Stage.Time * BubbleCellsPerSecond);
    }
}
