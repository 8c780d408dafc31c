using LanternStreet.Engine.Figures;

namespace LanternStreet.Tests.Figures;

/// <summary>A small bitmap for one figure: its bounds, and a margin that must stay empty.</summary>
sealed class FigureCanvas : IDisposable
{
    const int Margin = 16;
    const float Scale = .25f;

    readonly SKBitmap bitmap = new(Pixels(Figure.Bounds.Width), Pixels(Figure.Bounds.Height));

    public FigureCanvas()
    {
        Canvas = new SKCanvas(bitmap);
        Canvas.Translate(Margin, Margin);
        Canvas.Scale(Scale);
        Canvas.Translate(-Figure.Bounds.Left, -Figure.Bounds.Top);
    }

    public SKCanvas Canvas { get; }

    public IEnumerable<SKColor> Colours => bitmap.Pixels.Where(pixel => pixel.Alpha > 0);

    /// <summary>The positions of the matching pixels, in the figure's coordinates.</summary>
    public IEnumerable<SKPoint> PositionsOf(Func<SKColor, bool> wanted) =>
        bitmap.Pixels
            .Select((colour, i) => (colour, x: i % bitmap.Width, y: i / bitmap.Width))
            .Where(pixel => wanted(pixel.colour))
            .Select(pixel => new SKPoint(
                (pixel.x - Margin) / Scale + Figure.Bounds.Left,
                (pixel.y - Margin) / Scale + Figure.Bounds.Top));

    public bool MarginIsEmpty =>
        !bitmap.Pixels.Where((pixel, i) => pixel.Alpha > 0 && IsMargin(i % bitmap.Width, i / bitmap.Width)).Any();

    public void Dispose()
    {
        Canvas.Dispose();
        bitmap.Dispose();
    }

    static int Pixels(float units) => (int)(units * Scale) + 2 * Margin;

    bool IsMargin(int x, int y) =>
        x < Margin || y < Margin || x >= bitmap.Width - Margin || y >= bitmap.Height - Margin;
}
