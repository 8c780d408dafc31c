/*
 * Plays an endless demonstration: each round builds a fresh board from the same rows, and the hand
 * pops its largest group until none has four stars. The board decides what goes and what it
 * brings, and the field then shows it. Play is a sequence of waits that starts when the node
 * enters the stage.
 */
namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>A small board that a hand plays again and again.</summary>
sealed class StarExample : Node
{
    const int Columns = 5;
    const int SmallestGroup = 4;
    const float TimeToReach = .6f;
    const float TimeToLook = 1.1f;
    const float TimeToEnjoy = 1.6f;

    /// <summary>
    /// Each string needs as many letters as there are columns. The largest group at the start is
    /// the five connected L.
    /// </summary>
    static readonly string[] rows = ["SPIIF", "LLPIF", "PLLIS", "FSLPS"];

    readonly Random dice;
    readonly Hand hand = new();

    public StarExample(Random dice)
    {
        this.dice = dice;
        Width = Columns * StarField.Cell;
        Height = rows.Length * StarField.Cell;
        ClipsChildren = true;
        ClipRadius = Corner.Picture;
        Add(hand);
    }

    protected override void OnEnterStage() => Run(Play());

    IEnumerable<Wait> Play()
    {
        while (true)
        {
            var board = StarBoard.Read(dice, rows);
            var field = AddChild(new StarField(board, Columns, rows.Length, isPlayed: false));
            // The field was added after the hand and would otherwise cover it.
            hand.BringToFront();
            hand.X = Width - Hand.Size;
            hand.Y = Height - Hand.Size;
            // Searched anew after each pop, because falling stars form new groups. An empty board
            // gives null, which also ends the loop.
            while (Largest(board) is { Count: >= SmallestGroup } group)
            {
                yield return TimeToLook;
                var goal = field.MiddleOf(group[0]);
                yield return hand.MoveTo(goal.X - 12, goal.Y - 4, TimeToReach, Ease.InOutQuad);
                hand.Pop(-.2f, .25f);
                // Comes before ShowPop, whose callback needs the result for the icons.
                var popped = board.ClearClickedList(group);
                field.ShowPop(group, view =>
                {
                    if (view.Star == group[0]) hand.TossIcons(popped.Gain, 40, popped.Attr.Talent().Icons[0]);
                });
            }
            // Reached in each round, so the outer loop pauses even when no group is large enough.
            yield return TimeToEnjoy;
            field.Remove();
        }
    }

    static IReadOnlyList<Star>? Largest(StarBoard board) =>
        board.StarList.Select(board.FindTheSameStar).MaxBy(group => group.Count);

    protected override void Draw(SKCanvas canvas) =>
        canvas.GradientBox(0, 0, Width, Height, Colors.Rgb(0x1f2358), Colors.Rgb(0x3b3475));
}
