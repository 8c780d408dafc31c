namespace LanternStreet.Game.MiniGames.Arcade.Ball;

/// <summary>Draws the parcel ball.</summary>
static class BallDrawing
{
    // As fractions of the ball's size.
    const float LabelRadius = .24f;
    const float IconSize = .32f;

    static readonly SKColor LabelColor = Colors.Rgb(0xfff6df);

    /// <param name="canvas">The canvas.</param>
    /// <param name="bounds">The square around the ball.</param>
    /// <param name="task">The shift in which the parcel is carried, whose employer has wrapped it. Null for plain paper.</param>
    public static void DrawParcelBall(this SKCanvas canvas, SKRect bounds, ShiftTask? task)
    {
        if (task == null)
        {
            canvas.DrawArt("ball/parcel", bounds);
            return;
        }
        var (paper, shade) = (task.Color.Lighten(.3f), task.Color);
        canvas.DrawArt("ball/parcel", bounds, colors: $"--paper:#{(uint)paper & 0xffffff:x6};--shade:#{(uint)shade & 0xffffff:x6}");
        canvas.Dot(bounds.MidX, bounds.MidY, bounds.Width * LabelRadius, LabelColor);
        canvas.Icon(task.Icon, bounds.MidX, bounds.MidY, bounds.Width * IconSize, task.Color.Darken(.15f));
    }
}
