namespace LanternStreet.Game.Companies;

/// <summary>The days of a working week in a row. They fill while they are worked.</summary>
sealed class WeekStrip : Row
{
    const float DayWidth = 72;

    static readonly SKColor OffColor = Colors.Rgb(0xa79fca);

    readonly GameStage game;
    readonly Func<WorkSchedule> getSchedule;
    readonly Func<float> getDayProgress;
    readonly List<DayCell> cells = [];

    /// <param name="game">The stage.</param>
    /// <param name="getSchedule">Returns this week's schedule.</param>
    /// <param name="getDayProgress">Returns the part of the current day that has passed.</param>
    public WeekStrip(GameStage game, Func<WorkSchedule> getSchedule, Func<float> getDayProgress) : base(Gap.Tiny)
    {
        this.game = game;
        this.getSchedule = getSchedule;
        this.getDayProgress = getDayProgress;
        this.WithSurface(Surfaces.Dark, (Gap.Inner, Gap.Tight));
        for (var weekday = 1; weekday <= DataManager.DaysPerWeek; weekday++)
            cells.Add(AddChild(new DayCell(game.DataManager.GetWeek(weekday))));
    }

    protected override void Update(float seconds)
    {
        var schedule = getSchedule();
        var current = game.DataManager.WorkWeek.TimeDuringDay(schedule, 0).Weekday;
        for (var i = 0; i < cells.Count; i++)
        {
            var weekday = i + 1;
            cells[i].IsFree = weekday > schedule.Days;
            cells[i].Fill = weekday < current ? 1 : weekday == current ? getDayProgress() : 0;
        }
    }

    /// <summary>One day: its name above a bar.</summary>
    sealed class DayCell : Column
    {
        const float BarHeight = 8;

        readonly Label label;

        public float Fill { get; set => SetAndRedraw(ref field, value); }

        public bool IsFree
        {
            get;
            set
            {
                if (field == value) return;
                field = value;
                label.Color = value ? OffColor : SKColors.White;
                Redraw();
            }
        }

        public DayCell(string name)
        {
            this.FixedWidth(DayWidth).FixedHeight(44);
            label = AddChild(new Label(name, TextStyle.Tiny.Strong, SKColors.White).Centered());
        }

        protected override void Draw(SKCanvas canvas)
        {
            var y = Height - BarHeight;
            canvas.Box(0, y, Width, BarHeight, SKColors.White.Fade(IsFree ? .08f : .2f), BarHeight / 2);
            if (!IsFree && Fill > 0) canvas.Box(0, y, Math.Max(BarHeight, Width * Fill), BarHeight, Theme.Gold, BarHeight / 2);
        }
    }
}
