namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>
/// A level in play. Each move is carried out completely at once, chain reactions included, and returns what happened for the
/// screen to show.
/// </summary>
public sealed class LevelManager
{
    public const int MovesOfBoost = 5;
    public const int SecondsOfBoost = 30;

    /// <summary>The moves that a continue adds to each time bomb.</summary>
    public const int TimerOfContinue = 5;
    const int MaxScoreFactor = 3;
    const int MaxReshuffles = 100;
    const int MaxWinStripes = 5;
    const int MinSkipBonus = 500;
    const int MaxSkipBonus = 2999;

    /// <summary>The rows of a field that scrolls which stay free above the next block or sugar.</summary>
    const int RowsAboveWork = 3;

    readonly FallSimulation[] falls;
    readonly FieldBoard[] fieldBoards;
    readonly CombineManager[] combineManagers;

    public LevelData LevelData { get; }
    public GameState GameStatus { get; private set; } = GameState.Playing;

    /// <summary>The moves or seconds that are left.</summary>
    public int Limit { get; private set; }
    public int Score { get; private set; }

    /// <summary>The index of the field in play.</summary>
    public int CurrentSubLevel { get; private set; }
    public int SubLevelCount => fieldBoards.Length;

    /// <summary>The fields in play order.</summary>
    public IReadOnlyList<FieldBoard> FieldBoards => fieldBoards;

    /// <summary>The targets of the field in play.</summary>
    public List<TargetCounter> TargetCounters { get; } = [];

    public FieldBoard Field => fieldBoards[CurrentSubLevel];
    public FieldData FieldData => LevelData.Fields[CurrentSubLevel];

    public int Stars => LevelData.Stars.Count(score => Score >= score);

    /// <summary>Whether only points are left to collect, because the level lasts until its limit is used up.</summary>
    public bool IsPlayingOn => GameStatus == GameState.Playing && IsTotalTargetReached();

    internal Random Random { get; }
    internal CombineManager CombineManager => combineManagers[CurrentSubLevel];

    /// <summary>Whether a <see cref="SquareTypes.ThrivingBlock"/> was destroyed in this turn.</summary>
    internal bool IsThrivingBlockDestroyed { get; set; }

    public LevelManager(LevelData level, Random random)
    {
        LevelData = level;
        Random = random;
        Limit = level.Limit;
        fieldBoards = [.. level.Fields.Select(FieldBuilder.CreateSquares)];
        combineManagers = [.. fieldBoards.Select(board => new CombineManager(board, level.EnableMarmalade))];
        for (var i = 0; i < fieldBoards.Length; i++)
        {
            FieldBuilder.GenerateNewItems(fieldBoards[i], level.Fields[i], level, combineManagers[i], random);
            if (level.Fields[i].ScrollLevel) fieldBoards[i].ScrollTo(0, level.Fields[i].ViewRows);
        }
        falls = [.. fieldBoards.Select(CreateFalls)];
        StartField();
    }

    /// <summary>Puts the pieces of the chosen boosts on the field.</summary>
    public void SetPreBoosts(IEnumerable<BoostType> boosts)
    {
        foreach (var boost in boosts)
        {
            foreach (var square in Field.GetRandomItems(boost == BoostType.Stripes ? 2 : 1, Random))
            {
                var item = square.Item!;
                item.CurrentType = boost switch
                {
                    BoostType.Stripes => DrawStripes(),
                    BoostType.MulticolorCandy => ItemsTypes.MULTICOLOR,
                    BoostType.Marmalade => ItemsTypes.MARMALADE,
                    _ => throw new ArgumentException($"{boost} is not chosen before a level.", nameof(boosts)),
                };
                if (item.CurrentType == ItemsTypes.MULTICOLOR) item.Color = FieldItem.NoColor;
            }
        }
    }

    /// <summary>Whether two squares hold pieces that can change places.</summary>
    public bool CanSwap(Square first, Square second) =>
        GameStatus == GameState.Playing && first.IsBeside(second) && !FieldBoard.HasSeparator(first, second) && first.CanGoOut && second.CanGoOut;

