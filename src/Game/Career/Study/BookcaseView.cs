using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Career.Study;

/// <summary>The library's bookcase: shelves of book spines that can be selected.</summary>
sealed class BookcaseView : Column
{
    const int BooksPerShelf = 8;
    const float ShelfThickness = 18;
    const float FrameWidth = 16;

    static readonly SKColor WoodColor = Colors.Rgb(0xa8684f);
    static readonly SKColor BackColor = Colors.Rgb(0x4a3148);

    /// <param name="books">The books, in the order in which they stand.</param>
    /// <param name="selected">The book that is raised.</param>
    /// <param name="gainsOf">Returns the attributes that a book raises.</param>
    public BookcaseView(IEnumerable<ShelfItem> books, ShelfItem selected, Func<ShelfItem, Attributes> gainsOf)
    {
        Surface = DrawCase;
        Padding = (FrameWidth + Gap.Tight, FrameWidth);
        foreach (var booksOnShelf in books.Chunk(BooksPerShelf))
        {
            var spines = booksOnShelf.Select(book =>
                new BookSpineView(book, gainsOf(book), book == selected) { Pressed = book.Buy });
            var shelf = new Grid(BooksPerShelf, Gap.Tiny).WithSurface(DrawShelf, new Padding(0, Gap.Tiny, 0, ShelfThickness));
            Add(shelf.WithChildren(spines));
        }
    }

    /// <summary>The height of the upper frame and so many shelves.</summary>
    public static float HeightOf(int shelves) => FrameWidth + shelves * (Gap.Tiny + BookSpineView.MaxBookHeight + ShelfThickness);

    void DrawCase(SKCanvas canvas, Element element)
    {
        var innerWidth = Width - 2 * FrameWidth;
        var innerHeight = Height - 2 * FrameWidth;
        canvas.GradientBox(0, 0, Width, Height, WoodColor.Lighten(.12f), WoodColor.Darken(.12f), Corner.Card);
        canvas.GradientBox(FrameWidth, FrameWidth, innerWidth, innerHeight, BackColor.Darken(.3f), BackColor, Corner.Chip);
        canvas.Glow(Width / 2, 70, 360, 90, 50, Colors.Rgb(0xffe0a0, .2f));
    }

    static void DrawShelf(SKCanvas canvas, Element shelf)
    {
        var top = shelf.Height - ShelfThickness;
        var width = shelf.Width + 2 * Gap.Tight;
        canvas.GradientBox(-Gap.Tight, top, width, ShelfThickness, WoodColor.Lighten(.4f), WoodColor);
        canvas.Box(-Gap.Tight, top, width, 4, SKColors.White.Fade(.3f));
    }
}
