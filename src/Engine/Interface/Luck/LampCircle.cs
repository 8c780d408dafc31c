using LanternStreet.Engine.Effects;

namespace LanternStreet.Engine.Interface;

/// <summary>Lanterns on a circle, of which one is lit. The ring that owns it moves the light.</summary>
sealed class LampCircle : Node
{
    const int TickSound = 49;
    const int StopSound = 48;
    const int WinSound = 81;
    const double PrizePitch = 1.5;

    /// <summary>In seconds. Faster ticks would merge into one noise.</summary>
    const double MinTickInterval = .045;

    /// <summary>A lantern's width as a share of the distance between neighbours. The rest is for its cap and tassel.</summary>
    const float LampShare = .86f;

    const int WinFlashCount = 3;
    const float WinFlashSeconds = .26f;

    /// <summary>The most seconds between two steps for which the light draws a trail.</summary>
    const double MaxTrailInterval = .15;

    readonly Func<int, float> turnOf;
    readonly LightTrail trail;
    double lastTickTime = double.NegativeInfinity;
    double lastStepTime = double.NegativeInfinity;

    public IReadOnlyList<RotaryCell> Cells { get; }
    public float Radius { get; }

    /// <summary>The cell that the light is on, or −1.</summary>
    public int LitCell { get; private set; } = -1;

    /// <param name="turnOf">The position of a cell, in turns clockwise from the top.</param>
    public LampCircle(float radius, float lampSize, IReadOnlyList<LampFace> faces, Func<int, float> turnOf)
    {
        Radius = radius;
        this.turnOf = turnOf;
        trail = AddChild(new LightTrail(radius, lampSize, isClockwise: turnOf(1) > turnOf(0)) { Visible = false });
        Cells = [.. faces.Select(face => AddChild(new RotaryCell(face, MathF.Round(lampSize))))];
        foreach (var (index, cell) in Cells.Index())
        {
            var (sin, cos) = MathF.SinCos(turnOf(index) * MathF.Tau);
            cell.X = MathF.Round(sin * radius - cell.Width / 2);
            cell.Y = MathF.Round(-cos * radius - cell.Height / 2);
        }
    }

    /// <summary>The diameter of the free space inside the lanterns.</summary>
    public float InnerDiameter => 2 * Radius - Cells[0].Width * 1.35f;

    /// <summary>Creates the largest clockwise circle that fits a board. Cell 0 is at the top.</summary>
    public static LampCircle Fit(float boardSize, IReadOnlyList<LampFace> faces)
    {
        const int FewestSpaces = 8;
        const float LampToRim = .7f;
        var lampPerRadius = 2 * MathF.Sin(MathF.PI / Math.Max(FewestSpaces, faces.Count)) * LampShare;
        var radius = (boardSize / 2 - LampBoard.RimWidth) / (1 + lampPerRadius * LampToRim);
        return new LampCircle(radius, radius * lampPerRadius, faces, index => (float)index / faces.Count);
    }

    /// <summary>The centre of a cell, from the centre of the circle.</summary>
    public SKPoint CenterOf(int cell) => new(Cells[cell].X + Cells[cell].Width / 2, Cells[cell].Y + Cells[cell].Height / 2);

    public void MoveLight(int cell)
    {
        if (LitCell >= 0) Cells[LitCell].IsLit = false;
        LitCell = cell;
        Cells[cell].IsLit = true;
    }

    public void Step()
    {
        MoveLight((LitCell + 1) % Cells.Count);
        trail.Visible = Stage.Time - lastStepTime < MaxTrailInterval;
        trail.Rotation = turnOf(LitCell) * 360;
        lastStepTime = Stage.Time;
    }

    public void PlayTick()
    {
        if (Stage.Time - lastTickTime < MinTickInterval) return;
        lastTickTime = Stage.Time;
        Stage.Sound.Play(TickSound);
    }

    /// <summary>Ticks higher on a prize, so that the player can also hear when to stop the light.</summary>
    public void PlayRhythm()
    {
        if (!Cells[LitCell].Face.IsPrize)
        {
            PlayTick();
            return;
        }
        lastTickTime = Stage.Time;
        Stage.Sound.Play(TickSound, pitch: PrizePitch);
    }

