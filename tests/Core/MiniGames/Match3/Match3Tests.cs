/*
 * Checks the match-3 rules on small boards that are written as text. CreateGame turns a head, a
 * layer and pieces into the lines of a level, parses them and starts a LevelManager with a fixed
 * seed. Most tests then swap or use a boost and read the events of the first pass, before falling
 * pieces can add matches. The replay test uses shipped levels instead and rebuilds the field from
 * events and falls alone, through PiecesOf and Replay.
 */
using LanternStreet.Core.DevTools;
using LanternStreet.Core.MiniGames.Match3;

namespace LanternStreet.Tests.Core.MiniGames.Match3;

public sealed class Match3Tests
{
    /// <summary>
    /// Rows are separated by a slash. The same text serves as a layer, where a dot is a plain
    /// square, and as pieces, where a dot asks for a filler.
    /// </summary>
    const string Plain = "...../...../...../...../.....";
    const string Large = "......./......./......./......./......./......./.......";

    [Theory]
    [InlineData("00.3./..0../...../...../.....", ItemsTypes.NONE)]
    [InlineData("00.0./..0../...../...../.....", ItemsTypes.VERTICAL_STRIPED)]
    [InlineData("00.00/..0../...../...../.....", ItemsTypes.MULTICOLOR)]
    [InlineData("...../..0../00.0./..0../..0..", ItemsTypes.PACKAGE)]
    [InlineData("..0../..0../...0./..0../.....", ItemsTypes.HORIZONTAL_STRIPED)]
    [InlineData(".0.../..0../.00../...../.....", ItemsTypes.MARMALADE)]
    public void The_shape_of_a_match_decides_its_bonus_piece(string pieces, ItemsTypes expected)
    {
        // Four pieces in a square make a MARMALADE only on a level with the line "bears", so just
        // that case asks for it.
        var game = CreateGame("moves 9\ntarget bun 99", Plain, pieces, hasBears: expected == ItemsTypes.MARMALADE);
        // No single swap can match the fillers, so the move that is found must be one that joins
        // the 0s. In the first case the 0 of the second row moves up and completes three in a row.
        var turn = game.Swap(game.FindMove()!.Value)!;

        // A plain match of three changes no piece. FirstOrDefault then gives the zero value of the
        // enum, which the first case expects as NONE.
        var made = turn.Passes[0].Events.OfType<ItemChanged>().Select(change => change.Type).FirstOrDefault();
        Assert.Equal(expected, made);
    }

    /// <summary>
    /// The board has 7 by 7 squares. A row and a column share one square, so they destroy 7 + 7 - 1
    /// = 13; three of each share nine, so 21 + 21 - 9 = 33. The filler beside the '*' in the last
    /// case has a colour that occurs 17 times, and the '*' itself makes 18.
    /// </summary>
    [Theory]
    [InlineData('|', '=', 13)]      // a row and a column
    [InlineData('|', 'p', 33)]      // three of each
    [InlineData('p', 'p', 37)]      // a large circle
    [InlineData('*', '*', 49)]      // everything
    [InlineData('*', '.', 18)]      // one colour
    public void Two_bonus_pieces_that_are_swapped_fire_together(char first, char second, int destroyed)
    {
        // Each row takes eight characters, seven signs and a slash, so this index is column 2 of
        // row 3. The two bonus pieces replace the signs of columns 2 and 3.
        var pieces = Large[..(3 * 8 + 2)] + first + second + Large[(3 * 8 + 4)..];
        var game = CreateGame("moves 9\ntarget bun 99", Large, pieces);

        var turn = game.Swap(new Move(game.Field.GetSquare(2, 3)!, game.Field.GetSquare(3, 3)!));

        // Squares are counted instead of events, so a square that is hit twice counts once.
        var squares = turn!.Passes[0].Events.OfType<ItemDestroyed>().Select(item => item.Square).Distinct();
        Assert.Equal(destroyed, squares.Count());
    }

