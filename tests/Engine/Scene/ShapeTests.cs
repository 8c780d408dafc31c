/*
 * Checks that shapes are hit along their drawn outline and that a sketch pad turns pointer
 * movement into strokes, both through the stage's own hit testing and pointer input.
 */
namespace LanternStreet.Tests.Scene;

public class ShapeTests
{
    readonly Stage stage = new(seed: 1);

    [Fact]
    public void Hit_testing_follows_the_outline_of_a_shape()
    {
        var below = stage.Screen.AddChild(new Node { Width = 500, Height = 500, Touchable = true });
        SKPoint[] corners = [new(0, 0), new(100, 0), new(100, 20), new(20, 20), new(20, 100), new(0, 100)];
        var hook = stage.Screen.AddChild(new Polygon(corners));
        var arrow = new Polyline(new SKPoint(200, 100), new(300, 200), new(300, 400)) { HasArrowhead = true };
        stage.Screen.Add(arrow);
        hook.Touchable = true;
        arrow.Touchable = true;

        // (60, 60) lies within the hook's bounding box but outside its L, so the node below gets
        // it. (250, 155) is about 3.5 units off the arrow's slanted line and still hits, while
        // (300, 430) is 30 past its tip and misses.
        foreach (var (x, y, expected) in new (float, float, Node)[]
        {
            (10, 90, hook), (90, 10, hook), (60, 60, below),
            (250, 155, arrow), (305, 300, arrow), (250, 300, below), (300, 430, below),
        })
            Assert.Same(expected, stage.Root.HitTest(new SKPoint(x, y)));
    }

    [Fact]
    public void Strokes_follow_the_pointer_and_can_be_undone()
    {
        var pad = stage.Screen.AddChild(new SketchPad { X = 100, Width = 400, Height = 300 });
        foreach (var y in new[] { 50, 150 })
        {
            stage.PointerPressed(new SKPoint(150, y));
            for (var x = 150; x <= 250; x += 10) stage.PointerMoved(new SKPoint(x, y));
            stage.PointerReleased(new SKPoint(250, y));
        }
        var stroke = (Polyline)pad.Children[1];
        // Points are relative to the pad: its X of 100 turns 150 and 250 into 50 and 150.
        Assert.Equal((new SKPoint(50, 150), new SKPoint(150, 150)), (stroke.Points[0], stroke.Points[^1]));
        pad.Undo();
        Assert.Equal(50, ((Polyline)Assert.Single(pad.Children)).Points[0].Y);
        pad.Undo();
        // One undo more than there are strokes must do nothing.
        pad.Undo();
        Assert.Empty(pad.Children);
    }
}
