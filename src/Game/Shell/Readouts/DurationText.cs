namespace LanternStreet.Game.Shell.Readouts;

/// <summary>Says how long an action takes, and what that time costs.</summary>
public static class DurationText
{
    const int MinutesPerHour = 60;

    static readonly SKColor DrainColor = Theme.Bad.ForText();

    /// <summary>A number of hours, such as "8 hours".</summary>
    public static string Hours(GameStage game, int hours) =>
        hours == 1 ? game.Text(Txt.OneHour) : string.Format(game.Text(Txt.Hours), hours);

    /// <summary>A number of minutes, such as "1 h 30 min".</summary>
    public static string Minutes(GameStage game, int minutes) => (minutes / MinutesPerHour, minutes % MinutesPerHour) switch
    {
        (0, _) => string.Format(game.Text(Txt.Minutes), minutes),
        (var hours, 0) => Hours(game, hours),
        var (hours, rest) => string.Format(game.Text(Txt.HoursAndMinutes), hours, rest),
    };

    /// <summary>The chip that stands beside an action that takes hours.</summary>
    public static Chip HoursChip(GameStage game, int hours) => CreateChip(game, Hours(game, hours), hours, minutes: 0);

    /// <summary>The chips of an action that takes hours of the player's free time: the time, and what it costs.</summary>
    public static Chip[] FreeTimeChips(GameStage game, int hours) => [HoursChip(game, hours), .. LossChips(game, hours)];

    /// <summary>The same in the middle of a line.</summary>
    public static Element FreeTimeRow(GameStage game, int hours) =>
        new Row(Gap.Tight).WithChildren(FreeTimeChips(game, hours)).AlignSelf(Alignment.Center);

    /// <summary>
    /// What some hours cost: the part of today's pay if the player has a shift, and a pet that leaves if they last until after midnight.
    /// </summary>
    public static Chip[] LossChips(GameStage game, int hours) =>
        [.. LostPayChips(game, game.DataManager.Work.PayLostIn(hours)), .. MidnightChips(game, hours)];

    /// <summary>A chip with the pay that an action would cost, or none.</summary>
    public static Chip[] LostPayChips(GameStage game, PayLoss lostPay) => lostPay.IsNone
        ? []
        : [new Chip(ShiftWarning.AmountOf(game, lostPay), game.DataManager.DaysOff.IsOffered ? Theme.Info : Theme.Bad, "coin")
        {
            TooltipText = ShiftWarning.Of(game, lostPay),
        }];

    /// <summary>
    /// A chip with a duration. While the player is ill, it adds the energy that the illness takes in that time, besides what the action costs.
    /// </summary>
    public static Chip CreateChip(GameStage game, string duration, int hours, int minutes)
    {
        var chip = new Chip(duration, Theme.Info, "clock");
        var drain = EnergyDrain(game, hours, minutes, TextStyle.Note.Strong, game.Text(Txt.ExtraEnergy));
        return drain is [] ? chip : chip.WithChildren([new Icon("bandage", TextStyle.Note.Size, DrainColor), .. drain]);
    }

    /// <summary>The energy that an illness takes in this time, for the end of a line. Nothing if it takes none.</summary>
    public static Element[] EnergyDrain(GameStage game, int hours, int minutes, TextStyle style, string format = "−{0}")
    {
        var drain = game.DataManager.Hospital.EnergyDrainIn(hours, minutes);
        return drain == 0 ? [] : [new Icon("bolt", style.Size, DrainColor), new Label(string.Format(format, drain), style, DrainColor)];
    }

    /// <summary>A chip with <see cref="LossAtMidnight"/>, or none.</summary>
    public static Chip[] MidnightChips(GameStage game, int hours, int minutes = 0, bool? endsAtHome = null) =>
        StarvingPets(game, hours, minutes, endsAtHome) is { } warning
            ? [new Chip(game.Text(Txt.PetLeaves), Theme.Bad, "paw") { TooltipText = warning }]
            : [];

    /// <summary>
    /// Says that a pet leaves unless it is fed, if midnight comes in this time, or null. The living costs are paid in any case, so they are
    /// no price of what the player does meanwhile.
    /// </summary>
    /// <param name="game">The stage.</param>
    /// <param name="hours">The hours.</param>
    /// <param name="minutes">The minutes after them.</param>
    /// <param name="endsAtHome">For a trip, whether it leads home. Null if the player stays where they are.</param>
    public static string? LossAtMidnight(GameStage game, int hours, int minutes = 0, bool? endsAtHome = null) =>
        StarvingPets(game, hours, minutes, endsAtHome) == null ? null : game.Text(Txt.PetLeaves);

    static string? StarvingPets(GameStage game, int hours, int minutes, bool? endsAtHome)
    {
        // Whoever spends time elsewhere must still ride home to feed them.
        var life = game.DataManager;
        var wayHome = hours + minutes == 0 || (endsAtHome ?? life.IsAtHome) ? 0 : life.Trips.CostOfRide.Minutes;
        return life.Pets.WarningOfLoss(life.MidnightsIn(hours, minutes + wayHome));
    }

    static class Txt
    {
        public const int Hours = 710108;
        public const int OneHour = 710109;

        /// <summary>{0} is an amount of energy.</summary>
        public const int ExtraEnergy = 710127;
        public const int PetLeaves = 714111;
        public const int Minutes = 725020;
        public const int HoursAndMinutes = 725024;
    }
}
