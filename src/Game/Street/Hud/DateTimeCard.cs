using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Street.Hud;

/// <summary>The time and the date, on a sign that hangs from the top of the screen. It swings when the time changes.</summary>
sealed class DateTimeCard : Row
{
    const float CordLength = 60;

    readonly GameStage game;
    readonly SkyDial sky = new() { Name = "hud.sky" };
    readonly Label clock = new("", TextStyle.Head, SKColors.White);
    readonly Label date = new("", TextStyle.Note, Colors.Rgb(0xd9d0f5));

    public DateTimeCard(GameStage game) : base(Gap.Inner)
    {
        this.game = game;
        Padding = new Padding(Gap.Inner, Gap.Tight, Gap.Block, Gap.Tight);
        Pivot = new SKPoint(.5f, -.6f);
        Surface = (canvas, element) =>
        {
            foreach (var x in new[] { .2f, .8f })
                canvas.Line(element.Width * x, -CordLength, element.Width * x, 6, Theme.Shadow.Fade(.75f), 3);
            Surfaces.Dark(canvas, element);
        };
        BitmapCacheMargin = CordLength;
        Add(sky);
        Add(new Column { clock, date });
        date.MinWidth = WidestDateOfYear();
        Add(new StateSubscription(game, Refresh));
    }

    /// <summary>A time to show instead of the life's, or null. The sign does not swing while it is set.</summary>
    public CalendarTime? FixedTime
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Refresh();
        }
    }

    void Refresh()
    {
        var now = FixedTime ?? game.DataManager.Now;
        var time = $"{now.Hour}:{now.Minute:00}";
        if (FixedTime == null && clock.Text != "" && clock.Text != time) SwingBriefly();
        clock.Text = time;
        date.Text = DateText.Of(game, now);
        sky.IsRaining = Daylight.IsRaining(game.DataManager);
        sky.IsGrey = Daylight.IsGrey(game.DataManager);
        sky.Show(now.Hour + now.Minute / 60f, animates: FixedTime == null);
    }

    /// <summary>Measures the dates of the year, because the sign keeps its width from day to day.</summary>
    float WidestDateOfYear()
    {
        var widths =
            from month in Enumerable.Range(1, DataManager.MonthsPerYear)
            from weekday in Enumerable.Range(1, DataManager.DaysPerWeek)
            let day = game.DataManager.Now with { Month = month, Day = DataManager.DaysPerMonth, Weekday = weekday }
            select Paragraph.Layout(DateText.Of(game, day), date.Style, game.Language).Width;
        return MathF.Ceiling(widths.Max());
    }

    void SwingBriefly() => Animate(1.4f, progress =>
    {
        var degrees = MathF.Sin(progress * MathF.Tau * 2) * 3 * (1 - progress);
        VisualOffset = new VisualOffset(Rotation: degrees);
    }, Ease.Linear);
}
