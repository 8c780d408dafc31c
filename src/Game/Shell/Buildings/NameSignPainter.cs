namespace LanternStreet.Game.Shell.Buildings;

/// <summary>Draws a building's icon and name into the "sign" slot of its facade or room.</summary>
static class NameSignPainter
{
    // The sizes below are for a sign of this height. Other signs are scaled.
    const float ReferenceHeight = 50;
    const float DiscSize = 32;
    const float IconSize = 20;
    const float TextGap = 9;
    const float SidePadding = 10;
    const float MinFontScale = .66f;

    static readonly TextStyle TitleStyle = new(25, Bold: true, Leading: 1.1f);
    static readonly TextStyle SubtitleStyle = new(14, Leading: 1.2f);
    static readonly SKColor TitleColor = Colors.Rgb(0xfff3d0);
    static readonly SKColor SubtitleColor = Colors.Rgb(0xd9cff5);

    /// <summary>Draws the sign. A Chinese name gets the English name as a subtitle.</summary>
    public static void Paint(SKCanvas canvas, SKRect sign, BuildingInfo building, GameData data, Language language)
    {
        var place = data.AllSences.Find(building.Id)!;
        var name = GameData.Pick((int)language, place.name, place.name_cht, place.name_eng);
        var scale = sign.Height / ReferenceHeight;
        var maxWidth = sign.Width / scale - DiscSize - TextGap - 2 * SidePadding;
        var title = Fit(name, TitleStyle, maxWidth, language);
        var subtitle = language == Language.English ? null : Fit(place.name_eng, SubtitleStyle, maxWidth, language);

        var textWidth = Math.Max(title.Width, subtitle?.Width ?? 0);
        var textHeight = title.Height + (subtitle?.Height ?? 0);
        var left = -(textWidth + DiscSize + TextGap) / 2;
        var top = -textHeight / 2;
        var discX = left + DiscSize / 2;
        var textX = left + DiscSize + TextGap;

        canvas.Save();
        canvas.Translate(sign.MidX, sign.MidY);
        canvas.Scale(scale);
        canvas.Dot(discX, 0, DiscSize / 2, building.Color);
        canvas.Icon(building.Icon, discX, 0, IconSize, SKColors.White);
        title.Draw(canvas, textX, top, TitleColor);
        subtitle?.Draw(canvas, textX, top + title.Height, SubtitleColor);
        canvas.Restore();
    }

    /// <summary>Shrinks a text to fit one line, and wraps it if the smallest font size is still too wide.</summary>
    static Paragraph Fit(string text, TextStyle style, float maxWidth, Language language)
    {
        var line = Paragraph.Layout(text, style, language);
        if (line.Width <= maxWidth) return line;
        var fittingSize = MathF.Floor(style.Size * maxWidth / line.Width);
        var smaller = style with { Size = MathF.Max(style.Size * MinFontScale, fittingSize) };
        return Paragraph.Layout(text, smaller, language, maxWidth);
    }
}
