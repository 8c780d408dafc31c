namespace LanternStreet.Core.Career;

/// <summary>The result of an hour of reading in the library.</summary>
/// <param name="Gains">The attributes gained.</param>
/// <param name="LibrarianCloseness">The change of closeness to the librarian, if any.</param>
public sealed record ReadingHour(Attributes Gains, CloseChange? LibrarianCloseness);
