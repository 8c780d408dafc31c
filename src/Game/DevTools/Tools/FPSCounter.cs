namespace LanternStreet.Game.DevTools.Tools;

/// <summary>Shows the frame rate of the last second.</summary>
sealed class FPSCounter : Row
{
    readonly Label text = new("FPS: –", TextStyle.Lead);
    float seconds;
    int frames;

    public FPSCounter() => Add(text);

    protected override void Update(float elapsed)
    {
        // A slow frame is updated in several steps, but drawn once.
        Redraw();
        seconds += elapsed;
        if (seconds < 1) return;
        text.Text = $"FPS: {frames / seconds:0}";
        seconds = 0;
        frames = 0;
    }

    protected override void Draw(SKCanvas canvas)
    {
        base.Draw(canvas);
        frames++;
    }
}
