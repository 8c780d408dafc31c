namespace LanternStreet.Game.Social;

/// <summary>The action cards, spread out in a fan.</summary>
sealed class ActionCardFan : ZStack
{
    /// <summary>The distance of the pivot from the top of a card, in card heights.</summary>
    const float PivotDistance = 11;

    const float StepDegrees = 5;
    const float MaxSpreadDegrees = 27;
    const float OpenSeconds = .4f;
    const float CloseSeconds = .16f;

    /// <summary>Returns the width of an open fan.</summary>
    public static float WidthOf(int cardCount) =>
        Math.Min(cardCount * StepDegrees, MaxSpreadDegrees) * PivotDistance * ActionCard.CardHeight * MathF.PI / 180;

    public ActionCardFan(IEnumerable<ActionCard> cards)
    {
        this.WithChildren(cards);
        foreach (var card in VisibleElements) card.Pivot = new SKPoint(.5f, PivotDistance);
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Opacity = 0;
        FadeTo(1, .15f);
        var cards = VisibleElements;
        var step = Math.Min(StepDegrees, MaxSpreadDegrees / cards.Length);
        for (var i = 0; i < cards.Length; i++)
        {
            var card = cards[i];
            var degrees = (i - (cards.Length - 1) / 2f) * step;
            card.RotateTo(degrees, OpenSeconds, Ease.OutBack);
        }
    }

    /// <summary>Folds the cards together, fades them out and removes the fan.</summary>
    public void Close()
    {
        foreach (var card in VisibleElements) card.RotateTo(0, CloseSeconds);
        FadeTo(0, CloseSeconds).Then(Remove);
    }
}
