namespace LanternStreet.Core.GameCompany;

/// <summary>What the boss can do for one employee of the game company: raise, bonus, energy drink and dismissal.</summary>
public sealed class PersonnelRules(DataManager life)
{
    /// <summary>The health that a drink gives at most.</summary>
    public const int HealthOfDrink = 40;

    // An employee expects the salary of the first day, and more for ability. What the boss adds is over before the next pay day.
    const int PayPerAbility = 30;
    const int PayDiscount = 2000;

    /// <summary>The most raises that can be given at once.</summary>
    const int MostRaises = 20;

    /// <summary>The salary below which an employee's loyalty falls each month.</summary>
    public static int ExpectedSalaryOf(GameCompanyStaff staff) => ExpectedSalaryWith(staff, staff.LastingAbility);

    /// <summary>The salary that an employee will expect after a course. Null if the present one is still enough.</summary>
    public static int? HigherSalaryAfter(GameCompanyStaff staff, StaffCourse course)
    {
        var expected = ExpectedSalaryWith(staff, staff.LastingAbility + TrainingRules.AbilityFrom(course, staff));
        return staff.rank != StaffRules.StarRank && expected > staff.salary ? expected : null;
    }

    /// <summary>Whether an employee's loyalty will fall on the next pay day.</summary>
    public static bool IsUnderpaid(GameCompanyStaff staff) =>
        staff.rank != StaffRules.StarRank && staff.salary < ExpectedSalaryOf(staff);

    /// <summary>Everybody whose loyalty will fall on the next pay day.</summary>
    public IEnumerable<GameCompanyStaff> Underpaid => life.PlayerData.gameCompanyBase.staffs.Where(IsUnderpaid);

    /// <summary>By how much the salaries of a month rise if all of the <see cref="Underpaid"/> get what they expect.</summary>
    public long RaiseForUnderpaid => Underpaid.Sum(staff =>
        SalaryAfter(staff, StaffReward.ListRaise, RaisesUntilContent(staff, StaffReward.ListRaise)) - staff.salary);

    /// <summary>The reason why a raise or a bonus is refused, or null. A bonus must change something.</summary>
    public static Refusal? RefusalOf(GameCompanyStaff staff, StaffReward reward) =>
        reward.IsRaise || Helps(staff, reward) ? null : Refusal.Of(Txt.IsContent);

    /// <summary>Whether a raise or a bonus brings anything now.</summary>
    public static bool Helps(GameCompanyStaff staff, StaffReward reward) =>
        LoyaltyFrom(reward, staff).Max > 0 || MoodFrom(reward, staff).Max > 0 || (reward.IsRaise && IsUnderpaid(staff));

    /// <summary>The loyalty that an employee would gain from a reward now. That of a star never changes.</summary>
    public static (int Min, int Max) LoyaltyFrom(StaffReward reward, GameCompanyStaff staff) =>
        Limit(reward.Loyalty, LoyaltyMissingTo(staff));

    /// <summary>The mood that an employee would gain from a reward now.</summary>
    public static (int Min, int Max) MoodFrom(StaffReward reward, GameCompanyStaff staff) =>
        Limit(reward.Mood, StaffRules.MaxMp - staff.mp);

    /// <summary>What all employees together earn in a month.</summary>
    public long MonthlyPay => life.PlayerData.gameCompanyBase.staffs.Sum(staff => (long)staff.salary);

    /// <summary>The salaries that the player's game company pays in the next days. Each month's first day is a pay day.</summary>
    public long PayDueIn(int days) =>
        life.Studio.IsOpen ? (life.PlayerData.day - 1 + days) / DataManager.DaysPerMonth * MonthlyPay : 0;

    /// <summary>The most times that a raise or a bonus can be given at once. Each of the bonuses changes something.</summary>
    public static int MostTimesOf(StaffReward reward, GameCompanyStaff staff)
    {
        if (reward.IsRaise) return MostRaises;
        return Math.Max(TimesUntil(LoyaltyMissingTo(staff), reward.Loyalty.Max), TimesUntil(StaffRules.MaxMp - staff.mp, reward.Mood.Max));

        static int TimesUntil(int missing, int gain) => (missing + gain - 1) / gain;
    }

    /// <summary>An employee's salary after a number of equal raises.</summary>
    public static long SalaryAfter(GameCompanyStaff staff, StaffReward raise, int times)
    {
        var salary = (long)staff.salary;
        for (var i = 0; i < times; i++) salary += StaffReward.RaiseOf(salary, raise.RaisePercent);
        return Math.Min(salary, Total.Max);
    }

