namespace LanternStreet.Core.Rules;

/// <summary>Whoever leaves the game company can be hired again, for more.</summary>
public sealed partial class DataManager
{
    /// <summary>What somebody on the market asks for: half as much again for each time they have left this company.</summary>
    public int GetAskedSalary(int staffId)
    {
        var salary = GameData.AllStaffs.Find(staffId)?.baseSalary ?? 0;
        foreach (var left in PlayerData.gameCompanyBase.leftStaff)
        {
            if (left == staffId) salary = (int)(salary * 1.5f);
        }
        return salary;
    }

    /// <summary>Somebody has left, and remembers it.</summary>
    public void baseSalaryUp(int staffId) => PlayerData.gameCompanyBase.leftStaff.Add(staffId);
}
