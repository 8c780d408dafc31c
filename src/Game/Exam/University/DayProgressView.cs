namespace LanternStreet.Game.Exam.University;

/// <summary>A row of lanterns, one for each university day. Those up to the current day are lit.</summary>
sealed class DayProgressView : Element
{
    const float LanternSize = 30;
    const float Radius = LanternSize / 2;
    const float LanternGap = 8;
    static readonly SKColor UnlitColor = Colors.Rgb(0xd8cfe4);

    readonly int currentDay;
    readonly int dayCount;

    public DayProgressView(int currentDay, int dayCount)
    {
        this.currentDay = currentDay;
        this.dayCount = dayCount;
        CanShrink = false;
    }

    protected override SKSize Measure(float width) => new(dayCount * (LanternSize + LanternGap) - LanternGap, LanternSize);

    protected override void Draw(SKCanvas canvas)
    {
        for (var i = 0; i < dayCount; i++)
        {
            var x = i * (LanternSize + LanternGap) + Radius;
            if (i == currentDay - 1) canvas.Glow(x, Radius, Radius, Radius, 7, Theme.Gold.Fade(.6f));
            canvas.Icon("lantern", x, Radius, LanternSize, i < currentDay ? Theme.Main : UnlitColor);
        }
    }
}
