namespace LanternStreet.Core.Career;

/// <summary>Reading the player's own books at home. An hour gives the same as in the library, at any time of day.</summary>
public sealed class HomeReadingRules(DataManager life)
{
    public static readonly Refusal NoBooks = Refusal.Of(Txt.NoBooks);

    // Value of PlayerData.HouseReading.
    const int HasReadAtHome = 2;

    const int HoursToUnlockLibrary = 2;

    PlayerData Player => life.PlayerData;

    /// <summary>Whether the home should point out the books: the player owns one and has never read at home.</summary>
    public bool IsHintDue => HasBooks && Player.HouseReading < HasReadAtHome;

    bool HasBooks => life.Bookshelf.OwnedBooks.Any();

    /// <summary>The reason why the player cannot choose a book now, or null.</summary>
    public Refusal? RefusalOfOpening()
    {
        if (life.FirstDay.RefusalOfLeisure() is { } refusal) return refusal;
        if (!HasBooks) return NoBooks;
        return Player.energy > 0 ? null : Refusal.TooTired;
    }

    /// <summary>The reason why the player cannot read a book for an hour now, or null.</summary>
    public Refusal? RefusalOf(Book book) => Player.energy < ReadingRules.EnergyToRead(book) ? Refusal.TooTired : null;

    /// <summary>Reads for an hour. Returns the attributes gained.</summary>
    public Attributes Read(Book book)
    {
        var gains = default(Attributes);
        life.SaveAfter(() =>
        {
            Player.HouseReading = HasReadAtHome;
            gains = life.Reading.ReadForAnHour(book);
            if (Player is { UnlockLibrary: UnlockState.Locked, libraryHour: >= HoursToUnlockLibrary })
                Player.UnlockLibrary = UnlockState.JustUnlocked;
            life.DoneMyTaskFollow_Repeat(TaskId.Guided.ReadAtHome, 0);
        });
        return gains;
    }

    static class Txt
    {
        public const int NoBooks = 15125;
    }
}
