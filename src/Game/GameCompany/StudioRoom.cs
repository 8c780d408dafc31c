using LanternStreet.Game.GameCompany.Ceremonies;
using LanternStreet.Game.GameCompany.Market;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.GameCompany;

/// <summary>The room of the game company with its screens, its whiteboard and its games, but without people.</summary>
static class StudioRoom
{
    /// <summary>What is on the screens: an optional object of the room's picture for each job.</summary>
    static readonly (string Name, int JobId)[] programs =
        [("code", StaffJob.Programmer), ("duck", StaffJob.Designer), ("model", StaffJob.Artist), ("tune", StaffJob.Musician)];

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

    /// <summary>Lets each screen show the program of the employee in front of it.</summary>
    static string ScreensOf(GameCompanyBase company) => string.Join(';',
        from staff in company.staffs
        from program in programs
        select $"--{program.Name}{staff.stationId}:{(program.JobId == staff.jobId ? "inline" : "none")}");
}
