namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

/// <summary>
/// One end of a teleport: an oval opening across the edge of a square, dark where pieces fall in and light where they come out.
/// Both ends have the same colour and dots.
/// </summary>
sealed class TeleportView : Node
{
    const float WidthPart = .9f;
    const float HeightPart = .42f;

    static readonly SKColor Dark = Colors.Rgb(0x241a45);
    static readonly SKColor[] Tones = [Colors.Rgb(0x3fd0ff), Colors.Rgb(0xff6fb5), Colors.Rgb(0xb2ec4a)];

    readonly SKColor color;
    readonly int dots;
    readonly float angle;
    readonly bool isExit;

    /// <param name="center">The middle of the edge that the pieces pass.</param>
    /// <param name="direction">The step of the falling pieces.</param>
    public TeleportView(int number, SKPoint center, (int Rows, int Cols) direction, float cellSize, bool isExit)
    {
        this.isExit = isExit;
        color = Tones[number % Tones.Length];
        dots = number + 1;
        angle = MathF.Atan2(direction.Rows, direction.Cols) * 180 / MathF.PI - 90;
        Width = cellSize * WidthPart;
        Height = cellSize * WidthPart;
        X = center.X - Width / 2;
        Y = center.Y - Height / 2;
        BitmapCacheMargin = 12;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Translate(Width / 2, Height / 2);
        canvas.RotateDegrees(angle);
        var (reach, depth) = (Width / 2, Width * HeightPart / 2);
        Oval(reach + 4, depth + 4, Dark);
        Oval(reach, depth, color);
        Oval(reach - 8, depth - 7, isExit ? color.Lighten(.75f) : Dark);
        var ink = isExit ? Dark : color.Lighten(.6f);
        canvas.Polygon(ink, -11, -7, 11, -7, 0, 9);
        for (var dot = 0; dot < dots; dot++)
        {
            var x = 20 + dot * 9;
            canvas.Dot(-x, 0, 3.4f, ink);
            canvas.Dot(x, 0, 3.4f, ink);
        }

        void Oval(float width, float height, SKColor fill) => canvas.DrawOval(0, 0, width, height, Ink.Fill(fill));
    }
}
