using LanternStreet.Game.Career.Study;

namespace LanternStreet.Game.Life.Home;

/// <summary>The shelf on the wall of the home, with a spine for each book that the player owns.</summary>
sealed class HomeBookshelfView : Node
{
    const float BoardHeight = 12;
    const float BracketHeight = 22;
    const float BookendWidth = 10;
    const float BookendHeight = 44;
    const float SideMargin = 8;
    const float MaxSpineWidth = 24;
    const float HeightStep = 6;
    const int HeightVariants = 4;

    static readonly SKColor WoodColor = Colors.Rgb(0xc98a5a);
    static readonly SKColor BandColor = Colors.Rgb(0xffe2a0);

    readonly Book[] books;
    readonly float bookAreaWidth;
    readonly Light light;

    float BoardTop => Height - BracketHeight - BoardHeight;

    /// <param name="books">The player's books.</param>
    /// <param name="bounds">The bounds of the shelf.</param>
    /// <param name="bookAreaWidth">The part of the shelf, from its left end, that the books can take.</param>
    /// <param name="light">The light in the room.</param>
    public HomeBookshelfView(Book[] books, SKRect bounds, float bookAreaWidth, Light light) : base(bounds)
    {
        this.books = books;
        this.bookAreaWidth = bookAreaWidth;
        this.light = light;
    }

    protected override void Draw(SKCanvas canvas)
    {
        DrawBoard(canvas);
        DrawBookend(canvas, SideMargin);
        var x = SideMargin + BookendWidth;
        var spineWidth = Math.Min(MaxSpineWidth, (bookAreaWidth - 2 * x) / Math.Max(1, books.Length));
        foreach (var book in books)
        {
            DrawSpine(canvas, book, x, spineWidth);
            x += spineWidth;
        }
        DrawBookend(canvas, books.Length == 0 ? bookAreaWidth - x : x);
    }

    void DrawBoard(SKCanvas canvas)
    {
        var bottom = BoardTop + BoardHeight;
        var bracketColor = Lit(WoodColor.Darken(.25f));
        canvas.Box(4, bottom - 2, Width - 8, 8, Theme.Shadow.Fade(.12f), 4);
        canvas.Polygon(bracketColor, 26, bottom, 46, bottom, 26, Height);
        canvas.Polygon(bracketColor, Width - 26, bottom, Width - 46, bottom, Width - 26, Height);
        canvas.GradientBox(0, BoardTop, Width, BoardHeight, Lit(WoodColor.Lighten(.2f)), Lit(WoodColor), 4);
    }

    void DrawBookend(SKCanvas canvas, float x) =>
        canvas.Box(x, BoardTop - BookendHeight, BookendWidth, BookendHeight, Lit(WoodColor.Darken(.15f)), 3);

    void DrawSpine(SKCanvas canvas, Book book, float x, float width)
    {
        var top = book.id % HeightVariants * HeightStep;
        var color = BookSpineView.CoverColorOf(book.Gains);
        canvas.GradientBox(x, top, width - 1, BoardTop - top, Lit(color.Lighten(.1f)), Lit(color.Darken(.15f)), 3);
        canvas.Box(x, top + 9, width - 1, 3, Lit(BandColor));
        canvas.Box(x, BoardTop - 13, width - 1, 3, Lit(BandColor));
    }

    SKColor Lit(SKColor color) => Art.ApplyLight(color, light, room: true);
}
