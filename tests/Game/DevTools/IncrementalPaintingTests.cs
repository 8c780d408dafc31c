using LanternStreet.Engine.Audit;
using LanternStreet.Game.DevTools;
using LanternStreet.Game.Street.City;

namespace LanternStreet.Tests.DevTools;

/// <summary>A node that changes its look without calling Redraw leaves stale pixels when only changes are repainted.</summary>
public class IncrementalPaintingTests
{
    const int Inputs = 8;
    const int FramesPerInput = 3;
    const int MaxSettlingFrames = 8;

    /// <summary>Edges are antialiased slightly differently where a repainted part ends.</summary>
    const int ChannelTolerance = 40;
    const int MaxDifferingPixels = 40;

    static readonly SKImageInfo Info = new(640, 360, SKColorType.Bgra8888, SKAlphaType.Premul);

    public static TheoryData<string> Pages => [.. GalleryPage.All.Select(page => page.Name)];

    [Theory, MemberData(nameof(Pages))]
    public void Repainting_only_the_changes_gives_the_same_picture(string name)
    {
        var game = TestGame.Create();
        // At once, so that no bitmap becomes ready between the two pictures that are compared.
        game.Rasterize = (picture, size) =>
        {
            using (picture) return Task.FromResult(ParallelRenderer.Paint(picture, SKMatrix.Identity, size));
        };
        GalleryPage.All.Single(page => page.Name == name).Show(game, game.Screen);
        var painter = new IncrementalPainter(game);
        var player = new RandomPlayer(game, seed: 1);
        using var screen = new SKBitmap(Info);
        for (var input = 0; input < Inputs; input++)
        {
            for (var frame = 0; frame < FramesPerInput; frame++)
            {
                game.Advance(.05);
                // Their sprites arrive from another thread at any time.
                foreach (var pedestrian in game.Root.All<PedestrianSprite>()) pedestrian.Visible = false;
                painter.Paint(Info, screen.GetPixels(), screen.RowBytes);
            }
            // Lets bitmap caches settle: a cached node can lie a fraction of a pixel beside an uncached one.
            for (var frame = 0; game.NeedsRedraw && frame < MaxSettlingFrames; frame++)
                painter.Paint(Info, screen.GetPixels(), screen.RowBytes);
            painter.Paint(Info, screen.GetPixels(), screen.RowBytes);
            using var expected = game.Screenshot(Info.Size);
            var differing = CountDifferingPixels(screen, expected);
            Assert.True(differing <= MaxDifferingPixels, $"{differing} pixels after\n{string.Join('\n', player.RecentActions)}");
            player.Play(1);
        }
    }

    static int CountDifferingPixels(SKBitmap actual, SKImage expected)
    {
        using var expectedPixels = expected.PeekPixels();
        var first = actual.GetPixelSpan();
        var second = expectedPixels.GetPixelSpan();
        var count = 0;
        // Compares the green channel, which is the second byte of a pixel.
        for (var i = 1; i < first.Length; i += Info.BytesPerPixel)
            if (Math.Abs(first[i] - second[i]) > ChannelTolerance) count++;
        return count;
    }
}