    /// <summary>Selects the lit cell, with the sound of a stop.</summary>
    public void SelectLitCell(bool celebrates)
    {
        trail.Visible = false;
        Cells[LitCell].Select();
        Stage.Sound.Play(StopSound);
        if (!celebrates) return;
        Stage.Sound.Play(WinSound);
        Cells[LitCell].Burst(ParticleStyle.Stars, 28);
        Run(FlashAll()).Named(nameof(FlashAll));
    }

    /// <summary>Turns every lantern off. The next step lights cell 0, unless the position is kept.</summary>
    public void TurnOff(bool keepsPosition = false)
    {
        StopMotions(nameof(FlashAll));
        trail.Visible = false;
        foreach (var cell in Cells) cell.TurnOff();
        if (!keepsPosition) LitCell = -1;
    }

    IEnumerable<Wait> FlashAll()
    {
        for (var flash = 0; flash < WinFlashCount; flash++)
        {
            for (var i = flash % 2; i < Cells.Count; i += 2) Cells[i].Flash();
            yield return WinFlashSeconds;
        }
    }
}

/// <summary>The streak that a fast light draws behind the lanterns. Without rotation, the light is at the top.</summary>
sealed class LightTrail(float radius, float lampSize, bool isClockwise) : Node
{
    const float Length = 100;
    const int Layers = 5;
    const int PointsPerSide = 16;

    static readonly SKColor Light = Colors.Rgb(0xfff0c0, .13f);

    protected override void Draw(SKCanvas canvas)
    {
        for (var layer = 1; layer <= Layers; layer++) canvas.Polygon(Light, Crescent(Length * layer / Layers));
    }

    /// <summary>A band along the circle that gets narrower with the distance from the light.</summary>
    float[] Crescent(float length)
    {
        var points = new List<float>();
        for (var i = 0; i < PointsPerSide; i++) AddPoint((float)i / PointsPerSide, 1);
        for (var i = PointsPerSide; i > 0; i--) AddPoint((float)i / PointsPerSide, -1);
        return [.. points];

        void AddPoint(float distance, int side)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians((isClockwise ? -length : length) * distance));
            var pointRadius = radius + side * lampSize * .6f * (1 - distance);
            points.Add(sin * pointRadius);
            points.Add(-cos * pointRadius);
        }
    }
}

/// <summary>The round night sky behind a lamp ring, with the cords on which the lanterns hang.</summary>
sealed class LampBoard : Node
{
    public const float RimWidth = 10;

    const int StarCount = 70;
    const float GoldenAngle = 2.39996f;

    static readonly SKColor Brass = Colors.Rgb(0xffc96a);

    /// <summary>The radii of the cords.</summary>
    public required IReadOnlyList<float> Cords { get; init; }

    /// <summary>Golden threads between two points, from the centre of the board.</summary>
    public IReadOnlyList<(SKPoint From, SKPoint To)> Threads { get; init; } = [];

    public LampBoard(float size)
    {
        Width = size;
        Height = size;
        BitmapCacheMargin = 40;
    }

    protected override void Draw(SKCanvas canvas)
    {
        var radius = Width / 2;
        canvas.Shadow(0, 0, Width, Height, radius, 10, .34f, 8);
        canvas.GradientBox(0, 0, Width, Height, Brass.Lighten(.2f), Brass.Darken(.3f), radius);
        var sky = Width - 2 * RimWidth;
        canvas.GradientBox(RimWidth, RimWidth, sky, sky, Colors.Rgb(0x4a3c82), Colors.Rgb(0x211a45), radius, round: true);
        canvas.Translate(radius, radius);
        for (var i = 0; i < StarCount; i++)
        {
            var (sin, cos) = MathF.SinCos(i * GoldenAngle);
            var distance = (radius - 2 * RimWidth) * MathF.Sqrt(.3f + .7f * i / StarCount);
            canvas.Dot(sin * distance, cos * distance, 1.2f + i % 3 * .6f, SKColors.White.Fade(.15f + i % 4 * .1f));
        }
        foreach (var cord in Cords) canvas.DrawCircle(0, 0, cord, Ink.Stroke(Brass.Fade(.45f), 3));
        foreach (var (from, to) in Threads)
        {
            canvas.Line(from.X, from.Y, to.X, to.Y, Brass.Fade(.25f), 12);
            canvas.Line(from.X, from.Y, to.X, to.Y, Brass, 4);
        }
    }
}
