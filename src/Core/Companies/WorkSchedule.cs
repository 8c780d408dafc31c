namespace LanternStreet.Core.Companies;

/// <summary>The working days of one week in the player's company. <see cref="Id"/> is what the records save.</summary>
/// <param name="Days">The number of working days, which is also the last weekday that is worked.</param>
/// <param name="EndHour">The hour at which a working day ends.</param>
/// <param name="BossEnergy">The energy that the week leaves the player.</param>
public sealed record WorkSchedule(int Id, int Days, int EndHour, int BossEnergy)
{
    /// <summary>The hour at which a working day starts.</summary>
    public const int StartHour = 9;

    public static readonly WorkSchedule FiveDays = new(Id: 0, Days: 5, EndHour: 18, BossEnergy: 50);
    public static readonly WorkSchedule SixDays = new(Id: 1, Days: 6, EndHour: 21, BossEnergy: 40);
    public static readonly WorkSchedule SevenDays = new(Id: 2, Days: 7, EndHour: 21, BossEnergy: 30);

    public static IReadOnlyList<WorkSchedule> All { get; } = [FiveDays, SixDays, SevenDays];

    /// <summary>The schedule with this id. An unknown id gives the five days.</summary>
    public static WorkSchedule Find(int id) => All.FirstOrDefault(schedule => schedule.Id == id) ?? FiveDays;
}
