namespace LanternStreet.Engine.Interface;

/// <summary>A sheet that looks like a mobile phone, for a chat, the bank or another app.</summary>
public class PhoneSheet : Sheet
{
    const float Bezel = 13;
    const float CaseRadius = 54;

    public PhoneSheet(string time, string title, SKColor color)
    {
        FixedWidth = 520;
        FixedHeight = 980;
        Padding = Bezel;
        Surface = CaseSurface;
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
        AddSection(new HomeBar());
    }

    static readonly Surface CaseSurface = (canvas, element) =>
    {
        canvas.Shadow(0, 0, element.Width, element.Height, CaseRadius, 26, .5f, 18);
        canvas.GradientBox(0, 0, element.Width, element.Height, Colors.Rgb(0x4a4276), Colors.Rgb(0x221c40), CaseRadius);
        canvas.Frame(2, 2, element.Width - 4, element.Height - 4, SKColors.White.Fade(.2f), CaseRadius - 2, 2);
        canvas.Box(element.Width, 190, 4, 70, Theme.Dark, 2);
        canvas.Box(Bezel, Bezel, element.Width - 2 * Bezel, element.Height - 2 * Bezel, Colors.Rgb(0xfaf6fd), CaseRadius - Bezel);
    };

    static Surface HeaderSurface(SKColor color) => (canvas, element) =>
    {
        canvas.Save();
        canvas.ClipRect(new SKRect(0, 0, element.Width, element.Height));
        canvas.GradientBox(0, 0, element.Width, element.Height + 50, color.Lighten(.05f), color.Darken(.1f), CaseRadius - Bezel);
        canvas.Restore();
        canvas.Box(element.Width / 2 - 46, 11, 92, 24, Colors.Rgb(0x17122e), 12);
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

    sealed class HomeBar : Element
    {
        protected override SKSize Measure(float width) => new(width, 26);
        protected override void Draw(SKCanvas canvas) => canvas.Box(Width / 2 - 62, 8, 124, 6, Colors.Rgb(0xc9bfdc), 3);
    }
}
