namespace LanternStreet.Core.Career;

/// <summary>An event card that was drawn after a shift.</summary>
/// <param name="Card">The event.</param>
/// <param name="Effect">What really changed, including the effect of the answer that led to this card.</param>
public sealed record WorkCard(RandomEvent Card, StatChange Effect)
{
    /// <summary>The art path of the card's subject, or empty. It stays until a card of the chain names another.</summary>
    public string Picture { get; init; } = Card.picture;

    /// <summary>Whether the card waits for an answer.</summary>
    public bool AwaitsAnswer => Card.AsksQuestion;

    /// <summary>Whether the player lost something and gained nothing.</summary>
    public bool IsSetback
    {
        get
        {
            var attributes = Attributes.Kinds.Select(kind => Effect.Attributes[kind]);
            int[] gains = [Effect.Money, Effect.Health, Effect.Energy, -Effect.Pressure, .. attributes];
            return gains.Min() < 0 && gains.Max() <= 0;
        }
    }
}