    /// <summary>The number of equal raises with which an employee is content, from 1 to <see cref="MostTimesOf"/>.</summary>
    public static int RaisesUntilContent(GameCompanyStaff staff, StaffReward raise)
    {
        var times = 1;
        while (IsUnderpaid(staff) && times < MostRaises && SalaryAfter(staff, raise, times) < ExpectedSalaryOf(staff)) times++;
        return times;
    }

    /// <summary>Gives each of the <see cref="Underpaid"/> as many raises as it takes until they are content.</summary>
    public void RaiseUnderpaid() => life.SaveAfter(() =>
    {
        foreach (var staff in Underpaid.ToList()) Give(staff, StaffReward.ListRaise, RaisesUntilContent(staff, StaffReward.ListRaise));
    });

    /// <summary>Gives a raise or a bonus several times. It ends when a bonus would change nothing more.</summary>
    public void Give(GameCompanyStaff staff, StaffReward reward, int times)
    {
        for (var i = 0; i < times && life.Studio.IsOpen; i++) Give(staff, reward);
        life.AutoSave();
    }

    /// <summary>Gives a raise or a bonus. A bonus that the funds do not cover closes the company.</summary>
    public void Give(GameCompanyStaff staff, StaffReward reward)
    {
        if (RefusalOf(staff, reward) != null) return;
        var cost = reward.CostFor(staff);
        Total.Add(ref staff.salary, reward.RaiseFor(staff));
        StaffRules.changeLoyalty(staff, life.Random.Next(reward.Loyalty.Min, reward.Loyalty.Max + 1));
        StaffRules.changeMp(staff, life.Random.Next(reward.Mood.Min, reward.Mood.Max + 1));
        if (cost > 0) life.StudioAccount.Pay(cost, month => ref month.otherCost);
    }

    /// <summary>The reason why an employee cannot be given a drink, or null.</summary>
    public Refusal? RefusalOfDrink(GameCompanyStaff staff)
    {
        if (HealthFromDrink(staff) == 0) return Refusal.Of(Txt.IsHealthy);
        return life.Fridge.GetPropAmount() > 0 ? null : Refusal.OfStudio(GameCommonTxt.NoDrink);
    }

    /// <summary>The health that an employee would gain from a drink now.</summary>
    public static int HealthFromDrink(GameCompanyStaff staff) => Math.Min(HealthOfDrink, StaffRules.MaxHp - staff.hp);

    /// <summary>Gives an employee a drink from the fridge.</summary>
    public void GiveDrink(GameCompanyStaff staff)
    {
        if (RefusalOfDrink(staff) == null && life.Fridge.costPropLogic()) StaffRules.changeHp(staff, HealthOfDrink);
    }

    /// <summary>The people at work to whom a drink gives its full health.</summary>
    public IEnumerable<GameCompanyStaff> TiredStaff =>
        life.DevelopmentStages.StaffAtWork.Where(staff => HealthFromDrink(staff) == HealthOfDrink);

    /// <summary>The reason why an employee cannot be dismissed, or null.</summary>
    public static Refusal? RefusalOfDismissal(GameCompanyStaff staff) =>
        staff.rank == StaffRules.StarRank ? Refusal.Of(Txt.StarStays) : null;

    /// <summary>Dismisses an employee, who is paid another month's salary.</summary>
    public void Dismiss(GameCompanyStaff staff)
    {
        if (RefusalOfDismissal(staff) != null) return;
        life.Staff.Resign(staff);
        life.StudioAccount.Pay(staff.salary, month => ref month.otherCost);
    }

    static int ExpectedSalaryWith(GameCompanyStaff staff, int ability) => staff.baseSalary + ability * PayPerAbility - PayDiscount;

    static int LoyaltyMissingTo(GameCompanyStaff staff) => staff.rank == StaffRules.StarRank ? 0 : StaffRules.MaxLoyalty - staff.loyalty;

    static (int Min, int Max) Limit((int Min, int Max) gain, int room) => (Math.Min(gain.Min, room), Math.Min(gain.Max, room));

    static class Txt
    {
        public const int StarStays = 766101;
        public const int IsHealthy = 766261;
        public const int IsContent = 766262;
    }

    static class GameCommonTxt
    {
        public const int NoDrink = 50025;
    }
}
