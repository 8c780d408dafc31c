namespace LanternStreet.Game.Life.Cinema;

/// <summary>A frame of a film, cropped to the element, with an optional title in a band below it.</summary>
sealed class FilmPoster : Column
{
    const float TitleHeight = 108;

    static readonly SKColor BandColor = Colors.Rgb(0x2a1638);
    static readonly SKColor TitleColor = Colors.Rgb(0xffe3a0);

    readonly FilmPosterFrame frame;
    readonly FilmPainter painter;
    readonly float bandHeight;

    public FilmPoster(FilmScript film, string title)
    {
        frame = film.Poster;
        painter = new FilmPainter(film);
        bandHeight = title == "" ? 0 : TitleHeight;
        Justify = Alignment.End;
        Surface = DrawFrame;
        if (title == "") return;
        var label = new Label(title.Trim('《', '》'), TextStyle.Lead with { Serif = true }, TitleColor).Centered();
        // The growing title makes the poster as wide as its tile, also under a badge.
        Add(new Row { label.Grow() }.Padding((Gap.Tight, 0)).FixedHeight(TitleHeight));
    }

    void DrawFrame(SKCanvas canvas, Element element)
    {
        var pictureHeight = Height - bandHeight;
        canvas.Save();
        canvas.ClipRoundRect(new SKRoundRect(Bounds, Corner.Picture), antialias: true);
        canvas.Box(0, 0, Width, Height, BandColor);
        canvas.Translate(Width / 2, 0);
        canvas.Scale(pictureHeight / FilmScript.Height);
        canvas.Translate(-frame.X, 0);
        painter.Draw(canvas, frame.At);
        canvas.Restore();
    }
}
