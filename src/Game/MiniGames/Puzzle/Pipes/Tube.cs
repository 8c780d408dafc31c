using LanternStreet.Engine.Drawing;
using SkiaSharp;

namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>A pipe as it is drawn in a cell of 100 × 100: glass between brass collars, and the way that a liquid takes in it.</summary>
static class Tube
{
    public const float Size = 100;
    const float Half = Size / 2, Glass = 34, Inside = 27, Liquid = 24, Core = 11, Shine = 3.5f, Aside = 7;

    static readonly SKColor
        Rim = Colors.Rgb(0x9a9be0), Empty = Colors.Rgb(0x4b4589), Shade = Colors.Rgb(0x140e32, .45f), Gloss = SKColors.White.Fade(.42f),
        Brass = Colors.Rgb(0xe9a441), BrassLight = Colors.Rgb(0xffe39a), BrassDark = Colors.Rgb(0xa9622a);

    /// <summary>The empty glass, with its shadow on whatever lies below.</summary>
    public static void DrawGlass(SKCanvas canvas, Side open)
    {
        canvas.Save();
        canvas.ClipRect(new SKRect(0, 0, Size, Size));
        canvas.Translate(0, 5);
        Pour(canvas, open, Side.None, 1, Glass + 3, Shade);
        canvas.Restore();
        Pour(canvas, open, Side.None, 1, Glass, Rim);
        Pour(canvas, open, Side.None, 1, Inside, Empty);
    }

    /// <summary>Liquid that has come in from one side and fills a share of the pipe.</summary>
    public static void DrawLiquid(SKCanvas canvas, Side open, Side from, float share, SKColor color)
    {
        Pour(canvas, open, from, share, Liquid, color.Dark(.1f));
        Pour(canvas, open, from, share, Core, color.Light(.3f));
    }

    /// <summary>What lies on the glass: the light from above, and the collars at its ends.</summary>
    public static void DrawFittings(SKCanvas canvas, Side open)
    {
        foreach (var bow in Course(open, Side.None)) bow.Shine(canvas);
        foreach (var side in open.Each())
        {
            var (x, y) = side.Step();
            var (across, down) = x == 0 ? (42f, 10f) : (10f, 42f);
            var left = Half + x * (Half - 5) - across / 2;
            var top = Half + y * (Half - 5) - down / 2;
            canvas.Box(left, top, across, down, BrassDark, 3);
            canvas.Box(left, top, across - (x == 0 ? 0 : 2), down - (x == 0 ? 2 : 0), Brass, 3);
            canvas.Box(left + 2, top + 2, x == 0 ? across * .5f : 2.5f, x == 0 ? 2.5f : down * .4f, BrassLight, 1);
        }
    }

    /// <summary>Where something is that has drifted through this share of the pipe. A fork has it in several places at once.</summary>
    public static IEnumerable<SKPoint> Drift(Side open, Side from, float share) =>
        Course(open, from).Where(bow => share >= bow.Start && share < bow.End).Select(bow => bow.At((share - bow.Start) / (bow.End - bow.Start)));

    static void Pour(SKCanvas canvas, Side open, Side from, float share, float width, SKColor color)
    {
        foreach (var bow in Course(open, from))
            if (share > bow.Start) bow.Draw(canvas, Math.Min(1, (share - bow.Start) / (bow.End - bow.Start)), width, color);
    }

    /// <summary>The stretches of a pipe in the order in which they fill. Without a side to come from, all of it at once.</summary>
    static IEnumerable<Bow> Course(Side open, Side from)
    {
        var sides = open.Each().ToArray();
        if (sides.Length == 2) return [from == sides[1] ? new Bow(sides[1], sides[0]) : new Bow(sides[0], sides[1])];
        if (from == Side.None) return sides.Select(side => new Bow(side, Side.None));
        if (sides.Length == 1) return [new Bow(from, Side.None)];
        return [new Bow(from, Side.None, 0, .5f), .. sides.Where(side => side != from).Select(side => new Bow(Side.None, side, .5f))];
    }

    /// <summary>A stretch from one edge of the cell, or from its middle, to another: straight, or a quarter of a circle.</summary>
    readonly record struct Bow(Side From, Side To, float Start = 0, float End = 1)
    {
        bool IsRound => From != Side.None && To != Side.None && From.Facing() != To;

        /// <summary>The corner of the cell around which it bends.</summary>
        SKPoint Corner => new(((From | To) & Side.L) != 0 ? 0 : Size, ((From | To) & Side.T) != 0 ? 0 : Size);

        float Length => IsRound ? Half * MathF.PI / 2 : From == Side.None || To == Side.None ? Half : Size;

        public SKPoint At(float share)
        {
            if (!IsRound) return Edge(From) + new SKSize((Edge(To).X - Edge(From).X) * share, (Edge(To).Y - Edge(From).Y) * share);
            var (start, sweep) = Angles();
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(start + sweep * share));
            return Corner + new SKSize(cos * Half, sin * Half);
        }

        /// <summary>Draws a share of it. Its round ends stay inside the cell.</summary>
        public void Draw(SKCanvas canvas, float share, float width, SKColor color)
        {
            var inset = width / 2 / Length;
            var first = From == Side.None ? 0 : inset;
            Stretch(canvas, first, Math.Max(first, Math.Min(share, To == Side.None ? 1 : 1 - inset)), default, Half, Ink.Stroke(color, width));
        }

        /// <summary>A streak of light, always on the upper side.</summary>
        public void Shine(SKCanvas canvas)
        {
            var (from, to) = To == Side.None ? (.3f, .62f) : (.2f, .8f);
            var aside = ((From | To) & (Side.L | Side.R)) != 0 ? new SKSize(0, -Aside) : new SKSize(-Aside, 0);
            Stretch(canvas, from, to, aside, Corner.Y == 0 ? Half - Aside : Half + Aside, Ink.Stroke(Gloss, Tube.Shine));
        }

        void Stretch(SKCanvas canvas, float from, float to, SKSize aside, float radius, SKPaint paint)
        {
            if (!IsRound)
            {
                canvas.DrawLine(At(from) + aside, At(to) + aside, paint);
                return;
            }
            var (start, sweep) = Angles();
            var circle = new SKRect(Corner.X - radius, Corner.Y - radius, Corner.X + radius, Corner.Y + radius);
            canvas.DrawArc(circle, start + sweep * from, sweep * (to - from), false, paint);
        }

        (float Start, float Sweep) Angles()
        {
            var (start, end) = (Angle(Edge(From)), Angle(Edge(To)));
            return (start, (end - start + 540) % 360 - 180);
        }

        float Angle(SKPoint edge) => float.RadiansToDegrees(MathF.Atan2(edge.Y - Corner.Y, edge.X - Corner.X));

        static SKPoint Edge(Side side)
        {
            if (side == Side.None) return new SKPoint(Half, Half);
            return new SKPoint(Half + side.Step().X * Half, Half + side.Step().Y * Half);
        }
    }
}
