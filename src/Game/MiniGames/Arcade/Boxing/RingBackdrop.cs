/*
 * Paints the still part of the scene from back to front: floor, wall, platform and mat, each
 * covering part of what came before. Shapes are given in ring units and go through RingCamera, so
 * they line up with the boxers and the ropes. RingRopes takes its corners from the mat's half
 * sizes here, and changing MatMargin moves the posts too.
 */
using System.Numerics;
using LanternStreet.Core.MiniGames.Boxing;

namespace LanternStreet.Game.MiniGames.Arcade.Boxing;

/// <summary>The cellar and the floor of the ring. Its ropes are <see cref="RingRopes"/>.</summary>
sealed class RingBackdrop : Node
{
    const float MatMargin = .9f;

    public const float MatHalfWidth = BoxingRing.HalfWidth + MatMargin;
    public const float MatHalfDepth = BoxingRing.HalfDepth + MatMargin;

    const float PlatformHeight = 1.1f;
    const float WallY = 13.5f;
    const float PlankWidth = 1.7f;

    static readonly SKColor FloorColor = Colors.Rgb(0x4a3350);
    static readonly SKColor WallColor = Colors.Rgb(0x35264a);
    static readonly SKColor MatColor = Colors.Rgb(0xf3dfc0);
    static readonly SKColor ApronColor = Colors.Rgb(0xc8463c);

    public RingBackdrop()
    {
        Width = Stage.Width;
        Height = Stage.Height;
        BitmapCacheMargin = 0;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Box(0, 0, Width, Height, FloorColor);
        DrawFloor(canvas);
        DrawWall(canvas);
        DrawPlatform(canvas);
        DrawMat(canvas);
    }

    static void DrawFloor(SKCanvas canvas)
    {
        // The gaps between planks keep one x from front to wall. Projecting both ends makes them
        // draw together in the distance.
        for (var x = -22f; x <= 22; x += PlankWidth)
        {
            var near = RingCamera.Project(new Vector2(x, -12));
            var far = RingCamera.Project(new Vector2(x, WallY));
            canvas.Line(near.X, near.Y, far.X, far.Y, FloorColor.Darken(.3f), 4);
        }
    }

    void DrawWall(SKCanvas canvas)
    {
        // The wall stands where the floor at WallY lands on the screen, which is also where the
        // plank lines end.
        var foot = RingCamera.Project(new Vector2(0, WallY)).Y;
        canvas.Box(0, 0, Width, foot, WallColor);
        const float brickWidth = 92;
        const float brickHeight = 30;
        // Rows are laid upwards from the foot, so a row that doesn't fit is cut at the top. Odd
        // rows start 46 pixels further left, half a brick. The shade follows from place and row,
        // so it is the same at each drawing: in row 0 the bricks at x 0, 92 and 184 are lightened
        // by .05, .08 and .11.
        for (var row = 0; row * brickHeight < foot; row++)
            for (var x = row % 2 * -brickWidth / 2; x < Width; x += brickWidth)
                canvas.Box(x + 3, foot - (row + 1) * brickHeight + 3, brickWidth - 6, brickHeight - 6,
                    WallColor.Lighten(.05f + .03f * ((int)(x / 7 + row * 5) % 3)), 5);
        canvas.Box(0, foot - 6, Width, 12, WallColor.Darken(.4f));
    }

    static void DrawPlatform(SKCanvas canvas)
    {
        var middle = RingCamera.Project(new Vector2(0, -1));
        canvas.Glow(middle.X, middle.Y + 30, 640, 520, 60, Colors.Rgb(0xffd98a, .34f));
        // Only the front of the platform is drawn, from the mat down to 1.1 below it, as the
        // camera looks from that side and from the middle.
        Quad(canvas, ApronColor,
            new Vector3(-MatHalfWidth, -MatHalfDepth, 0), new Vector3(MatHalfWidth, -MatHalfDepth, 0),
            new Vector3(MatHalfWidth, -MatHalfDepth, -PlatformHeight), new Vector3(-MatHalfWidth, -MatHalfDepth, -PlatformHeight));
        // Seven dark stripes, each half as wide as its period of 2/7 of the half width. The .1
        // keeps rounding from adding an eighth stripe at the right edge.
        for (var x = -MatHalfWidth; x < MatHalfWidth - .1f; x += 2 * MatHalfWidth / 7)
            Quad(canvas, ApronColor.Darken(.18f),
                new Vector3(x, -MatHalfDepth, 0), new Vector3(x + MatHalfWidth / 7, -MatHalfDepth, 0),
                new Vector3(x + MatHalfWidth / 7, -MatHalfDepth, -PlatformHeight), new Vector3(x, -MatHalfDepth, -PlatformHeight));
    }

    static void DrawMat(SKCanvas canvas)
    {
        // Each smaller quad covers the middle of the one before, which leaves a red border and a
        // thin darker edge around the mat.
        MatQuad(canvas, ApronColor.Lighten(.1f), MatHalfWidth, MatHalfDepth);
        MatQuad(canvas, MatColor.Darken(.1f), MatHalfWidth - .3f, MatHalfDepth - .3f);
        MatQuad(canvas, MatColor, MatHalfWidth - .45f, MatHalfDepth - .4f);
        // A lantern in the middle.
        Disc(canvas, ApronColor.Fade(.5f), 2.5f, 2.1f);
        // Discs in the mat's colour cut the red ones into bands, so the order matters. The last
        // four share the half depth 1.5 and meet at top and bottom, like the ribs of a lantern.
        Disc(canvas, MatColor, 2.2f, 1.8f);
        Disc(canvas, ApronColor.Fade(.42f), 1.5f, 1.5f);
        Disc(canvas, MatColor, .75f, 1.5f);
        Disc(canvas, ApronColor.Fade(.42f), .6f, 1.5f);
    }

    static void Disc(SKCanvas canvas, SKColor color, float halfWidth, float halfDepth)
    {
        const int corners = 48;
        Span<float> points = stackalloc float[2 * corners];
        for (var i = 0; i < corners; i++)
        {
            // Each point of the rim is projected by itself, so the disc gets the same perspective
            // as the mat. The 48 points fill the span as pairs of x and y.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / corners);
            var point = RingCamera.Project(new Vector2(cos * halfWidth, sin * halfDepth));
            (points[2 * i], points[2 * i + 1]) = (point.X, point.Y);
        }
        canvas.Polygon(color, points);
    }

    static void MatQuad(SKCanvas canvas, SKColor color, float halfWidth, float halfDepth) => Quad(canvas, color,
        new Vector3(-halfWidth, -halfDepth, 0), new Vector3(halfWidth, -halfDepth, 0),
        new Vector3(halfWidth, halfDepth, 0), new Vector3(-halfWidth, halfDepth, 0));

    static void Quad(SKCanvas canvas, SKColor color, Vector3 a, Vector3 b, Vector3 c, Vector3 d)
    {
        // The corners must follow one another around the edge, or the polygon would cross itself.
        var (pa, pb, pc, pd) = (RingCamera.Project(a), RingCamera.Project(b), RingCamera.Project(c), RingCamera.Project(d));
        canvas.Polygon(color, pa.X, pa.Y, pb.X, pb.Y, pc.X, pc.Y, pd.X, pd.Y);
    }
}
