/*
 * Provides the playing surface of a jigsaw and the table under it. JigsawBoard takes its size and
 * the numbering of its places from the cut, and adds one touchable child for each place; a click
 * there is passed on through Touched with the place's number. Guide and Marked only change what is
 * painted. Desktop is a separate backdrop that needs the rectangles of the board and the lid, to
 * paint a frame and a box beneath them.
 */
namespace LanternStreet.Game.Exam.Games;

/// <summary>The places for the pieces. The picture shines through a little, so that nobody has to guess.</summary>
sealed class JigsawBoard : Node
{
    readonly JigsawCut cut;

    /// <summary>What is to be seen in the end, and how clearly it can be seen now.</summary>
    public (SKImage Picture, float Strength)? Guide { get; set => SetAndRedraw(ref field, value); }

    /// <summary>The place that the piece in the player's hand would take.</summary>
    public int? Marked { get; set => SetAndRedraw(ref field, value); }

    /// <summary>Called with the place that was touched.</summary>
    public Action<int>? Touched { get; init; }

    public JigsawBoard(JigsawCut cut)
    {
        this.cut = cut;
        Width = cut.Columns * cut.Piece.Width;
        Height = cut.Rows * cut.Piece.Height;
        ClipsChildren = true;
        for (var i = 0; i < cut.Count; i++)
        {
            // Each lambda needs its own copy. The loop variable is shared by all of them, so using
            // it directly would make every place report cut.Count.
            var place = i;
            var corner = cut.CornerOf(i);
            // Touched is read at the click, not here, because an init property gets its value only
            // after the constructor has run.
            Add(new Place(() => Touched?.Invoke(place))
            {
                X = corner.X,
                Y = corner.Y,
                Width = cut.Piece.Width,
                Height = cut.Piece.Height,
            });
        }
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.DrawRect(Bounds, Ink.Fill(Colors.Rgb(0xf3e6d3)));
        // Despite the var, this pattern does not match null, so without a guide only the plain
        // ground and the outlines are drawn.
        if (Guide is var (picture, strength))
        {
            // Only the paint's opacity affects the picture; its white does not tint it.
            using var veil = new SKPaint { Color = SKColors.White.Fade(strength) };
            canvas.DrawImage(picture, Bounds, new SKSamplingOptions(SKFilterMode.Linear), veil);
        }
        for (var place = 0; place < cut.Count; place++) DrawOutline(canvas, place, Ink.Stroke(Theme.Shadow.Fade(.16f), 2));
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        if (Marked is { } place) DrawOutline(canvas, place, Ink.Stroke(Theme.Gold, 7));
    }

    void DrawOutline(SKCanvas canvas, int place, SKPaint pen)
    {
        var corner = cut.CornerOf(place);
        // The path is disposed after each use, so OutlineOf must return one that nobody else still
        // needs.
        using var outline = cut.OutlineOf(place);
        canvas.Save();
        // Outlines are relative to the corner of their piece, so the canvas is moved there first.
        canvas.Translate(corner);
        canvas.DrawPath(outline, pen);
        canvas.Restore();
    }

    sealed class Place : Node
    {
        readonly Action clicked;

        public Place(Action clicked)
        {
            this.clicked = clicked;
            Touchable = Focusable = true;
        }

        protected override void OnClick() => clicked();

        protected override void DrawOver(SKCanvas canvas)
        {
            // The board draws the outlines itself; a place adds only this frame, for players who
            // use the keyboard.
            if (Focused) canvas.Frame(6, 6, Width - 12, Height - 12, Theme.Info, 12, 5);
        }
    }
}

/// <summary>A wooden table, with room for the board and the open lid of the box.</summary>
sealed class Desktop : Node
{
    static readonly SKColor Wood = Colors.Rgb(0xd99a66);

    readonly SKRect board, lid;

    public Desktop(SKRect board, SKRect lid)
    {
        this.board = board;
        this.lid = lid;
        BitmapCacheMargin = 0;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.GradientBox(0, 0, Width, Height, Wood.Lighten(.22f), Wood);
        for (var y = 78f; y < Height; y += 124) canvas.Line(0, y, Width, y, Wood.Darken(.2f).Fade(.5f), 3);
        for (var i = 0; i < 30; i++)
        {
            // The remainders scatter the grain without random numbers, so it looks the same at
            // each redraw. With a width of 960, i = 3 gives x = 1191 % 960 = 231, y = 183 and a
            // length of 90 + 3 * 30 = 180.
            var x = i * 397 % Width;
            var y = i * 61 % Height;
            canvas.Line(x, y, x + 90 + i % 4 * 30, y, Wood.Darken(.12f).Fade(.35f), 3);
        }
        // Whoever walked across it has left traces, and the pieces.
        for (var step = 0; step < 13; step++)
        {
            canvas.Save();
            // The pivot must equal the icon's position below, or the paw would swing away from its
            // place. The tracks go right by 62 a step and alternate between heights 40 and 66.
            canvas.RotateDegrees(76, 50 + step * 62, 40 + step % 2 * 26);
            canvas.Icon("paw", 50 + step * 62, 40 + step % 2 * 26, 26, Wood.Darken(.3f).Fade(.6f));
            canvas.Restore();
        }
        // Extends 14 beyond the board on all sides, so a wooden rim stays visible around it.
        var frame = SKRect.Inflate(board, 14, 14);
        canvas.Shadow(frame.Left, frame.Top, frame.Width, frame.Height, 16, 10, .35f, 7);
        canvas.GradientBox(frame.Left, frame.Top, frame.Width, frame.Height, Colors.Rgb(0x9a5f47), Colors.Rgb(0x7d4638), 16);
        canvas.Shadow(lid.Left, lid.Top, lid.Width, lid.Height, 20, 10, .35f, 7);
        canvas.GradientBox(lid.Left, lid.Top, lid.Width, lid.Height, Colors.Rgb(0x5aa9c6), Colors.Rgb(0x3c7ba8), 20);
        canvas.Box(lid.Left + 12, lid.Top + 12, lid.Width - 24, lid.Height - 24, Colors.Rgb(0xe9f1f4), 12);
    }
}
