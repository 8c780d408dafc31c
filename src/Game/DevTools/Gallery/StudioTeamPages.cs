using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Companies;
using LanternStreet.Game.GameCompany;
using LanternStreet.Game.GameCompany.Team;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>The people of the game company: their list, files and courses, and the applicants at the talent market.</summary>
sealed class StudioTeamPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("team-list", MatureOffice, game => new StaffManagePanel(game)),
        new("team-empty", EmptyOffice, game => new StaffManagePanel(game)),
        new("team-file", NewOffice, game => new StaffManagePanel(game, game.PlayerData.gameCompanyBase.staffs[1])),
        new("team-file-star", MatureOffice, game => new StaffManagePanel(game, game.PlayerData.gameCompanyBase.staffs[^1])),
        new("team-courses", NewOffice, game => StaffManagePanel.WithCourses(game, game.PlayerData.gameCompanyBase.staffs[0])),
        new("team-market", Market),
        new("team-recruiting", EmptyOffice, game => new RecruitingPanel(game)),
        new("team-recruiting-full", NewOffice, game => new RecruitingPanel(game)),
    ];

    static StudioScene NewOffice(GameStage game)
    {
        SampleStudio.New(game);
        return new StudioScene(game);
    }

    static StudioScene EmptyOffice(GameStage game)
    {
        SampleStudio.New(game).staffs.RemoveAll(staff => staff.jobId != StaffJob.Programmer);
        return new StudioScene(game);
    }

    static MapScene Market(GameStage game)
    {
        SampleStudio.New(game).staffs.RemoveAt(0);
        game.PlayerData.gameStatus = FirstDayStep.Over;
        new TalentMarketPanel(game).Open();
        return new MapScene(game);
    }

    static StudioScene MatureOffice(GameStage game)
    {
        var staffs = SampleStudio.Mature(game).staffs;
        (staffs[0].loyalty, staffs[0].bubbleWarnDays) = (45, 2);
        (staffs[1].devId, staffs[1].devDays) = (10008, 3);
        staffs[2].mp = 22;
        (staffs[3].onWork, staffs[3].leaveDays) = (false, 2);
        game.DataManager.Staff.AddStaffById(20003);
        return new StudioScene(game);
    }
}
