using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.Sokoban;

namespace LanternStreet.Tests.Bench.Levels;

/// <summary>Writes the level files of the box pushing, except for the first ones, which are made by hand.</summary>
static class SokobanLevelWriter
{
    const int LastLevelByHand = 10;

    public static void WriteAll()
    {
        var folder = ContentFolder.PathOf(SokobanMap.Folder);
        Directory.CreateDirectory(folder);
        Parallel.For(LastLevelByHand + 1, LeisurePuzzle.BoxPushing.LastLevel + 1, level =>
        {
            var map = SokobanGenerator.Generate(level);
            File.WriteAllText(Path.Combine(folder, SokobanMap.FileNameOf(level)), map.ToString());
        });
    }
}
