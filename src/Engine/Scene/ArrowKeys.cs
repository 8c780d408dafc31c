using LanternStreet.Engine.Interface;

namespace LanternStreet.Engine.Scene;

/// <summary>
/// Finds what an arrow key leads to: the nearest node straight ahead, however far. If there is none, Up and Down go on to the nearest other one,
/// while Left and Right stay in their row as long as it goes on.
/// </summary>
static class ArrowKeys
{
    /// <summary>A smaller overlap is chance, such as that of a bar and the picture behind it.</summary>
    const float Tolerance = 8;

    /// <param name="entersPicture">Whether Up and Down lead from a bar into the picture beside it, and not across it to another bar.</param>
    public static Node? FindNext(Key arrow, Node from, IReadOnlyCollection<Node> nodes, bool entersPicture = false)
    {
        var start = Turn(from);
        var ahead = nodes.Where(node => IsAhead(start, Turn(node))).OrderBy(node => SKPoint.DistanceSquared(from.StageCenter, node.StageCenter)).ToList();
        return arrow is Key.Up or Key.Down
            ? ahead.Find(node => IsStraightAhead(start, Turn(node)) || (entersPicture && node is not Element)) ?? ahead.FirstOrDefault()
            : ahead.Find(node => IsStraightAhead(start, Turn(node)) || (node.Parent == from.Parent && (IsAloneInRow(node) || IsAloneInRow(from))));

        // No other key may lead to a part of a board or a picture that has a row to itself.
        bool IsAloneInRow(Node node) => !nodes.Any(other => other != node && other.Parent == node.Parent && AreInRow(Turn(node), Turn(other)));

        SKRect Turn(Node node) => TurnedBounds(arrow, node);
    }

    /// <summary>
    /// Finds the nearest node in the quarter that the key points to, or beyond the edge of a wide one, such as what hangs over a bed. The things
    /// in a picture, such as a room, stand in no rows.
    /// </summary>
    public static Node? FindNearest(Key arrow, Node from, IEnumerable<Node> nodes)
    {
        var start = TurnedBounds(arrow, from);
        return nodes.Where(node => IsInQuarter(start, TurnedBounds(arrow, node)) || IsBeyondEdge(start, TurnedBounds(arrow, node)))
            .MinBy(node => SKPoint.DistanceSquared(from.StageCenter, node.StageCenter));
    }

    /// <summary>Finds the nearest node that stands completely on the side that the key points to, at any height.</summary>
    public static Node? FindBeside(Key arrow, Node from, IEnumerable<Node> nodes)
    {
        var start = TurnedBounds(arrow, from);
        return nodes.Where(node => TurnedBounds(arrow, node).Left + Tolerance >= start.Right)
            .MinBy(node => SKPoint.DistanceSquared(from.StageCenter, node.StageCenter));
    }

    /// <summary>The bounds of a node on a stage that is turned so that the key points to the right.</summary>
    static SKRect TurnedBounds(Key arrow, Node node)
    {
        var box = node.StageBounds;
        return arrow switch
        {
            Key.Left => new SKRect(-box.Right, box.Top, -box.Left, box.Bottom),
            Key.Down => new SKRect(box.Top, box.Left, box.Bottom, box.Right),
            Key.Up => new SKRect(-box.Bottom, box.Left, -box.Top, box.Right),
            _ => box,
        };
    }

    static bool IsAhead(SKRect from, SKRect to) =>
        to.MidX > from.MidX && (to.Left >= from.Right || IsInQuarter(from, to));

    static bool IsInQuarter(SKRect from, SKRect to) => to.MidX - from.MidX >= Math.Abs(to.MidY - from.MidY);

    static bool IsBeyondEdge(SKRect from, SKRect to) => to.MidX >= from.Right && AreInRow(from, to);

    static bool IsStraightAhead(SKRect from, SKRect to) =>
        AreInRow(from, to) || (to.Left >= from.Right && to.Top + Tolerance < from.Bottom && from.Top + Tolerance < to.Bottom);

    /// <summary>Whether the centre of one lies beside the other.</summary>
    static bool AreInRow(SKRect first, SKRect second) =>
        Math.Abs(first.MidY - second.MidY) < Math.Max(first.Height, second.Height) / 2 + Tolerance;
}
