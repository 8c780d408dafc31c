using LanternStreet.Game.Companies;

namespace LanternStreet.Game.GameCompany.Stages;

/// <summary>One of the three stations of a stage: what it cares for, who works there, its points, and the quality that they make.</summary>
sealed class StationView : Card
{
    const float IconSize = 48;
    const float SeatSize = 108;
    const float ChipHeight = 36;

    readonly GameStage game;
    readonly StageSetup setup;
    readonly int station;
    readonly Action changed;
    readonly SeatView[] seats;
    readonly Row wanted = new(Gap.Tight);
    readonly Column result = new(Gap.Tiny);

    public PointPicker Points { get; }

    /// <param name="game">The stage.</param>
    /// <param name="setup">The choices, which the view changes.</param>
    /// <param name="station">The index of the station.</param>
    /// <param name="changed">Called after each change by the player.</param>
    /// <param name="pointedAt">Called when the player points at somebody on a seat.</param>
    public StationView(GameStage game, StageSetup setup, int station, Action changed, Action<GameCompanyStaff> pointedAt) : base(gap: Gap.Inner)
    {
        this.game = game;
        this.setup = setup;
        this.station = station;
        this.changed = changed;
        Padding = Gap.Inner;
        var focus = FocusStyle.Of(setup.FocusAt(station));
        var wantedJob = DevelopmentStageRules.WantedJobAt(setup.Stage, station);
        seats = [.. Enumerable.Range(0, setup.SeatsPerStation).Select(CreateSeat)];
        Points = new PointPicker(focus.Color) { Name = $"stage.points.{station}", Changed = value => Change(() => setup.SetPoints(station, value)) };
        Add(new Row(Gap.Inner)
        {
            new IconTile(focus.Icon, IconSize, focus.Color),
            new Label(game.StudioText(focus.NameId), TextStyle.Head).ShrinkToFit().Grow(),
            IsKnownFocus ? new IconTile("star", 36, Theme.Gold, round: true) { TooltipText = game.Text(Txt.KeyFocus) } : null,
        });
        Add(wanted.FixedHeight(36));
        Add(new Row(Gap.Inner) { Justify = Alignment.Center }.WithChildren(seats));
        Add(Points);
        Add(result.FixedHeight(setup.Stage > 1 ? 2 * ChipHeight + Gap.Tiny : ChipHeight));

        SeatView CreateSeat(int seat) => new(game, wantedJob, SeatSize, staff => Change(() => setup.Seat(staff, station, seat)))
        {
            Name = $"stage.seat.{station}.{seat}",
            PointedAt = pointedAt,
            Pressed = () => Change(() => setup.PressSeat(station, seat)),
        };
    }

    bool IsKnownFocus => game.DataManager.DevelopmentStages.KnownFocusOf(setup.Stage) == setup.FocusAt(station) + 1;

    /// <summary>Shows the current choices.</summary>
    public void Refresh(StationForecast forecast)
    {
        for (var seat = 0; seat < seats.Length; seat++) seats[seat].Show(setup.At(station, seat), setup.Chosen, setup.IsChosen(station, seat));
        Points.Show(setup.Points[station], setup.Points[station] + setup.PointsLeft);
        RefreshWanted();
        RefreshResult(forecast);
    }

    void RefreshWanted()
    {
        wanted.Clear();
        var job = DevelopmentStageRules.WantedJobAt(setup.Stage, station);
        if (job == 0)
        {
            wanted.Add(new Label(game.Text(Txt.AnyJob), TextStyle.Note, Theme.Soft) { TooltipText = game.Text(Txt.AboutAnyJob) });
            return;
        }
        var isThere = setup.PeopleAt(station).Any(staff => staff.jobId == job);
        wanted.Add(new Icon(isThere ? "check" : StaffJobStyle.Of(job).Icon, 26, isThere ? Theme.Good : Theme.Price));
        wanted.Add(new Label(
            string.Format(game.Text(isThere ? Txt.JobIsThere : Txt.JobIsWanted), game.StudioText(job)),
            TextStyle.Note.Strong, isThere ? Theme.Good : Theme.Price).ShrinkToFit().Grow());
    }

    /// <summary>Shows the quality that the people there make, and what a day costs them. The first stage makes none.</summary>
    void RefreshResult(StationForecast forecast)
    {
        result.Clear();
        if (!setup.PeopleAt(station).Any()) return;
        if (setup.Stage > 1)
        {
            var engine = forecast.EngineFactor > 1 ? $" × {forecast.EngineFactor:0.##}" : "";
            var quality = string.Format(game.Text(Txt.QualityGain), $"{forecast.Quality * forecast.EngineFactor:#,0}");
            result.Add(new Chip(quality, Theme.Good, "star")
            {
                TooltipText = $"{game.Text(Txt.QualityFormula)}\n{forecast.Skill:0.##} × {forecast.Ability:#,0} × {forecast.Points}{engine}",
            }.AlignSelf(Alignment.Center));
        }
        var healthCost = string.Format(game.Text(Txt.HealthCost), DevelopmentStageRules.HealthCostAt(setup, station));
        // It is no reason to give fewer points: whoever is tired works as well as ever.
        result.Add(new Chip(healthCost, Theme.Soft, "heart").AlignSelf(Alignment.Center));
    }

    void Change(Action change)
    {
        change();
        changed();
    }

    static class Txt
    {
        public const int KeyFocus = 765140;
        public const int AnyJob = 765141;
        public const int JobIsWanted = 765142;
        public const int JobIsThere = 765143;
        public const int HealthCost = 765144;
        public const int QualityFormula = 765147;
        public const int AboutAnyJob = 769744;
        public const int QualityGain = 769896;
    }
}
