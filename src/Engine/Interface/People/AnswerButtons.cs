namespace LanternStreet.Engine.Interface;

/// <summary>
/// The answer buttons of a dialogue. They look alike, because any of them may cost something. All are removed when one is pressed.
/// </summary>
sealed class AnswerButtons(int maxColumns, float gap) : Grid(1, gap)
{
    public void Offer(IReadOnlyList<string> choices, Action<int> onAnswer)
    {
        Clear();
        // Three answers share one row instead of two rows of unequal length.
        Columns = maxColumns > 1 && choices.Count == 3 ? 3 : Math.Min(maxColumns, choices.Count);
        for (var i = 0; i < choices.Count; i++)
        {
            var index = i;
            Add(new Button(choices[i]) { Kind = ButtonKind.Secondary, IsDefaultFocus = true, IsCostly = choices.Count > 1, Pressed = () => Choose(index) });
        }

        void Choose(int index)
        {
            Clear();
            onAnswer(index);
        }
    }

    public void ShowPrice(int answer, string price)
    {
        if (answer < Children.Count) ((Button)Children[answer]).Price = price;
    }

    public void ShowRefusal(int answer, string reason)
    {
        if (answer < Children.Count) ((Button)Children[answer]).RefusalText = reason;
    }
}