    /// <summary>
    /// Swaps two pieces. Returns null and changes nothing if nothing would match, unless <paramref name="isFree"/> is set: then
    /// any swap is allowed, and takes no move.
    /// </summary>
    public Turn? Swap(Move move, bool isFree = false)
    {
        var (first, second) = move;
        if (!CanSwap(first, second)) return null;
        (first.Item, second.Item) = (second.Item, first.Item);
        var isPair = IsPair(first.Item!, second.Item!);
        var combines = isPair ? [] : CombineManager.GetCombines();
        if (!isPair && combines.Count == 0 && !isFree)
        {
            (first.Item, second.Item) = (second.Item, first.Item);
            return null;
        }
        if (!isFree && LevelData.LimitType == LIMIT.MOVES) Limit--;
        return PlayTurn(isMove: !isFree, destruction =>
        {
            // The piece that the player moved is now on the second square.
            if (isPair) destruction.FirePair(second, first);
            foreach (var combine in combines) destruction.DestroyMatch(combine, second, first);
            return isPair ? 1 : combines.Count;
        });
    }

    /// <summary>Whether a boost can be used on a square.</summary>
    public bool CanHit(Square square) => GameStatus == GameState.Playing && !square.IsNone
        && square.Item is not { CurrentType: ItemsTypes.MULTICOLOR or ItemsTypes.INGREDIENT }
        && (square.Item != null || square.BigBlockCorner != null || square.BlockLayers > 0);

    /// <summary>
    /// Uses a <see cref="BoostType.Bomb"/> or a <see cref="BoostType.ExplodeArea"/> on a square. It takes no move.
    /// </summary>
    public Turn UseBoost(BoostType boost, Square square) => PlayTurn(isMove: false, destruction =>
    {
        if (boost == BoostType.ExplodeArea) destruction.FireArea(square, Destruction.ExplodeAreaRadius, hasHoney: false);
        else destruction.Hit(square, hasHoney: false);
        return 0;
    });

    /// <summary>Adds what one <see cref="BoostType.ExtraMoves"/> gives.</summary>
    public void AddExtraMoves() => Limit += LevelData.LimitType == LIMIT.MOVES ? MovesOfBoost : SecondsOfBoost;

    /// <summary>
    /// Counts down a time limit. Call it once a second while the player may move. Returns the passes that celebrate a win, if the
    /// last second has won the level.
    /// </summary>
    public Turn? PassSecond()
    {
        if (LevelData.LimitType != LIMIT.TIME || GameStatus != GameState.Playing) return null;
        Limit--;
        CheckWinLose();
        if (GameStatus != GameState.Win) return null;
        var turn = new Turn();
        PlayWinPasses(turn);
        return turn;
    }

    /// <summary>Continues a level that is as good as lost, with more moves or seconds, and more time for its bombs.</summary>
    public void Continue()
    {
        if (GameStatus == GameState.PreFailed) AddExtraMoves();
        foreach (var bomb in TimeBombs) bomb.Timer += TimerOfContinue;
        GameStatus = GameState.Playing;
    }

    public void GiveUp() => GameStatus = GameState.GameOver;

    /// <summary>
    /// Ends the celebration of a win early. The points of the passes that were not seen are lost, and each move that was left, up to
    /// five, brings a random bonus instead.
    /// </summary>
    /// <param name="turn">The turn with the celebration.</param>
    /// <param name="firstUnseen">The index of the first pass that has not begun on the screen.</param>
    public void SkipWin(Turn turn, int firstUnseen)
    {
        Score -= turn.Passes.Skip(firstUnseen).SelectMany(pass => pass.Events).OfType<Scored>().Sum(scored => scored.Points);
        Score += Math.Min(turn.Limit, MaxWinStripes) * Random.Next(MinSkipBonus, MaxSkipBonus + 1) / LevelData.ColorLimit;
    }

    /// <summary>
    /// Goes on to the next field, if the targets of this one are reached and it is not the last. Call it when the last turn has
    /// been shown.
    /// </summary>
    public bool ChangeSubLevel()
    {
        if (GameStatus != GameState.Playing || CurrentSubLevel + 1 >= SubLevelCount || !IsTargetReachedSublevel()) return false;
        CurrentSubLevel++;
        StartField();
        return true;
    }

    /// <summary>Finds a move that helps the targets. Null if there is none.</summary>
    public Move? FindMove() => new MoveFinder(this).FindBest();

    internal IEnumerable<FieldItem> TimeBombs => Field.Squares
        .Where(square => square.Item?.CurrentType == ItemsTypes.TimeBomb)
        .Select(square => square.Item!);

    internal void AddScore(int points)
    {
        Score += points;
        TargetCounters.Find(counter => counter.Type == TargetType.Score)?.Collect(points);
    }

