using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Ecommerce;

/// <summary>The goods on the shelves of the room, and the parcels that wait on its floor.</summary>
sealed class ShopStockView : Node
{
    /// <summary>The shelves that nobody at the tables hides.</summary>
    const int Shelves = 7;

    readonly GameStage game;
    readonly List<ShelfView> shelves = [];
    readonly ParcelPileView pile;

    public ShopStockView(GameStage game, RoomView room)
    {
        this.game = game;
        for (var i = 0; i < Shelves; i++) shelves.Add(room.AddProp(new ShelfView(room.Slot($"stock{i}")), $"stock{i}"));
        pile = room.AddProp(new ParcelPileView(room.Slot("pile")), "pile");
    }

    protected override void Update(float seconds)
    {
        // The goods that fill most room are visible. A shelf is full when its good keeps the packers busy for its part of a week.
        var shop = game.PlayerData.businessCompanyBase;
        var stock = shop.goods.Where(line => line.amount > 0).OrderByDescending(line => line.amount).Take(Shelves).ToList();
        var parcelsInWeek = game.DataManager.OnlineShop.Schedule.Days * game.DataManager.ShopStaff.GetDailyCostOrders();
        var shelfRoom = Math.Max(parcelsInWeek / Shelves, 1);
        for (var i = 0; i < Shelves; i++)
        {
            if (i < stock.Count) shelves[i].Show(stock[i].Id, (float)stock[i].amount / shelfRoom);
            else shelves[i].Show(0, 0);
        }
        pile.Show(game.DataManager.ShopStock.GetAllGoodsOrders());
    }
}
