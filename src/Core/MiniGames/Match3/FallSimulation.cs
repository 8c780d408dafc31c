namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>
/// Lets pieces fall until every square that can be reached has one. In each step, every piece with a free way moves one square.
/// While a block bars the way to a teleport, new pieces come out of it. The few pieces behind the block would otherwise slide
/// round to the teleport again and again, and never fill the field.
/// </summary>
sealed class FallSimulation(FieldBoard field, Func<FieldItem> createItem)
{
    /// <summary>Far more than any fall needs.</summary>
    const int MaxSteps = 500;

    readonly Dictionary<FieldItem, Fall> falls = [];
    readonly HashSet<FieldItem> moved = [];

    /// <summary>The squares, from the ends of the ways to their starts.</summary>
    readonly Square[] order = OrderOf(field);

    /// <summary>The squares where new pieces appear during this fall.</summary>
    readonly HashSet<Square> sources = [];

    public List<Fall> Run()
    {
        falls.Clear();
        FindSources();
        for (var step = 1; step == 1 || moved.Count > 0; step++)
        {
            if (step > MaxSteps) throw new InvalidOperationException("Pieces fall in a circle.");
            moved.Clear();
            foreach (var square in order)
                if (square.IsFree) FillStraight(square, step);
            foreach (var square in order)
                if (square.IsFree && !HasStraightFeed(square)) FillSideways(square, step);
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

    void FindSources()
    {
        sources.Clear();
        foreach (var square in field.Squares)
            if (square.IsEnterPoint) sources.Add(square);
        foreach (var (enter, exit) in field.Teleports)
            if (IsBarred(enter)) sources.Add(exit);
    }

    /// <summary>Whether no new piece can fall straight to the entrance of a teleport.</summary>
    bool IsBarred(Square enter)
    {
        var square = enter;
        while (square.Block == SquareTypes.EmptySquare)
        {
            if (square.IsEnterPoint || field.Teleports.Any(teleport => teleport.Exit == square)) return false;
            if (square.PreviousSquare is not { } previous) return true;
            square = previous;
        }
        return true;
    }

    void FillStraight(Square square, int step)
    {
        if (!sources.Contains(square))
        {
            if (square.PreviousSquare is { CanGoOut: true } previous && !moved.Contains(previous.Item!)) Move(previous, square, step);
            return;
        }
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
    bool HasStraightFeed(Square square)
    {
        while (!sources.Contains(square))
        {
            if (square.PreviousSquare is not { IsFree: true } previous) return square.PreviousSquare is { CanGoOut: true };
            square = previous;
        }
        return true;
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
