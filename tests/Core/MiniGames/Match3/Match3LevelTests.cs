using LanternStreet.Core.DevTools;
using LanternStreet.Core.MiniGames.Match3;

namespace LanternStreet.Tests.Core.MiniGames.Match3;

public sealed class Match3LevelTests
{
    static readonly LoadingManager Levels = new(Path.Combine(ContentFixture.Folder, "levels", "match3"));

    [Fact]
    public void A_bot_wins_nearly_every_try_of_the_first_ten_levels()
    {
        const int Tries = 30;
        var wins = Enumerable.Range(1, 10).AsParallel().AsOrdered().Select(number =>
        {
            var level = Levels.Load(number);
            return Enumerable.Range(1, Tries).Count(seed =>
            {
                var game = new LevelManager(level, new Random(seed));
                Match3Bot.Play(game);
                return game.GameStatus == GameState.Win;
            });
        });

        Assert.All(wins, count => Assert.InRange(count, .85 * Tries, Tries));
    }

    /// <summary>No dice fall on these fields, so the way that the search finds works for every player.</summary>
    [Fact]
    public void Every_field_without_new_pieces_can_be_won()
    {
        var games = Enumerable.Range(1, DataManager.Match3LevelLimit)
            .Select(Levels.Load)
            .Where(level => level.Fields.Exists(field => field.NoRegenLevel))
            .AsParallel()
            .Select(level => new LevelManager(level, new Random(7)))
            .ToArray();

        Assert.NotEmpty(games);
        Assert.All(games, game =>
        {
            Match3Bot.Play(game);
            Assert.Equal((game.LevelData.LevelNum, GameState.Win), (game.LevelData.LevelNum, game.GameStatus));
        });
    }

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
    public void A_malformed_level_is_named_with_its_line(string text, string message)
    {
        var fault = Assert.Throws<FormatException>(() => LevelReader.Parse("7.txt", text.Split('\n'), 7));

        Assert.Equal(message, fault.Message);
    }
}
