namespace LanternStreet.Core.GameCompany;

/// <summary>What the calendar does for the game company: its days, months and years, also while the player is elsewhere.</summary>
public sealed class StudioCalendarRules(DataManager life)
{
    const int MinDisappointment = 10;
    const int MaxDisappointment = 20;

    /// <summary>The day of the month from which there can be another staff event.</summary>
    const int StaffEventDay = 12;

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    /// <summary>When the office's yearly rent is due, and how much it is. Null if the company pays none.</summary>
    public string? RentNotice => PaysRent
        ? string.Format(life.GetCommonContentById(Txt.YearlyRent),
            $"{Company.rentCost:#,0}", life.getMonth(Company.payRentDate[0]), Company.payRentDate[1])
        : null;

    /// <summary>Whether the rent is due within a week, and the funds don't cover it.</summary>
    internal bool IsRentAtRisk => PaysRent && Company.funds < Company.rentCost && DaysUntilRent is > 0 and <= DataManager.DaysPerWeek;

    bool PaysRent => life.Studio.IsOpen && Company.rentCost > 0;

    int DaysUntilRent =>
        (life.GetDaysFromDate([life.PlayerData.year, .. Company.payRentDate]) + DataManager.DaysPerYear) % DataManager.DaysPerYear;

    bool IsRentDueByNextSeason => PaysRent
        && (life.CompanyEventQueue.checkCompanyRent() || (DaysUntilRent > 0 && life.PlayerData.day + DaysUntilRent <= DataManager.DaysPerMonth + 1));

    /// <summary>
    /// What the company must pay up to the first day of the next season if it spends a sum now: salaries, rent, tax and annual meeting.
    /// </summary>
    /// <param name="cost">The sum.</param>
    /// <param name="movesOffice">Whether it pays for another office, so that the rent of this one is not due any more.</param>
    public long ComingPaymentsAfter(long cost, bool movesOffice = false)
    {
        var nextMonth = life.PlayerData.month % DataManager.MonthsPerYear + 1;
        var payments = life.Personnel.MonthlyPay + Math.Max(life.AnnualMeeting.DueOnArrival, 0);
        if (!movesOffice && IsRentDueByNextSeason) payments += Company.rentCost;
        if (life.CompanyEventQueue.ComesWith(nextMonth, BaseEventId.YearlyTax)) payments += life.CompanyTax.ForecastAfter(cost);
        if (life.CompanyTax.HasFullYear && life.CompanyEventQueue.ComesWith(nextMonth, BaseEventId.AnnualMeeting))
            payments += Math.Max(life.AnnualMeeting.TotalCost, 0);
        return payments;
    }

    /// <summary>Whether the company could still make these payments after a purchase, if it earned nothing until then.</summary>
    public bool WouldSurvive(long cost, bool movesOffice = false) => Company.funds - cost >= ComingPaymentsAfter(cost, movesOffice);

    internal void RunDay()
    {
        life.StudioAccount.InitGameCompanyFundFlus();
        life.IndustryNews.RunDay();
        gameCompanyStaffLogic();
        life.StudioBoosts.gameCompanyStaffOtherLogic();
        life.GameSales.RunDay();
        life.GameContracts.RunDay();
        if (life.IsNewDay(StaffEventDay, DataManager.DaysPerMonth)) Company.isTriggerStaffEvent = false;
    }

    internal void RunMonth()
    {
        if (life.PlayerData.month == 1) Company.gameShowProcess = GameShowProcess.NotInvited;
        GameCompanyStaffSalaryLogic();
        Company.noGameMonths++;
        Company.noGoodGameMonths++;
    }

    internal void RunYear()
    {
        Company.years++;
        life.StudioAccount.ResetGameCompanyFundFlu();
        life.CompanyEventQueue.DropLateMeeting();
        life.IndustryNews.RunYear();
        life.FanTaste.RunYear();
    }

    /// <summary>Yearly: makes the rent of the office due again, unless the company owns the office.</summary>
    internal void ResetCompanyPayRent()
    {
        if (Company.rentCost <= 0) return;

        // The owner was at work when the landlady would have called. Otherwise, the old year's rent would be forgotten.
        if (!Company.payRent) Company.payRentDate = [1, 1];
        Company.payRent = false;
    }

    /// <summary>Daily: reminds the owner of a rent that the company can't pay yet. Without it, the company closes.</summary>
    internal void RemindOfRent()
    {
        if (IsRentAtRisk) life.ReplaceReminder(RemindType.OfficeRent, Txt.YearlyRent);
    }

    /// <summary>Counts down the courses, leave and requests of the staff.</summary>
    void gameCompanyStaffLogic()
    {
        life.Training.PassDay();
        foreach (var staff in Company.staffs.Where(staff => staff.leaveDays > 0))
        {
            if (--staff.leaveDays == 0) life.Staff.EndLeave(staff);
        }
        life.StaffTalks.PassDay();
    }

    /// <summary>Pays everybody. Those who are underpaid lose some of their loyalty.</summary>
    void GameCompanyStaffSalaryLogic()
    {
        var total = life.Personnel.MonthlyPay;
        foreach (var staff in Company.staffs.Where(PersonnelRules.IsUnderpaid))
            StaffRules.changeLoyalty(staff, -life.Random.Next(MinDisappointment, MaxDisappointment + 1));
        life.Staff.ShowSalaries(total);
        life.StudioAccount.Pay(total, month => ref month.staffCost);
    }

    static class Txt
    {
        /// <summary>{0} is the rent, {1} the season and {2} the day.</summary>
        public const int YearlyRent = 764906;
    }
}
