using LanternStreet.Core.DevTools;
using LanternStreet.Core.MiniGames.Match3;

namespace LanternStreet.Tests.Bench.Games;

/// <summary>Measures levels of the match-3 game with its bot.</summary>
static class Match3Levels
{
    public const int Count = DataManager.Match3LevelLimit;

    /// <summary>The first levels are made by hand.</summary>
    public const int CountByHand = 45;

    /// <summary>How often the bot plays a level to measure it.</summary>
    public const int Tries = 60;

    public const string Folder = "levels/match3";

    static readonly LoadingManager Loading = new(ContentFolder.PathOf(Folder));

    public static LevelData Load(int level) => Loading.Load(level);

    /// <summary>The games that the bot plays of a level. They are the same every time.</summary>
    public static LevelManager[] Play(LevelData level, int tries) => [.. PlayMoves(level, tries).Select(result => result.Game)];

    /// <summary>Like <see cref="Play"/>, with the moves that each game took.</summary>
    public static IEnumerable<(LevelManager Game, int Moves, bool IsWon)> PlayMoves(LevelData level, int tries) =>
        Enumerable.Range(1, tries).Select(seed =>
        {
            var game = new LevelManager(level, new Random(level.LevelNum * 1000 + seed));
            var moves = Match3Bot.Play(game);
            return (game, moves, game.GameStatus == GameState.Win);
        });
}
