namespace LanternStreet.Core.GameCompany;

/// <summary>What the calendar does for the game company's staff: courses, leave, requests and salaries.</summary>
public sealed class StaffCalendarRules(DataManager life)
{
    const int MinDisappointment = 10;
    const int MaxDisappointment = 20;

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    internal void gameCompanyStaffLogic()
    {
        life.Training.PassDay();
        foreach (var staff in Company.staffs.Where(staff => staff.leaveDays > 0))
        {
            if (--staff.leaveDays == 0) life.Staff.EndLeave(staff);
        }
        life.StaffTalks.PassDay();
    }

    /// <summary>Pays everybody. Those who are underpaid lose some of their loyalty.</summary>
    internal void GameCompanyStaffSalaryLogic()
    {
        var total = Company.staffs.Sum(staff => staff.salary);
        foreach (var staff in Company.staffs.Where(PersonnelRules.IsUnderpaid))
            StaffRules.changeLoyalty(staff, -life.Random.Next(MinDisappointment, MaxDisappointment + 1));
        life.Staff.ShowSalaries(total);
        life.StudioAccount.Pay(total, month => ref month.staffCost);
    }
}
