/*
 * Draws a round badge in layers that cover each other in turn: shadow, white disc, smaller
 * coloured disc, and the figure last. Every measure is a share of size, so the proportions hold at
 * any size.
 */
using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Interface;
using SkiaSharp;

namespace LanternStreet.Engine.Figures;

/// <summary>Somebody's head and shoulders in a white ring, on the colour they like to wear. Hats look over the edge.</summary>
public sealed class Portrait : Element
{
    const float HatRoom = .3f;

    readonly Figure figure;
    readonly float size;

    public Portrait(Person who, float size)
    {
        this.size = size;
        figure = new Figure(who);
        GivesWay = false;
        Frozen = size * HatRoom;
    }

    protected override SKSize Measure(float width) => new(size, size);

    protected override void Draw(SKCanvas canvas)
    {
        // The white disc has a radius of .5 of size, so .045 stays visible as the ring: 9 at a
        // size of 200.
        float x = Width / 2, y = Height / 2, inner = size * .455f;
        var back = SKColor.Parse(figure.Who.Colours.GetValueOrDefault("cloth", "ffb38a")).Light(.5f);
        canvas.Shadow(x - size / 2, y - size / 2, size, size, size / 2, size * .05f, .3f, size * .03f);
        canvas.Dot(x, y, size / 2, SKColors.White);
        canvas.Grad(x - inner, y - inner, inner * 2, inner * 2, back.Light(.4f), back, inner);
        figure.Portrait(canvas, x, y, inner);
    }
}
