using LanternStreet.Core.MiniGames.Match3;

namespace LanternStreet.Core.DevTools;

/// <summary>Plays levels without boosts. It always takes the move whose first match helps the targets most.</summary>
public static class Match3Bot
{
    /// <summary>How long a player takes for a move and its chain reaction.</summary>
    public const int SecondsPerMove = 3;

    /// <summary>Plays until the level is won or lost. Returns the moves that it took.</summary>
    public static int Play(LevelManager game)
    {
        var moves = 0;
        while (game.GameStatus == GameState.Playing && game.FindMove() is { } move)
        {
            game.Swap(move);
            moves++;
            for (var second = 0; second < SecondsPerMove; second++) game.PassSecond();
            game.ChangeSubLevel();
        }
        return moves;
    }
}