    // The match is made on the third row, on its first three squares.
    [Theory]
    [InlineData("crate", "...../1..../...../...../.....", 1)]
    [InlineData("crate", "...../2..../...../...../.....", 0)]
    [InlineData("cage", "...../...../w...w/...../.....", 1)]
    [InlineData("sugar", "...../...../ss..s/...../.....", 2)]
    [InlineData("marshmallow", "....m/mmmmm/...../...../m....", 6)]
    [InlineData("coil", "...../o..../...../...../....o", 1)]
    [InlineData("syrup", "...../t..../...../...../....t", 1)]
    [InlineData("steamer", "Bb.../bb.../...../...../.....", 0)]
    [InlineData("honey", "...../...../h..../...../.....", 2)]
    public void A_match_hits_the_blocks_beside_it_and_the_ground_below_it(string target, string layer, int collected)
    {
        var game = CreateGame($"moves 9\ntarget {target}", layer, "...../...../00.../..0../.....");

        // Squares are given as column and row, both from 0. The 0 of row 3 moves up into row 2 and
        // completes the three.
        var turn = game.Swap(new Move(game.Field.GetSquare(2, 3)!, game.Field.GetSquare(2, 2)!));

        // A crate marked 2 is hit but not yet collected, hence 0. The marshmallow gives 6 because
        // the five of its row and the one joined to them above the last go together, while the one
        // in the bottom corner stays.
        Assert.Equal(collected, turn!.Passes[0].Events.OfType<TargetCollected>().Count());
    }

    [Theory]
    [InlineData("...../...../...../...../.....", true)]
    [InlineData("...../...../|..../...../.....", false)]      // between the first two of the match
    [InlineData("...../...../.._../...../.....", false)]      // between the two that are swapped
    [InlineData("...../...../..|../...../.....", true)]       // beside the match
    public void Nothing_is_swapped_or_matched_across_a_separator(string separators, bool isPossible)
    {
        // A '|' closes the right side of its square and a '_' the lower side. In the third case
        // the '_' therefore lies between the two squares that are swapped.
        var game = CreateGame("moves 9\ntarget bun 99", Plain, "...../...../00.../..0../.....", more: ["separators", .. separators.Split('/')]);

        var turn = game.Swap(new Move(game.Field.GetSquare(2, 3)!, game.Field.GetSquare(2, 2)!));

        Assert.Equal(isPossible, turn != null);
    }

    [Fact]
    public void A_piece_falls_through_a_teleport_and_is_delivered_only_at_the_end_of_its_way()
    {
        // The order stands above the entrance. The match below the exit makes room for it.
        var game = CreateGame("moves 9\ntarget order", ".-.../.-.../.-.../.-.../.-...", "...../...../...../..0../i.0.0",
            more: ["teleports", "..A..", ".....", ".....", ".....", "a...."]);
        var (enter, exit) = game.Field.Teleports[0];
        var order = enter.Item;
        // The order already stands on the bottom row, but in a teleport. It must not count as
        // delivered there.
        Assert.False(enter.IsExit);

        // This clears room in column 2, so that its pieces sink and the exit at the top becomes
        // free for the order.
        game.UseBoost(BoostType.Bomb, game.Field.GetSquare(2, 3)!);
        Assert.Same(order, exit.Item);

        // The order has to sink from row 0 to row 4, so the bottom square is hit once for each of
        // the four rows.
        for (var hits = 0; hits < 4; hits++) game.UseBoost(BoostType.Bomb, game.Field.GetSquare(2, 4)!);
        Assert.True(game.TargetCounters[0].IsReached);
    }

    [Theory]
    [InlineData("", true)]
    [InlineData("noreshuffle", false)]
    public void A_field_without_a_move_is_reshuffled_unless_it_forbids_that(string line, bool isReshuffled)
    {
        // No colour has three pieces here, so no swap can make a match. Without the reshuffle the
        // game has no move and yet goes on as Playing.
        var game = CreateGame($"moves 9\n{line}\ntarget bun 9", ".../.../...", "012/345/012");

        Assert.Equal((isReshuffled, GameState.Playing), (game.FindMove() != null, game.GameStatus));
    }

    [Fact]
    public void A_field_scrolls_when_its_upper_rows_are_cleared_and_keeps_the_bonus_pieces()
    {
        var rows = Enumerable.Repeat(".....", 5);
        // There are 5 + 1 + 5 + 1 = 12 rows, of which 7 are shown and 5 lie below. The crates
        // stand in rows 5 and 11, so destroying the upper one leaves nothing to clear in the first
        // five rows.
        var game = CreateGame("moves 9\ntarget crate", string.Join('/', [.. rows, "1....", .. rows, "....1"]),
            string.Join('/', ["=....", "...../...../...../...../...../...../...../...../...../...../....."]), viewRows: 7);
        Assert.Equal((0, 5), (game.Field.FirstRow, game.Field.RowsBelow));

        var bonus = game.Field.GetSquare(0, 0)!.Item;
        game.UseBoost(BoostType.Bomb, game.Field.GetSquare(0, 5)!);

        Assert.Equal((5, 0), (game.Field.FirstRow, game.Field.RowsBelow));
        // Row 0 has scrolled away with the square of the bonus piece, so the piece itself is
        // looked for among the squares.
        Assert.Contains(game.Field.Squares, square => square.Item == bonus);
    }

