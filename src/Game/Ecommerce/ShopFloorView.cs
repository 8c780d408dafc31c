using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Ecommerce;

/// <summary>The people in the room of the online shop, and the parcels that they send.</summary>
sealed class ShopFloorView : Node
{
    const int MaxFlyingParcels = 12;
    const float ParcelSize = 62;

    /// <summary>How far above the tables the parcels appear, so that they do not fly across the customers' remarks.</summary>
    const float HandsHeight = 104;

    static readonly SKPoint TagOffset = new(-32, HandsHeight + 36);

    /// <summary>Of somebody in the second row, above the table.</summary>
    const float HeightOfChest = 100;

    const float BusyTimeScale = 1.8f;
    const float SecondsBetweenBubbles = .12f;

    readonly GameStage game;
    readonly RoomView room;
    readonly Node door;
    readonly List<Node> tables = []; // in the middle of each, at the height of the hands
    readonly List<(int KindId, PersonView Person)> people = [];
    readonly Node headCounts;
    bool wasShown;

    /// <summary>Called when the player presses somebody.</summary>
    public Action? PersonPressed { get; init; }

    public ShopFloorView(GameStage game, RoomView room)
    {
        this.game = game;
        this.room = room;
        var exit = room.Slot("door");
        door = room.AddChild(new Node { X = exit.MidX, Y = exit.MidY });
        for (var i = 0; i < ShopRoom.Tables; i++)
        {
            var place = room.Slot($"pack{i}");
            tables.Add(room.AddChild(new Node { X = place.MidX, Y = place.Bottom - HandsHeight }));
        }
        headCounts = room.AddChild(new Node { IsScenery = true });
    }

    BusinessCompanyBase Shop => game.PlayerData.businessCompanyBase;

    /// <summary>Shows the people as they are now.</summary>
    public void Refresh()
    {
        ShowPeople();
        ShowHeadCounts();
        foreach (var (kindId, person) in people)
        {
            var isBusy = game.DataManager.ShopStaff.Packers.Any(staff => staff.Id == kindId && (Shop.CostOrderDays > 0 || staff.updays > 0));
            person.TimeScale = isBusy ? BusyTimeScale : 1;
            person.Play(game.DataManager.OnlineShop.IsWorking ? "work" : "stand");
        }
    }

    /// <summary>Lets everybody cheer.</summary>
    public void Cheer()
    {
        foreach (var (_, person) in people)
        {
            person.Play("cheer", 2);
            person.Burst(ParticleStyle.Confetti);
        }
    }

    /// <summary>Lets everybody take a part of the day's orders, and sends its parcels out of the door.</summary>
    /// <param name="day">The day.</param>
    /// <param name="ordersReadout">The readout to which the orders fly.</param>
    public void ShowDay(ShopDay day, Node ordersReadout)
    {
        if (people.Count == 0) return;
        Run(ShowOrders());
        if (day.Parcels == 0) return;
        var parcels = Math.Clamp((int)Math.Log2(day.Parcels) + 1, 1, MaxFlyingParcels);
        var shape = ParticleShapes.Picture("prop/parcel");
        foreach (var table in tables.Take(people.Count))
            table.SendSprites(door, shape, SKColors.White, Math.Max(parcels / people.Count, 1), ParcelSize);
        game.Sound.Play(Sfx.Cash);

        IEnumerable<Wait> ShowOrders()
        {
            var (share, rest) = Math.DivRem(day.Orders, people.Count);
            foreach (var (_, person) in people)
            {
                var orders = rest-- > 0 ? share + 1 : share;
                if (orders > 0) OrderBubble.Show(game, person, orders, ordersReadout);
                yield return SecondsBetweenBubbles;
            }
        }
    }

    /// <summary>Shows one person for each kind: the first at the tables, the others behind them. Somebody who is new says so.</summary>
    void ShowPeople()
    {
        foreach (var staff in Shop.staffs.Take(ShopRoom.Stations).Skip(people.Count))
        {
            var kind = game.GameData.AllBusinessStaffs.Find(staff.Id)!;
            var person = AddPerson(Wardrobe.Shared.GetPerson(kind.avatar), people.Count);
            person.Name = $"staff.{kind.id}";
            person.Pressed = () => PersonPressed?.Invoke();
            people.Add((kind.id, person));
            if (wasShown) person.Say(game.ShopText(BusinessCommonTxt.FirstWords));
        }
        wasShown = true;
    }

    /// <summary>One figure stands for everybody of its kind. A tag says how many they are: on the table, or on the chest in the second row.</summary>
    void ShowHeadCounts()
    {
        headCounts.Clear();
        foreach (var (index, staff) in Shop.staffs.Take(people.Count).Index())
        {
            if (staff.num == 1) continue;
            var tag = new Row { new Label($"×{staff.num}", TextStyle.Note.Strong) }.WithSurface(Surfaces.Pill(SKColors.White), (Gap.Inner, 2));
            headCounts.AddChild(PlaceOfTag(index)).Add(tag);
        }
        headCounts.BringToFront();
    }

    Node PlaceOfTag(int station)
    {
        if (station < ShopRoom.Tables) return new Node { X = tables[station].X + TagOffset.X, Y = tables[station].Y + TagOffset.Y };
        var place = room.Slot($"back{station - ShopRoom.Tables}");
        return new Node { X = place.MidX, Y = place.Bottom - HeightOfChest };
    }

    PersonView AddPerson(Person person, int station)
    {
        var view = ShopRoom.AddPerson(room, person, station);
        if (station >= ShopRoom.Tables)
            foreach (var (_, inFront) in people.Take(ShopRoom.Tables)) inFront.BringToFront();
        return view;
    }

    static class BusinessCommonTxt
    {
        public const int FirstWords = 20014;
    }
}
