namespace LanternStreet.Core.Rules;

/// <summary>The shop's bookshelf and its stock for the night market.</summary>
public sealed partial class DataManager
{
    const int FirstBook = 14181;
    const int StockTooLarge = 15031;
    const int StockTooDear = 15032;
    // PlayerData.UnlockStall
    const int JustUnlocked = 1;
    const int Stocked = 2;
    const int BoughtOne = 2; // PlayerData.buyBook

    /// <summary>The books that can be bought.</summary>
    public IEnumerable<Book> BooksForSale => GameData.AllBooks.Where(book => book.type == 0 && !HaveBookById(book.id));

    /// <summary>Buys a book for good. False if the money is not enough.</summary>
    public bool BuyBook(Book book)
    {
        if (PlayerData.money < book.money) return false;
        PayInShop(book.money);
        buyBookById(book.id);
        DoneMyTaskFollow_Repeat(4, 0);
        PlayerData.buyBook = BoughtOne;
        if (PlayerData.HouseReading == 0)
        {
            PlayerData.HouseReading = 1;
            shell.ShowTipsNoClose(GetCommonContentById(FirstBook));
        }
        return true;
    }

    /// <summary>Why goods for the street stall can't be bought, as the id of a text; 0 if they can.</summary>
    public int WhyNotStock(IReadOnlyDictionary<Shop, int> order)
    {
        if (getInventoryNums() + order.Values.Sum() > getInventoryMax()) return StockTooLarge;
        return PlayerData.money < CostOf(order) ? StockTooDear : 0;
    }

    /// <summary>What so many pieces of each good cost together.</summary>
    public static int CostOf(IReadOnlyDictionary<Shop, int> order) => order.Sum(item => item.Key.shopPrice * item.Value);

    /// <summary>Buys goods for the street stall: all of them or, when something stands in the way, none.</summary>
    public bool stallItemBuy(IReadOnlyDictionary<Shop, int> order)
    {
        var cost = CostOf(order);
        if (cost <= 0 || WhyNotStock(order) != 0) return false;
        OpenBooks();
        ChangePlayerPro(-cost);
        foreach (var (good, pieces) in order)
        {
            if (pieces > 0) AddProp(good.shopId, pieces);
        }
        SyncMyWeekTaskById(24, cost);
        SyncMyWeekTaskById(28, cost);
        DoneMyTaskFollow_Repeat(19, 0);
        if (PlayerData.UnlockStall == JustUnlocked) PlayerData.UnlockStall = Stocked;
        return true;
    }
}
