/*
 * Draws a boxer in perspective out of flat discs and lines, without a 3D engine. The owner calls
 * Place and sets the pose, then DrawShadow, then Draw. Draw turns each part of the body into a
 * depth and a drawing action, sorts them and paints from far to near. PointOf and DirectionOf
 * carry body coordinates into the ring, including turn and fall; gloves are given in ring
 * coordinates already. The head is one part with an order of its own, in which hair, face and hat
 * are spots on a ball.
 */
using System.Numerics;

namespace LanternStreet.Game.MiniGames.Arcade.Boxing;

/// <summary>
/// Draws a person of balls and limbs in the ring. It can be turned in any direction. Points of the body have x to the person's
/// right, y to the front and z up.
/// </summary>
sealed class BoxerFigure(BoxerLook look)
{
    const float HeadRadius = .84f;
    const float HatRadius = .9f;
    const float HatBrimRadius = 1.02f;
    const float GloveSize = .5f;
    const float CurlRadius = .3f;

    /// <summary>The top of the head. Straight above it, a spot would have no direction.</summary>
    const float TopElevation = 1.5f;

    /// <summary>Azimuth and elevation of each curl. The face, at azimuth 0, stays free.</summary>
    static readonly (float Azimuth, float Elevation)[] Curls =
    [
        .. Enumerable.Range(0, 6).Select(i => (1.4f + i * .7f, -.2f)),
        .. Enumerable.Range(0, 7).Select(i => (1.1f + i * .68f, .3f)),
        .. Enumerable.Range(0, 9).Select(i => (i * MathF.Tau / 9, .82f)),
        .. Enumerable.Range(0, 4).Select(i => (.4f + i * MathF.Tau / 4, 1.3f)),
    ];

    /// <summary>Where the hair is tied up, from the middle of the head.</summary>
    static readonly Vector3[] OneKnot = [new(0, -.5f, .72f)];
    /// <summary>
    /// One knot on each side of the head, mirrored in x.
    /// </summary>
    static readonly Vector3[] TwoKnots = [new(-.76f, -.1f, .6f), new(.76f, -.1f, .6f)];

    static readonly SKColor InkColor = Colors.Rgb(0x2d2750);

    /// <summary>
    /// Refilled by each Draw. A greater depth is farther from the eye.
    /// </summary>
    readonly List<(float Depth, Action<SKCanvas> Draw)> parts = [];
    Vector2 position;
    /// <summary>
    /// Must have length 1, since DirectionOf multiplies by it and would otherwise stretch the body.
    /// </summary>
    Vector2 forward;
    Vector2 right;

    /// <summary>How far the body has fallen over backwards, in radians.</summary>
    public float FallAngle { get; set; }

    /// <summary>The head's distance from its usual place.</summary>
    public Vector3 HeadShift { get; set; }

    public BoxerExpression Expression { get; set; }

    /// <summary>The position of the left and the right glove on the floor, and their height.</summary>
    public (Vector3 Left, Vector3 Right) Gloves { get; set; }

    /// <summary>How much larger than usual the left and the right glove are drawn.</summary>
    public (float Left, float Right) GloveScale { get; set; } = (1, 1);

    /// <summary>How far the left foot is in front of the right one.</summary>
    public float Stride { get; set; }

    /// <summary>
    /// The shift is added in body coordinates, so it turns and falls along with the boxer. Size
    /// raises the head but does not enlarge the shift.
    /// </summary>
    public Vector3 HeadCenter => PointOf(new Vector3(0, .12f, 2.2f * look.Size) + HeadShift);

    /// <summary>Converts a point of the body to one of the ring.</summary>
    public Vector3 PointOf(Vector3 local) => new Vector3(position, 0) + DirectionOf(local);

    public void Place(Vector2 position, Vector2 forward)
    {
        this.position = position;
        this.forward = forward;
        // A quarter turn clockwise: facing (0, 1) gives (1, 0) as the right.
        right = new Vector2(forward.Y, -forward.X);
    }

    /// <summary>
    /// Draw does not call this. It has to come first, or the shadow would lie over the figure.
    /// </summary>
    public void DrawShadow(SKCanvas canvas)
    {
        // For a falling boxer the shadow follows a point at height 1.2, which ends up about 1.2
        // behind the feet. Setting Z to 0 afterwards drops it to the floor.
        var middle = PointOf(new Vector3(0, 0, FallAngle > 0 ? 1.2f : 0)) with { Z = 0 };
        var center = RingCamera.Project(middle);
        var size = RingCamera.Scale(middle);
        // Without a blur, which would cost as much as the whole figure.
        canvas.DrawOval(center.X, center.Y, 1.15f * size, .85f * size, Ink.Fill(Theme.Shadow.Fade(.12f)));
        canvas.DrawOval(center.X, center.Y, size, .7f * size, Ink.Fill(Theme.Shadow.Fade(.2f)));
        foreach (var glove in (ReadOnlySpan<Vector3>)[Gloves.Left, Gloves.Right])
        {
            var point = RingCamera.Project(glove with { Z = 0 });
            canvas.DrawOval(point.X, point.Y, .42f * size, .3f * size, Ink.Fill(Theme.Shadow.Fade(.2f)));
        }
    }

