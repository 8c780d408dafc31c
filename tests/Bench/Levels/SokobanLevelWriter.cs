/*
 * Generates a map for each level in parallel, which works because an iteration takes only its
 * level number and writes to the file named after it.
 */
using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.Sokoban;

namespace LanternStreet.Tests.Bench.Levels;

/// <summary>Writes the level files of the box pushing.</summary>
static class SokobanLevelWriter
{
    public static void WriteAll()
    {
        var folder = ContentFolder.PathOf(SokobanMap.Folder);
        Directory.CreateDirectory(folder);
        // The upper bound is exclusive, so + 1 includes the last level.
        Parallel.For(1, LeisurePuzzle.BoxPushing.LastLevel + 1, level =>
        {
            var map = SokobanGenerator.Generate(level);
            File.WriteAllText(Path.Combine(folder, SokobanMap.FileNameOf(level)), map.ToString());
        });
    }
}
