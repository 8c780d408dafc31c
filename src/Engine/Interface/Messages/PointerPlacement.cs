namespace LanternStreet.Engine.Interface;

/// <summary>Where the hand and the caption of a <see cref="Pointer"/> are, relative to its ring.</summary>
/// <param name="HandCorner">The ring's corner at which the hand is: -1 for left or top, 1 for right or bottom.</param>
/// <param name="CaptionOffset">The distance from the ring's centre to the caption's centre.</param>
sealed record PointerPlacement(SKPointI HandCorner, SKPoint CaptionOffset)
{
    const float HandWidth = 76;
    const float HandHeight = 92;
    const float SearchStep = 24;
    const int SearchSteps = 32;
    const float MinVisibleOpacity = .05f;

    /// <summary>A caption can hide most of a control up to this height, such as a button.</summary>
    const float SmallControlHeight = 120;

    // The costs of a position: for each covered square unit, and for each unit of distance from the ring.
    const float TextCost = 40;
    const float SmallControlCost = 20;
    const float ControlCost = .5f;
    const float DistanceCost = 60;

    /// <summary>What a new position must save before the caption moves there. It keeps the caption from jittering.</summary>
    const float MoveCost = 3000;

    static readonly SKPointI[] Corners = [new(1, 1), new(-1, 1), new(1, -1), new(-1, -1)];
    static readonly SKRect Screen = SKRect.Inflate(new SKRect(0, 0, Stage.Width, Stage.Height), -Gap.Inner, -Gap.Inner);

    /// <summary>Finds the placement near the ring that covers the fewest texts and controls of a screen.</summary>
    public static PointerPlacement Find(Node screen, SKRect ring, SKSize caption, PointerPlacement? current)
    {
        var obstacles = ObstaclesIn(screen, Screen).ToList();
        var corner = Corners.MinBy(candidate => HandCost(HandBounds(ring, candidate), obstacles));
        obstacles.Add(new Obstacle(HandBounds(ring, corner), TextCost));
        obstacles.Add(new Obstacle(ring, TextCost));

        var best = current == null ? new PointerPlacement(corner, default) : current with { HandCorner = corner };
        var bestCost = CaptionCost(best) - MoveCost;
        for (var step = 0; step < SearchSteps && step * SearchStep * DistanceCost < bestCost; step++)
        {
            foreach (var offset in OffsetsAround(ring, caption, Gap.Block + step * SearchStep))
            {
                var candidate = new PointerPlacement(corner, offset);
                var cost = CaptionCost(candidate);
                if (cost >= bestCost) continue;
                best = candidate;
                bestCost = cost;
            }
        }
        return best;

        float CaptionCost(PointerPlacement placement)
        {
            var bounds = placement.CaptionBounds(ring, caption);
            // A caption that lies diagonally from the ring seems to belong to something else.
            var skew = Math.Min(Math.Abs(bounds.MidX - ring.MidX), Math.Abs(bounds.MidY - ring.MidY));
            return CoverCost(bounds, obstacles) + (Distance(bounds, ring) + skew) * DistanceCost;
        }
    }

    public SKRect HandBounds(SKRect ring) => HandBounds(ring, HandCorner);

    /// <summary>The caption's bounds, moved onto the screen if necessary.</summary>
    public SKRect CaptionBounds(SKRect ring, SKSize size)
    {
        var left = Math.Clamp(ring.MidX + CaptionOffset.X - size.Width / 2, Screen.Left, Screen.Right - size.Width);
        var top = Math.Clamp(ring.MidY + CaptionOffset.Y - size.Height / 2, Screen.Top, Screen.Bottom - size.Height);
        return SKRect.Create(left, top, size.Width, size.Height);
    }

    /// <summary>The hand's bounds. Its fingertip reaches a little into the ring.</summary>
    static SKRect HandBounds(SKRect ring, SKPointI corner)
    {
        var centerX = ring.MidX + corner.X * (ring.Width / 2 - 2);
        var centerY = ring.MidY + corner.Y * (ring.Height / 2 + 28);
        return SKRect.Create(centerX - HandWidth / 2, centerY - HandHeight / 2, HandWidth, HandHeight);
    }

    /// <summary>Positions above, below, right and left of the ring at one distance, the centred ones first.</summary>
    static IEnumerable<SKPoint> OffsetsAround(SKRect ring, SKSize caption, float gap)
    {
        var reachX = (ring.Width + caption.Width) / 2 + gap;
        var reachY = (ring.Height + caption.Height) / 2 + gap;
        foreach (var shift in new[] { 0, -.25f, .25f, -.5f, .5f, -.75f, .75f, -1, 1 })
        {
            yield return new SKPoint(shift * reachX, -reachY);
            yield return new SKPoint(shift * reachX, reachY);
            yield return new SKPoint(reachX, shift * reachY);
            yield return new SKPoint(-reachX, shift * reachY);
        }
    }

    static IEnumerable<Obstacle> ObstaclesIn(Node node, SKRect clip)
    {
        if (!node.Visible || node.Opacity < MinVisibleOpacity) return [];
        // A radar chart draws its texts itself.
        if (node is Label or Icon or Radar or TextArea) return [new Obstacle(SKRect.Intersect(clip, node.StageBounds), TextCost)];
        if (node.ClipsChildren) clip = SKRect.Intersect(clip, node.StageBounds);
        var inside = node.Children.SelectMany(child => ObstaclesIn(child, clip));
        var isControl = node.Focusable || node is PersonView;
        var cost = node.Height <= SmallControlHeight ? SmallControlCost : ControlCost;
        return isControl ? inside.Append(new Obstacle(SKRect.Intersect(clip, node.StageBounds), cost)) : inside;
    }

    static float HandCost(SKRect hand, List<Obstacle> obstacles)
    {
        var areaOffScreen = HandWidth * HandHeight - Overlap(hand, Screen);
        // Only texts count: the hand may lie on a control.
        var texts = obstacles.Where(obstacle => obstacle.Cost == TextCost).ToList();
        return MathF.Round(areaOffScreen) * TextCost + CoverCost(hand, texts);
    }

    static float CoverCost(SKRect bounds, List<Obstacle> obstacles)
    {
        var cost = 0f;
        foreach (var obstacle in obstacles) cost += Overlap(bounds, obstacle.Bounds) * obstacle.Cost;
        return cost;
    }

    static float Overlap(SKRect first, SKRect second)
    {
        var shared = SKRect.Intersect(first, second);
        return shared.Width * shared.Height;
    }

    static float Distance(SKRect first, SKRect second)
    {
        var gapX = Math.Max(0, Math.Max(first.Left - second.Right, second.Left - first.Right));
        var gapY = Math.Max(0, Math.Max(first.Top - second.Bottom, second.Top - first.Bottom));
        return new SKPoint(gapX, gapY).Length;
    }

    readonly record struct Obstacle(SKRect Bounds, float Cost);
}
