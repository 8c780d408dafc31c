/*
 * Plays out the destruction of one pass: the squares, the score and the target counters change
 * directly, and each change is also recorded in the pass as an event with its tick. A caller
 * starts with a match, a pair, an area or a list of squares and then calls Run, because delayed
 * effects only wait in a queue until then. Queued hits take a layer off a block or destroy a
 * piece, and a destroyed bonus piece queues further hits, which is how a chain grows. The queue,
 * its clock and the sets of protected pieces and bear targets are shared by the whole chain, so
 * one instance serves one pass.
 */
namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>
/// Destroys the pieces and blocks of one pass, and all that they set off. What is set off comes some ticks later, so that the
/// screen can show a chain reaction as it spreads.
/// </summary>
sealed class Destruction(LevelManager game, Pass pass, int scoreFactor)
{
    /// <summary>
    /// Radii are measured between the middles of squares. A radius of 2 takes in 13 squares: the 3
    /// by 3 around the centre and the four squares two steps straight away.
    /// </summary>
    public const float PackageRadius = 2;
    public const float ExplodeAreaRadius = 1.5f;

    /// <summary>
    /// Reaches three squares straight away and one to the side, as the root of 10 is about 3.16.
    /// That makes 37 squares in the open field.
    /// </summary>
    const float TwoPackagesRadius = 3.2f;
    const int BearTicks = 16;
    const int BearsOfTwo = 3;
    const int SpreadTicks = 2;
    const int FuseTicks = 3;
    const int PointsPerItem = 5;

    readonly FieldBoard field = game.Field;
    /// <summary>
    /// Ordered by tick, then by the order of scheduling. PriorityQueue does not keep equal
    /// priorities in order by itself, so the second number makes the result repeatable.
    /// </summary>
    readonly PriorityQueue<Action, (int Tick, int Order)> queue = new();
    /// <summary>
    /// Squares that bears of this pass already fly to. They are handed to the choice of the next
    /// target.
    /// </summary>
    readonly HashSet<Square> bearTargets = [];

    /// <summary>The bonus pieces that matches of this pass have made. Nothing in the same pass destroys them.</summary>
    readonly HashSet<FieldItem> newBonusItems = [];
    /// <summary>
    /// The tick of the action that is running. It stays 0 until Run starts, so events added before
    /// that carry tick 0.
    /// </summary>
    int now;
    int order;

    /// <summary>Destroys a match, the blocks beside it, and makes its bonus piece.</summary>
    /// <param name="preferred">Where the player moved a piece to. The bonus piece appears there if it can.</param>
    public void DestroyMatch(Combine combine, params ReadOnlySpan<Square?> preferred)
    {
        // One honeyed square is enough to spread honey under the whole match. This is read before
        // any hit changes the squares.
        var hasHoney = combine.Items.Any(square => square.HasJelly);
        // Chosen before the hits, while the pieces are still on their squares. Null means that no
        // bonus piece is made and every square of the match is hit.
        var bonusSquare = combine.NextType == ItemsTypes.NONE ? null : ChooseBonusSquare(combine, preferred);
        foreach (var square in combine.Items)
        {
            if (square != bonusSquare) Hit(square, hasHoney);
        }
        if (bonusSquare != null)
        {
            // The piece here is changed and not removed, so the clearing and scoring that Remove
            // would do are done by hand. Score must come before Change, which takes the colour
            // from a MULTICOLOR piece and with it the count for a colour target.
            ClearGround(bonusSquare, hasHoney);
            Score(bonusSquare, bonusSquare.Item!);
            Change(bonusSquare.Item!, combine.NextType, combine.Items);
            newBonusItems.Add(bonusSquare.Item!);
        }

        // Holds the corner in place of each part of a big block. A match that touches two parts of
        // the same block thus takes off one layer, not two.
        var hitBlocks = new HashSet<Square>();
        foreach (var neighbour in combine.Items.SelectMany(field.GetNeighbours))
        {
            if (combine.Items.Contains(neighbour) || !hitBlocks.Add(neighbour.BigBlockCorner ?? neighbour)) continue;
            // A spiral piece breaks when a match lies beside it. A wire block is left alone here,
            // and only loses a layer when its own square is hit.
            if (neighbour.Item?.CurrentType == ItemsTypes.SPIRAL) Hit(neighbour, hasHoney: false);
            else if (neighbour.Block != SquareTypes.WireBlock) HitBlock(neighbour);
        }
    }

