using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Street.Hud;

/// <summary>The time and the date on a little sign that hangs in from above. It swings when the clock has moved.</summary>
sealed class DateTimeCard : Row
{
    const int Day = 11149;
    const int English = 3;
    const float Cords = 60;

    readonly GameStage game;
    readonly SkyDial sky = new();
    readonly Label clock = new("", TextStyle.Head, SKColors.White), date = new("", TextStyle.Note, Colors.Rgb(0xd9d0f5));

    public DateTimeCard(GameStage game) : base(Gap.Inner)
    {
        this.game = game;
        Padding = new Padding(Gap.Inner, Gap.Tight, Gap.Edge, Gap.Tight);
        Pivot = new SKPoint(.5f, -.6f);
        Surface = (canvas, on) =>
        {
            foreach (var x in new[] { .2f, .8f })
                canvas.Line(on.Width * x, -Cords, on.Width * x, 6, Theme.Shadow.Fade(.75f), 3);
            Surfaces.Dark(canvas, on);
        };
        BitmapCacheMargin = Cords;
        Add(sky);
        Add(new Column { clock, date });
        Add(new StateSubscription(game, Refresh));
    }

    void Refresh()
    {
        var life = game.PlayerData;
        var time = $"{life.hour}:{life.minute:00}";
        if (clock.Text != "" && clock.Text != time) Nudge();
        clock.Text = time;
        date.Text = Date;
        sky.Show(life.hour + life.minute / 60f);
    }

    string Date
    {
        get
        {
            var rules = game.DataManager;
            var life = game.PlayerData;
            var year = rules.getYear(life.year).Trim();
            var season = rules.getMonth(life.month);
            var weekday = rules.GetWeek(life.week);
            return game.GameData.GameLanguage == English
                ? $"{weekday} {life.day} {season}, {year}"
                : $"{year} {season}{life.day}{game.Text(Day)} {weekday}";
        }
    }

    /// <summary>Hung by cords, it swings out.</summary>
    void Nudge() => Animate(1.4f, at => VisualOffset = new VisualOffset(Rotation: MathF.Sin(at * MathF.Tau * 2) * 3 * (1 - at)), Ease.Linear);
}
