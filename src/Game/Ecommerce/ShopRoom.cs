using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Ecommerce;

/// <summary>The room of the online shop with its goods, its waiting parcels and its whiteboard, but without people.</summary>
static class ShopRoom
{
    public static RoomView Create(GameStage game, Light light)
    {
        var player = game.PlayerData;
        var sign = BuildingInfo.Of(PlaceId.OnlineShop) with { OwnName = player.myCompanyName };
        var room = new RoomView($"warehouse{player.businessCompanyBase.officeLevel}", game, light, Daylight.SeasonOf(player), sign, ColorsOf(player.businessCompanyBase));
        room.Add(new ShopStockView(game, room));
        room.AddProp(new ShopBoardView(game, room.Slot("whiteboard")), "whiteboard");
        return room;
    }

    /// <summary>Leaves the servers out of the picture of a shop that has none yet.</summary>
    public static string ColorsOf(BusinessCompanyBase shop) => shop.Servers == 0 ? "--servers:none;" : "";
}
