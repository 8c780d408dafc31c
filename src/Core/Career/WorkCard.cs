namespace LanternStreet.Core.Career;

/// <summary>An event card that was drawn after a shift.</summary>
/// <param name="Card">The event.</param>
/// <param name="Effect">What really changed, including the effect of the answer that led to this card.</param>
public sealed record WorkCard(RandomEvent Card, StatChange Effect)
{
    /// <summary>Whether the card waits for an answer.</summary>
    public bool AwaitsAnswer => Card.AsksQuestion;
}
