using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Scene;
using LanternStreet.Engine.Text;
using SkiaSharp;

namespace LanternStreet.Engine.Interface;

/// <summary>A sector of a wheel of fortune.</summary>
public sealed record Sector(string Icon, string Text, SKColor Color);

/// <summary>A wheel of fortune. Where it stops is decided before it turns.</summary>
public sealed class Wheel : Element
{
    readonly IReadOnlyList<Sector> sectors;
    readonly float size;
    float angle;

    public Wheel(float size, IReadOnlyList<Sector> sectors)
    {
        (this.size, this.sectors) = (size, sectors);
        GivesWay = false;
    }

    /// <summary>Turns several times and comes to rest with a sector under the pointer.</summary>
    public Tween Spin(int sector, float seconds = 4, int rounds = 5)
    {
        var from = angle;
        var step = 360f / sectors.Count;
        // A little beside the middle, as a real wheel would stop.
        var beside = (Stage.Dice.NextSingle() - .5f) * step * .6f;
        var to = MathF.Floor(from / 360) * 360 + 360 * rounds - sector * step + beside;
        return Animate(seconds, at =>
        {
            angle = from + (to - from) * at;
            Redraw();
        }, Ease.OutCubic);
    }

    protected override SKSize Measure(float width) => new(size, size);

    protected override void Draw(SKCanvas canvas)
    {
        var radius = size / 2 - 18;
        canvas.Save();
        canvas.Translate(size / 2, size / 2 + 8);
        canvas.Shadow(-radius, -radius, 2 * radius, 2 * radius, radius, 10, .3f, 8);
        canvas.Dot(0, 0, radius, Role.Night);
        for (var i = 0; i < sectors.Count; i++) DrawSector(canvas, i, radius);
        for (var i = 0; i < 24; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 24);
            canvas.Dot(cos * (radius - 7), sin * (radius - 7), 3.4f, i % 2 == 0 ? Colors.Rgb(0xffe9a8) : Colors.Rgb(0xff8c69));
        }
        DrawHub(canvas, radius);
        canvas.Restore();
    }

    void DrawSector(SKCanvas canvas, int index, float radius)
    {
        var (sector, step, inner) = (sectors[index], 360f / sectors.Count, radius - 14);
        canvas.Save();
        canvas.RotateDegrees(angle + index * step);
        var disc = new SKRect(-inner, -inner, inner, inner);
        canvas.DrawArc(disc, -90 - step / 2, step, true, Ink.Fill(sector.Color));
        canvas.DrawArc(disc, -90 - step / 2, step, true, Ink.Stroke(SKColors.White.Fade(.6f), 2));
        canvas.Icon(sector.Icon, 0, -radius * .66f, size * .1f, SKColors.White);
        var room = 2 * radius * .42f * MathF.Tan(MathF.PI / sectors.Count);
        var style = new TextStyle(Math.Max(13, size * .046f), Bold: true);
        var words = Paragraph.Lay(sector.Text, style, Language);
        if (words.Width > room)
            words = Paragraph.Lay(sector.Text, style with { Size = style.Size * Math.Max(.7f, room / words.Width) }, Language);
        words.Draw(canvas, 0, -radius * .43f - words.Height / 2, SKColors.White, Align.Center);
        canvas.Restore();
    }

    static void DrawHub(SKCanvas canvas, float radius)
    {
        canvas.Dot(0, 4, radius * .2f, Role.Shade.Fade(.4f));
        canvas.Dot(0, 0, radius * .2f, SKColors.White);
        canvas.Dot(0, 0, radius * .16f, Role.Main);
        canvas.Icon("star", 0, 0, radius * .2f, SKColors.White);
        canvas.Poly(Role.Shade.Fade(.35f), -17, -radius + 2, 17, -radius + 2, 0, -radius + 37);
        canvas.Poly(Role.Gold, -17, -radius - 4, 17, -radius - 4, 0, -radius + 32);
        canvas.Dot(0, -radius - 5, 18, Role.Gold);
        canvas.Dot(0, -radius - 5, 9, Colors.Rgb(0xfff3d0));
    }
}
