using LanternStreet.Core.Save;
using LanternStreet.Tests.Core.Events;

namespace LanternStreet.Tests.Core.GameCompany;

/// <summary>Creates game companies on the game's own tables.</summary>
static class TestStudio
{
    /// <summary>The owner stands in the office on a Monday, with one person for each job.</summary>
    public static DataManager Create(long funds = 1_000_000, IShell? shell = null, SaveSlots? slots = null)
    {
        var life = EventLife.Create(shell: shell, slots: slots);
        var player = life.PlayerData;
        player.SetDate(month: 2, day: 1, hour: 10);
        player.myCompanyType = CompanyType.GameCompany;
        player.gameCompanyBase.funds = funds;
        player.Diamonds = 10;
        life.GoTo(PlaceId.GameCompany);
        for (var staffId = 10001; staffId <= 10004; staffId++) life.Staff.AddStaffById(staffId);
        life.Studio.BeginVisit().Arrive();
        return life;
    }

    public static GameCompanyStaff FirstStaff(this DataManager life) => life.PlayerData.gameCompanyBase.staffs[0];

    public static void PassDays(this DataManager life, int days)
    {
        for (var day = 0; day < days; day++) life.ChangeDate(0, 0, 1, 0, 0);
    }
}
