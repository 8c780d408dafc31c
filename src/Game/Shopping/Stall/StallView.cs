using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Shelves;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Shopping.Stall;

/// <summary>What moves in the night market: the player behind the cart, the goods on it, and the customers.</summary>
sealed class StallView : Node
{
    const float FirstCustomerX = 1175;
    const float CustomerSpacing = 140;
    const int CrowdSize = 3;

    /// <summary>People of the town who go to the night market.</summary>
    static readonly int[] Townspeople =
    [
        ContactId.AuntieHua, ContactId.GrannyPlum, ContactId.Bean, ContactId.Postman, ContactId.Courier, ContactId.Doctor,
        ContactId.Coach, ContactId.Librarian, ContactId.Banker, ContactId.Professor, ContactId.UncleWhale, ContactId.GrannyHou,
    ];

    readonly GameStage game;
    readonly RoomView room;
    readonly StallSession session;
    readonly PersonView seller;
    readonly StallItem[] slots;
    readonly Queue<int> nextCustomers = new();
    readonly List<StallCustomer> customers = [];

    public StallView(GameStage game, RoomView room, StallSession session)
    {
        this.game = game;
        this.room = room;
        this.session = session;
        seller = room.AddPerson(PlayerAppearance.Of(game.PlayerData), "host");
        var artwork = Art.Get($"place/{room.ArtName}");
        slots = [.. Enumerable.Range(1, StallSession.SlotCount).Select(n => AddChild(new StallItem(artwork.Slot($"good{n}"))))];
        ShowGoods();
    }

    /// <summary>Shows the session's goods, prices and numbers on the cart.</summary>
    public void ShowGoods()
    {
        foreach (var (index, slot) in slots.Index())
        {
            if (session.onSaleList.ElementAtOrDefault(index) is not { } good) slot.ShowNothing();
            else slot.Show(PathOf(good.propId), session.PriceOf(good), good.stallNum);
        }
    }

    /// <summary>Adds a customer who already stands at the cart.</summary>
    public void AddWaitingCustomer() => AddCustomer().StandAt(FirstCustomerX);

    /// <summary>Lets the first customer say what they think of the price.</summary>
    public void CommentOnPrice()
    {
        var (lines, gesture) = session.priceTimes switch
        {
            <= StallRing.HighestSlowPrice => (Txt.CheapLines, "happy"),
            <= StallRing.HighestFastPrice => (Txt.FairLines, "think"),
            _ => (Txt.DearLines, "surprised"),
        };
        customers.FirstOrDefault()?.React(gesture, game.TextInTurn(lines));
    }

    /// <summary>Lets a new group walk up to the cart and look at the prices.</summary>
    public void CallCustomers()
    {
        seller.Play("wave", 1);
        for (var i = 0; i < CrowdSize; i++)
            AddCustomer().WalkUpTo(FirstCustomerX - i * CustomerSpacing, i == 0 ? CommentOnPrice : null);
    }

    /// <summary>Plays a round's result: the buyers take their goods, and the group leaves.</summary>
    public void ShowResult(StallResult result)
    {
        var group = customers.ToArray();
        customers.Clear();
        foreach (var (index, customer) in group.Index())
        {
            var isBuyer = index < result.Sales.Sum(sale => sale.Pieces);
            if (result.Outcome == StallOutcome.Rain) customer.RunAway();
            else if (isBuyer) HandOver(result.Sales[index % result.Sales.Count], customer, isFirst: index == 0);
            else customer.Leave("think", index == 0 ? game.TextInTurn(Txt.LeavingLines) : null);
        }
        foreach (var sale in result.Sales) slots[sale.Slot].Burst(ParticleStyle.Sparks);
        seller.Play(SellerGesture(result.Outcome), 1);
        ShowGoods();
    }

    static string SellerGesture(StallOutcome outcome) => outcome switch
    {
        StallOutcome.NoSale => "sad",
        StallOutcome.OnePiece => "happy",
        StallOutcome.Rain => "surprised",
        _ => "cheer",
    };

    void HandOver(StallSale sale, StallCustomer customer, bool isFirst)
    {
        customer.Take(PathOf(sale.GoodsId), slots[sale.Slot].StageCenter);
        customer.Leave("happy", isFirst ? game.TextInTurn(Txt.BuyingLines) : null);
    }

    StallCustomer AddCustomer()
    {
        if (nextCustomers.Count == 0)
        {
            foreach (var id in Townspeople.OrderBy(_ => game.Random.Next())) nextCustomers.Enqueue(id);
        }
        var customer = new StallCustomer(room.AddPerson(ContactAppearance.Of(nextCustomers.Dequeue()), "guest"));
        customers.Add(customer);
        return customer;
    }

    string PathOf(int goodsId) => ItemPicture.PathOf(game.DataManager.GetGoodsDataById(goodsId)!);

    static class Txt
    {
        public static readonly int[] CheapLines = [.. new TextRange(746600, 5).Ids, .. new TextRange(747810, 10).Ids];
        public static readonly int[] FairLines = [.. new TextRange(746610, 5).Ids, .. new TextRange(747820, 10).Ids];
        public static readonly int[] DearLines = [.. new TextRange(746620, 5).Ids, .. new TextRange(747830, 10).Ids];
        public static readonly int[] BuyingLines = [.. new TextRange(746630, 5).Ids, .. new TextRange(747840, 10).Ids];
        public static readonly int[] LeavingLines = [.. new TextRange(746640, 5).Ids, .. new TextRange(747850, 10).Ids];
    }
}
