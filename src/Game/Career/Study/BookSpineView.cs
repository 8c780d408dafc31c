using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Career.Study;

/// <summary>The spine of one book in the bookcase, with its title and icon. The selected book is raised.</summary>
sealed class BookSpineView : Pressable
{
    const float MaxBookHeight = 276;
    const float HeightStep = 9;
    const float MaxLift = 16;
    const float IconSize = 38;
    const float IconAreaHeight = 58;
    const float TitleMargin = 8;
    const float MaxTitleSize = 22;
    const float MinTitleSize = 15;
    const int HeightVariants = 4;

    static readonly SKColor GoldColor = Colors.Rgb(0xffe2a0);

    readonly ShelfItem book;
    readonly bool isSelected;

    /// <summary>How far the book is raised because it is selected or hovered.</summary>
    float Lift => isSelected ? MaxLift : Hovered ? MaxLift / 2 : 0;

    public BookSpineView(ShelfItem book, bool isSelected)
    {
        this.book = book;
        this.isSelected = isSelected;
        CanShrink = true;
        CornerRadius = 10;
        FixedHeight = MaxBookHeight;
    }

    protected override void Draw(SKCanvas canvas)
    {
        // Height and shade vary with the id, so that neighbouring books look different.
        var top = MaxLift + book.Id * 5 % HeightVariants * HeightStep - Lift;
        var height = Height - top;
        var color = book.Color.Darken(book.Id % 3 * .1f);
        canvas.Shadow(4, top, Width - 4, height, 8, 6, .4f, 3);
        canvas.GradientBox(0, top, Width, height, color.Lighten(.16f), color.Darken(.14f), 9);
        canvas.Box(6, top + 6, 9, height - 8, SKColors.White.Fade(.2f), 4);
        canvas.Box(Width - 14, top + 4, 12, height - 6, Theme.Shadow.Fade(.14f), 5);
        foreach (var bandY in (float[])[top + 16, top + 23, Height - IconAreaHeight - 2])
        {
            canvas.Box(0, bandY, Width, 3, GoldColor.Fade(.85f));
        }
        canvas.Icon(book.Icon, Width / 2, Height - IconAreaHeight / 2 + 2, IconSize, GoldColor);
        DrawTitle(canvas, new SKRect(TitleMargin, top + 28, Width - TitleMargin, Height - IconAreaHeight - 6));
        if (isSelected) canvas.Frame(1.5f, top + 1.5f, Width - 3, height - 3, Theme.Main, 9, 4);
    }

    /// <summary>Draws the title. Chinese is written with one character on each line; English is rotated.</summary>
    void DrawTitle(SKCanvas canvas, SKRect area)
    {
        var isEnglish = Stage.Language == Language.English;
        var title = isEnglish
            ? FitTitle(book.Name, area.Height, area.Width)
            : FitTitle(string.Join('\n', book.Name.ToCharArray()), area.Width, area.Height);
        canvas.Save();
        canvas.Translate(area.MidX, area.MidY);
        if (isEnglish) canvas.RotateDegrees(90);
        title.Draw(canvas, 0, -title.Height / 2, SKColors.White, Align.Center);
        canvas.Restore();
    }

    /// <summary>Lays out the title in the largest font size that fits.</summary>
    Paragraph FitTitle(string title, float width, float height)
    {
        for (var size = MaxTitleSize; ; size--)
        {
            var paragraph = Paragraph.Layout(title, new TextStyle(size, Bold: true, Leading: 1.1f), Stage.Language, width);
            var fits = paragraph.Height <= height && !paragraph.SplitsWord;
            if (fits || size <= MinTitleSize) return paragraph;
        }
    }
}
