namespace LanternStreet.Core.Companies;

/// <summary>The salaries that applicants ask of the game company. A former employee can be hired again, for more.</summary>
public sealed class StaffMarketRules(DataManager life)
{
    const float SalaryFactorAfterLeaving = 1.5f;

    PlayerData Player => life.PlayerData;

    /// <summary>An applicant's base salary, raised once for each time the applicant has left this company.</summary>
    public int GetAskedSalary(int staffId)
    {
        var salary = life.GameData.AllStaffs.Find(staffId)?.baseSalary ?? 0;
        foreach (var formerId in Player.gameCompanyBase.leftStaff)
        {
            if (formerId == staffId) salary = (int)(salary * SalaryFactorAfterLeaving);
        }
        return salary;
    }

    /// <summary>Records that an employee has left, which raises <see cref="GetAskedSalary"/>.</summary>
    public void baseSalaryUp(int staffId) => Player.gameCompanyBase.leftStaff.Add(staffId);
}
