namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>
/// The pipes of a cell, which turn, and its lamp or lantern, which stays upright. Most of the time nothing of it changes,
/// so it is kept as pixels.
/// </summary>
sealed class CellBody : Node
{
    const float TimeToLight = .3f;
    const float SignSize = 24;
    const float HaloSize = 160;

    readonly Cell cell;
    readonly IReadOnlyList<Stream> streams;
    float light;

    /// <summary>Degrees that are still missing of its last turn.</summary>
    public float Twist { get; set => SetAndRedraw(ref field, value); }

    public CellBody(Cell cell, IReadOnlyList<Stream> streams, float size)
    {
        this.cell = cell;
        this.streams = streams;
        Width = size;
        Height = size;
        // Only a lantern shines beyond its cell.
        BitmapCacheMargin = cell.PipeCellType == CellType.End ? size * (HaloSize / Tube.Size - 1) / 2 : 0;
    }

    /// <summary>A lantern whose own colour has not only been let in but has arrived.</summary>
    bool IsLit => cell.IsLit && streams[0].Color == cell.DefaultColor;

    protected override void Update(float seconds)
    {
        if (streams.Any(stream => stream.Moves)) Redraw();
        foreach (var stream in streams) stream.Update(seconds);
        var before = light;
        SetAndRedraw(ref light, Math.Clamp(light + (IsLit ? 1 : -1) * seconds / TimeToLight, 0, 1));
        if (before == 0 && light > 0) this.Pop(.16f);
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Scale(Width / Tube.Size);
        if (cell.IsHint) DrawScrews(canvas);
        canvas.Save();
        canvas.RotateDegrees(Twist, Tube.Size / 2, Tube.Size / 2);
        // Of two pipes the one that lies across is on top.
        foreach (var (pipe, stream) in cell.Pipes.Zip(streams).OrderBy(each => each.First.Open == (PipeSide.L | PipeSide.R)))
            DrawPipe(canvas, pipe, stream);
        canvas.Restore();
        if (cell.PipeCellType == CellType.Start) DrawLamp(canvas);
        if (cell.PipeCellType == CellType.End) DrawLantern(canvas);
    }

    void DrawPipe(SKCanvas canvas, Pipe pipe, Stream stream)
    {
        Tube.DrawGlass(canvas, pipe.Open);
        if (cell.PipeCellType == CellType.Start) Tube.DrawLiquid(canvas, pipe.Open, PipeSide.None, 1, Glow.Of(cell.DefaultColor));
        stream.Draw(canvas);
        Tube.DrawFittings(canvas, pipe.Open);
    }

    void DrawLamp(SKCanvas canvas)
    {
        var color = Glow.Of(cell.DefaultColor);
        DrawUpright(canvas, "pipes/lamp", (color.Lighten(.62f), color, color.Darken(.2f)), Theme.Shadow.Fade(.72f));
    }

    /// <summary>A dark lantern shows its colour as paper does at night.</summary>
    void DrawLantern(SKCanvas canvas)
    {
        var color = Glow.Of(cell.DefaultColor);
        if (light < .5f)
        {
            DrawUpright(canvas, "pipes/lantern", (color.Darken(.62f), color.Darken(.7f), color.Darken(.8f)), color.Lighten(.25f));
            return;
        }
        var halo = HaloSize * light;
        var middle = Tube.Size / 2;
        canvas.GradientBox(middle - halo / 2, middle - halo / 2, halo, halo, color.Fade(.6f), color.Fade(0), halo / 2, round: true);
        DrawUpright(canvas, "pipes/lantern", (color.Lighten(.62f), color, color.Darken(.2f)), Theme.Shadow.Fade(.72f));
    }

    void DrawUpright(SKCanvas canvas, string art, (SKColor Heart, SKColor Paper, SKColor Edge) colors, SKColor ink)
    {
        canvas.DrawArt(art, SKRect.Create(0, 0, Tube.Size, Tube.Size),
            colors: $"--heart:{Web(colors.Heart)};--paper:{Web(colors.Paper)};--edge:{Web(colors.Edge)}");
        Glow.Sign(canvas, cell.DefaultColor, Tube.Size / 2, Tube.Size / 2, SignSize, ink);
    }

    static string Web(SKColor color) => $"#{color.Red:x2}{color.Green:x2}{color.Blue:x2}";

    /// <summary>A cell that a hint holds is screwed on.</summary>
    static void DrawScrews(SKCanvas canvas)
    {
        canvas.Box(3, 3, Tube.Size - 6, Tube.Size - 6, Colors.Rgb(0xffc94d, .16f), 14);
        foreach (var (x, y) in new[] { (13, 13), (87, 13), (13, 87), (87, 87) })
        {
            canvas.Dot(x, y, 5, Colors.Rgb(0xa9622a));
            canvas.Dot(x, y - .8f, 4.2f, Colors.Rgb(0xf2b24a));
            canvas.Line(x - 2.2f, y + 1.4f, x + 2.2f, y - 3, Colors.Rgb(0x8f5220), 1.4f);
        }
    }
}
