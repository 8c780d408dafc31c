namespace LanternStreet.Engine.Interface;

/// <summary>The mobile phones of the years around 2000, which differ in their case.</summary>
public enum PhoneModel
{
    Brick,
    Clam,
    Slider,
}

/// <summary>A sheet that looks like a mobile phone with keys, for a chat, the bank or another app.</summary>
public class PhoneSheet : Sheet
{
    const float Bezel = 13;
    const float CaseRadius = 54;

    readonly PhoneModel model;

    SKColor CaseColor => model switch
    {
        PhoneModel.Clam => Colors.Rgb(0xe87a9f),
        PhoneModel.Slider => Colors.Rgb(0x3d56b8),
        _ => Colors.Rgb(0x7d7698),
    };

    public PhoneSheet(string time, string title, SKColor color, PhoneModel model = PhoneModel.Brick)
    {
        this.model = model;
        FixedWidth = 520;
        FixedHeight = 980;
        Padding = Bezel;
        Surface = DrawCase;
        Body.Padding = Gap.Block;
        Body.Spacing = Gap.Inner;
        var backButton = new RoundButton("left", size: Pressable.MinTargetSize);
        AddSection(new Column(Gap.Inner)
        {
            new Row(Gap.Tight) { new Label(time, TextStyle.Note.Strong, SKColors.White).Grow(), new StatusIcons() },
            new Row(Gap.Inner)
            {
                AsCloseButton(backButton),
                new Label(title, TextStyle.Lead, SKColors.White).ShrinkToFit().Grow(),
            },
        }.WithSurface(HeaderSurface(color.ForText()), (Gap.Edge, Gap.Block)));
        AddSection(Body);
        AddSection(new KeyRow());
    }

    void DrawCase(SKCanvas canvas, Element element)
    {
        if (model == PhoneModel.Brick) canvas.Box(48, -42, 30, 90, CaseColor.Darken(.35f), 13);
        canvas.Shadow(0, 0, Width, Height, CaseRadius, 26, .5f, 18);
        canvas.GradientBox(0, 0, Width, Height, CaseColor.Lighten(.12f), CaseColor.Darken(.2f), CaseRadius);
        canvas.Frame(2, 2, Width - 4, Height - 4, SKColors.White.Fade(.3f), CaseRadius - 2, 2);
        canvas.Box(Bezel, Bezel, Width - 2 * Bezel, Height - 2 * Bezel - KeyRow.RowHeight, Colors.Rgb(0xfaf6fd), CaseRadius - Bezel);
    }

    static Surface HeaderSurface(SKColor color) => (canvas, element) =>
    {
        canvas.Save();
        canvas.ClipRect(new SKRect(0, 0, element.Width, element.Height));
        canvas.GradientBox(0, 0, element.Width, element.Height + 50, color.Lighten(.05f), color.Darken(.1f), CaseRadius - Bezel);
        canvas.Restore();
        // The slots in front of the loudspeaker.
        for (var slot = -2; slot <= 2; slot++) canvas.Box(element.Width / 2 + slot * 16 - 5, 14, 10, 5, Theme.Shadow.Fade(.55f), 2.5f);
    };

    sealed class StatusIcons : Element
    {
        public StatusIcons() => CanShrink = false;

        protected override SKSize Measure(float width) => new(58, 18);

        protected override void Draw(SKCanvas canvas)
        {
            for (var i = 0; i < 4; i++) canvas.Box(i * 6, 12 - i * 3, 4, 5 + i * 3, SKColors.White, 1.5f);
            canvas.Frame(31, 3, 22, 12, SKColors.White, 3.5f, 2);
            canvas.Box(34, 6, 14, 6, SKColors.White, 1.5f);
            canvas.Box(55, 6, 3, 6, SKColors.White, 1);
        }
    }

    /// <summary>The keys below the screen: one to answer, one to hang up, and the numbers.</summary>
    sealed class KeyRow : Element
    {
        public const float RowHeight = 58;

        const int KeyCount = 7;
        const float KeyWidth = 50;
        const float KeyHeight = 24;

        protected override SKSize Measure(float width) => new(width, RowHeight);

        protected override void Draw(SKCanvas canvas)
        {
            var step = (Width - 2 * Gap.Edge - KeyWidth) / (KeyCount - 1);
            for (var key = 0; key < KeyCount; key++)
            {
                var color = key == 0 ? Theme.BrightGood : key == KeyCount - 1 ? Theme.BrightBad : Colors.Rgb(0xf4eff9);
                var x = Gap.Edge + key * step;
                canvas.Box(x, 22, KeyWidth, KeyHeight, Theme.Shadow.Fade(.3f), KeyHeight / 2);
                canvas.Box(x, 19, KeyWidth, KeyHeight, color, KeyHeight / 2);
            }
        }
    }
}