    /// <summary>Draws a square that the targets need most. Null if nothing on the field can be hit.</summary>
    internal Square? ChooseWantedSquare(ICollection<Square> except, bool hasHoney)
    {
        var needs = new TargetNeeds(this, hasHoney);
        var candidates = Field.Squares
            .Where(square => CanHit(square) && !except.Contains(square))
            .GroupBy(needs.ValueOf)
            .MaxBy(group => group.Key)?
            .ToArray();
        return candidates?[Random.Next(candidates.Length)];
    }

    /// <summary>Whether swapping two pieces fires them both.</summary>
    internal static bool IsPair(FieldItem first, FieldItem second)
    {
        if (first.CurrentType == ItemsTypes.MULTICOLOR) return second.IsBonus || second.Color != FieldItem.NoColor;
        if (second.CurrentType == ItemsTypes.MULTICOLOR) return first.Color != FieldItem.NoColor;
        return first.IsBonus && second.IsBonus;
    }

    bool IsTargetReachedSublevel() => TargetCounters.TrueForAll(counter => counter.IsReached);

    bool IsTotalTargetReached() => CurrentSubLevel + 1 == SubLevelCount && IsTargetReachedSublevel();

    FallSimulation CreateFalls(FieldBoard board) => new(board, () => new FieldItem(Random.Next(LevelData.ColorLimit)));

    ItemsTypes DrawStripes() => Random.Next(2) == 0 ? ItemsTypes.VERTICAL_STRIPED : ItemsTypes.HORIZONTAL_STRIPED;

    void StartField()
    {
        TargetCounters.Clear();
        foreach (var (type, count) in FieldData.Targets)
            TargetCounters.Add(new TargetCounter(type, count > 0 ? count : FieldBuilder.CountOf(type, Field, FieldData)));
        EnsureMove();
    }

    /// <param name="isMove">Whether it counts as a move for bombs and spreading blocks.</param>
    /// <param name="start">Destroys the first pieces, and returns the number of matches.</param>
    Turn PlayTurn(bool isMove, Func<Destruction, int> start)
    {
        var turn = new Turn();
        IsThrivingBlockDestroyed = false;
        turn.Combo = PlayPass(turn, start);
        Settle(turn);
        if (isMove)
        {
            foreach (var bomb in TimeBombs) bomb.Timer--;
            if (!IsThrivingBlockDestroyed) SpreadThrivingBlock(turn);
        }
        CheckWinLose();
        turn.Limit = Limit;
        if (GameStatus == GameState.Win) PlayWinPasses(turn);
        else turn.IsReshuffled = EnsureMove();
        return turn;
    }

    /// <summary>Plays passes until nothing matches any more.</summary>
    void Settle(Turn turn)
    {
        while (true)
        {
            var combines = CombineManager.GetCombines();
            if (combines.Count == 0 && !Field.Squares.Any(square => square.IsDelivering))
            {
                if (turn.WinPassIndex == null && ScrollField(turn)) continue;
                return;
            }
            turn.Combo += PlayPass(turn, destruction =>
            {
                destruction.CollectIngredients();
                foreach (var combine in combines) destruction.DestroyMatch(combine);
                return combines.Count;
            });
        }
    }

    /// <summary>
    /// Scrolls the field when its upper rows are cleared of what the targets count, so that the next such row comes near. Bonus
    /// pieces drop to a row that stays. Returns whether the field has moved.
    /// </summary>
    bool ScrollField(Turn turn)
    {
        var nextRow = Field.Squares.FirstOrDefault(HasWork)?.Row ?? Field.FirstRow + Field.Rows;
        var rows = Math.Min(nextRow - Field.FirstRow - RowsAboveWork, Field.RowsBelow);
        if (rows <= 0) return false;

        var pass = new Pass { ScrolledRows = rows };
        foreach (var square in Field.Squares.Where(square => square.Row < Field.FirstRow + rows && square.Item is { IsBonus: true }))
        {
            var lowest = Enumerable.Range(Field.FirstRow + rows, Field.Rows - rows)
                .Select(row => Field.GetSquare(square.Col, row)!)
                .FirstOrDefault(target => target is { CanGoOut: true, Item.IsPlain: true });
            if (lowest == null) continue;
            var item = square.Item!;
            pass.Events.Add(new ItemDestroyed(0, lowest.Item!, lowest));
            pass.Falls.Add(new Fall(item, item.Color, square, IsNew: false, [(lowest, 1)]));
            lowest.Item = item;
            square.Item = null;
        }
        turn.Passes.Add(pass);
        Field.ScrollTo(Field.FirstRow + rows, Field.Rows);
        falls[CurrentSubLevel] = CreateFalls(Field);
        // Squares below a stove that has left can be reached again.
        var refill = new Pass();
        refill.Falls.AddRange(falls[CurrentSubLevel].Run());
        if (refill.Falls.Count > 0) turn.Passes.Add(refill);
        return true;

        static bool HasWork(Square square) => square.SugarLayers > 0 || square.BlockLayers > 0 || square.BigBlockCorner != null;
    }

