using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Ecommerce;

/// <summary>The room of the online shop with its goods, its waiting parcels and its whiteboard, but without people.</summary>
static class ShopRoom
{
    public const int Tables = 4;
    public const int Stations = 8;

    public static RoomView Create(GameStage game, Light light)
    {
        var player = game.PlayerData;
        var sign = BuildingInfo.Of(PlaceId.OnlineShop) with { OwnName = player.myCompanyName };
        var room = new RoomView($"warehouse{player.businessCompanyBase.officeLevel}", game, light, Daylight.SeasonOf(player), sign, ColorsOf(player.businessCompanyBase));
        room.Add(new ShopStockView(game, room));
        room.AddProp(new ShopBoardView(game, room.Slot("whiteboard")), "whiteboard");
        return room;
    }

    /// <summary>Adds one person for each kind of employee, without anything to press.</summary>
    public static void AddStaff(GameStage game, RoomView room)
    {
        // From the back to the front.
        foreach (var (station, staff) in game.PlayerData.businessCompanyBase.staffs.Take(Stations).Index().Reverse())
            AddPerson(room, Wardrobe.Shared.GetPerson(game.GameData.AllBusinessStaffs.Find(staff.Id)!.avatar), station);
    }

    /// <summary>Puts somebody at a table, or behind it if all tables are taken.</summary>
    public static PersonView AddPerson(RoomView room, Person person, int station) => station < Tables
        ? room.AddPerson(person, $"pack{station}", isBehind: true)
        : room.AddPerson(person, $"back{station - Tables}", isBehind: true, isInSecondRow: true);

    /// <summary>Leaves the servers out of the picture of a shop that has none yet.</summary>
    public static string ColorsOf(BusinessCompanyBase shop) => shop.Servers == 0 ? "--servers:none;" : "";
}
