using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Ecommerce;

/// <summary>The people, the shelves and the parcels in the room of the online shop.</summary>
sealed class ShopFloorView : Node
{
    const int Shelves = 8;
    const int Tables = 4;
    const int MaxFlyingParcels = 12;
    const float ParcelSize = 62;

    readonly GameStage game;
    readonly RoomView room;
    readonly List<ShelfView> shelves = [];
    readonly ParcelPileView pile;
    readonly ShopBoardView board;
    readonly Node door;
    readonly List<PersonView> people = [];
    int[] shownKinds = [];

    /// <summary>Called when the player presses somebody.</summary>
    public Action? PersonPressed { get; init; }

    public ShopFloorView(GameStage game, RoomView room)
    {
        this.game = game;
        this.room = room;
        for (var i = 0; i < Shelves; i++) shelves.Add(room.AddProp(new ShelfView(room.Slot($"stock{i}")), $"stock{i}"));
        pile = room.AddProp(new ParcelPileView(room.Slot("pile")), "pile");
        board = room.AddProp(new ShopBoardView(game, room.Slot("whiteboard")), "whiteboard");
        var exit = room.Slot("door");
        door = room.AddChild(new Node { X = exit.Left, Y = exit.Top, Width = exit.Width, Height = exit.Height });
    }

    BusinessCompanyBase Shop => game.PlayerData.businessCompanyBase;

    /// <summary>Shows the stock, the waiting orders and the people as they are now.</summary>
    public void Refresh()
    {
        // The goods that fill most room are visible. A shelf is full when its good takes its part of the warehouse.
        var stock = Shop.goods.Where(line => line.amount > 0).OrderByDescending(line => line.amount).Take(Shelves).ToList();
        var shelfRoom = Math.Max(Shop.stores / Shelves, 1);
        for (var i = 0; i < Shelves; i++)
        {
            if (i < stock.Count) shelves[i].Show(stock[i].Id, (float)stock[i].amount / shelfRoom);
            else shelves[i].Show(0, 0);
        }
        pile.Show(game.DataManager.ShopStock.GetAllGoodsOrders());
        board.Refresh();
        ShowPeople();
        foreach (var person in people) person.Play(game.DataManager.OnlineShop.IsWorking ? "type" : "stand");
    }

    /// <summary>Lets the day's parcels fly out of the door.</summary>
    public void ShowDay(ShopDay day)
    {
        if (day.Parcels == 0 || people.Count == 0) return;
        var count = Math.Clamp((int)Math.Log2(day.Parcels) + 1, 1, MaxFlyingParcels);
        var shape = ParticleShapes.Picture("prop/parcel");
        foreach (var packer in people) packer.SendSprites(door, shape, SKColors.White, Math.Max(count / people.Count, 1), ParcelSize);
        game.Sound.Play(Sfx.Cash);
    }

    void ShowPeople()
    {
        var kinds = Shop.staffs.Select(staff => staff.Id).Take(Tables).ToArray();
        if (kinds.SequenceEqual(shownKinds)) return;
        shownKinds = kinds;
        foreach (var person in people) person.Remove();
        people.Clear();
        for (var i = 0; i < kinds.Length; i++)
        {
            var kind = game.GameData.AllBusinessStaffs.Find(kinds[i])!;
            var person = room.AddPerson(game.PersonOf(kind), $"pack{i}", isBehind: true);
            person.Name = $"staff.{kind.id}";
            person.Pressed = () => PersonPressed?.Invoke();
            people.Add(person);
        }
    }
}
