namespace LanternStreet.Engine.Interface;

/// <summary>What the player can say next, the first answer being the one that most would give. They go once one is chosen.</summary>
sealed class Answers(int mostBeside, float gap) : Grid(1, gap)
{
    public void Offer(IReadOnlyList<string> choices, Action<int> chosen)
    {
        Clear();
        // Three stand in one row, not as two and one.
        Columns = mostBeside > 1 && choices.Count == 3 ? 3 : Math.Min(mostBeside, choices.Count);
        for (var i = 0; i < choices.Count; i++)
        {
            var index = i;
            Add(new Button(choices[i]) { Kind = i == 0 ? ButtonKind.Main : ButtonKind.Quiet, Pressed = () => Choose(index) });
        }

        void Choose(int index)
        {
            Clear();
            chosen(index);
        }
    }
}
