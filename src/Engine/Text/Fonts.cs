using System.Collections.Concurrent;

namespace LanternStreet.Engine.Text;

/// <summary>
/// Loads and caches fonts: one family with simplified and traditional Chinese glyphs, plus system fonts as fallbacks for
/// characters that it lacks.
/// </summary>
public static class Fonts
{
    // Known files are opened directly, because a system font lookup takes longer than drawing the first frame.
    static readonly string[] Folders =
        ["/usr/share/fonts/opentype/noto", "/usr/share/fonts/noto-cjk", "/usr/share/fonts/google-noto-cjk"];

    static readonly string[] SansFamilies = ["Noto Sans CJK", "Microsoft YaHei", "Microsoft JhengHei", "PingFang"];
    static readonly string[] SerifFamilies = ["Noto Serif CJK", "SimSun", "PMingLiU", "Songti"];

    static readonly ConcurrentDictionary<(bool Bold, bool Serif, bool Traditional), Lazy<FontFace>> Faces = new();
    static readonly ConcurrentDictionary<int, FontFace?> FallbackFaces = new();

    /// <summary>A message for the player if no suitable font is installed, or null.</summary>
    public static string? Error { get; private set; }

    /// <summary>
    /// Loads the fonts before their first use. Call it on a background thread, because each font takes a while.
    /// </summary>
    public static void Preload()
    {
        foreach (var serif in new[] { false, true })
            foreach (var bold in new[] { false, true })
                Paragraph.Layout("灯火 Lantern", new TextStyle(20, bold, serif), Language.Simplified);
    }

    internal static FontFace Get(TextStyle style, Language language)
    {
        var key = (style.Bold, style.Serif, Traditional: language == Language.Traditional);
        return Faces.GetOrAdd(key, key => new Lazy<FontFace>(() => Open(key.Bold, key.Serif, key.Traditional))).Value;
    }

    /// <summary>Returns the preferred font if it has the character, else a fallback font that has it.</summary>
    internal static FontFace ForCharacter(FontFace preferred, int rune)
    {
        if (rune < ' ' || preferred.HasGlyph(rune)) return preferred;
        return FallbackFaces.GetOrAdd(rune, FindFallback) ?? preferred;
    }

    static FontFace? FindFallback(int rune) =>
        SKFontManager.Default.MatchCharacter(rune) is { } typeface ? FontFace.FromSystem(typeface) : null;

    static FontFace? FindChineseFamily(string family, SKFontStyle weight)
    {
        if (SKFontManager.Default.MatchFamily(family, weight) is not { } typeface) return null;
        var face = FontFace.FromSystem(typeface);
        return face.HasGlyph('灯') ? face : null;
    }

    static FontFace Open(bool bold, bool serif, bool traditional)
    {
        // The collection holds Japanese, Korean, simplified, traditional and Hong Kong forms, in this order.
        var file = $"Noto{(serif ? "Serif" : "Sans")}CJK-{(bold ? "Bold" : "Regular")}.ttc";
        var faceIndex = traditional ? 3 : 2;
        foreach (var folder in Folders)
            if (FontFace.FromFile(Path.Combine(folder, file), faceIndex) is { } face) return face;

        var weight = bold ? SKFontStyle.Bold : SKFontStyle.Normal;
        foreach (var family in serif ? SerifFamilies : SansFamilies)
            foreach (var name in new[] { $"{family} {(traditional ? "TC" : "SC")}", family })
                if (FindChineseFamily(name, weight) is { } face) return face;

        if (FindFallback('灯') is { } fallback) return fallback;
        Error = "No font with Chinese characters was found: install one, for example the package fonts-noto-cjk.";
        return FontFace.FromSystem(SKTypeface.Default);
    }
}
