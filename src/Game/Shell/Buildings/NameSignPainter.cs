namespace LanternStreet.Game.Shell.Buildings;

/// <summary>Draws a building's icon and name into the "sign" slot of its facade or room.</summary>
static class NameSignPainter
{
    // The sizes below are for a sign of this height, as on the map. Other signs are scaled.
    const float ReferenceHeight = 56;
    const float DiscSize = 34;
    const float IconSize = 22;
    const float TextGap = 8;
    const float SidePadding = 7;

    /// <summary>The styles to try, largest first. A name that fits one line in none of them is wrapped in the last.</summary>
    static readonly TextStyle[] NameStyles =
        [.. new[] { TextStyle.Lead, TextStyle.Body, TextStyle.Note }.Select(style => style.Strong with { Leading = 1.05f })];

    static readonly SKColor NameColor = Colors.Rgb(0xfff3d0);

    public static void Paint(SKCanvas canvas, SKRect sign, BuildingInfo building, GameData data, Language language)
    {
        var place = data.AllSences.Find(building.Id)!;
        var scale = sign.Height / ReferenceHeight;
        var maxWidth = sign.Width / scale - DiscSize - TextGap - 2 * SidePadding;
        var fullName = building.OwnName != "" ? building.OwnName : GameData.Pick((int)language, place.name, place.name_cht, place.name_eng);
        var name = Fit(fullName, maxWidth, language);
        var left = -(name.Width + DiscSize + TextGap) / 2;
        var discX = left + DiscSize / 2;

        canvas.Save();
        canvas.Translate(sign.MidX, sign.MidY);
        canvas.Scale(scale);
        canvas.Dot(discX, 0, DiscSize / 2, building.Color);
        canvas.Icon(building.Icon, discX, 0, IconSize, SKColors.White);
        name.Draw(canvas, left + DiscSize + TextGap, -name.Height / 2, NameColor);
        canvas.Restore();
    }

    static Paragraph Fit(string text, float maxWidth, Language language) =>
        NameStyles.Select(style => Paragraph.Layout(text, style, language)).FirstOrDefault(line => line.Width <= maxWidth)
        ?? Paragraph.Layout(text, NameStyles[^1], language, maxWidth);
}
