using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Career.Study;

/// <summary>The back of a book: its colour, its sign, and its title, which reads from the top down.</summary>
sealed class Spine : Pressable
{
    const float Tallest = 276;
    const float Step = 9;
    const float LeanOut = 16;
    const float IconSize = 38;
    const float IconRoom = 58;
    const float Rim = 8;
    const float LargestTitle = 22;
    const float SmallestTitle = 15;
    const int Heights = 4;

    static readonly SKColor Gilt = Colors.Rgb(0xffe2a0);

    readonly Ware book;
    readonly bool taken;

    /// <summary>Where the book begins: some are taller than others, and the one in the hand is pulled out.</summary>
    float Top => LeanOut + book.Id * 5 % Heights * Step - (taken ? LeanOut : Hovered ? LeanOut / 2 : 0);

    public Spine(Ware book, bool taken)
    {
        this.book = book;
        this.taken = taken;
        CanShrink = true;
        CornerRadius = 10;
        FixedHeight = Tallest;
    }

    protected override void Draw(SKCanvas canvas)
    {
        var top = Top;
        var height = Height - Top;
        var color = book.Color.Darken(book.Id % 3 * .1f);
        canvas.Shadow(4, top, Width - 4, height, 8, 6, .4f, 3);
        canvas.GradientBox(0, top, Width, height, color.Lighten(.16f), color.Darken(.14f), 9);
        canvas.Box(6, top + 6, 9, height - 8, SKColors.White.Fade(.2f), 4);
        canvas.Box(Width - 14, top + 4, 12, height - 6, Theme.Shadow.Fade(.14f), 5);
        foreach (var band in (float[])[top + 16, top + 23, Height - IconRoom - 2])
            canvas.Box(0, band, Width, 3, Gilt.Fade(.85f));
        canvas.Icon(book.Icon, Width / 2, Height - IconRoom / 2 + 2, IconSize, Gilt);
        WriteTitle(canvas, new SKRect(Rim, top + 28, Width - Rim, Height - IconRoom - 6));
        if (taken) canvas.Frame(1.5f, top + 1.5f, Width - 3, height - 3, Theme.Main, 9, 4);
    }

    /// <summary>Chinese stands upright, one letter below the other; English lies on its side.</summary>
    void WriteTitle(SKCanvas canvas, SKRect room)
    {
        var isEnglish = Stage.Language == Language.English;
        var title = isEnglish ? Lay(book.Name, room.Height, room.Width)
            : Lay(string.Join('\n', book.Name.ToCharArray()), room.Width, room.Height);
        canvas.Save();
        canvas.Translate(room.MidX, room.MidY);
        if (isEnglish) canvas.RotateDegrees(90);
        title.Draw(canvas, 0, -title.Height / 2, SKColors.White, Engine.Text.Align.Center);
        canvas.Restore();
    }

    /// <summary>The title as large as it fits.</summary>
    Paragraph Lay(string title, float width, float height)
    {
        for (var size = LargestTitle; ; size--)
        {
            var paragraph = Paragraph.Layout(title, new TextStyle(size, Bold: true, Leading: 1.1f), Stage.Language, width);
            if (size <= SmallestTitle || paragraph.Height <= height && !paragraph.SplitsWord) return paragraph;
        }
    }
}
