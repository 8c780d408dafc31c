namespace LanternStreet.Tests.Scene;

public class CameraTests
{
    readonly Stage stage = new();
    readonly Node tree = new() { X = 2000, Y = 300, Width = 100, Height = 100, Touchable = true };
    readonly Camera camera;

    public CameraTests()
    {
        camera = new Camera { X = 100, Width = 800, Height = 600, Limits = new SKRect(0, 0, 3000, 1000) };
        camera.Add(tree);
        stage.Screen.Add(camera);
    }

    SKPoint MiddleOfTree => tree.ToStage(new SKPoint(50, 50));

    [Theory]
    [InlineData(0, 0, 1, 400, 300)]         // the world's corner is the end
    [InlineData(9999, 9999, 1, 2600, 700)]
    [InlineData(1000, 600, 1, 1000, 600)]
    [InlineData(1000, 600, .25, 1500, 500)] // smaller than the window: it stands in the middle
    public void It_shows_nothing_beyond_the_world(float x, float y, float zoom, float seenX, float seenY)
    {
        camera.Zoom = zoom;
        camera.Center = new SKPoint(x, y);
        Assert.Equal(new SKPoint(seenX, seenY), camera.World.FromStage(new SKPoint(500, 300)));
    }

    [Fact]
    public void It_follows_slides_and_fits()
    {
        camera.Followed = tree;
        stage.Advance(5);
        Assert.Equal(500, MiddleOfTree.X, 1f);

        camera.Followed = null;
        camera.SlideTo(new SKPoint(500, 350), 1);
        stage.Advance(1);
        Assert.Equal(new SKPoint(2050, 300), MiddleOfTree);

        camera.Fit(new SKRect(1900, 200, 2200, 500));
        Assert.Equal((500, 2), (MiddleOfTree.X, camera.Zoom));
        Assert.Same(tree, stage.Root.Pick(MiddleOfTree));
    }

    [Fact]
    public void The_player_pulls_the_world_even_by_its_buttons()
    {
        camera.Pulled = true;
        camera.Center = new SKPoint(2000, 300);
        var hold = MiddleOfTree;
        stage.PointerPressed(hold);
        stage.PointerMoved(hold + new SKSize(120, 0));
        Assert.Equal(hold.X + 120, MiddleOfTree.X);
        stage.PointerMoved(hold + new SKSize(50_000, 0));
        stage.PointerReleased(hold + new SKSize(50_000, 0));
        Assert.Equal(400, camera.Center.X);
    }
}
