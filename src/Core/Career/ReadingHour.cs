namespace LanternStreet.Core.Career;

/// <summary>The result of an hour of reading in the library.</summary>
/// <param name="Gains">The attributes gained.</param>
/// <param name="LibrarianCloseness">The change of closeness to the librarian, if any.</param>
public sealed record ReadingHour(Attributes Gains, CloseChange? LibrarianCloseness)
{
    /// <summary>Adds up what two hours have changed.</summary>
    public static ReadingHour operator +(ReadingHour first, ReadingHour second) =>
        new(first.Gains + second.Gains, first.LibrarianCloseness is { } before ? before + second.LibrarianCloseness : second.LibrarianCloseness);
}
