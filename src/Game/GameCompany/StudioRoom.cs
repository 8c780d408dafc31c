using LanternStreet.Game.GameCompany.Ceremonies;
using LanternStreet.Game.GameCompany.Market;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.GameCompany;

/// <summary>The room of the game company with its screens, its whiteboard and its games, but without people.</summary>
static class StudioRoom
{
    /// <summary>What is on the screens: an optional object of the room's picture for each job.</summary>
    static readonly (string Name, int JobId)[] programs =
        [("code", StaffJob.Programmer), ("level", StaffJob.Designer), ("model", StaffJob.Artist), ("tune", StaffJob.Musician)];

    public static RoomView Create(GameStage game, Light light)
    {
        var player = game.PlayerData;
        var company = player.gameCompanyBase;
        var sign = BuildingInfo.Of(PlaceId.GameCompany) with { OwnName = player.myCompanyName };
        var room = new RoomView($"studio{company.officeLevel}", game, light, Daylight.SeasonOf(player), sign, ScreensOf(company));
        room.AddProp(new ProjectBoardView(game, room.Slot("whiteboard")), "whiteboard");
        room.AddProp(new GameShelfView(game, room.Slot("shelf")), "shelf");
        room.AddProp(new ShareChartView(game, room.Slot("chart")), "chart");
        return room;
    }

    /// <summary>Adds the people who are at work, without anything to press.</summary>
    /// <param name="absentId">The employee or assistant who is left out, or 0.</param>
    public static void AddTeam(GameStage game, RoomView room, int absentId)
    {
        var studio = game.DataManager.Studio;
        if (studio.AssistantId != 0 && studio.AssistantId != absentId)
            room.AddPerson(ContactAppearance.Of(studio.AssistantId), "assistant");
        if (!studio.Visit.IsTeamPresent) return;
        foreach (var staff in game.PlayerData.gameCompanyBase.staffs.Where(staff => staff.onWork && staff.Id != absentId))
            room.AddPerson(game.PersonOf(staff), $"desk{staff.stationId}", isBehind: true);
    }

    /// <summary>Lets each screen show the program of the employee in front of it.</summary>
    static string ScreensOf(GameCompanyBase company) => string.Join(';',
        from staff in company.staffs
        from program in programs
        select $"--{program.Name}{staff.stationId}:{(program.JobId == staff.jobId ? "inline" : "none")}");
}
