namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>
/// Draws the pipes of a cell, which rotate, and its lamp or lantern, which stays upright. Cached as a bitmap, because it
/// rarely changes.
/// </summary>
sealed class PipeCellPicture : Node
{
    const float CellSize = PipeDrawing.CellSize;
    const float HalfCell = CellSize / 2;
    const float LightUpSeconds = .3f;
    const float SymbolSize = 24;
    const float HaloSize = 160;

    static readonly (int X, int Y)[] ScrewPositions = [(13, 13), (87, 13), (13, 87), (87, 87)];

    readonly Cell cell;
    readonly IReadOnlyList<PipeFlowAnimation> flows;

    /// <summary>The brightness of a lantern, from 0 to 1.</summary>
    float brightness;

    /// <summary>Degrees that are added to the pipes' rotation while a turn is animated.</summary>
    public float TurnOffset { get; set => SetAndRedraw(ref field, value); }

    public PipeCellPicture(Cell cell, IReadOnlyList<PipeFlowAnimation> flows, float size)
    {
        this.cell = cell;
        this.flows = flows;
        Width = size;
        Height = size;
        // Only a lantern's halo reaches outside the cell.
        BitmapCacheMargin = cell.PipeCellType == CellType.End ? size * (HaloSize / CellSize - 1) / 2 : 0;
    }

    /// <summary>Whether this is a lit lantern whose colour has also arrived in the animation.</summary>
    bool IsLit => cell.IsLit && flows[0].ShownColor == cell.DefaultColor;

    protected override void Update(float seconds)
    {
        if (flows.Any(flow => flow.IsAnimating)) Redraw();
        foreach (var flow in flows) flow.Update(seconds);
        var wasDark = brightness == 0;
        var change = (IsLit ? 1 : -1) * seconds / LightUpSeconds;
        SetAndRedraw(ref brightness, Math.Clamp(brightness + change, 0, 1));
        if (wasDark && brightness > 0) this.Pop(.16f);
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Scale(Width / CellSize);
        if (cell.IsHint) DrawScrews(canvas);
        canvas.Save();
        canvas.RotateDegrees(TurnOffset, HalfCell, HalfCell);
        // In a bridge, the horizontal pipe is drawn on top.
        foreach (var (pipe, flow) in cell.Pipes.Zip(flows).OrderBy(pair => pair.First.OpenSides == (PipeSide.L | PipeSide.R)))
            DrawPipe(canvas, pipe, flow);
        canvas.Restore();
        if (cell.PipeCellType == CellType.Start) DrawLitFixture(canvas, "pipes/lamp");
        if (cell.PipeCellType == CellType.End) DrawLantern(canvas);
    }

    void DrawPipe(SKCanvas canvas, Pipe pipe, PipeFlowAnimation flow)
    {
        PipeDrawing.DrawGlass(canvas, pipe.OpenSides);
        if (cell.PipeCellType == CellType.Start)
            PipeDrawing.DrawFullLiquid(canvas, pipe.OpenSides, cell.DefaultColor.ToSKColor());
        flow.Draw(canvas);
        PipeDrawing.DrawFittings(canvas, pipe.OpenSides);
    }

    /// <summary>Draws the lantern. An unlit one shows a dark shade of the colour it needs.</summary>
    void DrawLantern(SKCanvas canvas)
    {
        var color = cell.DefaultColor.ToSKColor();
        if (brightness < .5f)
        {
            DrawFixture(canvas, "pipes/lantern", color.Darken(.62f), color.Darken(.7f), color.Darken(.8f), color.Lighten(.25f));
            return;
        }
        var haloSize = HaloSize * brightness;
        var haloStart = HalfCell - haloSize / 2;
        canvas.GradientBox(haloStart, haloStart, haloSize, haloSize, color.Fade(.6f), color.Fade(0), haloSize / 2, round: true);
        DrawLitFixture(canvas, "pipes/lantern");
    }

    void DrawLitFixture(SKCanvas canvas, string art)
    {
        var color = cell.DefaultColor.ToSKColor();
        DrawFixture(canvas, art, color.Lighten(.62f), color, color.Darken(.2f), Theme.Shadow.Fade(.72f));
    }

    /// <summary>Draws a lamp or a lantern in the given colours, with the symbol of the cell's colour on it.</summary>
    void DrawFixture(SKCanvas canvas, string art, SKColor center, SKColor paper, SKColor edge, SKColor symbol)
    {
        var colors = $"--heart:{ToHex(center)};--paper:{ToHex(paper)};--edge:{ToHex(edge)}";
        canvas.DrawArt(art, SKRect.Create(0, 0, CellSize, CellSize), colors: colors);
        PipeColorDrawing.DrawSymbol(canvas, cell.DefaultColor, HalfCell, HalfCell, SymbolSize, symbol);
    }

    static string ToHex(SKColor color) => $"#{color.Red:x2}{color.Green:x2}{color.Blue:x2}";

    /// <summary>Draws the four screws that mark a cell as locked by a hint.</summary>
    static void DrawScrews(SKCanvas canvas)
    {
        canvas.Box(3, 3, CellSize - 6, CellSize - 6, Colors.Rgb(0xffc94d, .16f), 14);
        foreach (var (x, y) in ScrewPositions)
        {
            canvas.Dot(x, y, 5, Colors.Rgb(0xa9622a));
            canvas.Dot(x, y - .8f, 4.2f, Colors.Rgb(0xf2b24a));
            canvas.Line(x - 2.2f, y + 1.4f, x + 2.2f, y - 3, Colors.Rgb(0x8f5220), 1.4f);
        }
    }
}