    /// <summary>Fires two bonus pieces that were swapped, or one that clears a colour and any other piece.</summary>
    /// <param name="at">Where the player moved the first piece to.</param>
    public void FirePair(Square at, Square other)
    {
        var hasHoney = at.HasJelly || other.HasJelly;
        // Kept now, because Remove empties both squares. After the swap below, a MULTICOLOR piece
        // is always the second one, so the cases need to check only one side.
        var (first, second) = (at.Item!, other.Item!);
        var rainbow = first.CurrentType == ItemsTypes.MULTICOLOR ? at : other;
        if (first.CurrentType == ItemsTypes.MULTICOLOR) (first, second) = (second, first);
        // Both pieces go without their own effect. The switch fires the joint effect instead.
        Remove(at, hasHoney);
        Remove(other, hasHoney);
        switch (first, second)
        {
            case ({ CurrentType: ItemsTypes.MULTICOLOR }, { CurrentType: ItemsTypes.MULTICOLOR }):
                FireEverywhere(at, hasHoney);
                break;
            // With a plain piece, its colour is destroyed. With a bonus piece, the pieces of that
            // colour first change into its type. The case for two MULTICOLOR pieces must stand
            // before this one, which would match them too.
            case (_, { CurrentType: ItemsTypes.MULTICOLOR }):
                FireColor(rainbow, first.Color, first.CurrentType, hasHoney);
                break;
            case ({ CurrentType: ItemsTypes.MARMALADE }, { CurrentType: ItemsTypes.MARMALADE }):
                for (var bear = 0; bear < BearsOfTwo; bear++) FlyBear(at, first.Color, ItemsTypes.NONE, hasHoney);
                break;
            // The bear carries the effect of the other piece and sets it off where it lands.
            case ({ CurrentType: ItemsTypes.MARMALADE }, _):
                FlyBear(at, first.Color, second.CurrentType, hasHoney);
                break;
            case (_, { CurrentType: ItemsTypes.MARMALADE }):
                FlyBear(at, second.Color, first.CurrentType, hasHoney);
                break;
            case ({ CurrentType: ItemsTypes.PACKAGE }, { CurrentType: ItemsTypes.PACKAGE }):
                FireArea(at, TwoPackagesRadius, hasHoney);
                break;
            case ({ IsStriped: true }, { IsStriped: true }):
                FireLine(at, isHorizontal: true, first.Color, hasHoney);
                FireLine(at, isHorizontal: false, second.Color, hasHoney);
                break;
            default:
                // What remains is a striped piece with a package: three rows and three columns
                // around the square. At the edge GetSquare returns null for a line outside the
                // field, and FireLine skips it.
                for (var offset = -1; offset <= 1; offset++)
                {
                    FireLine(field.GetSquare(at.Col, at.Row + offset), isHorizontal: true, first.Color, hasHoney);
                    FireLine(field.GetSquare(at.Col + offset, at.Row), isHorizontal: false, first.Color, hasHoney);
                }
                break;
        }
    }

    /// <summary>Hits a square: its block, or else its piece.</summary>
    public void Hit(Square square, bool hasHoney)
    {
        // A block shields the piece on its square, which stays until a later hit finds the block
        // gone. An INGREDIENT piece survives hits and leaves only through CollectIngredients.
        if (square.Block != SquareTypes.EmptySquare) HitBlock(square);
        else if (square.Item is not { CurrentType: ItemsTypes.INGREDIENT }) Destroy(square, hasHoney);
    }

    /// <summary>Hits squares one after the other.</summary>
    public void HitInTurn(IReadOnlyList<Square> squares)
    {
        foreach (var (index, square) in squares.Index()) Schedule(index * FuseTicks, () => Hit(square, hasHoney: false));
    }

