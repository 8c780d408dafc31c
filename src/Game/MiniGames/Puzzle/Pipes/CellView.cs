namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>A cell as it is touched, and what drifts in its pipes. The pipes themselves are a <see cref="CellBody"/>.</summary>
sealed class CellView : Node
{
    const float TimeToTurn = .2f;
    const float CellsASecond = .5f;

    readonly Stream[] streams;
    readonly CellBody body;
    readonly Action<CellView> touched;
    bool over;

    public Cell Cell { get; }
    public IReadOnlyList<Stream> Streams => streams;

    public CellView(Cell cell, float size, Action<CellView> touched)
    {
        Cell = cell;
        this.touched = touched;
        Width = size;
        Height = size;
        streams = [.. cell.Pipes.Select(pipe => new Stream(pipe))];
        body = AddChild(new CellBody(cell, streams, size));
    }

    /// <summary>Shows that the cell has been turned by some quarters, from how it stood before.</summary>
    public void ShowTurn(int quarters)
    {
        StopMotions(nameof(ShowTurn));
        var start = body.Twist - 90 * quarters;
        Animate(TimeToTurn, at => body.Twist = start * (1 - at), Ease.OutBack).Named(nameof(ShowTurn));
    }

    /// <summary>Lets everything arrive that is on its way.</summary>
    public void Settle()
    {
        foreach (var stream in streams) stream.Update(stream.TimeLeft);
    }

    protected override void OnClick() => touched(this);

    protected override void OnHover(bool over) => SetAndRedraw(ref this.over, over);

    protected override void Update(float seconds)
    {
        if (Cell.HasAnyColor) Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Scale(Width / Tube.Size);
        if (over && !Cell.IsHint) canvas.Box(3, 3, Tube.Size - 6, Tube.Size - 6, SKColors.White.Fade(.1f), 14);
        if (Focused) canvas.Frame(4, 4, Tube.Size - 8, Tube.Size - 8, Colors.Rgb(0xffe08a), 13, 3.5f);
        canvas.Scale(Tube.Size / Width);
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        if (Cell.PipeCellType != CellType.Middle || body.Twist != 0) return;
        canvas.Scale(Width / Tube.Size);
        foreach (var stream in streams) stream.DrawBubbles(canvas, Stage.Time * CellsASecond);
    }
}
