/*
 * Loops one chimney past a sparrow that flaps by a height rule instead of by input. Entering the
 * stage starts the sparrow under gravity; Update then moves the chimney, marks it as passed and
 * triggers a flap with a hand click. Collisions are not tested, so the constants alone keep the
 * sparrow inside the gap.
 */
namespace LanternStreet.Game.MiniGames.Arcade.Bird;

/// <summary>Demonstrates the sparrow game: an animated hand keeps the sparrow level while chimneys pass.</summary>
sealed class BirdExampleView : Node
{
    const float ScrollSpeed = 215;
    const float GapCenter = 215;
    const float GapHeight = 220;

    /// <summary>The sparrow flaps whenever it has sunk to this height.</summary>
    const float FlapY = 255;

    readonly Bird bird = new();
    readonly DemoHandPicture hand = new() { X = 40, Y = 320 };
    readonly Pipes obstacle;

    public BirdExampleView()
    {
        Width = 560;
        Height = 420;
        ClipsChildren = true;
        ClipRadius = Corner.Picture;
        obstacle = AddChild(new Pipes(GapCenter, GapHeight, Height) { X = Width });
        Add(bird);
        Add(hand);
    }

    protected override void OnEnterStage()
    {
        // SetFree must come first, because it turns gravity off and starts the hovering that
        // SetControl ends.
        bird.SetFree(new SKPoint(200, GapCenter));
        bird.SetControl();
    }

    protected override void Update(float seconds)
    {
        obstacle.X = obstacle.X < -2 * Pipes.ObstacleWidth ? Width : obstacle.X - ScrollSpeed * seconds;
        // Computed afresh each frame, so the mark clears by itself when the chimney jumps back to
        // the right edge.
        obstacle.IsPassed = obstacle.X + Pipes.ObstacleWidth / 2 < bird.Center.X;
        // A flap at 255 lifts the sparrow by about 440² / (2 × 1250) = 77, to around 178, before
        // it sinks again.
        if (bird.Center.Y < FlapY) return;
        bird.Fly();
        hand.ShowClick();
    }

    protected override void Draw(SKCanvas canvas) =>
        canvas.GradientBox(0, 0, Width, Height, Colors.Rgb(0x6a5aa0), Colors.Rgb(0xf2b48c));
}
