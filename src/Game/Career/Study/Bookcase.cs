using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Career.Study;

/// <summary>Two boards of books. The one in the hand leans out.</summary>
sealed class Bookcase : Column
{
    const int BooksABoard = 8;
    const float Board = 18;
    const float Side = 16;

    static readonly SKColor Wood = Colors.Rgb(0xa8684f);
    static readonly SKColor Back = Colors.Rgb(0x4a3148);

    public Bookcase(IEnumerable<Ware> all, Ware taken)
    {
        Surface = DrawCase;
        Padding = (Side + Gap.Tight, Side);
        foreach (var books in all.Chunk(BooksABoard))
        {
            Add(new Grid(BooksABoard, Gap.Tiny).WithSurface(DrawBoard, new Padding(0, Gap.Inner, 0, Board))
                .WithChildren(books.Select(book => new Spine(book, book == taken) { Pressed = book.Buy })));
        }
    }

    static void DrawCase(SKCanvas canvas, Element on)
    {
        canvas.GradientBox(0, 0, on.Width, on.Height, Wood.Lighten(.12f), Wood.Darken(.12f), Corner.Card);
        canvas.GradientBox(Side, Side, on.Width - 2 * Side, on.Height - 2 * Side, Back.Darken(.3f), Back, Corner.Chip);
        canvas.Glow(on.Width / 2, 70, 360, 90, 50, Colors.Rgb(0xffe0a0, .2f));
    }

    static void DrawBoard(SKCanvas canvas, Element on)
    {
        canvas.GradientBox(-Gap.Tight, on.Height - Board, on.Width + 2 * Gap.Tight, Board, Wood.Lighten(.4f), Wood);
        canvas.Box(-Gap.Tight, on.Height - Board, on.Width + 2 * Gap.Tight, 4, SKColors.White.Fade(.3f));
    }
}
