namespace LanternStreet.Core.Career;

/// <summary>
/// The money that one shift pays. The whole calculation is in this file; <see cref="WorkRules.SettleShift"/> pays it out.
/// </summary>
/// <remarks>
/// The inputs, and where they come from:
/// <list type="bullet">
/// <item>Wage: <see cref="Job.money"/> in the table Job, for a full shift of eight hours.</item>
/// <item>Hours and lateness: <see cref="HoursWorked"/>. Lost hours are the only penalty for coming late.</item>
/// <item>Study bonus: <see cref="PlayerData.payRatio"/>. It starts at 1. <see cref="UniversityRules.Graduate"/> sets it
/// from the puzzles solved at university, and the column <c>ratio</c> of the table Reward raises it.</item>
/// <item>Game bonus: the shift was played as a mini-game, and the game raised <see cref="DataManager.workValue"/> above 0.</item>
/// <item>Friend's bonus: the percentage of the first active salary buff from the table NpcRelationBuff, see
/// <see cref="DataManager.NpcBuffChangeSalarys"/>. It counts only together with the game bonus.</item>
/// <item>Sponsor clip: <see cref="WorkRules.PayShiftAgain"/> pays the same <see cref="Total"/> a second time.</item>
/// </list>
/// For example, a wage of 240, two hours late, a <c>payRatio</c> of 1.5, a won game and a buff of 10 % pay
/// 180 + 90 + 180 + 18 = 468, or 936 with the clip.
/// </remarks>
/// <param name="Salary">The wage for the hours worked.</param>
/// <param name="StudyBonus">The share of the salary that <see cref="PlayerData.payRatio"/> adds.</param>
/// <param name="GameBonus">The salary once more, for a won mini-game.</param>
/// <param name="FriendBonus">The share of the salary that a friend's buff adds, for a won mini-game.</param>
public readonly record struct ShiftPay(int Salary, int StudyBonus, int GameBonus, int FriendBonus)
{
    const int HoursOfFullShift = 8;

    /// <summary>All that is paid, as the payslip lists it. A new bonus needs only a line here.</summary>
    public IReadOnlyList<PayLine> Lines =>
    [
        new(Txt.Salary, Salary),
        new(Txt.StudyBonus, StudyBonus),
        new(Txt.WinBonus, GameBonus + FriendBonus),
    ];

    public int Total => Lines.Sum(line => line.Amount);

    /// <summary>The paid hours of a shift. Minutes do not count: a player who begins at 9:59 is not late for 9:00.</summary>
    public static int HoursWorked(Job job, int arrivalHour) => job.EndWorkHour - Math.Max(job.StartWorkHour, arrivalHour);

    /// <summary>The wage for a number of hours in a job, without any bonus.</summary>
    public static int SalaryOf(Job job, int hours) => (int)(hours * job.money / (float)HoursOfFullShift);

    /// <summary>What the player earns with a whole shift in a job without winning a game.</summary>
    public static int DailyWageOf(DataManager life, Job job) => Calculate(life, job, job.ShiftHours, wonGame: false).Total;

    /// <summary>Calculates the pay for a shift in the player's job. Changes nothing. Each part is rounded down.</summary>
    public static ShiftPay Calculate(DataManager life, int hours, bool wonGame) => Calculate(life, life.PlayerData.job!, hours, wonGame);

    static ShiftPay Calculate(DataManager life, Job job, int hours, bool wonGame)
    {
        var salary = SalaryOf(job, hours);

        // In decimal, because in binary floating point (1.2 - 1) * 250 is just below 50.
        var studyShare = decimal.Round((decimal)life.PlayerData.payRatio - 1, 6);

        return new ShiftPay(
            Salary: salary,
            StudyBonus: (int)(studyShare * salary),
            GameBonus: wonGame ? salary : 0,
            FriendBonus: wonGame ? life.NpcBuffChangeSalarys(salary) : 0);
    }

    static class Txt
    {
        public const int Salary = 11453;
        public const int StudyBonus = 11454;
        public const int WinBonus = 11455;
    }
}

/// <summary>A line of the payslip.</summary>
/// <param name="NameId">Its text. {0} stands for the hours worked.</param>
/// <param name="Amount">The money. A line without any is left out.</param>
public readonly record struct PayLine(int NameId, int Amount);
