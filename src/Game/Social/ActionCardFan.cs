namespace LanternStreet.Game.Social;

/// <summary>Cards that are held out in a fan, until one is chosen.</summary>
sealed class ActionCardFan : ZStack
{
    const float Arm = 11;
    const float Step = 5;
    const float Widest = 27;
    const float TimeToOpen = .4f;
    const float TimeToFold = .16f;

    /// <summary>How wide so many cards are when they are fanned out.</summary>
    public static float WidthOf(int cards) => Math.Min(cards * Step, Widest) * Arm * ActionCard.CardHeight * MathF.PI / 180;

    public ActionCardFan(IEnumerable<ActionCard> cards)
    {
        this.WithChildren(cards);
        foreach (var card in VisibleElements) card.Pivot = new SKPoint(.5f, Arm);
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Opacity = 0;
        FadeTo(1, .15f);
        var cards = VisibleElements;
        var step = Math.Min(Step, Widest / cards.Length);
        for (var i = 0; i < cards.Length; i++)
        {
            var card = cards[i];
            var turn = (i - (cards.Length - 1) / 2f) * step;
            card.RotateTo(turn, TimeToOpen, Ease.OutBack);
        }
    }

    /// <summary>The cards go back together, and away.</summary>
    public void Fold()
    {
        foreach (var card in VisibleElements) card.RotateTo(0, TimeToFold);
        FadeTo(0, TimeToFold).Then(Remove);
    }
}
