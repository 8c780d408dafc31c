namespace LanternStreet.Game.Shell.Buildings;

/// <summary>Writes the name of a place on the sign that its picture keeps free, outside and inside.</summary>
static class NameSign
{
    const float UsualHeight = 50;
    const float Disc = 32;
    const float Gap = 9;
    const float Edge = 10;
    static readonly SKColor Gold = Colors.Rgb(0xfff3d0);
    static readonly SKColor Lilac = Colors.Rgb(0xd9cff5);

    public static void Write(SKCanvas canvas, SKRect sign, Spot spot, GameData data, Language language)
    {
        var sence = data.AllSences.Find(spot.SenceId)!;
        var name = GameData.Pick((int)language, sence.name, sence.name_cht, sence.name_eng);
        var scale = sign.Height / UsualHeight;
        var room = sign.Width / scale - Disc - Gap - 2 * Edge;
        var title = Fit(name, new TextStyle(25, Bold: true, Leading: 1.1f), room, language);
        // Visitors who read no Chinese find their way too.
        var below = language == Language.English ? null : Fit(sence.name_eng, new TextStyle(14, Leading: 1.2f), room, language);
        var left = -(Math.Max(title.Width, below?.Width ?? 0) + Disc + Gap) / 2;
        var top = -(title.Height + (below?.Height ?? 0)) / 2;

        canvas.Save();
        canvas.Translate(sign.MidX, sign.MidY);
        canvas.Scale(scale);
        canvas.Dot(left + Disc / 2, 0, Disc / 2, spot.Color);
        canvas.Icon(spot.Icon, left + Disc / 2, 0, 20, SKColors.White);
        title.Draw(canvas, left + Disc + Gap, top, Gold);
        below?.Draw(canvas, left + Disc + Gap, top + title.Height, Lilac);
        canvas.Restore();
    }

    /// <summary>One line that becomes smaller, or two where that would be too small to read.</summary>
    static Paragraph Fit(string text, TextStyle style, float room, Language language)
    {
        var line = Paragraph.Layout(text, style, language);
        if (line.Width <= room) return line;
        var smaller = style with { Size = MathF.Max(style.Size * .66f, MathF.Floor(style.Size * room / line.Width)) };
        return Paragraph.Layout(text, smaller, language, room);
    }
}
