using System.Text;
using LanternStreet.Core.DevTools;
using LanternStreet.Core.MiniGames.Match3;

namespace LanternStreet.Tests.Bench.Levels;

/// <summary>A field without new pieces that must be emptied to the last one.</summary>
sealed class Match3PuzzleDraft(int number, Random random)
{
    const int Colors = 3;
    const int RunLength = 3;

    /// <summary>The sizes in turn. All can be emptied in runs of three.</summary>
    static readonly (int Rows, int Cols)[] Sizes = [(4, 6), (5, 6), (3, 7), (6, 4), (4, 6), (6, 5), (3, 8), (5, 6)];

    /// <summary>Returns a level that can be won but not with every first move, or null if this draft is no such level.</summary>
    public string? ToText()
    {
        var (rows, cols) = Sizes[number / 25 % Sizes.Length];
        var pieces = Enumerable.Range(0, rows * cols).Select(index => index / RunLength % Colors).ToArray();
        random.Shuffle(pieces);

        var text = new StringBuilder($"moves {pieces.Length / RunLength}\ncolours {Colors}\n\nfield\nnorefill\n");
        for (var color = 0; color < Colors; color++)
            text.Append($"target {(TargetType)color} {pieces.Count(piece => piece == color)}\n".ToLowerInvariant());
        text.Append("layer\n");
        for (var row = 0; row < rows; row++) text.Append('.', cols).Append('\n');
        text.Append("\npieces\n");
        foreach (var row in pieces.Chunk(cols)) text.AppendJoin("", row).Append('\n');

        var level = LevelReader.Parse($"{number}.txt", text.ToString().Split('\n'), number);
        var game = new LevelManager(level, new Random(number));
        if (new CombineManager(game.Field, enableMarmalade: false).GetCombines().Count > 0) return null;
        var firstMoves = new MoveFinder(game).FindAll().Count();
        if (firstMoves < 2 || !IsWonBy(level, firstMove: null)) return null;
        var goodMoves = Enumerable.Range(0, firstMoves).Count(index => IsWonBy(level, index));
        return goodMoves <= firstMoves / 2 ? text.ToString() : null;
    }

    bool IsWonBy(LevelData level, int? firstMove)
    {
        var game = new LevelManager(level, new Random(number));
        if (firstMove is { } index) game.Swap(new MoveFinder(game).FindAll().ElementAt(index));
        Match3Bot.Play(game);
        return game.GameStatus == GameState.Win;
    }
}
