namespace LanternStreet.Game.Social;

/// <summary>The action cards, in up to two rows. They appear one after the other.</summary>
sealed class ActionCardGrid : Grid
{
    const int MaxColumns = 4;
    const float CardGap = 6;
    const float StaggerSeconds = .04f;
    const float OpenSeconds = .25f;
    const float CloseSeconds = .16f;

    readonly ActionCard[] cards;

    public ActionCardGrid(ActionCard[] cards) : base(ColumnsFor(cards.Length), CardGap)
    {
        this.cards = cards;
        FixedWidth = WidthOf(cards.Length);
        this.WithChildren(cards);
    }

    public static float WidthOf(int cardCount) => ColumnsFor(cardCount) * (ActionCard.CardWidth + CardGap) - CardGap;

    /// <summary>Fades the cards out and removes them.</summary>
    public void Close()
    {
        foreach (var card in cards) card.Disabled = true;
        FadeTo(0, CloseSeconds).Then(Remove);
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        foreach (var (index, card) in cards.Index())
        {
            card.Scale = 0;
            After(index * StaggerSeconds, () => card.ScaleTo(1, OpenSeconds, Ease.OutBack));
        }
    }

    static int ColumnsFor(int cardCount) => cardCount <= MaxColumns ? cardCount : (cardCount + 1) / 2;
}
