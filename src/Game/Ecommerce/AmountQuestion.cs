namespace LanternStreet.Game.Ecommerce;

/// <summary>Asks how often to do something that cannot be taken back, and shows what each number brings.</summary>
static class AmountQuestion
{
    const float FieldWidth = 600;

    /// <param name="game">The stage.</param>
    /// <param name="question">The question.</param>
    /// <param name="max">The largest number. With 1 there is nothing to choose.</param>
    /// <param name="describe">Says what a number brings and costs.</param>
    /// <param name="confirm">Called with the number that was chosen.</param>
    /// <param name="proposed">The number that is chosen at first.</param>
    public static void Ask(GameStage game, string question, int max, Func<int, string> describe, Action<int> confirm, int proposed = 1)
    {
        var effect = new Label(describe(proposed), TextStyle.Body).Centered();
        var amount = new AmountField(proposed, 1, max)
        {
            Name = "question.amount",
            FixedWidth = FieldWidth,
            Changed = count => effect.Text = describe(count),
        };
        game.GlobalTip.ShowOffer(question, new Column(Gap.Inner) { max > 1 ? amount : null, effect }, () => confirm(amount.Value));
    }
}
