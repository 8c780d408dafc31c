/*
 * Runs small bill matches one after another as a demonstration. Step, called at the match's own
 * step rate, makes a match and its track whenever none is moving, advances it and presses in place
 * of a player. Draw then places the bill by the track's smoothed position, scaled like the track.
 */
namespace LanternStreet.Game.MiniGames.Arcade.Bill;

/// <summary>Demonstrates the struggle for the bill: a hand clicks whenever the bill is left of the middle.</summary>
sealed class BillExampleView : Node
{
    const float TrackScale = .52f;
    const float TrackTop = 180;
    const int StepsPerClick = 4;

    readonly Random random;
    readonly DemoHandPicture hand = new() { X = 420, Y = 240 };
    PayBillMatch? match;
    BillTrackView? track;
    int stepsSinceClick;

    public BillExampleView(Random random)
    {
        this.random = random;
        Width = 560;
        Height = 330;
        Add(hand);
    }

    protected override void OnEnterStage() => Tick(PayBillMatch.StepsPerSecond, Step);

    void Step()
    {
        if (match is not { isMove: true })
        {
            match = new PayBillMatch(random);
            track?.Remove();
            track = AddChild(new BillTrackView(match) { Y = TrackTop, Pivot = default, Scale = TrackScale });
            track.X = (Width - track.Width * TrackScale) / 2;
        }
        match.Step();
        // The counter rises on every step, also while the bill is right of the middle, so clicks
        // are at least 4 steps apart and a longer wait ends on the first step with Position at or
        // below 0.
        if (++stepsSinceClick < StepsPerClick || match.Position > 0) return;
        stepsSinceClick = 0;
        match.Press();
        hand.ShowClick();
    }

    protected override void Update(float seconds) => Redraw();

    protected override void Draw(SKCanvas canvas)
    {
        canvas.GradientBox(0, 0, Width, Height, Colors.Rgb(0xf7dcb8), Colors.Rgb(0xe0a878), Corner.Picture);
        var x = Width / 2 + (track?.ShownPosition ?? 0) * TrackScale;
        canvas.DrawArt("bill/bill", SKRect.Create(x - 70, 20, 140, 145));
    }
}
