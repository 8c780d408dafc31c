using System.Diagnostics.CodeAnalysis;
using System.IO.MemoryMappedFiles;
using HarfBuzzSharp;
using SkiaSharp.HarfBuzz;

namespace LanternStreet.Engine.Text;

/// <summary>One font: HarfBuzz says which glyphs stand where, Skia draws them. Shared by all threads.</summary>
[SuppressMessage("Design", "CA1001", Justification = "Fonts are loaded once and kept until the process ends.")]
sealed class Face
{
    // Shaping at one large size and scaling the result serves every size on the screen.
    const int Grain = 2048;

    readonly Font font;
    readonly SKTypeface typeface;
    readonly System.Collections.Concurrent.ConcurrentDictionary<float, SKFont> sizes = new();

    Face(SKTypeface typeface, Blob blob, int index)
    {
        this.typeface = typeface;
        using var file = new HarfBuzzSharp.Face(blob, index);
        font = new Font(file);
        font.SetScale(Grain, Grain);
        font.SetFunctionsOpenType();
    }

    /// <summary>Opens a font file without reading all of its 20 megabytes.</summary>
    public static Face? FromFile(string path, int index)
    {
        if (!File.Exists(path) || SKTypeface.FromFile(path, index) is not { } typeface) return null;
        return new Face(typeface, Map(path), index);
    }

    /// <summary>The file as memory of which only what is used is read. HarfBuzz itself would copy it whole.</summary>
    static unsafe Blob Map(string path)
    {
        var view = MemoryMappedFile.CreateFromFile(path, FileMode.Open, null, 0, MemoryMappedFileAccess.Read)
            .CreateViewAccessor(0, 0, MemoryMappedFileAccess.Read);
        byte* start = null;
        view.SafeMemoryMappedViewHandle.AcquirePointer(ref start);
        return new Blob((nint)start, (int)new FileInfo(path).Length, MemoryMode.ReadOnly, view.Dispose);
    }

    public static Face FromSystem(SKTypeface typeface)
    {
        using var stream = typeface.OpenStream(out var index);
        return new Face(typeface, stream.ToHarfBuzzBlob(), index);
    }

    public bool Has(int rune) => At(20).ContainsGlyph(rune);

    public SKFont At(float size) => sizes.GetOrAdd(size, size => new SKFont(typeface, size)
    {
        Subpixel = true,
        Edging = SKFontEdging.Antialias,
        Hinting = SKFontHinting.None,
    });

    /// <summary>Shapes a piece of text that this font can draw whole. Places and widths are shares of the text's size.</summary>
    public void Shape(string text, int start, int length, List<Glyph> into)
    {
        using var buffer = new HarfBuzzSharp.Buffer();
        // By UTF-16 units, so that clusters are places in the string: carets depend on it.
        buffer.AddUtf16(text.AsSpan(start, length));
        buffer.GuessSegmentProperties();
        font.Shape(buffer);
        var info = buffer.GetGlyphInfoSpan();
        var places = buffer.GetGlyphPositionSpan();
        for (var i = 0; i < info.Length; i++)
        {
            var shift = new SKPoint((float)places[i].XOffset / Grain, -(float)places[i].YOffset / Grain);
            into.Add(new Glyph((ushort)info[i].Codepoint, this, start + (int)info[i].Cluster, (float)places[i].XAdvance / Grain,
                shift));
        }
    }
}

/// <summary>A glyph of a shaped text, at size 1. Start is the place in the text that it stands for.</summary>
readonly record struct Glyph(ushort Id, Face Face, int Start, float Advance, SKPoint Shift);
