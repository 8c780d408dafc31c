using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Career.Study;

/// <summary>A spiral notebook in an attribute's colour, with one bookmark for each level of its reading buff.</summary>
sealed class NotebookPicture(AttributeStyle attribute, int level) : Element
{
    const float CoverLeft = 16;
    const float CoverWidth = 120;
    const float CoverHeight = 156;
    const float RowSpacing = 23;
    const int RingCount = 6;

    static readonly SKColor PaperColor = Colors.Rgb(0xfdf6e6);
    static readonly SKColor RingColor = Colors.Rgb(0x655e87);
    static readonly SKColor[] BookmarkColors = [Colors.Rgb(0xffd166), Colors.Rgb(0xff9db1), Colors.Rgb(0x8fdcc2)];

    protected override SKSize Measure(float width) => new(CoverWidth + 2 * CoverLeft, CoverHeight + Gap.Inner);

    protected override void Draw(SKCanvas canvas)
    {
        const float right = CoverLeft + CoverWidth;
        const float middle = CoverLeft + CoverWidth / 2;
        var color = attribute.Color;
        canvas.Box(CoverLeft + 4, 6, CoverWidth, CoverHeight, color.Darken(.3f), 10);
        canvas.Box(CoverLeft + 2, 4, CoverWidth, CoverHeight - 2, PaperColor, 8);
        for (var index = 0; index < level; index++)
        {
            canvas.Box(right - 10, 12 + index * RowSpacing, 28, 17, BookmarkColors[index % BookmarkColors.Length], 4);
        }
        canvas.GradientBox(CoverLeft, 0, CoverWidth - 4, CoverHeight - 3, color.Lighten(.2f), color.Darken(.08f), 10);
        canvas.Dot(middle + 2, 56, 34, PaperColor);
        canvas.Icon(attribute.Icons[0], middle + 2, 56, 44, color.ForText());
        canvas.Box(middle - 32, 104, 68, 32, PaperColor, 5);
        canvas.Line(middle - 22, 115, middle + 26, 115, RingColor.Fade(.5f), 3);
        canvas.Line(middle - 22, 125, middle + 10, 125, RingColor.Fade(.5f), 3);
        for (var ring = 0; ring < RingCount; ring++)
        {
            var y = 19 + ring * RowSpacing;
            canvas.Dot(CoverLeft + 10, y, 4.5f, color.Darken(.45f));
            canvas.Line(CoverLeft - 6, y, CoverLeft + 10, y, RingColor, 5);
        }
    }
}
