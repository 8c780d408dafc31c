namespace LanternStreet.Game.Shell.Backdrops;

/// <summary>
/// The dial of a clock in a picture, drawn over the painted one. It shows the time of the life. Add it beside a
/// large picture, not inside it, so that moving hands do not drop the picture's bitmap cache.
/// </summary>
public sealed class WallClockView : Node
{
    const int MinutesPerDay = 24 * 60;
    const float TurnSeconds = .8f;

    /// <summary>The radius for which the lengths in <see cref="Draw"/> are given.</summary>
    const float DialRadius = 40;

    static readonly SKColor DialColor = Colors.Rgb(0xfffaf2);
    static readonly SKColor MarkColor = Colors.Rgb(0xb8aeca);

    readonly int minutesSlow;
    int targetMinutes;

    WallClockView(SKRect dial, int minutesSlow) : base(dial) => this.minutesSlow = minutesSlow;

    /// <summary>The minutes since midnight that the hands point to now.</summary>
    public float ShownMinutes { get; private set => SetAndRedraw(ref field, value); }

    /// <summary>A time to show instead of the life's, in minutes since midnight.</summary>
    public int? FixedMinutes { get; set; }

    int CurrentMinutes => (FixedMinutes ?? LifeMinutes) - minutesSlow;

    int LifeMinutes => Stage is GameStage { PlayerData: { } player } ? Daylight.MinuteOfDay(player) : 0;

    /// <summary>The clock for a picture's slot "wall-clock" or "tower-clock", or null if it has neither.</summary>
    public static WallClockView? Of(Artwork picture)
    {
        if (picture.Slots.TryGetValue("wall-clock", out var dial)) return new WallClockView(dial, minutesSlow: 0);
        return picture.Slots.TryGetValue("tower-clock", out dial) ? new WallClockView(dial, Daylight.TowerMinutesSlow) : null;
    }

    /// <summary>Moves and resizes the clock for a picture that is not shown in its own coordinates.</summary>
    /// <param name="corner">The point of the picture that is shown at the parent's top left corner.</param>
    /// <param name="scale">The size at which the picture is shown.</param>
    public WallClockView Fit(SKPoint corner, float scale)
    {
        X = (X - corner.X) * scale;
        Y = (Y - corner.Y) * scale;
        Width *= scale;
        Height *= scale;
        return this;
    }

    protected override void OnEnterStage()
    {
        targetMinutes = CurrentMinutes;
        ShownMinutes = targetMinutes;
    }

    protected override void Update(float seconds)
    {
        if (CurrentMinutes == targetMinutes) return;
        targetMinutes = CurrentMinutes;
        // The hands always move forwards, also across midnight.
        var from = ShownMinutes > targetMinutes ? ShownMinutes - MinutesPerDay : ShownMinutes;
        StopMotions(nameof(Update));
        Animate(TurnSeconds, progress => ShownMinutes = float.Lerp(from, targetMinutes, progress), Ease.OutCubic)
            .Named(nameof(Update));
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Translate(Width / 2, Height / 2);
        canvas.Scale(Width / 2 / DialRadius);
        canvas.Dot(0, 0, DialRadius, DialColor);
        for (var hour = 0; hour < 12; hour++)
        {
            var isQuarter = hour % 3 == 0;
            DrawRadialLine(canvas, hour * 30, isQuarter ? 30 : 33, 35, MarkColor, isQuarter ? 4 : 2.5f);
        }
        DrawRadialLine(canvas, ShownMinutes / 2, 0, 18, Theme.Text, 6.5f);
        DrawRadialLine(canvas, ShownMinutes * 6, 0, 29, Theme.Text, 4.5f);
        canvas.Dot(0, 0, 4.5f, Theme.BrightMain);
    }

    static void DrawRadialLine(SKCanvas canvas, float degrees, float from, float to, SKColor color, float thickness)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        canvas.Line(sin * from, -cos * from, sin * to, -cos * to, color, thickness);
    }
}