    [Fact]
    public void A_swap_without_a_match_changes_nothing_unless_it_is_free()
    {
        var game = CreateGame("moves 9\ntarget bun 99", Plain, Plain);
        // A move holds squares and not pieces. It stays valid after the refused swap, and the item
        // is what shows whether the pieces changed places.
        var move = new Move(game.Field.GetSquare(0, 0)!, game.Field.GetSquare(1, 0)!);
        var item = move.First.Item;

        Assert.Null(game.Swap(move));
        Assert.Equal((item, 9), (move.First.Item, game.Limit));
        Assert.NotNull(game.Swap(move, isFree: true));
        Assert.Equal((item, 9), (move.Second.Item, game.Limit));
    }

    /// <summary>
    /// The swap makes one match of three buns, so a target of 3 is reached and a target of 99 is
    /// not. With "playon" a reached target does not end the level while a move is left.
    /// </summary>
    [Theory]
    [InlineData("bun 3", 1, GameState.Win)]                // the last move counts
    [InlineData("bun 99", 1, GameState.PreFailed)]
    [InlineData("bun 99", 2, GameState.Playing)]
    [InlineData("bun 3", 2, GameState.Win)]
    [InlineData("bun 3\nplayon", 2, GameState.Playing)]
    [InlineData("bun 3\nplayon", 1, GameState.Win)]
    [InlineData("bun 99\nplayon", 1, GameState.PreFailed)]
    public void A_level_ends_when_its_targets_are_reached_or_its_moves_are_used_up(string target, int moves, GameState expected)
    {
        var game = CreateGame($"moves {moves}\ntarget {target}", Plain, "...../...../00.../..0../.....");
        game.Swap(new Move(game.Field.GetSquare(2, 3)!, game.Field.GetSquare(2, 2)!));
        Assert.Equal(expected, game.GameStatus);

        if (expected != GameState.PreFailed) return;
        game.Continue();
        // No move was left before, so the new limit is exactly what the continue gives.
        Assert.Equal((GameState.Playing, LevelManager.MovesOfBoost), (game.GameStatus, game.Limit));
    }

    /// <summary>
    /// The swap uses one move, and at most five of the rest are paid: 4 moves leave 3, while 9
    /// leave 8 and pay 5.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(4, 3)]
    [InlineData(9, 5)]
    public void A_skipped_celebration_gives_a_bonus_for_the_moves_left_and_not_the_points_that_were_not_seen(int moves, int paidMoves)
    {
        var game = CreateGame($"moves {moves}\ntarget bun 3", Plain, "...../...../00.../..0../.....");
        var turn = game.Swap(new Move(game.Field.GetSquare(2, 3)!, game.Field.GetSquare(2, 2)!))!;
        // Only passes before the winning one count as seen. What the score holds beyond their
        // points must be the bonus alone.
        var seen = turn.Passes.Take(turn.WinPassIndex!.Value).SelectMany(pass => pass.Events).OfType<Scored>().Sum(scored => scored.Points);

        game.SkipWin(turn, turn.WinPassIndex.Value);

        // Each paid move is worth 500 to 2999, divided by the number of colours. Three moves and 6
        // colours give 250 to 1499, as the multiplication comes before the integer division.
        Assert.InRange(game.Score - seen, paidMoves * 500 / game.LevelData.ColorLimit, paidMoves * 2999 / game.LevelData.ColorLimit);
    }

    [Fact]
    public void A_time_bomb_fails_the_level_and_a_continue_gives_it_more_moves()
    {
        // Fifty moves and a very high target score keep other endings away, so that the fuse
        // decides.
        var game = CreateGame("moves 50\nfuse 3\ntarget score 99999", Plain, "....b/...../...../...../.....");
        var bomb = game.Field.GetSquare(4, 0)!.Item!;
        while (game.GameStatus == GameState.Playing)
        {
            game.Swap(new MoveFinder(game).FindAll().Last());
            // Without its bomb the level can no longer fail by the timer, so there is nothing left
            // to check.
            if (!game.Field.Squares.Any(square => square.Item == bomb)) return;
        }

        Assert.Equal((GameState.BombFailed, 0), (game.GameStatus, bomb.Timer));
        game.Continue();
        Assert.Equal((GameState.Playing, LevelManager.TimerOfContinue), (game.GameStatus, bomb.Timer));
    }

