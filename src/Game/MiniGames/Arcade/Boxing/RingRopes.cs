/*
 * Draws half of the ring's fence, chosen once by areNear. The far half also holds the side ropes
 * and belongs behind the boxers; the near half is the front ropes and both front posts, and
 * belongs over them. Both halves are needed for a closed ring, as the side ropes end at the near
 * posts.
 */
using System.Numerics;

namespace LanternStreet.Game.MiniGames.Arcade.Boxing;

/// <summary>The ropes and posts of the ring: those at the camera's side, or all others.</summary>
sealed class RingRopes : Node
{
    const float LowestRope = .7f;
    const float RopeSpacing = .6f;
    const float RopeThickness = .11f;

    /// <summary>One can see the boxers through the ropes in front of them.</summary>
    const float NearOpacity = .55f;

    static readonly SKColor PostColor = Colors.Rgb(0xf7c04a);
    static readonly SKColor[] RopeColors = [Colors.Rgb(0xe8503f), SKColors.White, Colors.Rgb(0x4d86e0)];

    readonly bool areNear;

    public RingRopes(bool areNear)
    {
        this.areNear = areNear;
        Width = Stage.Width;
        Height = Stage.Height;
        BitmapCacheMargin = 0;
    }

    protected override void Draw(SKCanvas canvas)
    {
        var farLeft = new Vector2(-RingBackdrop.MatHalfWidth, RingBackdrop.MatHalfDepth);
        var farRight = farLeft with { X = -farLeft.X };
        // Negating a corner gives the one diagonally opposite, so the near left is minus the far
        // right.
        var (nearLeft, nearRight) = (-farRight, -farLeft);
        if (areNear)
        {
            DrawRopes(canvas, nearLeft, nearRight, NearOpacity);
            DrawPost(canvas, nearLeft);
            DrawPost(canvas, nearRight);
            return;
        }
        DrawRopes(canvas, farLeft, farRight);
        DrawPost(canvas, farLeft);
        DrawPost(canvas, farRight);
        // The side ropes come towards the camera, so they are drawn after the far posts they start
        // from.
        DrawRopes(canvas, farLeft, nearLeft);
        DrawRopes(canvas, farRight, nearRight);
    }

    static void DrawRopes(SKCanvas canvas, Vector2 from, Vector2 to, float opacity = 1)
    {
        for (var rope = 0; rope < RopeColors.Length; rope++)
        {
            // The ropes hang at .7, 1.3 and 1.9, all below the post's top at 2.3.
            var height = LowestRope + RopeSpacing * rope;
            canvas.Limb(new Vector3(from, height), new Vector3(to, height), RopeThickness, RopeColors[rope].Fade(opacity));
        }
    }

    static void DrawPost(SKCanvas canvas, Vector2 place)
    {
        canvas.Limb(new Vector3(place, 0), new Vector3(place, 2.3f), .34f, PostColor);
        // The ball reaches down to 2.15 and so hides the end of the post.
        canvas.Ball(new Vector3(place, 2.45f), .3f, RopeColors[0]);
    }
}