    public void Draw(SKCanvas canvas)
    {
        parts.Clear();
        AddBody();
        AddArm(-1, Gloves.Left, GloveScale.Left);
        AddArm(1, Gloves.Right, GloveScale.Right);
        // Computed once, so that the depth and the drawing use the same point.
        var head = HeadCenter;
        parts.Add((RingCamera.Depth(head), target => DrawHead(target, head)));
        if (look.Umbrella is { } umbrella) AddUmbrella(umbrella);
        // Farthest first, so nearer parts cover the others. The sort does not keep the order of
        // equal depths, which is why parts that belong in front get a small bonus in their depth.
        parts.Sort((a, b) => b.Depth.CompareTo(a.Depth));
        foreach (var part in parts) part.Draw(canvas);
    }

    void AddBody()
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // The feet move in opposite directions: a Stride of .3 puts the left foot .3 forward
            // and the right one .3 back.
            var step = -side * Stride;
            var foot = new Vector3(side * .36f, step + .1f, .2f);
            AddLimb(new Vector3(side * .3f, 0, .7f), foot, .36f, look.Trousers);
            AddBall(foot + new Vector3(0, .08f, 0), .27f, look.Shoes);
        }
        AddBall(new Vector3(0, 0, .85f * look.Size), .62f * look.Size, look.Trousers);
        AddBall(new Vector3(0, .03f, 1.3f * look.Size), .7f * look.Size, look.Shirt);
    }

    /// <summary>
    /// The glove is already a point of the ring, while the shoulder is converted from the body
    /// here.
    /// </summary>
    void AddArm(int side, Vector3 glove, float scale)
    {
        var radius = GloveSize * scale;
        var shoulder = PointOf(new Vector3(side * .66f, .05f, 1.45f) * look.Size);
        // A little less than halfway to the glove, pushed outwards and down so that the arm looks
        // bent.
        var elbow = Vector3.Lerp(shoulder, glove, .45f) + new Vector3(right * (side * .12f), -.12f);
        // On the line from the glove to the elbow, at .75 of the glove's radius, so the white cuff
        // sticks out behind the glove. Elbow and glove must not coincide, or the direction would
        // be undefined.
        var wrist = glove + Vector3.Normalize(elbow - glove) * (radius * .75f);
        // The .1 brings the upper arm nearer than its shoulder, which lies close to the trunk and
        // could be covered by it.
        parts.Add((RingCamera.Depth(shoulder) - .1f, canvas => canvas.Limb(shoulder, elbow, .34f, look.Shirt)));
        parts.Add((RingCamera.Depth(Vector3.Lerp(elbow, wrist, .3f)), canvas => canvas.Limb(elbow, wrist, .28f, look.Skin)));
        // The .2 keeps the glove in front of its own forearm.
        parts.Add((RingCamera.Depth(glove) - .2f, canvas => DrawGlove(canvas, side, glove, wrist, radius)));
    }

    void DrawGlove(SKCanvas canvas, int side, Vector3 glove, Vector3 wrist, float radius)
    {
        canvas.Ball(wrist, radius * .62f, SKColors.White);
        canvas.Ball(glove, radius, look.Gloves);
        // On the inner side of the glove: -side points towards the other hand.
        var thumb = glove + new Vector3(right * (-side * radius * .62f) + forward * (radius * .1f), radius * .35f);
        canvas.Ball(thumb, radius * .42f, look.Gloves);
        canvas.Shine(glove, radius);
    }

    /// <summary>Adds an umbrella that leans on the shoulder: a cone of panels in two colours.</summary>
    void AddUmbrella(SKColor color)
    {
        const int panels = 8;
        const float radius = 1.5f;
        // The centre of the rim; the tip lies .75 further along the axis.
        var middle = PointOf(new Vector3(.45f, -.75f, 2.6f * look.Size));
        var axis = Vector3.Normalize(DirectionOf(new Vector3(.2f, -.62f, .75f)));
        // Any direction across the axis would do as the start of the rim. The body's x is never
        // parallel to this axis, so the cross product has a length.
        var side = Vector3.Normalize(Vector3.Cross(axis, DirectionOf(Vector3.UnitX)));
        var tip = middle + axis * .75f;
        AddLimb(new Vector3(.5f, .2f, 1.2f), new Vector3(.45f, -.75f, 2.6f * look.Size), .09f, SKColors.White);
        // The whole cover is sorted by the depth of its tip, and its panels are drawn in a fixed
        // order.
        parts.Add((RingCamera.Depth(tip), canvas =>
        {
            // If the axis points towards the eye, the outside is seen; otherwise the inside, which
            // is darkened by a further .25.
            var (top, isOutside) = (RingCamera.Project(tip), Vector3.Dot(axis, RingCamera.ToEye) > 0);
            for (var panel = 0; panel < panels; panel++)
            {
                // The last panel ends at RimAt(8), a full turn and thus the same point as
                // RimAt(0), which closes the cover.
                var (start, end) = (RimAt(panel), RimAt(panel + 1));
                // The middle of the outer edge is pulled in by 7 percent, so the rim curves
                // inwards between the ribs.
                var belly = RingCamera.Project(Vector3.Lerp(middle, (start + end) / 2, .93f));
                var (from, to) = (RingCamera.Project(start), RingCamera.Project(end));
                var shade = color.Darken((panel % 2 == 0 ? 0 : .12f) + (isOutside ? 0 : .25f));
                canvas.Polygon(shade, top.X, top.Y, from.X, from.Y, belly.X, belly.Y, to.X, to.Y);
            }
            canvas.Ball(tip, .12f, SKColors.White);
        }
        ));

        Vector3 RimAt(int panel) =>
            middle + radius * Vector3.Transform(side, Quaternion.CreateFromAxisAngle(axis, panel * MathF.Tau / panels));
    }

    /// <summary>The direction of a point of the head, seen from its middle.</summary>
    static Vector3 OnHead(float azimuth, float elevation)
    {
        var (sinA, cosA) = MathF.SinCos(azimuth);
        var (sinE, cosE) = MathF.SinCos(elevation);
        // Azimuth 0 and elevation 0 give (0, 1, 0), the front. A growing azimuth turns to the
        // person's right, a growing elevation goes up.
        return new Vector3(sinA * cosE, cosA * cosE, sinE);
    }

    void DrawHead(SKCanvas canvas, Vector3 center)
    {
        // Baldness wins over short hair. Short hair is mixed with skin so that the scalp shows
        // through.
        var hairColor = look.IsBald ? look.Skin : look.HasShortHair ? Colors.Mix(look.Hair, look.Skin, .3f) : look.Hair;
        if (look.HasLongHair) canvas.Ball(center + DirectionOf(new Vector3(0, -.28f, -.3f)), HeadRadius * .95f, hairColor);
        DrawKnots(isBehind: true);
        DrawCurls(isBehind: true);
        // The ball has the colour of the hair, and the face is laid on it as a spot of skin. What
        // the spot leaves free is the hair, so it looks right from behind too.
        canvas.Ball(center, HeadRadius, hairColor);
        Spot(0, -.32f, 1.02f, .92f, look.Skin);

        // The fringe.
        if (!look.HasShortHair)
        {
            Spot(-.38f, .5f, .42f, .2f, hairColor);
            Spot(.34f, .52f, .46f, .17f, hairColor);
        }
        // The near curls come after the fringe but before headband, beard and face, which
        // therefore stay visible.
        DrawCurls(isBehind: false);
        // A ring of 21 overlapping spots: each is .34 wide and they are .3 apart. Those on the far
        // side are hidden by the spot drawing.
        if (look.Headband is { } band)
            for (var angle = -3.1f; angle < 3.1f; angle += .3f) Spot(angle, .42f, .17f, .12f, band);
        if (look.HasBeard) Spot(0, -.85f, .62f, .42f, look.Hair);
        // After the beard, whose upper edge at -.43 would otherwise cover the mouth at -.52.
        DrawFace(Spot);
        if (look.Hat is { } hat)
        {
            // The brim lies on a larger ball than the head and so stands out from it. The crown is
            // drawn next and covers its upper part.
            Spot(0, .62f, .62f, .22f, hat.Darken(.25f), radius: HatBrimRadius);
            Spot(0, TopElevation, 1.02f, 1.02f, hat, radius: HatRadius);
        }
        DrawKnots(isBehind: false);

        void DrawKnots(bool isBehind)
        {
            if (!look.HasKnot) return;
            foreach (var place in look.HasTwoKnots ? TwoKnots : OneKnot)
            {
                var knot = center + DirectionOf(place);
                // The comparison of depths is evaluated first, then compared with isBehind, so a
                // knot is drawn in exactly one of the two passes: before the head or after it.
                if (RingCamera.Depth(knot) > RingCamera.Depth(center) == isBehind) canvas.Ball(knot, .34f, hairColor);
            }
        }

        // Around the head, but not over the face.
        void DrawCurls(bool isBehind)
        {
            if (!look.HasCurls) return;
            foreach (var (azimuth, elevation) in Curls)
            {
                // The centre lies slightly inside the head, so a curl stands out by about .23.
                var curl = center + DirectionOf(OnHead(azimuth, elevation) * HeadRadius * .92f);
                if (RingCamera.Depth(curl) > RingCamera.Depth(center) == isBehind) canvas.Ball(curl, CurlRadius, hairColor);
            }
        }

        void Spot(float azimuth, float elevation, float halfWidth, float halfHeight, SKColor color, float tilt = 0, float radius = HeadRadius)
        {
            var axis = DirectionOf(OnHead(azimuth, elevation));
            // For a spot in the middle of the face this is the person's right. It fails where the
            // axis points straight up the body, because the cross product is then zero.
            var across = Vector3.Normalize(Vector3.Cross(axis, DirectionOf(Vector3.UnitZ)));
            // A positive tilt lowers the end towards the person's right. Callers multiply by side
            // to mirror it for the left half.
            across = Vector3.Transform(across, Quaternion.CreateFromAxisAngle(axis, tilt));
            canvas.Spot(center, radius, axis, across, halfWidth, halfHeight, color);
        }
    }

    void DrawFace(SpotPainter spot)
    {
        // Only the eyes and the mouth of a shadow are visible.
        var ink = look.IsShadow ? look.Glasses ?? SKColors.White : InkColor;
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            if (look.Glasses is { } frame && !look.IsShadow)
            {
                // The lens is drawn over the frame and is .06 smaller all round, which leaves a
                // rim. The eye follows on top.
                spot(side * .38f, -.05f, .27f, .27f, frame);
                spot(side * .38f, -.05f, .21f, .21f, look.Skin.Lighten(.4f));
            }
            switch (Expression)
            {
                case BoxerExpression.Hurt:
                    // Two strokes that meet at the outer end and part towards the nose, like eyes
                    // squeezed shut.
                    spot(side * .38f, .03f, .17f, .045f, ink, side * .5f);
                    spot(side * .38f, -.09f, .17f, .045f, ink, side * -.3f);
                    break;
                case BoxerExpression.Dizzy:
                    spot(side * .38f, -.04f, .17f, .19f, SKColors.White);
                    spot(side * .38f, -.04f, .08f, .09f, ink);
                    break;
                default:
                    spot(side * .36f, -.04f, .1f, .15f, ink);
                    break;
            }
            // A negative tilt lowers the inner ends of the brows for a frown; a positive one
            // raises them.
            var (browHeight, browTilt) = Expression switch
            {
                BoxerExpression.Fierce => (.15f, -.25f),
                BoxerExpression.Hurt => (.2f, .8f),
                _ => (.27f, .4f),
            };
            spot(side * .38f, browHeight, .2f, .055f, look.Brow, side * browTilt);
            if (!look.IsShadow) spot(side * .62f, -.32f, .13f, .08f, Colors.Rgb(0xff8c8c, .5f));
        }
        spot(0, -.24f, .08f, .06f, look.Skin.Darken(.14f));
        // A thin line when calm, an open mouth otherwise.
        var (width, height) = Expression is BoxerExpression.Calm ? (.16f, .04f) : (.15f, .13f);
        spot(0, -.52f, width, height, look.IsShadow ? ink : Colors.Rgb(0x9c3a48));
    }

    /// <summary>Draws a spot on the head. Azimuth and elevation are 0 in the middle of the face.</summary>
    delegate void SpotPainter(
        float azimuth, float elevation, float halfWidth, float halfHeight, SKColor color, float tilt = 0, float radius = HeadRadius);

    void AddBall(Vector3 local, float radius, SKColor color)
    {
        // Converted now and not when drawn, so the sorted depth and the picture belong to the same
        // pose.
        var center = PointOf(local);
        parts.Add((RingCamera.Depth(center), canvas => canvas.Ball(center, radius, color)));
    }

    void AddLimb(Vector3 from, Vector3 to, float thickness, SKColor color)
    {
        var (start, end) = (PointOf(from), PointOf(to));
        // A limb has one depth, that of its middle, so a long one can be sorted wrongly against a
        // part near one of its ends.
        parts.Add((RingCamera.Depth((start + end) / 2), canvas => canvas.Limb(start, end, thickness, color)));
    }

    /// <summary>Converts a direction of the body to one of the ring.</summary>
    Vector3 DirectionOf(Vector3 local)
    {
        var (sin, cos) = MathF.SinCos(FallAngle);
        // Turns about the feet: at 0 nothing changes, and at 1.45 a point 1 above the floor ends
        // up about .99 behind and .12 high.
        var front = local.Y * cos - local.Z * sin;
        var up = local.Z * cos + local.Y * sin;
        return new Vector3(right * local.X + forward * front, up);
    }
}
