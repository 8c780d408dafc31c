namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>
/// Lets pieces fall until every square that can be reached has one. In each step, every piece with a free way moves one square.
/// </summary>
sealed class FallSimulation(FieldBoard field, Func<FieldItem> createItem)
{
    const int MaxSteps = 200;

    readonly Dictionary<FieldItem, Fall> falls = [];
    readonly HashSet<FieldItem> moved = [];

    /// <summary>The squares, from the ends of the ways to their starts.</summary>
    readonly Square[] order = OrderOf(field);

    public List<Fall> Run()
    {
        falls.Clear();
        for (var step = 1; step <= MaxSteps; step++)
        {
            moved.Clear();
            foreach (var square in order)
                if (square.IsFree) FillStraight(square, step);
            foreach (var square in order)
                if (field.HasEnterPoints && square.IsFree && !HasStraightFeed(square)) FillSideways(square, step);
            if (moved.Count == 0) break;
        }
        return [.. falls.Values];
    }

    static Square[] OrderOf(FieldBoard field)
    {
        var order = new List<Square>();
        foreach (var end in field.Squares.Where(square => !square.IsNone && square.NextSquare == null).Reverse())
            for (var square = end; square != null; square = square.PreviousSquare) order.Add(square);
        return [.. order];
    }

    void FillStraight(Square square, int step)
    {
        if (square.PreviousSquare is { } previous)
        {
            if (previous.CanGoOut && !moved.Contains(previous.Item!)) Move(previous, square, step);
            return;
        }
        if (!square.IsEnterPoint) return;
        var item = createItem();
        square.Item = item;
        moved.Add(item);
        falls[item] = new Fall(item, item.Color, square, IsNew: true, [(square, step)]);
    }

    void FillSideways(Square square, int step)
    {
        var feeds = field.GetSidewaysFeeds(square);
        // Both sides take turns, so that neither column runs empty first.
        if (step % 2 == 0) feeds = feeds.Reverse();
        var source = feeds.FirstOrDefault(feed => feed.CanGoOut && feed.NextSquare is not { IsFree: true });
        if (source != null && !moved.Contains(source.Item!)) Move(source, square, step);
    }

    /// <summary>Whether a piece will fall straight to a free square sooner or later.</summary>
    static bool HasStraightFeed(Square square)
    {
        while (square.PreviousSquare is { IsFree: true } free) square = free;
        return square.PreviousSquare?.CanGoOut ?? square.IsEnterPoint;
    }

    void Move(Square from, Square to, int step)
    {
        var item = from.Item!;
        from.Item = null;
        to.Item = item;
        moved.Add(item);
        if (!falls.TryGetValue(item, out var fall)) falls[item] = fall = new Fall(item, item.Color, from, IsNew: false, []);
        fall.Steps.Add((to, step));
    }
}
