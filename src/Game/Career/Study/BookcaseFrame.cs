namespace LanternStreet.Game.Career.Study;

/// <summary>Lets a bookcase with more than two shelves scroll. Selecting a book creates the bookcase anew; the position stays.</summary>
sealed class BookcaseFrame
{
    const int ShelvesThatFit = 2;

    readonly Column content = new();
    readonly ScrollArea scrollArea;

    public BookcaseFrame() => scrollArea = new ScrollArea(content) { FixedHeight = BookcaseView.HeightOf(ShelvesThatFit), Grow = 0 };

    /// <summary>Returns the bookcase itself if it fits, else the area in which it scrolls.</summary>
    public Element Show(BookcaseView bookcase)
    {
        content.Clear();
        if (bookcase.Children.Count <= ShelvesThatFit) return bookcase;
        content.Add(bookcase);
        return scrollArea;
    }
}
