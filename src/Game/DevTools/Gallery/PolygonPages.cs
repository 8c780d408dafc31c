using LanternStreet.Game.MiniGames.Puzzle.Polygon;

namespace LanternStreet.Game.DevTools;

/// <summary>The polygon puzzle: an easy level, the hardest one, the rules and a lantern that is lit.</summary>
sealed class PolygonPages : IGalleryPageSet
{
    const int HardLevel = 398;

    public IEnumerable<GalleryPage> Pages =>
    [
        new("polygon", game => Puzzle(game, level: 30, pieces: 2)),
        new("polygon-hard", game => Puzzle(game, HardLevel, pieces: 5)),
        new("polygon-rules", Rules),
        new("polygon-solved", game => Puzzle(game, level: 200, pieces: int.MaxValue)),
    ];

    static PolyPuzzleGame Puzzle(GameStage game, int level, int pieces)
    {
        game.PlayerData.PolyPuzzleLevel = level;
        var puzzle = new PolyPuzzleGame(game) { ShowsRulesAtFirstPlay = false };
        puzzle.After(.1f, () =>
        {
            var board = puzzle.Subtree().OfType<TangramView>().First();
            for (var piece = 0; piece < Math.Min(pieces, board.Polygons.Count); piece++) board.PlaceOnTarget(piece);
        });
        return puzzle;
    }

    static Node Rules(GameStage game)
    {
        var puzzle = Puzzle(game, level: 0, pieces: 0);
        puzzle.After(0, puzzle.ShowRules);
        return puzzle;
    }
}
