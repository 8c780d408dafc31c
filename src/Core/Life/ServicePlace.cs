namespace LanternStreet.Core.Life;

/// <summary>A building that sells services.</summary>
/// <param name="Host">The contact who serves there.</param>
/// <param name="Source">The reason shown when closeness to the host rises.</param>
/// <param name="Booking">The cash-flow line of its prices.</param>
sealed record ServicePlace(int Host, CloseSource Source, Booking Booking)
{
    public static ServicePlace Of(int placeId) => placeId switch
    {
        PlaceId.Cinema => new(ContactId.Projectionist, CloseSource.Film, Booking.Cinema),
        PlaceId.Gym => new(ContactId.Coach, CloseSource.Training, Booking.Gym),
        PlaceId.Bar => new(ContactId.Barkeeper, CloseSource.Drink, Booking.Bar),
        PlaceId.Cafe => new(ContactId.CafeOwner, CloseSource.Coffee, Booking.Cafe),
        _ => throw new ArgumentOutOfRangeException(nameof(placeId), placeId, "This place sells no services."),
    };
}
