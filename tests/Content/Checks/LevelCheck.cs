/*
 * Describes each mini-game as a LevelFolder: its folder, its last level, the naming of its files
 * and a function that reads a level. FindFaults compares the files with the level numbers and
 * calls that function for each level that has a file. The function returns null or a message, and
 * a FormatException it throws becomes a fault as well. LevelFolder calls it in parallel for the
 * levels of a folder, so these functions must not change state that they share.
 */
using LanternStreet.Core.MiniGames.Ball;
using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.Match3;
using LanternStreet.Core.MiniGames.OneLine;
using LanternStreet.Core.MiniGames.Pattern;
using LanternStreet.Core.MiniGames.Sokoban;
using LanternStreet.Core.MiniGames.Sudoku;
using LanternStreet.Core.MiniGames.Tiles;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>
/// Reports the levels that are missing, that the game cannot read or never opens, and that cannot be played from their start.
/// <c>./test --games</c> solves them, which takes longer.
/// </summary>
sealed class LevelCheck : IContentCheck
{
    const string IsSolved = "The level is solved before it begins. Change its start.";

    public IEnumerable<ContentFault> Run(CheckedContent content)
    {
        LevelFolder[] folders =
        [
            new("levels/match3", DataManager.Match3LevelLimit, level => $"{level}.txt", FaultOfMatch3),
            new(OneLineLevel.Folder, LeisurePuzzle.OneLine.LastLevel, OneLineLevel.FileNameOf, Read(OneLineLevel.Load))
            {
                OtherFiles = ["figures.txt"],
            },
            new(PatternLevel.Folder, LeisurePuzzle.ColourPattern.LastLevel, PatternLevel.FileNameOf, FaultOfPattern)
            {
                OtherFiles = [PatternLevel.ExampleFileName],
            },
            new(SokobanMap.Folder, LeisurePuzzle.BoxPushing.LastLevel, SokobanMap.FileNameOf, FaultOfBoxes),
            new(DataGame.Folder, LeisurePuzzle.Sudoku.LastLevel, DataGame.FileNameOf, FaultOfSudoku),
            new(TileLayout.Folder, TileLayout.LevelCount, TileLayout.FileNameOf, Read(TileLayout.Load)),
            new(LevelLoader.Folder, BallEscapeRules.LastLevel, LevelLoader.FileNameOf, FaultOfBall)
            {
                OtherFiles = ["World1.tsx", "World1.png"],
            },
        ];
        return folders.SelectMany(folder => folder.FindFaults(content.Folder));

        // The game shows this reason to the player, so it is a text of the tables.
        string? FaultOfBall(string folder, int level)
        {
            try
            {
                // The loaded level is dropped, because this game has no further test: a level that
                // loads has passed.
                LevelLoader.Load(folder, level);
                return null;
            }
            catch (BallLevelException error)
            {
                // The exception carries the id of a text. If the table has no such row, its own
                // message serves as the pattern instead.
                var reason = content.Data.AllCommonContent.Find(error.TextId)?.content_en ?? error.Message;
                // LevelFolder catches FormatException and no other type, so the error is rethrown
                // as one, with file and line in front and the values filled into the text.
                throw new FormatException($"{error.FileName}, line {error.Line}: {string.Format(reason, error.Values)}", error);
            }
        }
    }

    /// <summary>For the games whose reader finds every fault.</summary>
    static Func<string, int, string?> Read(Func<string, int, object> load) => (folder, level) =>
    {
        // Only an exception matters here. Null tells LevelFolder that nothing else is wrong.
        load(folder, level);
        return null;
    };

    static string? FaultOfMatch3(string folder, int level)
    {
        // The level number seeds the random generator, so level 12 gets the same sequence in each
        // run and a reported fault can be reproduced.
        var game = new LevelManager(new LoadingManager(folder).Load(level), new Random(level));
        var combines = new CombineManager(game.Field, game.LevelData.EnableMarmalade);
        // This comes before the search for a move, so a level that starts with a match gets that
        // message alone.
        if (combines.GetCombines().Count > 0) return "The level starts with a match. Change the pieces.";
        return game.FindMove() == null ? "The level starts without a move. Change the pieces or the blocks." : null;
    }

    /// <summary>
    /// The cloth is built only to ask whether it counts as finished before any move. The methods
    /// for boxes and sudoku below work the same way, and a file that cannot be read ends in the
    /// reader's exception instead.
    /// </summary>
    static string? FaultOfPattern(string folder, int level) =>
        new PatternCloth(PatternLevel.Load(folder, level)).CheckIfTilesAndPatternTillesColorsAreTheSame() ? IsSolved : null;

    static string? FaultOfBoxes(string folder, int level) =>
        new SokobanBoard(SokobanMap.Load(folder, level)).gameWin ? IsSolved : null;

    static string? FaultOfSudoku(string folder, int level) =>
        new SudokuBoard(DataGame.Load(folder, level)).IsGameCompleted ? IsSolved : null;
}