    int PlayPass(Turn turn, Func<Destruction, int> start)
    {
        var pass = new Pass();
        var scoreFactor = turn.WinPassIndex == null ? Math.Min(turn.Passes.Count + 1, MaxScoreFactor) : 1;
        var destruction = new Destruction(this, pass, scoreFactor);
        var matches = start(destruction);
        destruction.Run();
        pass.Falls.AddRange(falls[CurrentSubLevel].Run());
        turn.Passes.Add(pass);
        return matches;
    }

    /// <summary>Covers a piece beside a block that spreads.</summary>
    void SpreadThrivingBlock(Turn turn)
    {
        var targets = Field.Squares
            .Where(square => square.Block is SquareTypes.ThrivingBlock or SquareTypes.ChocoSpread)
            .SelectMany(Field.GetNeighbours)
            .Where(square => square.CanGoOut && square.Item!.IsPlain)
            .ToArray();
        if (targets.Length == 0) return;
        var target = targets[Random.Next(targets.Length)];
        var pass = new Pass();
        pass.Events.Add(new ItemDestroyed(0, target.Item!, target));
        target.Item = null;
        target.Block = SquareTypes.ThrivingBlock;
        target.BlockLayers = 1;
        pass.Events.Add(new SquareChanged(0, target, SquareTypes.EmptySquare, SquareLook.Of(target)));
        turn.Passes.Add(pass);
    }

    void CheckWinLose()
    {
        if (IsTotalTargetReached() && (Limit <= 0 || !LevelData.NotFinishUntilMoveOut)) GameStatus = GameState.Win;
        else if (Limit <= 0) GameStatus = GameState.PreFailed;
        else if (TimeBombs.Any(bomb => bomb.Timer <= 0)) GameStatus = GameState.BombFailed;
        Limit = Math.Max(0, Limit);
    }

    /// <summary>Turns moves that are left into striped pieces, and fires all bonus pieces for more points.</summary>
    void PlayWinPasses(Turn turn)
    {
        var stripes = LevelData.LimitType == LIMIT.TIME ? MaxWinStripes : Math.Min(Limit, MaxWinStripes);
        turn.WinPassIndex = turn.Passes.Count;
        PlayPass(turn, destruction =>
        {
            foreach (var square in Field.GetRandomItems(stripes, Random)) destruction.Change(square.Item!, DrawStripes(), []);
            return 0;
        });
        Limit = 0;
        while (Field.Squares.Any(square => square.Item is { IsBonus: true }))
        {
            PlayPass(turn, destruction =>
            {
                destruction.HitInTurn([.. Field.Squares.Where(square => square.Item is { IsBonus: true })]);
                return 0;
            });
            Settle(turn);
        }
    }

    /// <summary>
    /// Gives the plain pieces other colours until there is a move, if the field allows it. Returns whether that was necessary.
    /// </summary>
    bool EnsureMove()
    {
        if (FieldData.NoRegenLevel) return false;
        var moves = new MoveFinder(this);
        if (moves.FindAll().Any()) return false;
        var squares = Field.GetPlainSquares();
        for (var attempt = 0; attempt < MaxReshuffles; attempt++)
        {
            foreach (var square in squares) square.Item!.Color = Random.Next(LevelData.ColorLimit);
            if (CombineManager.GetCombines().Count == 0 && moves.FindAll().Any()) return true;
        }
        // A field that is almost full of blocks may have no other move.
        if (Field.GetRandomItems(1, Random) is [var helped])
        {
            helped.Item!.CurrentType = ItemsTypes.MULTICOLOR;
            helped.Item.Color = FieldItem.NoColor;
        }
        return true;
    }
}