    /// <summary>The screen only sees the events and falls of a turn, and must end with the same pieces as the rules.</summary>
    [Fact]
    public void The_passes_of_a_turn_lead_from_the_old_field_to_the_new_one()
    {
        var levels = new LoadingManager(Path.Combine(ContentFixture.Folder, "levels", "match3"));
        for (var number = 1; number <= 60; number++)
        {
            // One random generator serves both the game and the choice of moves, so the number of
            // the level fixes the whole run.
            var random = new Random(number);
            var game = new LevelManager(levels.Load(number), random);
            while (game.GameStatus == GameState.Playing)
            {
                // The copy is taken before the swap. The passes begin after it, so the two pieces
                // are exchanged by hand below.
                var shown = PiecesOf(game.Field);
                var moves = new MoveFinder(game).FindAll().ToArray();
                // A game that is still Playing must offer a move, as the index would fail on an
                // empty array.
                var move = moves[random.Next(moves.Length)];
                (shown[move.First], shown[move.Second]) = (shown[move.Second], shown[move.First]);
                var turn = game.Swap(move)!;
                foreach (var pass in turn.Passes) Replay(pass, shown);

                Assert.Equal(PiecesOf(game.Field), shown);
                // A turn must not end while a match is still on the field.
                Assert.Empty(new CombineManager(game.Field, game.LevelData.EnableMarmalade).GetCombines());
                for (var second = 0; second < Match3Bot.SecondsPerMove; second++) game.PassSecond();
                game.ChangeSubLevel();
            }
        }
    }

    static void Replay(Pass pass, Dictionary<Square, FieldItem> shown)
    {
        foreach (var destroyed in pass.Events.OfType<ItemDestroyed>())
        {
            // The lookup throws if the square is already empty, so a piece cannot be destroyed
            // twice without being noticed.
            Assert.Same(destroyed.Item, shown[destroyed.Square]);
            shown.Remove(destroyed.Square);
        }
        // Each step of a fall becomes one arrival with the square it leaves. The first step leaves
        // fall.From, or nothing for a new piece; later steps leave the square of the step before.
        var arrivals =
            from fall in pass.Falls
            from step in fall.Steps.Index()
            let start = fall.IsNew ? null : fall.From
            let previous = step.Index > 0 ? fall.Steps[step.Index - 1].Square : start
            select (fall.Item, step.Item.Square, step.Item.Step, From: previous);
        foreach (var step in arrivals.GroupBy(arrival => arrival.Step).OrderBy(step => step.Key))
        {
            // Pieces that share a step number move together. Squares are all left before one is
            // entered, because a piece may enter the square that the piece below leaves in the
            // same step. Add then throws if two pieces meet on a square.
            foreach (var arrival in step)
                if (arrival.From != null) shown.Remove(arrival.From);
            foreach (var arrival in step) shown.Add(arrival.Square, arrival.Item);
        }
    }

    static Dictionary<Square, FieldItem> PiecesOf(FieldBoard field) =>
        field.AllSquares.Where(square => square.Item != null).ToDictionary(square => square, square => square.Item!);

    /// <summary>Creates a level. Where no piece is given, the pieces are of three other colours and match nothing.</summary>
    static LevelManager CreateGame(
        string head, string layer, string pieces, bool hasBears = false, int? viewRows = null, string[]? more = null)
    {
        // The first line of the head goes before "field" and the others after it, so a head must
        // begin with the moves.
        var lines = head.Split('\n');
        var rows = pieces.Split('/')
            .Select((row, y) => string.Concat(row.Select((sign, x) => sign == '.' ? Filler(x, y) : sign)));
        string[] text =
        [
            "colours 6", .. hasBears ? ["bears"] : Array.Empty<string>(), lines[0],
            viewRows == null ? "field" : $"field scroll {viewRows}", .. lines[1..],
            "layer", .. layer.Split('/'), "", "pieces", .. rows, "", .. more ?? [],
        ];
        return new LevelManager(LevelReader.Parse("test", text, 1), new Random(5));

        // Row 0 begins 3, 4, 5 and row 1 begins 5, 3, 4, so neighbours differ in both directions
        // and the colours 0 to 2 stay free for the tests.
        static char Filler(int x, int y) => (char)('3' + (2 * y + x) % 3);
    }
}
