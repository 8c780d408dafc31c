using LanternStreet.Core.Data;
using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Text;
using SkiaSharp;

namespace LanternStreet.Game.Shell;

/// <summary>The front of a building with its name on the sign. It stands with the middle of its doorstep at the lower edge.</summary>
public sealed class Facade : Element
{
    public const float FullWidth = 300, FullHeight = 330;

    readonly Spot spot;
    readonly GameData data;
    readonly Light light;
    readonly Season season;
    readonly float scale;

    public Facade(Spot spot, GameData data, Light light, Season season, float scale = 1)
    {
        (this.spot, this.data, this.light, this.season, this.scale) = (spot, data, light, season, scale);
        (FixedWidth, FixedHeight) = (FullWidth * scale, FullHeight * scale);
        (Width, Height) = (FullWidth * scale, FullHeight * scale);
        Frozen = 12;
    }

    protected override void Draw(SKCanvas canvas)
    {
        var building = Art.Get($"city/{spot.Art}", light, season);
        canvas.Save();
        canvas.Scale(scale);
        canvas.Translate(FullWidth / 2, FullHeight);
        canvas.DrawPicture(building.Picture);
        if (building.Slots.TryGetValue("sign", out var sign)) DrawName(canvas, sign);
        canvas.Restore();
    }

    void DrawName(SKCanvas canvas, SKRect sign)
    {
        const float Disc = 32, Gap = 9;
        var sence = data.AllSences.Find(spot.SenceId)!;
        var name = GameData.Pick((int)Language, sence.name, sence.name_cht, sence.name_eng);
        var room = sign.Width - Disc - Gap - 20;
        var title = Fit(name, new TextStyle(25, Bold: true, Leading: 1.1f), room);
        // Visitors who read no Chinese find their way too.
        var below = Language == Language.English ? null : Fit(sence.name_eng, new TextStyle(14, Leading: 1.2f), room);

        var width = Math.Max(title.Width, below?.Width ?? 0) + Disc + Gap;
        var left = sign.MidX - width / 2;
        canvas.Dot(left + Disc / 2, sign.MidY, Disc / 2, spot.Color);
        canvas.Icon(spot.Icon, left + Disc / 2, sign.MidY, 20, SKColors.White);
        var top = sign.MidY - (title.Height + (below?.Height ?? 0)) / 2;
        title.Draw(canvas, left + Disc + Gap, top, Colors.Rgb(0xfff3d0));
        below?.Draw(canvas, left + Disc + Gap, top + title.Height, Colors.Rgb(0xd9cff5));
    }

    /// <summary>One line that becomes smaller, or two where that would be too small to read.</summary>
    Paragraph Fit(string text, TextStyle style, float room)
    {
        var line = Paragraph.Lay(text, style, Language);
        if (line.Width <= room) return line;
        var smaller = style with { Size = MathF.Max(style.Size * .66f, MathF.Floor(style.Size * room / line.Width)) };
        return Paragraph.Lay(text, smaller, Language, room);
    }
}
