namespace LanternStreet.Core.GameCompany;

/// <summary>What the calendar does for the game company: its days, months and years, also while the player is elsewhere.</summary>
public sealed class StudioCalendarRules(DataManager life)
{
    const int MinDisappointment = 10;
    const int MaxDisappointment = 20;

    /// <summary>The day of the month from which there can be another staff event.</summary>
    const int StaffEventDay = 12;

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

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
        life.IndustryNews.RunYear();
        life.FanTaste.RunYear();
    }

    /// <summary>Yearly: makes the rent of the office due again, unless the company owns the office.</summary>
    internal void ResetCompanyPayRent()
    {
        if (Company.rentCost > 0) Company.payRent = false;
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
}
