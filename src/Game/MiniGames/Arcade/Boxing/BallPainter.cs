using System.Numerics;

namespace LanternStreet.Game.MiniGames.Arcade.Boxing;

/// <summary>Draws balls, limbs, and shapes that lie on the surface of a ball, as the <see cref="RingCamera"/> sees them.</summary>
static class BallPainter
{
    const int CornersOfSpot = 20;
    const int CornersOfOutline = 9;
    const float Shade = .22f;
    const float LitShare = .87f;

    /// <summary>Draws a ball that is lit from the upper left.</summary>
    public static void Ball(this SKCanvas canvas, Vector3 center, float radius, SKColor color)
    {
        var point = RingCamera.Project(center);
        var size = radius * RingCamera.Scale(center);
        var shift = size * (1 - LitShare) * .7f;
        canvas.Dot(point.X, point.Y, size, color.Darken(Shade));
        canvas.Dot(point.X - shift, point.Y - shift, size * LitShare, color);
    }

    /// <summary>Draws a bright spot on the lit side of a ball, for what is smooth.</summary>
    public static void Shine(this SKCanvas canvas, Vector3 center, float radius)
    {
        var point = RingCamera.Project(center);
        var size = radius * RingCamera.Scale(center);
        canvas.Dot(point.X - size * .4f, point.Y - size * .45f, size * .2f, SKColors.White.Fade(.6f));
    }

    public static void Limb(this SKCanvas canvas, Vector3 from, Vector3 to, float thickness, SKColor color)
    {
        var (start, end) = (RingCamera.Project(from), RingCamera.Project(to));
        var width = thickness * (RingCamera.Scale(from) + RingCamera.Scale(to)) / 2;
        canvas.Line(start.X, start.Y, end.X, end.Y, color.Darken(Shade), width);
        canvas.Line(start.X - width * .08f, start.Y - width * .08f, end.X - width * .08f, end.Y - width * .08f, color, width * .8f);
    }

    /// <summary>
    /// Draws a round spot on the surface of a ball. What lies on the far side is hidden, so a face turns away by itself.
    /// </summary>
    /// <param name="axis">The direction from the middle of the ball to the middle of the spot.</param>
    /// <param name="side">A direction across the axis, along which the spot has its width.</param>
    /// <param name="halfWidth">In radians, as seen from the middle of the ball.</param>
    /// <param name="halfHeight">In radians.</param>
    public static void Spot(
        this SKCanvas canvas, Vector3 center, float radius, Vector3 axis, Vector3 side, float halfWidth, float halfHeight,
        SKColor color)
    {
        Span<Vector3> edge = stackalloc Vector3[CornersOfSpot];
        var up = Vector3.Cross(side, axis);
        for (var i = 0; i < CornersOfSpot; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / CornersOfSpot);
            var offset = side * (cos * halfWidth) + up * (sin * halfHeight);
            var angle = offset.Length();
            edge[i] = axis * MathF.Cos(angle) + offset / angle * MathF.Sin(angle);
        }

        // The visible part of the edge is in one piece. The outline of the ball closes it.
        var first = 0;
        while (first < CornersOfSpot && !(IsVisible(edge[first]) && !IsVisible(edge[(first + CornersOfSpot - 1) % CornersOfSpot])))
            first++;
        if (first == CornersOfSpot)
        {
            if (!IsVisible(edge[0])) return;
            first = 0;
        }
        Span<float> corners = stackalloc float[2 * (CornersOfSpot + CornersOfOutline)];
        var count = 0;
        var last = edge[first];
        for (var i = 0; i < CornersOfSpot && IsVisible(edge[(first + i) % CornersOfSpot]); i++)
        {
            last = edge[(first + i) % CornersOfSpot];
            AddCorner(last, corners);
        }
        if (count < 2 * CornersOfSpot)
        {
            var (from, to) = (OnOutline(last), OnOutline(edge[first]));
            for (var i = 0; i < CornersOfOutline; i++)
                AddCorner(Vector3.Normalize(Vector3.Lerp(from, to, i / (CornersOfOutline - 1f))), corners);
        }
        canvas.Polygon(color, corners[..count]);

        void AddCorner(Vector3 direction, Span<float> points)
        {
            var point = RingCamera.Project(center + radius * direction);
            points[count++] = point.X;
            points[count++] = point.Y;
        }
    }

    static bool IsVisible(Vector3 direction) => Vector3.Dot(direction, RingCamera.ToEye) >= 0;

    /// <summary>The nearest direction that lies on the visible outline of a ball.</summary>
    static Vector3 OnOutline(Vector3 direction) =>
        Vector3.Normalize(direction - Vector3.Dot(direction, RingCamera.ToEye) * RingCamera.ToEye);
}
