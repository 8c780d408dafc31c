namespace LanternStreet.Core.Rules;

/// <summary>Reading, an hour at a time. A book is never finished: it goes on teaching.</summary>
public sealed partial class DataManager
{
    const int LibraryCloses = 22;
    const int EnergyToBegin = 10;
    const int MostHoursRead = 99_999_999;
    const int ReadingTask = 10002;

    /// <summary>The refusal of whoever needs their energy back before they can read.</summary>
    public const int TooTired = 15297;

    /// <summary>The refusal of whoever has come too late.</summary>
    public const int ClosingTime = 82002;

    /// <summary>The books that stand in the library. The first one that only its owner may read ends the shelf.</summary>
    public IEnumerable<Book> LibraryBooks => GameData.AllBooks.TakeWhile(book => book.type != 1);

    /// <summary>Why no hour with a book can begin in the library, as the id of a text; 0 if it can.</summary>
    /// <param name="book">The book.</param>
    /// <param name="isOpen">Whoever has begun may read on with less energy.</param>
    public int WhyNotRead(Book book, bool isOpen)
    {
        if (PlayerData.hour >= LibraryCloses) return ClosingTime;
        if (!isOpen && PlayerData.energy < EnergyToBegin) return TooTired;
        return Math.Abs(book.energy) < PlayerData.energy ? 0 : TooTired;
    }

    /// <summary>Reads for an hour. Returns what it taught: leadership, social, foresight, passion, IQ.</summary>
    public int[] ReadForAnHour(Book book)
    {
        ChangeDate(0, 0, 0, 1, 0);
        PlayerData.libraryHour = Math.Min(PlayerData.libraryHour + 1, MostHoursRead);
        SyncJobTask(ReadingTask, 0);
        SyncMyWeekTaskById(19, 1);
        SyncMyWeekTaskById(34, 1);

        // What one has learnt about reading helps with every book.
        var buffs = PlayerData.ReadingBuffs;
        int[] gains =
        [
            book.leader + buffs[0], book.social + buffs[3], book.foresight + buffs[1], book.passion + buffs[2],
            book.iq + buffs[4],
        ];
        ChangePlayerPro(0, 0, leader: gains[0], social: gains[1], foresight: gains[2], passion: gains[3], iq: gains[4],
            energy: book.energy);
        return gains;
    }
}
