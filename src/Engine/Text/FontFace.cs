using System.Collections.Concurrent;
using System.Diagnostics.CodeAnalysis;
using System.IO.MemoryMappedFiles;
using HarfBuzzSharp;
using SkiaSharp.HarfBuzz;

namespace LanternStreet.Engine.Text;

/// <summary>One font face. HarfBuzz shapes text with it and Skia draws the glyphs. Thread-safe.</summary>
[SuppressMessage("Design", "CA1001", Justification = "Fonts are loaded once and kept until the process ends.")]
sealed class FontFace
{
    // Text is shaped once at this size and the result is scaled to every size on screen.
    const int ShapingSize = 2048;

    readonly Font font;
    readonly SKTypeface typeface;
    readonly ConcurrentDictionary<float, SKFont> fontsBySize = new();

    FontFace(SKTypeface typeface, Blob blob, int index)
    {
        this.typeface = typeface;
        using var file = new HarfBuzzSharp.Face(blob, index);
        font = new Font(file);
        font.SetScale(ShapingSize, ShapingSize);
        font.SetFunctionsOpenType();
    }

    /// <summary>
    /// Memory-maps a font file of 20 megabytes, so that only the pages in use are read, and only once for both libraries.
    /// </summary>
    public static unsafe FontFace? FromFile(string path, int index)
    {
        if (!File.Exists(path)) return null;
        var length = (int)new FileInfo(path).Length;
        var view = MemoryMappedFile.CreateFromFile(path, FileMode.Open, null, 0, MemoryMappedFileAccess.Read)
            .CreateViewAccessor(0, 0, MemoryMappedFileAccess.Read);
        byte* start = null;
        view.SafeMemoryMappedViewHandle.AcquirePointer(ref start);
        // The data lives as long as the process, like the fonts.
        using var data = SKData.Create((nint)start, length);
        return SKTypeface.FromData(data, index) is { } typeface
            ? new FontFace(typeface, new Blob((nint)start, length, MemoryMode.ReadOnly), index)
            : null;
    }

    public static FontFace FromSystem(SKTypeface typeface)
    {
        using var stream = typeface.OpenStream(out var index);
        return new FontFace(typeface, stream.ToHarfBuzzBlob(), index);
    }

    public bool HasGlyph(int rune) => AtSize(20).ContainsGlyph(rune);

    public SKFont AtSize(float size) => fontsBySize.GetOrAdd(size, size => new SKFont(typeface, size)
    {
        Subpixel = true,
        Edging = SKFontEdging.Antialias,
        Hinting = SKFontHinting.None,
    });

    /// <summary>
    /// Shapes a run of text that this font fully covers and appends the glyphs. Their metrics are for font size 1.
    /// </summary>
    public void Shape(string text, int start, int length, List<Glyph> glyphs)
    {
        using var buffer = new HarfBuzzSharp.Buffer();
        // UTF-16 makes the cluster numbers string indexes, which caret positions depend on.
        buffer.AddUtf16(text.AsSpan(start, length));
        buffer.GuessSegmentProperties();
        font.Shape(buffer);
        var info = buffer.GetGlyphInfoSpan();
        var positions = buffer.GetGlyphPositionSpan();
        for (var i = 0; i < info.Length; i++)
        {
            var offset = new SKPoint((float)positions[i].XOffset / ShapingSize, -(float)positions[i].YOffset / ShapingSize);
            var advance = (float)positions[i].XAdvance / ShapingSize;
            var textIndex = start + (int)info[i].Cluster;
            glyphs.Add(new Glyph((ushort)info[i].Codepoint, this, textIndex, advance, offset));
        }
    }
}

/// <summary>
/// A shaped glyph with metrics for font size 1. <see cref="Start"/> is the index of its first character in the text.
/// </summary>
readonly record struct Glyph(ushort Id, FontFace Face, int Start, float Advance, SKPoint Offset);
