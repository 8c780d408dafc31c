namespace LanternStreet.Engine.Interface;

/// <summary>A telephone with something on its screen: a chat, the bank, an application.</summary>
public class Phone : Sheet
{
    const float Rim = 13;
    const float Rounding = 54;

    public Phone(string time, string title, SKColor color)
    {
        FixedWidth = 420;
        FixedHeight = 880;
        Padding = Rim;
        Surface = Case;
        Body.Padding = Gap.Block;
        Body.Spacing = Gap.Inner;
        AddPart(new Column(Gap.Inner)
        {
            new Row(Gap.Tight) { new Label(time, TextStyle.Note.Strong, SKColors.White).Wide(), new Signal() },
            new Row(Gap.Inner)
            {
                Closer(new Pressable { MinWidth = 40, MinHeight = 40 }.Holding(new Icon("left", 24, SKColors.White))),
                new Label(title, TextStyle.Lead, SKColors.White).Fitted().Wide(),
            },
        }.On(Head(color), (Gap.Edge, Gap.Block)));
        AddPart(Body);
        AddPart(new HomeBar());
    }

    protected override void Arrive()
    {
        FadeTo(1, .12f).Unscaled();
        Turn = 6;
        TurnTo(0, .35f, Ease.OutBack).Unscaled();
    }

    static readonly Surface Case = (canvas, on) =>
    {
        canvas.Shadow(0, 0, on.Width, on.Height, Rounding, 26, .5f, 18);
        canvas.Grad(0, 0, on.Width, on.Height, Colors.Rgb(0x4a4276), Colors.Rgb(0x221c40), Rounding);
        canvas.Frame(2, 2, on.Width - 4, on.Height - 4, SKColors.White.Fade(.2f), Rounding - 2, 2);
        canvas.Box(on.Width, 190, 4, 70, Role.Night, 2);
        canvas.Box(Rim, Rim, on.Width - 2 * Rim, on.Height - 2 * Rim, Colors.Rgb(0xfaf6fd), Rounding - Rim);
    };

    static Surface Head(SKColor color) => (canvas, on) =>
    {
        canvas.Save();
        canvas.ClipRect(new SKRect(0, 0, on.Width, on.Height));
        canvas.Grad(0, 0, on.Width, on.Height + 50, color.Light(.2f), color, Rounding - Rim);
        canvas.Restore();
        canvas.Box(on.Width / 2 - 46, 11, 92, 24, Colors.Rgb(0x17122e), 12);
    };

    sealed class Signal : Element
    {
        public Signal() => GivesWay = false;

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
