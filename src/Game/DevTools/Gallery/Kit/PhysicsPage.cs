/*
 * Puts the three physics samples side by side, each in a titled card. The drum and the figure are
 * moved by the buttons under them, through Shake and Nudge. The runner has no button, because it
 * takes touches itself.
 */
namespace LanternStreet.Game.DevTools;

/// <summary>The physics samples: collisions, a hinge and a runner.</summary>
static class PhysicsPage
{
    public static Node Make(GameStage game)
    {
        string Say(string simplified, string traditional, string english) => game.Say(simplified, traditional, english);
        // The samples are made before the board, because the buttons' handlers have to refer to
        // the same nodes that are shown.
        var drum = new BallDrumSample();
        var figure = new BalanceSample();
        var run = new RunnerSample();
        return KitSamples.Board(Say("物理", "物理", "Physics"),
            KitSamples.Card(Say("十五个球", "十五個球", "Fifteen balls"), new FittedBox(drum),
                new Button(Say("摇一摇", "搖一搖", "Shake them")) { Pressed = drum.Shake }.AlignSelf(Alignment.Center)),
            KitSamples.Card(Say("别倒！", "別倒！", "Stay up!"), new FittedBox(figure),
                new Row(Gap.Inner) { Justify = Alignment.Center }.WithChildren(
                    new IconButton("left", () => figure.Nudge(-1), size: 54),
                    new IconButton("right", () => figure.Nudge(1), size: 54))),
            KitSamples.Card(Say("点一下就跳", "點一下就跳", "A touch makes it jump"), new FittedBox(run)));
    }
}
