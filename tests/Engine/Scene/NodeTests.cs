/*
 * Checks that nodes survive changes to the tree during updates, that cached drawings are renewed
 * when they must be, and that coordinates convert through nested transforms. The caching tests
 * replace the stage's rasterizer with one whose task is already complete, so results do not depend
 * on background timing. Taking a screenshot draws a frame, so loops over screenshots give the
 * cache the frames it needs. Small drawing and clock nodes make updates and redraws visible to the
 * assertions.
 */
namespace LanternStreet.Tests.Scene;

public class NodeTests
{
    readonly Stage stage = new(seed: 1);

    /// <summary>Reads its stage in every update, which throws if it is updated after its removal.</summary>
    sealed class ClockReader : Node
    {
        public double LastUpdateTime { get; private set; }
        protected override void Update(float seconds) => LastUpdateTime = Stage.Time;
    }

    [Fact]
    public void Any_node_can_be_removed_during_an_update()
    {
        var parent = new ClockReader();
        var child = new ClockReader();
        var sibling = new ClockReader();
        stage.Screen.Add(parent);
        stage.Screen.Add(sibling);
        parent.Add(child);

        // Removes the child's own parent while the child's motions are running. The next motion is
        // due at the same moment and must be skipped.
        child.After(.1f, parent.Remove);
        child.After(.1f, () => Assert.Fail("A motion ran after its node was removed."));
        parent.After(.05f, sibling.Remove);
        // Each tick adds a child to the screen in the middle of an update.
        sibling.Tick(100, () => stage.Screen.Add(new ClockReader()));
        stage.Advance(1);

        Assert.False(parent.OnStage || child.OnStage || sibling.OnStage);
        // Only clock readers can remain, which makes the cast valid. Each must have been updated
        // at the final time, including those added on the way.
        Assert.All(stage.Screen.Children, node => Assert.Equal(stage.Time, ((ClockReader)node).LastUpdateTime));
    }

    /// <summary>Draws red in English and blue in other languages.</summary>
    sealed class LanguageSwatch : Node
    {
        protected override void Draw(SKCanvas canvas) =>
            canvas.Clear(Stage.Language == Language.English ? SKColors.Red : SKColors.Blue);
    }

    [Fact]
    public void A_cached_node_is_redrawn_when_the_language_changes()
    {
        stage.Rasterize = (picture, size) => Task.FromResult(ParallelRenderer.Paint(picture, SKMatrix.Identity, size));
        var swatch = new LanguageSwatch { Width = 1920, Height = 1080, ClipsChildren = true, BitmapCacheMargin = 0 };
        stage.Screen.Add(new Node { swatch });
        // Repeated frames give the unchanged node time to be cached. Blue shows that the stage
        // does not start in English.
        for (var frame = 0; frame < 6; frame++) Assert.Equal(SKColors.Blue, CenterPixel());

        stage.Language = Language.English;
        // The swatch itself has not changed, so a cache that ignored the language would still show
        // blue.
        Assert.Equal(SKColors.Red, CenterPixel());
    }

    [Fact]
    public void A_painting_that_fails_in_the_background_is_reported()
    {
        // The failure sits in the task and is not thrown by the call, so the stage must look at
        // the task's result in one of the next frames.
        stage.Rasterize = (_, _) => Task.FromException<SKImage>(new InvalidOperationException());
        stage.Screen.Add(new LanguageSwatch { Width = 1920, Height = 1080, BitmapCacheMargin = 0 });

        Assert.Throws<InvalidOperationException>(() =>
        {
            for (var frame = 0; frame < 6; frame++) CenterPixel();
        });
    }

    [Fact]
    public void An_enlarged_node_is_cached_at_its_size_on_screen_once_it_rests()
    {
        var cacheWidths = new List<int>();
        stage.Rasterize = (picture, size) =>
        {
            // Records the width of each bitmap that the cache asks for.
            cacheWidths.Add(size.Width);
            return Task.FromResult(ParallelRenderer.Paint(picture, SKMatrix.Identity, size));
        };
        var parent = new Node { new LanguageSwatch { Width = 1200, Height = 1200, BitmapCacheMargin = 0 } };
        stage.Screen.Add(parent);

        // The node rests at scale 1, grows for five frames and then rests at 2. Caching while it
        // grows would paint a bitmap for sizes that are replaced in the next frame.
        float[] scaleOfEachFrame = [1, 1, 1, 1, 1, 1.2f, 1.4f, 1.6f, 1.8f, 2, 2, 2, 2, 2, 2, 2];
        foreach (var scale in scaleOfEachFrame)
        {
            parent.Scale = scale;
            stage.Screenshot(new SKSizeI(240, 135)).Dispose();
        }

        // A picture 240 wide shows the stage at an eighth of its size, so 1200 units take 150
        // pixels, and 300 at double scale. A width such as 210, for scale 1.4, must not appear.
        Assert.Equal([150, 300], cacheWidths);
    }

    /// <summary>
    /// Draws one frame at 16 by 9 pixels and reads its middle, so each call also moves the caching
    /// on by a frame.
    /// </summary>
    SKColor CenterPixel()
    {
        using var picture = SKBitmap.FromImage(stage.Screenshot(new SKSizeI(16, 9)));
        return picture.GetPixel(8, 4);
    }

    [Fact]
    public void A_reparented_node_keeps_its_motions_and_the_pointer()
    {
        var left = new Node();
        var right = new Node { X = 500 };
        var card = new ClockReader { Width = 100, Height = 100, Touchable = true, AllowsRapidPresses = true };
        stage.Screen.Add(left);
        stage.Screen.Add(right);
        left.Add(card);
        card.MoveTo(100, 0, 1);
        stage.PointerPressed(new SKPoint(50, 50));
        stage.Advance(.5);

        // The card changes parents halfway through its motion and while it is pressed; neither may
        // be interrupted.
        right.Add(card);
        stage.Advance(.5);

        Assert.Empty(left.Children);
        Assert.Equal((100, stage.Time, card), (card.X, card.LastUpdateTime, stage.PressedNode));
        // The motion ends at the local X of 100, which is 600 on the stage because the new parent
        // is at 500.
        Assert.Equal(new SKPoint(600, 0), card.ToStage(default));
    }

    [Fact]
    public void Local_and_stage_coordinates_convert_both_ways()
    {
        // Rotation, scaling and mirroring are nested, so applying them in the wrong order in one
        // direction would break the round trip.
        var outer = stage.Screen.AddChild(new Node { X = 300, Y = 200, Width = 400, Height = 300, Rotation = 30, Scale = 1.5f });
        var inner = new Node { X = 50, Y = 20, Width = 100, Height = 60, Rotation = -90, ScaleX = -1, Touchable = true };
        outer.Add(inner);
        // The point lies inside the 100 by 60 node, so a hit test at its stage position must find
        // that node.
        var point = new SKPoint(10, 50);

        var stagePoint = inner.ToStage(point);
        var roundTrip = inner.FromStage(stagePoint);

        Assert.Equal((10, 50), (MathF.Round(roundTrip.X, 2), MathF.Round(roundTrip.Y, 2)));
        Assert.Same(inner, stage.Root.HitTest(stagePoint));
    }
}
