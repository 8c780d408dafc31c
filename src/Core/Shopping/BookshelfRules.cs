namespace LanternStreet.Core.Shopping;

/// <summary>Buying books in the shop, to read them at home.</summary>
public sealed class BookshelfRules(DataManager life)
{
    // Value of PlayerData.buyBook.
    const int HasBoughtBook = 2;

    // Value of PlayerData.HouseReading.
    const int HomeReadingUnlocked = 1;

    PlayerData Player => life.PlayerData;

    /// <summary>The books that the shop sells and the player does not own yet.</summary>
    public IEnumerable<Book> BooksForSale =>
        life.GameData.AllBooks.Where(book => book.type == Book.SoldInShop && !life.HaveBookById(book.id));

    /// <summary>Buys a book. The first one unlocks reading at home. Returns false if the cash is not enough.</summary>
    public bool Buy(Book book)
    {
        if (Player.money < book.money) return false;
        life.Pay(book.money, Booking.Shop);
        life.buyBookById(book.id);
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.BuyBook, 0);
        Player.buyBook = HasBoughtBook;
        if (Player.HouseReading == 0)
        {
            Player.HouseReading = HomeReadingUnlocked;
            life.Shell.ShowTipsNoClose(life.GetCommonContentById(Txt.FirstBook));
        }
        return true;
    }

    static class Txt
    {
        public const int FirstBook = 14181;
    }
}
