namespace LanternStreet.Core.Shopping;

/// <summary>Buying books in the shop, to read them at home.</summary>
public sealed class BookshelfRules(DataManager life)
{
    // Values of PlayerData.buyBook.
    const int BooksNotSeen = 0;
    const int BooksSeen = 1;
    const int HasBoughtBook = 2;

    // Value of PlayerData.HouseReading.
    const int HomeReadingUnlocked = 1;

    PlayerData Player => life.PlayerData;

    /// <summary>The books that the shop sells and the player does not own yet.</summary>
    public IEnumerable<Book> BooksForSale =>
        life.GameData.AllBooks.Where(book => book.type == Book.SoldInShop && !life.HaveBookById(book.id));

    public IEnumerable<Book> OwnedBooks => life.GameData.AllBooks.Where(book => life.HaveBookById(book.id));

    /// <summary>Whether the shop should point out its books. It does so after the first day, until they were seen.</summary>
    public bool ShouldHintAtBooks => Player is { gameStatus: FirstDayStep.Over, buyBook: BooksNotSeen };

    /// <summary>Whether the shop should point out its buy button: the player has seen the books but has bought none.</summary>
    public bool ShouldHintAtBuying => Player.buyBook == BooksSeen;

    /// <summary>Notes that the player has looked at the books, which moves the hint on to the buy button.</summary>
    public void MarkBooksSeen()
    {
        if (ShouldHintAtBooks) Player.buyBook = BooksSeen;
    }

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