    /// <summary>Hits all squares within a distance.</summary>
    public void FireArea(Square center, float radius, bool hasHoney)
    {
        Add(new AreaFired(now, center, radius));
        foreach (var square in field.Squares)
        {
            var distance = MathF.Sqrt(MathF.Pow(square.Row - center.Row, 2) + MathF.Pow(square.Col - center.Col, 2));
            // The blast spreads with the distance: the centre is hit after 3 ticks, a square
            // beside it after 3 + 2 = 5, and one two steps away after 7. The fraction is cut off,
            // so a diagonal neighbour (2.83) is also hit after 5.
            if (distance <= radius) Schedule(FuseTicks + (int)(2 * distance), () => Hit(square, hasHoney));
        }
    }

    /// <summary>Collects the pieces that have reached the end of their way. Returns whether there were any.</summary>
    public bool CollectIngredients()
    {
        var isAny = false;
        foreach (var square in field.Squares)
        {
            if (!square.IsDelivering) continue;
            isAny = true;
            var item = square.Item!;
            // Taken off directly and not through Remove, so that it brings no points and leaves
            // sugar and honey as they are.
            square.Item = null;
            Add(new ItemDestroyed(now, item, square));
            Collect(TargetType.Order, square);
        }
        return isAny;
    }

    /// <summary>Changes a piece into a bonus piece.</summary>
    public void Change(FieldItem item, ItemsTypes type, IReadOnlyList<Square> sources)
    {
        item.CurrentType = type;
        // The colour goes before the event is added, so that the event reports the piece as it is
        // now.
        if (type == ItemsTypes.MULTICOLOR) item.Color = FieldItem.NoColor;
        Add(new ItemChanged(now, item, type, item.Color, sources));
    }

    /// <summary>Runs everything that was set off, in the order of its ticks.</summary>
    public void Run()
    {
        // An action may queue more actions while this runs. Delays are never negative, so ticks
        // only rise, and the loop ends when nothing new is set off.
        while (queue.TryDequeue(out var action, out var due))
        {
            now = due.Tick;
            action();
        }
    }

    /// <summary>
    /// Takes the first preferred square that is part of the match and holds a movable piece that is
    /// not yet a bonus piece, or else a random one of that kind. An existing bonus piece is passed
    /// over, so that it is hit and fires.
    /// </summary>
    Square? ChooseBonusSquare(Combine combine, ReadOnlySpan<Square?> preferred)
    {
        var candidates = combine.Items.Where(square => square.CanGoOut && !square.Item!.IsBonus).ToArray();
        foreach (var square in preferred)
            if (square != null && candidates.Contains(square)) return square;
        if (candidates.Length == 0) return null;
        return candidates[game.Random.Next(candidates.Length)];
    }

    void Destroy(Square square, bool hasHoney)
    {
        if (square.Item is not { } item || newBonusItems.Contains(item)) return;
        // The square is emptied before the effect fires. A later hit then finds no piece, so two
        // bonus pieces in each other's reach cannot set each other off forever.
        Remove(square, hasHoney);
        switch (item.CurrentType)
        {
            case ItemsTypes.MULTICOLOR:
                FireColor(square, MostCommonColor(), ItemsTypes.NONE, hasHoney);
                break;
            case ItemsTypes.MARMALADE:
                FlyBear(square, item.Color, ItemsTypes.NONE, hasHoney);
                break;
            default:
                Fire(square, item.CurrentType, item.Color, hasHoney);
                break;
        }
    }

    /// <summary>Removes a piece without its effect.</summary>
    void Remove(Square square, bool hasHoney)
    {
        var item = square.Item!;
        square.Item = null;
        Add(new ItemDestroyed(now, item, square));
        Score(square, item);
        ClearGround(square, hasHoney || square.HasJelly);
    }

    void Score(Square square, FieldItem item)
    {
        game.AddScore(PointsPerItem * scoreFactor);
        Add(new Scored(now, square, PointsPerItem * scoreFactor, item.Color));
        // Colour numbers double as TargetType values, so the two must stay in step. A spiral
        // counts as a coil.
        if (item.CurrentType == ItemsTypes.SPIRAL) Collect(TargetType.Coil, square);
        else if (item.Color != FieldItem.NoColor) Collect((TargetType)item.Color, square);
    }

