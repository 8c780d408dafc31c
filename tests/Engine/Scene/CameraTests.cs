/*
 * Checks how a camera maps its world to the stage while it is clamped, follows, pans, zooms and is
 * dragged. The shared viewport is 800 by 600 at X = 100, so its middle is at (500, 300) on the
 * stage. Tests move the camera and read where the tree's centre, (2050, 350) in the world,
 * appears.
 */
namespace LanternStreet.Tests.Scene;

public class CameraTests
{
    readonly Stage stage = new(seed: 1);
    readonly Node tree = new() { X = 2000, Y = 300, Width = 100, Height = 100, Touchable = true };
    readonly Camera camera;

    public CameraTests()
    {
        camera = new Camera { X = 100, Width = 800, Height = 600, WorldBounds = new SKRect(0, 0, 3000, 1000) };
        camera.Add(tree);
        stage.Screen.Add(camera);
    }

    SKPoint TreeCenter => tree.ToStage(new SKPoint(50, 50));

    /// <summary>
    /// At zoom 1 half the view is 400 by 300, so the centre can range from (400, 300) to (2600,
    /// 700). At zoom .25 the view covers 3200 by 2400, more than the world.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 1, 400, 300)]         // clamped at the world's corner
    [InlineData(9999, 9999, 1, 2600, 700)]
    [InlineData(1000, 600, 1, 1000, 600)]
    [InlineData(1000, 600, .25, 1500, 500)] // a world smaller than the viewport is centered
    public void The_view_stays_inside_the_world_bounds(float x, float y, float zoom, float expectedX, float expectedY)
    {
        camera.Zoom = zoom;
        camera.Center = new SKPoint(x, y);
        Assert.Equal(new SKPoint(expectedX, expectedY), camera.World.FromStage(new SKPoint(500, 300)));
    }

    [Fact]
    public void The_camera_follows_a_target_pans_and_fits_a_rectangle()
    {
        camera.FollowTarget = tree;
        stage.Advance(5);
        Assert.Equal(500, TreeCenter.X, 1f);

        camera.FollowTarget = null;
        camera.PanTo(new SKPoint(500, 350), 1);
        stage.Advance(1);
        Assert.Equal(new SKPoint(2050, 300), TreeCenter);

        // A square of 300 fits 800 by 600 at zoom 2, limited by the height.
        camera.Fit(new SKRect(1900, 200, 2200, 500));
        Assert.Equal((500, 2), (TreeCenter.X, camera.Zoom));
        Assert.Same(tree, stage.Root.HitTest(TreeCenter));
    }

    [Fact]
    public void A_drag_pans_the_view_even_if_it_starts_on_a_touchable_node()
    {
        camera.CanPan = true;
        camera.Center = new SKPoint(2000, 300);
        var grabPoint = TreeCenter;
        stage.PointerPressed(grabPoint);
        stage.PointerMoved(grabPoint + new SKSize(120, 0));
        Assert.Equal(grabPoint.X + 120, TreeCenter.X);
        // The huge drag runs into the left limit, where the centre is half a viewport from the
        // edge.
        stage.PointerMoved(grabPoint + new SKSize(50_000, 0));
        stage.PointerReleased(grabPoint + new SKSize(50_000, 0));
        Assert.Equal(400, camera.Center.X);
    }
}
