namespace LanternStreet.Game.DevTools;

/// <summary>What falls, rolls, leans and jumps.</summary>
static class PhysicsPage
{
    public static Node Make(GameStage stage)
    {
        string Say(string simplified, string traditional, string english) => stage.Say(simplified, traditional, english);
        var drum = new Drum();
        var tipsy = new Tipsy();
        var run = new BallRun();
        return Samples.Board(Say("物理", "物理", "Physics"),
            Samples.Card(Say("十五个球", "十五個球", "Fifteen balls"), new Inset(drum),
                new Button(Say("摇一摇", "搖一搖", "Shake them")) { Pressed = drum.Shake }.At(Place.Middle)),
            Samples.Card(Say("别倒！", "別倒！", "Stay up!"), new Inset(tipsy),
                new Row(Gap.Inner) { Justify = Place.Middle }.Holding(
                    new IconButton("left", () => tipsy.Nudge(-1), size: 54),
                    new IconButton("right", () => tipsy.Nudge(1), size: 54))),
            Samples.Card(Say("点一下就跳", "點一下就跳", "A touch makes it jump"), new Inset(run)));
    }
}
