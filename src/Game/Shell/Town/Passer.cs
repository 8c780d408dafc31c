using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Figures;
using SkiaSharp;

namespace LanternStreet.Game.Shell;

/// <summary>Somebody who walks by. Their steps are painted once, beside the game; until then they are drawn as they go.</summary>
sealed class Passer : Mover, ILit
{
    const float Size = .17f;

    Figure figure = null!;
    Light? light;
    Strip? steps;
    Task<Strip>? painting;
    float time;

    public Person Who { get; }

    public Passer(Person who, float pace, float phase) : base(pace) => (Who, time) = (who, phase);

    /// <summary>They keep the light they came in until their steps are painted in the new one.</summary>
    public void Dress(Light light, Season season)
    {
        if (light == this.light) return;
        this.light = light;
        figure = Walking(light);
        var walking = Walking(light);
        Drop(painting);
        painting = Task.Run(() => new Strip(walking, "walk", Size));
    }

    Figure Walking(Light light)
    {
        var walking = new Figure(Who) { Light = color => Art.Lit(color, light), Turn = Pace < 0 ? -1 : 0 };
        walking.Play("walk");
        return walking;
    }

    protected override void Update(float seconds)
    {
        time += seconds;
        if (painting is { IsCompletedSuccessfully: true })
        {
            steps?.Dispose();
            (steps, painting) = (painting.Result, null);
        }
        if (steps == null) figure.Advance(seconds);
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (canvas.QuickReject(new SKRect(-60, -140, 60, 20))) return;
        if (steps != null)
        {
            steps.Draw(canvas, 0, 0, time);
            return;
        }
        canvas.Scale(Size);
        figure.Draw(canvas);
    }

    protected override void Gone()
    {
        steps?.Dispose();
        steps = null;
        Drop(painting);
    }

    static void Drop(Task<Strip>? painting) =>
        painting?.ContinueWith(painted => painted.Result.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
}