    /// <summary>
    /// Takes off one layer of sugar and lays honey if the square has none yet. Honey therefore
    /// counts once per square, while sugar counts once per layer.
    /// </summary>
    void ClearGround(Square square, bool hasHoney)
    {
        if (square.SugarLayers > 0)
        {
            square.SugarLayers--;
            AddChange(square, SquareTypes.SugarSquare);
            Collect(TargetType.Sugar, square);
        }
        if (hasHoney && !square.HasJelly)
        {
            square.HasJelly = true;
            AddChange(square, SquareTypes.JellyBlock);
            Collect(TargetType.Honey, square);
        }
    }

    void HitBlock(Square square)
    {
        // Only the corner of a big block keeps the layers, so a hit on any part is charged to it.
        // A square without a block has 0 layers and is left as it is.
        var corner = square.BigBlockCorner ?? square;
        if (corner.BlockLayers == 0) return;
        // Kept because the loop below clears the block, while the events and the switch still need
        // its type.
        var type = corner.Block;
        corner.BlockLayers--;
        if (corner.BlockLayers > 0)
        {
            AddChange(corner, type);
            return;
        }

        // Frees the corner and all squares that point to it. For a block of one square, that is
        // just the square itself.
        foreach (var part in field.Squares)
        {
            if (part != corner && part.BigBlockCorner != corner) continue;
            part.Block = SquareTypes.EmptySquare;
            part.BigBlockCorner = null;
            AddChange(part, type);
        }
        game.AddScore(PointsPerItem * scoreFactor);
        Add(new Scored(now, square, PointsPerItem * scoreFactor, FieldItem.NoColor));
        switch (type)
        {
            case SquareTypes.WireBlock:
                Collect(TargetType.Cage, square);
                break;
            case SquareTypes.SolidBlock:
                Collect(TargetType.Crate, square);
                break;
            case SquareTypes.BigBlock:
                Collect(TargetType.Steamer, square);
                break;
            case SquareTypes.ThrivingBlock:
                game.IsThrivingBlockDestroyed = true;
                Collect(TargetType.Syrup, square);
                break;
            case SquareTypes.Marshmello:
                Collect(TargetType.Marshmallow, square);
                foreach (var neighbour in field.GetNeighbours(square))
                {
                    // Each cleared marshmello passes the hit on to its neighbours, so a connected
                    // patch goes in waves 2 ticks apart.
                    if (neighbour.Block == SquareTypes.Marshmello) Schedule(SpreadTicks, () => HitIfStill(neighbour, type));
                }
                break;
        }
    }

    /// <summary>
    /// The square is checked when the hit is due, as something else may have cleared it in the
    /// meantime.
    /// </summary>
    void HitIfStill(Square square, SquareTypes type)
    {
        if (square.Block == type) HitBlock(square);
    }

    void Fire(Square square, ItemsTypes type, int color, bool hasHoney)
    {
        if (type == ItemsTypes.HORIZONTAL_STRIPED) FireLine(square, isHorizontal: true, color, hasHoney);
        else if (type == ItemsTypes.VERTICAL_STRIPED) FireLine(square, isHorizontal: false, color, hasHoney);
        else if (type == ItemsTypes.PACKAGE) FireArea(square, PackageRadius, hasHoney);
    }

    /// <summary>Hits a row or a column from a square outwards, up to the next block that never goes.</summary>
    void FireLine(Square? square, bool isHorizontal, int color, bool hasHoney)
    {
        if (square == null) return;
        Add(new LineFired(now, square, isHorizontal, color));
        // The hit on the start square is queued even with no delay, so it runs after the current
        // action and not inside it.
        if (square.Block != SquareTypes.UndestrBlock) Schedule(0, () => Hit(square, hasHoney));
        for (var direction = -1; direction <= 1; direction += 2)
        {
            for (var distance = 1; ; distance++)
            {
                var offset = direction * distance;
                var target = isHorizontal
                    ? field.GetSquare(square.Col + offset, square.Row)
                    : field.GetSquare(square.Col, square.Row + offset);
                if (target == null || target.Block == SquareTypes.UndestrBlock) break;
                // The line runs both ways at one square per tick: from column 3, columns 2 and 4
                // are hit after 1 tick and column 7 after 4.
                Schedule(distance, () => Hit(target, hasHoney));
            }
        }
    }

