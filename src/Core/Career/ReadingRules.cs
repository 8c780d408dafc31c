namespace LanternStreet.Core.Career;

/// <summary>Reading, one hour at a time. A book can be read any number of times.</summary>
public sealed class ReadingRules(DataManager life)
{
    public const int LibraryClosingHour = 22;

    const int MinEnergyToBegin = 10;
    const int MaxHoursRead = 99_999_999;
    const int MaxHoursInARow = 6;
    const int ClosenessPerHour = 1;

    PlayerData Player => life.PlayerData;

    /// <summary>The books of the library: the rows of the table before the first book that only its owner may read.</summary>
    public IEnumerable<Book> LibraryBooks => life.GameData.AllBooks.TakeWhile(book => book.type != Book.OwnerOnly);

    /// <summary>The attribute for which the player was sent to the library, or null.</summary>
    public AttributeKind? Goal { get; set; }

    /// <summary>Whether this is the last hour in which the player can begin to read. It can end after closing time.</summary>
    public bool IsLastHour => Player.hour == LibraryClosingHour - 1;

    /// <summary>The book that the library offers first: the best one for the <see cref="Goal"/>, which is reached by this call.</summary>
    public Book TakeFirstChoice()
    {
        var goal = Goal;
        Goal = null;
        return goal is { } attribute ? LibraryBooks.MaxBy(book => book.Gains[attribute])! : LibraryBooks.First();
    }

    /// <summary>The reason why the player cannot read for an hour in the library now, or null.</summary>
    /// <param name="book">The book.</param>
    /// <param name="isOpen">Whether the player is already reading it. Going on needs less energy than beginning.</param>
    public Refusal? RefusalOf(Book book, bool isOpen)
    {
        // An evening with the librarian can last beyond midnight, so the opening time counts, too.
        var opensAt = life.GameData.AllSences.Find(PlaceId.Library)?.senceStartTime;
        if (Player.hour >= LibraryClosingHour || life.gameTime < opensAt) return Refusal.ClosingTime;
        return Player.energy < EnergyToRead(book, isOpen) ? Refusal.TooTired : null;
    }

    /// <summary>The energy that the player must have to read a book for an hour in the library. See <see cref="RefusalOf"/>.</summary>
    public static int EnergyToRead(Book book, bool isOpen) => isOpen ? EnergyToRead(book) : Math.Max(MinEnergyToBegin, EnergyToRead(book));

    /// <summary>The energy that the player must have to read a book for an hour. Some must be left after it.</summary>
    public static int EnergyToRead(Book book) => Math.Abs(book.energy) + 1;

    /// <summary>Whether a building is the library, and closes when a player who sets out now gets there.</summary>
    internal bool IsTooLateAt(Sence place) => place.id == PlaceId.Library
        && Player.hour + (Player.minute + life.Trips.CostOfRide.Minutes) / DataManager.MinutesPerHour >= LibraryClosingHour;

    /// <summary>
    /// How many hours the player can read without a break: while the energy lasts and the library is open, and not into today's shift.
    /// </summary>
    public int HoursInARow(Book book, bool inLibrary)
    {
        var hours = Math.Min(MaxHoursInARow, (Player.energy - 1) / Math.Max(1, Math.Abs(book.energy)));
        if (inLibrary) hours = Math.Min(hours, LibraryClosingHour - Player.hour);
        while (hours > 1 && !life.Work.PayMissedIn(hours).IsNone) hours--;
        return hours;
    }

    /// <summary>The attributes that an hour of reading adds: those of the book plus the player's reading buffs.</summary>
    public Attributes GainsOf(Book book) => book.Gains + Player.ReadingBonus;

    /// <summary>Reads for an hour in the library, which also raises the closeness to the librarian.</summary>
    public ReadingHour ReadInLibrary(Book book)
    {
        var gains = default(Attributes);
        CloseChange? closeness = null;
        life.SaveAfter(() =>
        {
            gains = ReadForAnHour(book);
            closeness = life.Closeness.ServedBy(ContactId.Librarian, ClosenessPerHour, CloseSource.Reading);
        });
        return new ReadingHour(gains, closeness);
    }

    /// <summary>Reads for an hour, as a part of a step that is saved at its end. Returns the attributes gained.</summary>
    public Attributes ReadForAnHour(Book book)
    {
        // Before the clock moves, so that an hour that ends at midnight counts for the week in which it began.
        life.SyncMyWeekTaskById(TaskId.Week.ReadThreeHours, 1);
        life.SyncMyWeekTaskById(TaskId.Week.ReadSixHours, 1);
        life.ChangeDate(0, 0, 0, 1, 0);
        Player.libraryHour = Math.Min(Player.libraryHour + 1, MaxHoursRead);
        life.SyncJobTask(TaskId.Promotion.ReadingHours, 0);

        var gains = GainsOf(book);
        life.ChangePlayerPro(new StatChange(Attributes: gains, Energy: book.energy));
        return gains;
    }
}
