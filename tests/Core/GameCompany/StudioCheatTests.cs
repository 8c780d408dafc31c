using LanternStreet.Core.DevTools;

namespace LanternStreet.Tests.Core.GameCompany;

public class StudioCheatTests
{
    readonly DataManager life = TestStudio.Create();

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;
    StudioCheatRules Cheats => new(life);

    [Fact]
    public void One_employee_is_tired_or_removed_and_the_others_stay_as_they_are()
    {
        var (first, second) = (Company.staffs[0], Company.staffs[1]);
        var freeDesks = Company.stationList.Count;
        Cheats.changeStaffHp(first.Id);
        Assert.Equal((5, 100), (first.hp, second.hp));

        Cheats.cleanStaffById(first.Id);
        Assert.DoesNotContain(first, Company.staffs);
        Assert.Equal((3, freeDesks + 1), (Company.staffs.Count, Company.stationList.Count));
    }

    [Fact]
    public void The_boss_and_the_first_four_employees_who_are_at_work_make_a_bug_each()
    {
        life.Staff.AddStaffById(10005);
        Company.staffs[0].onWork = false;
        Company.myGameProject.id = 1;

        var desks = Cheats.BugBubble();

        Assert.Equal(Company.staffs.Take(4).Select(staff => staff.stationId), desks.Order());
        Assert.Equal(4, life.Studio.Bugs);
    }

    [Fact]
    public void The_technology_of_one_part_of_the_engine_is_unlocked()
    {
        var learnt = Company.gameEngineTechs.Where(tech => tech.unlock == 1).ToList();
        Cheats.unlockGameEngineTech(4);

        Assert.All(Company.gameEngineTechs, tech => Assert.Equal(tech.type == 4 || learnt.Contains(tech), tech.unlock == 1));
    }

    [Fact]
    public void A_queued_event_begins_in_its_place()
    {
        var rule = life.GameData.AllBaseEventControls.First(rule => rule.senceID.Contains(PlaceId.GameCompany));
        life.PlayerData.waitingBaseEvents.Clear();
        Cheats.addEventById(rule.id);

        Assert.Equal(rule.id, life.CompanyEvents.CheckTriggerEvent(isArrival: true)?.TriggerId);
    }
}
