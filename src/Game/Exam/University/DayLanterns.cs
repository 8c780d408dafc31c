namespace LanternStreet.Game.Exam.University;

/// <summary>A small lantern for each day worth remembering. Those that have been are lit.</summary>
sealed class DayLanterns : Element
{
    const float Size = 30;
    const float Apart = 8;
    static readonly SKColor dark = Colors.Rgb(0xd8cfe4);

    readonly int lit, all;

    public DayLanterns(int lit, int all)
    {
        this.lit = lit;
        this.all = all;
        CanShrink = false;
    }

    protected override SKSize Measure(float width) => new(all * (Size + Apart) - Apart, Size);

    protected override void Draw(SKCanvas canvas)
    {
        for (var i = 0; i < all; i++)
        {
            var x = i * (Size + Apart) + Size / 2;
            if (i == lit - 1) canvas.Glow(x, Size / 2, Size * .5f, Size * .5f, 7, Theme.Gold.Fade(.6f));
            canvas.Icon("lantern", x, Size / 2, Size, i < lit ? Theme.Main : dark);
        }
    }
}
