namespace LanternStreet.Engine.Effects;

/// <summary>Rings that run outwards from the middle of whatever it is added to, as on water: here it is!</summary>
public sealed class Rings(SKColor color, float reach = 70) : Node
{
    const float Apart = .4f;
    const float Lives = 1.2f;
    const float Thickness = 5;

    float time;

    protected override void Update(float seconds)
    {
        time += seconds;
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        var x = Parent!.Width / 2;
        var y = Parent.Height / 2;
        var least = Math.Min(x, y);
        for (var age = time % Apart; age < Math.Min(Lives, time); age += Apart)
        {
            var done = age / Lives;
            canvas.DrawCircle(x, y, least + reach * done, Ink.Stroke(color.Fade(1 - done), Thickness * (1 - done) + 1));
        }
    }
}
