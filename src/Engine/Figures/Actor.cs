using LanternStreet.Engine.Interface;
using SkiaSharp;

namespace LanternStreet.Engine.Figures;

/// <summary>A person who lives on a stage or in a panel, with the feet on the middle of the lower edge.</summary>
public sealed class Actor : Element
{
    const float Adult = 560, Ground = 12;

    readonly float size;

    /// <param name="who">Who it is.</param>
    /// <param name="size">How high an adult would be: children and grandmothers stay smaller.</param>
    /// <param name="phase">Different for neighbours, or they breathe and blink together.</param>
    public Actor(Person who, float size, float phase = 0)
    {
        this.size = size;
        Figure = new Figure(who, phase);
        GivesWay = false;
    }

    /// <summary>What they do, wear and look at.</summary>
    public Figure Figure { get; }

    protected override SKSize Measure(float width) => new(size * .5f, size);

    protected override void Update(float seconds)
    {
        Figure.Advance(seconds);
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        var scale = size / Adult;
        canvas.Save();
        canvas.Translate(Width / 2, Height - Ground * scale);
        canvas.Scale(scale);
        Figure.Draw(canvas);
        canvas.Restore();
    }
}
