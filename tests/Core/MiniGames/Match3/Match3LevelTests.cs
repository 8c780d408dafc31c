/*
 * Plays the shipped match-3 levels with seeded random numbers to check their difficulty and the
 * way pieces fall, and feeds broken level texts to the reader. The first two tests load levels
 * through the shared loader, from several threads at once, and create a LevelManager of their own
 * for each seed. The last test needs no files, because it passes its lines straight to
 * LevelReader.Parse.
 */
using LanternStreet.Core.DevTools;
using LanternStreet.Core.MiniGames.Match3;

namespace LanternStreet.Tests.Core.MiniGames.Match3;

public sealed class Match3LevelTests
{
    static readonly LoadingManager Levels = new(Path.Combine(ContentFixture.Folder, "levels", "match3"));

    [Fact]
    public void A_bot_seldom_loses_the_first_ten_levels_and_needs_most_of_their_moves()
    {
        const int Tries = 60;
        var levels = Enumerable.Range(1, 10).AsParallel().AsOrdered().Select(number =>
        {
            var level = Levels.Load(number);
            // ToArray is needed because the games are gone through twice: first Play runs them,
            // then the wins are counted. A lazy query would count wins among new, unplayed games.
            var games = Enumerable.Range(1, Tries).Select(seed => new LevelManager(level, new Random(seed))).ToArray();
            var usedMoves = games.Average(game => (double)Match3Bot.Play(game) / level.Limit);
            return (Wins: games.Count(game => game.GameStatus == GameState.Win), usedMoves);
        });

        Assert.All(levels, level =>
        {
            // At least 48 of the 60 games must be won.
            Assert.InRange(level.Wins, .8 * Tries, Tries);
            Assert.InRange(level.usedMoves, .55, 1);
        });
    }

    [Fact]
    public void Pieces_fall_until_none_can_fall_further_and_never_in_a_circle()
    {
        const int Tries = 4;
        // The upper bound of Parallel.For is exclusive, hence the 1 that is added.
        Parallel.For(1, DataManager.Match3LevelLimit + 1, number =>
        {
            var level = Levels.Load(number);
            for (var seed = 1; seed <= Tries; seed++)
            {
                var game = new LevelManager(level, new Random(seed));
                while (game.GameStatus == GameState.Playing && game.FindMove() is { } move)
                {
                    var turn = game.Swap(move)!;
                    var comesBack = turn.Passes.Exists(pass => pass.Falls.Exists(ComesBack));
                    var hasGap = game.Field.Squares.Any(square => CanBeFilled(game.Field, square));
                    Assert.False(comesBack || hasGap, $"level {number}, seed {seed}, {game.Limit} left: {(hasGap ? "a gap" : "a circle")}");
                    // Playing a move takes no time by itself, so the seconds a bot would need are
                    // passed by hand.
                    for (var second = 0; second < Match3Bot.SecondsPerMove; second++) game.PassSecond();
                    game.ChangeSubLevel();
                }
            }
        });
    }

    /// <summary>
    /// A way over squares A, B, A has three steps but two different squares, so the piece has come
    /// back.
    /// </summary>
    static bool ComesBack(Fall fall) => fall.Steps.DistinctBy(step => step.Square).Count() < fall.Steps.Count;

    /// <summary>
    /// A free square counts as a gap if a new piece can enter there, or if the square before it or
    /// one beside it can give its piece away. Other free squares may stay empty.
    /// </summary>
    static bool CanBeFilled(FieldBoard field, Square square) => square.IsFree
        && (square.IsEnterPoint || square.PreviousSquare is { CanGoOut: true } || field.GetSidewaysFeeds(square).Any(feed => feed.CanGoOut));

    [Theory]
    [InlineData("moves 9\nfield\ntarget bun 5\nlayer\n...\n..\n...", "7.txt, line 6: This row must have 3 signs.")]
    [InlineData("moves 9\nfield\ntarget bun 5\nlayer\n...\n.?.\n...", "7.txt, line 6: '?' is no kind of square.")]
    [InlineData("moves many\nfield\ntarget bun 5\nlayer\n...\n...\n...",
        "7.txt, line 1: 'many' should be a number from 1 to 99.")]
    [InlineData("moves 9\nfield\ntarget crate\nlayer\n...\n...\n...",
        "7.txt, line 7: The field has nothing for the target 'Crate'.")]
    [InlineData("moves 9\nstars 3 2 1", "7.txt, line 2: The scores for the stars must rise.")]
    [InlineData("moves 9", "7.txt, line 1: The level has no field.")]
    [InlineData("moves 9\nfield\ntarget bun 5\nlayer\n...\n...\n...\n\nteleports\na..\n...\n...",
        "7.txt, line 12: The teleport 'a' has only one end.")]
    [InlineData("moves 9\nfield\ntarget bun 5\nlayer\n...\n...\n...\n\nteleports\nA..\n...\na..",
        "7.txt, line 12: Pieces would fall in a circle from column 1, row 1.")]
    [InlineData("moves 9\nfield\ntarget bun 5\nlayer\n...\n...\n...\n\nseparators\n___\n...\n...",
        "7.txt, line 12: No piece can reach column 1, row 2.")]
    [InlineData("moves 9\nfield scroll 8\ntarget bun 5\nlayer\n...\n...\n...",
        "7.txt, line 2: A field that scrolls by 8 rows has more, and at most 40.")]
    [InlineData("moves 9\nfield\ntarget crate\nlayer\n...\n.1.\n...\n\nflow\nvv^\nvv^\nvv^",
        "7.txt, line 12: A field with several directions can have no blocks, separators or teleports.")]
    public void A_malformed_level_is_named_with_its_line(string text, string message)
    {
        // Line numbers count from 1. Faults that show only when the whole field is known, such as
        // a teleport with one end, are reported at the last line, which is 12 in those cases.
        var fault = Assert.Throws<FormatException>(() => LevelReader.Parse("7.txt", text.Split('\n'), 7));

        Assert.Equal(message, fault.Message);
    }
}
