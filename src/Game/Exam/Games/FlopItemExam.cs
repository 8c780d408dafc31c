namespace LanternStreet.Game.Exam.Games;

/// <summary>Which side of a card can be seen.</summary>
public enum CardState
{
    Front,
    Back,
}

/// <summary>A card of the memory game: a safe picture or a water balloon.</summary>
public sealed class FlopItemExam : Node
{
    public const float CardWidth = 132;
    public const float CardHeight = 160;
    const float FlipSeconds = .3f;

    readonly FlipCard card;

    public bool isBomb { get; }
    public CardState mCardState { get; private set; } = CardState.Front;

    /// <param name="card">The card's view.</param>
    /// <param name="isBomb">Whether it is a water balloon.</param>
    /// <param name="click">Called when the card is pressed.</param>
    public FlopItemExam(FlipCard card, bool isBomb, Action<FlopItemExam> click)
    {
        this.card = card;
        this.isBomb = isBomb;
        Width = CardWidth;
        Height = CardHeight;
        card.Pressed = () => click(this);
        card.FixedHeight = CardHeight;
        card.Flip(seconds: 0);
        Add(card);
    }

    public Tween ToFront()
    {
        mCardState = CardState.Front;
        return card.Flip(true, FlipSeconds);
    }

    public Tween ToBack() => card.Flip(false, FlipSeconds).Then(() => mCardState = CardState.Back);
}
