namespace LanternStreet.Core.State;

/// <summary>A running trip of the travel club. It is saved, so that the trip goes on after loading.</summary>
public sealed class Journey
{
    public int travelId; // a row of the table Travel
    public int days; // the current day, from 1
    public List<int> dealtCards = []; // the first event of each card so far
    public int eventId; // the event that the open card shows; 0 without a card
}
