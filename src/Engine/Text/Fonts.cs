using System.Collections.Concurrent;

namespace LanternStreet.Engine.Text;

/// <summary>
/// Finds the fonts: one family whose glyphs exist in simplified and traditional forms,
/// and whatever else the system has for a sign that the family lacks.
/// </summary>
public static class Fonts
{
    // Known files are opened directly: asking the system for a family takes longer than drawing the first picture.
    static readonly string[] Folders =
        ["/usr/share/fonts/opentype/noto", "/usr/share/fonts/noto-cjk", "/usr/share/fonts/google-noto-cjk"];

    static readonly string[] Sans = ["Noto Sans CJK", "Microsoft YaHei", "Microsoft JhengHei", "PingFang"];
    static readonly string[] Serif = ["Noto Serif CJK", "SimSun", "PMingLiU", "Songti"];

    static readonly ConcurrentDictionary<(bool Bold, bool Serif, bool Traditional), Lazy<Face>> faces = new();
    static readonly ConcurrentDictionary<int, Face?> strangers = new();

    /// <summary>What is wrong with the fonts of this machine, in one sentence for the player; nothing if all is well.</summary>
    public static string? Trouble { get; private set; }

    /// <summary>Opens the fonts before anybody reads: on another thread, since each of them takes a while.</summary>
    public static void Prepare()
    {
        foreach (var serif in new[] { false, true })
            foreach (var bold in new[] { false, true })
                Paragraph.Lay("灯火 Lantern", new TextStyle(20, bold, serif), Language.Simplified);
    }

    internal static Face Get(TextStyle style, Language language)
    {
        var key = (style.Bold, style.Serif, language == Language.Traditional);
        return faces.GetOrAdd(key, key => new Lazy<Face>(() => Open(key.Bold, key.Serif, key.Item3))).Value;
    }

    /// <summary>The font that draws a sign: the wanted one if it can.</summary>
    internal static Face For(Face wanted, int rune)
    {
        if (rune < ' ' || wanted.Has(rune)) return wanted;
        return strangers.GetOrAdd(rune, Stranger) ?? wanted;
    }

    static Face? Stranger(int rune) =>
        SKFontManager.Default.MatchCharacter(rune) is { } typeface ? Face.FromSystem(typeface) : null;

    static Face? Named(string family, SKFontStyle weight) =>
        SKFontManager.Default.MatchFamily(family, weight) is { } typeface
        && Face.FromSystem(typeface) is var face && face.Has('灯') ? face : null;

    static Face Open(bool bold, bool serif, bool traditional)
    {
        // The collection holds Japanese, Korean, simplified, traditional and Hong Kong forms, in this order.
        var file = $"Noto{(serif ? "Serif" : "Sans")}CJK-{(bold ? "Bold" : "Regular")}.ttc";
        foreach (var folder in Folders)
            if (Face.FromFile(Path.Combine(folder, file), traditional ? 3 : 2) is { } face) return face;

        var weight = bold ? SKFontStyle.Bold : SKFontStyle.Normal;
        foreach (var family in serif ? Serif : Sans)
            foreach (var name in new[] { $"{family} {(traditional ? "TC" : "SC")}", family })
                if (Named(name, weight) is { } face) return face;

        if (Stranger('灯') is { } any) return any;
        Trouble = "No font with Chinese characters was found: install one, for example the package fonts-noto-cjk.";
        return Face.FromSystem(SKTypeface.Default);
    }
}
