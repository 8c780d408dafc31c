using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Career.Study;

/// <summary>A book's spine, with its title and the icons of the attributes that it raises. The selected book is raised.</summary>
sealed class BookSpineView : Pressable
{
    public const float MaxBookHeight = 272;

    const float HeightStep = 5;
    const float MaxLift = 14;
    const float IconSize = 30;
    const float IconAreaHeight = 40;
    const float TitleMargin = 8;
    const int HeightVariants = 4;

    static readonly SKColor GoldColor = Colors.Rgb(0xffe2a0);
    static readonly SKColor GeneralBookColor = Colors.Rgb(0x3d4a9a);
    static readonly TextStyle TitleStyle = TextStyle.Note.Strong with { Leading = 1.1f };
    static readonly TextStyle SmallTitleStyle = TitleStyle with { Size = TextStyle.MinSize };

    readonly ShelfItem book;
    readonly string[] gainIcons;
    readonly SKColor coverColor;
    readonly bool isSelected;

    protected override bool IsChoice => isSelected;

    /// <summary>How far the book is raised because it is selected or hovered.</summary>
    float Lift => isSelected ? MaxLift : Hovered ? MaxLift / 2 : 0;

    public BookSpineView(ShelfItem book, Attributes gains, bool isSelected)
    {
        this.book = book;
        gainIcons = [.. AttributeStyle.All.Where(style => gains[style.Kind] > 0).Select(style => style.Icons[0])];
        coverColor = CoverColorOf(gains);
        this.isSelected = isSelected;
        CanShrink = true;
        CornerRadius = 10;
        FixedHeight = MaxBookHeight;
    }

    /// <summary>The colour of the attribute that a book raises most, or a neutral one if it raises all.</summary>
    public static SKColor CoverColorOf(Attributes gains) => AttributeStyle.All.All(style => gains[style.Kind] > 0)
        ? GeneralBookColor
        : AttributeStyle.All.MaxBy(style => gains[style.Kind])!.Color.ForText();

    protected override void Draw(SKCanvas canvas)
    {
        base.Draw(canvas);
        // Height and shade vary with the id, so that neighbouring books look different.
        var top = MaxLift + book.Id * 5 % HeightVariants * HeightStep - Lift;
        var height = Height - top;
        var color = coverColor.Darken(book.Id % 3 * .08f);
        canvas.Shadow(4, top, Width - 4, height, 8, 6, .4f, 3);
        canvas.GradientBox(0, top, Width, height, color.Lighten(.04f), color.Darken(.14f), 9);
        canvas.Box(6, top + 6, 9, height - 8, SKColors.White.Fade(.2f), 4);
        canvas.Box(Width - 14, top + 4, 12, height - 6, Theme.Shadow.Fade(.14f), 5);
        foreach (var bandY in (float[])[top + 8, top + 14, Height - IconAreaHeight - 2])
        {
            canvas.Box(0, bandY, Width, 3, GoldColor.Fade(.85f));
        }
        DrawGainIcons(canvas);
        DrawTitle(canvas, new SKRect(TitleMargin, top + 19, Width - TitleMargin, Height - IconAreaHeight - 3));
        if (isSelected) canvas.Frame(1.5f, top + 1.5f, Width - 3, height - 3, GoldColor, 9, 4);
    }

    void DrawGainIcons(SKCanvas canvas)
    {
        var size = Math.Min(IconSize, (Width - 2 * TitleMargin) / Math.Max(1, gainIcons.Length));
        foreach (var (index, icon) in gainIcons.Index())
        {
            var x = Width / 2 + (index - (gainIcons.Length - 1) / 2f) * size;
            canvas.Icon(icon, x, Height - IconAreaHeight / 2, size - 2, GoldColor);
        }
    }

    void DrawTitle(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.MidX, area.MidY);
        if (Stage.Language == Language.English) DrawRotatedTitle(canvas, area.Height);
        else DrawTitleInColumns(canvas, area.Height);
        canvas.Restore();
    }

    void DrawRotatedTitle(SKCanvas canvas, float length)
    {
        var title = Paragraph.Layout(book.Name, TitleStyle, Stage.Language, length);
        if (title.SplitsWord) title = Paragraph.Layout(book.Name, SmallTitleStyle, Stage.Language, length);
        canvas.RotateDegrees(90);
        title.Draw(canvas, 0, -title.Height / 2, SKColors.White, Align.Center);
    }

    /// <summary>Writes a Chinese title from top to bottom, in columns of equal length from right to left.</summary>
    void DrawTitleInColumns(SKCanvas canvas, float height)
    {
        var style = TitleStyle with { Size = TextStyle.Body.Size };
        var characterSize = style.Size * style.Leading;
        var columnCount = (int)Math.Ceiling(book.Name.Length / Math.Floor(height / characterSize));
        var columnLength = (int)Math.Ceiling((float)book.Name.Length / columnCount);
        foreach (var (index, characters) in book.Name.Chunk(columnLength).Index())
        {
            var column = Paragraph.Layout(string.Join('\n', characters), style, Stage.Language, Width);
            var x = ((columnCount - 1) / 2f - index) * (characterSize + Gap.Tiny);
            column.Draw(canvas, x, -columnLength * characterSize / 2, SKColors.White, Align.Center);
        }
    }
}