    /// <summary>Hits every piece of a colour. If a bonus type is given, they first change into it.</summary>
    void FireColor(Square from, int color, ItemsTypes type, bool hasHoney)
    {
        // The targets are fixed here. Pieces that change colour or vanish later do not alter the
        // list or the timing.
        var targets = field.Squares.Where(square => square.Item != null && square.Item.Color == color).ToArray();
        game.Random.Shuffle(targets);
        var interval = type == ItemsTypes.NONE ? 1 : 2;
        foreach (var (index, square) in targets.Index())
        {
            var item = square.Item!;
            Schedule(index * interval, () =>
            {
                // The piece may have been destroyed since the bolt was planned. Then there is
                // neither a bolt nor a change.
                if (square.Item != item) return;
                Add(new BoltFired(now, from, square));
                if (type == ItemsTypes.NONE || !item.IsPlain) return;
                // Each piece draws its own direction, so a striped partner leaves a mix of rows
                // and columns.
                var isHorizontal = game.Random.Next(2) == 0;
                var stripes = isHorizontal ? ItemsTypes.HORIZONTAL_STRIPED : ItemsTypes.VERTICAL_STRIPED;
                Change(item, type is ItemsTypes.HORIZONTAL_STRIPED or ItemsTypes.VERTICAL_STRIPED ? stripes : type, [square]);
            });
            // No hit comes before the last bolt. Four targets without a type get bolts at ticks 0
            // to 3 and are all hit at 4 + 3 = 7. With a type, bolts come at 0, 2, 4 and 6, and
            // hits at 11, 13, 15 and 17, one after the other.
            var hitDelay = targets.Length * interval + FuseTicks + (type == ItemsTypes.NONE ? 0 : index * interval);
            Schedule(hitDelay, () =>
            {
                if (square.Item == item) Hit(square, hasHoney);
            });
        }
    }

    /// <summary>Hits every square, from the middle outwards.</summary>
    void FireEverywhere(Square from, bool hasHoney)
    {
        Add(new AreaFired(now, from, Math.Max(field.Rows, field.Cols)));
        foreach (var square in field.Squares)
        {
            // The larger of the two distances gives square rings, each 2 ticks after the one
            // inside it.
            var distance = Math.Max(Math.Abs(square.Row - from.Row), Math.Abs(square.Col - from.Col));
            Schedule(FuseTicks + distance * SpreadTicks, () => Hit(square, hasHoney));
        }
    }

    void FlyBear(Square from, int color, ItemsTypes payload, bool hasHoney)
    {
        if (game.ChooseWantedSquare(bearTargets, hasHoney) is not { } target) return;
        // Noted at the start of the flight, so that a bear sent off before this one lands already
        // knows of it.
        bearTargets.Add(target);
        Add(new BearFlew(now, from, target, color, BearTicks));
        Schedule(BearTicks, () =>
        {
            // The hit comes first, then the payload fires from the same square, even if its piece
            // is long gone. A payload of NONE fires nothing.
            Hit(target, hasHoney);
            Fire(target, payload, color, hasHoney);
        });
    }

    /// <summary>
    /// On a tie the colour met first, row by row, wins, because the sort keeps the order of equal
    /// groups. NoColor if no square has a colour to match.
    /// </summary>
    int MostCommonColor() => field.Squares
        .Where(square => square.MatchColor != FieldItem.NoColor)
        .GroupBy(square => square.MatchColor)
        .OrderByDescending(group => group.Count())
        .Select(group => group.Key)
        .FirstOrDefault(FieldItem.NoColor);

    void Collect(TargetType type, Square square)
    {
        // Once a target is reached, or if the level has none of this type, nothing is counted and
        // no event is added.
        if (game.TargetCounters.Find(counter => counter.Type == type && !counter.IsReached) is not { } counter) return;
        counter.Collect(1);
        Add(new TargetCollected(now, counter, counter.Count, square));
    }

    /// <summary>
    /// Call it after the square has changed, as the new look is read from the square here.
    /// </summary>
    void AddChange(Square square, SquareTypes before) => Add(new SquareChanged(now, square, before, SquareLook.Of(square)));

    void Add(BoardEvent boardEvent) => pass.Events.Add(boardEvent);

    void Schedule(int delay, Action action) => queue.Enqueue(action, (now + delay, order++));
}
