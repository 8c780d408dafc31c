/*
 * Generates the level files and the tile picture that they refer to. `WriteAll` draws the picture,
 * then creates each level in parallel from random drafts. `BallSolver` decides which draft is
 * kept, by whether it can be solved with a given slack and how many jumps that takes. `ToText`
 * turns the chosen draft into map XML. Seeds depend only on the level number and the attempt, so a
 * new run tries the same drafts in the same order.
 */
using System.Text;
using LanternStreet.Core.MiniGames.Ball;
using LanternStreet.Game.MiniGames.Arcade.Ball;
using SkiaSharp;

namespace LanternStreet.Tests.Bench.Levels;

/// <summary>
/// Writes the levels of the ball escape as the map editor saves them, and the picture of its tiles.
/// </summary>
static class BallLevelWriter
{
    /// <summary>The first levels, which are easy. Each of the first seven teaches a kind of obstacle.</summary>
    const int FirstLevels = 10;

    const int LevelsThatTeach = 7;
    const int ObstaclesOfFirstLevels = 12;
    const int SlackOfFirstLevels = 14;
    /// <summary>
    /// Must stay at or below 1000, because seeds are number * 1000 + attempt: level 1 uses 1000 to
    /// 1399, and more attempts would run into the seeds of level 2.
    /// </summary>
    const int MaxAttempts = 400;
    const int PixelsPerTile = 64;

    /// <summary>Every how many levels one has a second street.</summary>
    const int LevelsPerReturn = 4;

    /// <summary>The steps of slack of the first generated level, and of the last.</summary>
    const double EasySlack = 15;
    const double HardSlack = 7;

    /// <summary>How the levels of each group of five differ from that: an easy one comes after the hardest.</summary>
    static readonly int[] StepsOfGroup = [3, 1, 0, -1, 0];

    public static void WriteAll()
    {
        var folder = ContentFolder.PathOf(LevelLoader.Folder);
        WriteTiles(Path.Combine(folder, "World1.png"));
        // Each iteration writes only its own file. If a level finds no draft, the exception
        // surfaces from here, and files already written stay.
        Parallel.For(1, BallEscapeRules.LastLevel + 1, number =>
        {
            var level = number <= FirstLevels ? CreateFirstLevel(number) : CreateLevel(number);
            File.WriteAllText(Path.Combine(folder, LevelLoader.FileNameOf(number)), level);
        });
    }

    static string CreateFirstLevel(int number)
    {
        // Levels 1 to 7 teach kinds 0 to 6, and the rest up to 10 get a mix.
        int? newKind = number <= LevelsThatTeach ? number - 1 : null;
        var streets = number == FirstLevels ? 2 : 1;
        // The query is lazy, so drafts are built only until one passes, and `First` throws if none
        // does. An unsolvable draft gives null, which fails the comparison. The solution needs
        // jumps for three quarters of the obstacles, rounded down: 10 for 14 obstacles.
        return Enumerable.Range(0, MaxAttempts)
            .Select(attempt => new BallLevelDraft(ObstaclesOfFirstLevels, streets, newKind, new Random(number * 1000 + attempt)))
            .Where(draft => BallSolver.Solve(draft.ToLevel(), SlackOfFirstLevels)?.Count >= draft.Obstacles * 3 / 4)
            .Select(ToText)
            .First();
    }

    static string CreateLevel(int number)
    {
        // Runs from 0 for the first generated level to 1 for the last.
        var progress = (number - FirstLevels - 1.0) / (BallEscapeRules.LastLevel - FirstLevels - 1);
        // Level 11 has progress 0 and remainder 1, so its slack is 15 + 1 = 16.
        var slack = (int)Math.Round(double.Lerp(EasySlack, HardSlack, progress)) + StepsOfGroup[number % StepsOfGroup.Length];
        slack = Math.Max(slack, BallSolver.MinSlackSteps);
        var streets = number % LevelsPerReturn == 0 ? 2 : 1;
        for (var attempt = 0; attempt < MaxAttempts; attempt++)
        {
            var draft = new BallLevelDraft((int)double.Lerp(6, 14, progress), streets, newKind: null, new Random(number * 1000 + attempt));
            var level = draft.ToLevel();
            // A draft must be solvable with this slack but not with two steps more, which bounds
            // its difficulty from both sides. Too few jumps would mean that many obstacles can be
            // ignored.
            if (BallSolver.Solve(level, slack) is not { } jumps || jumps.Count < draft.Obstacles * 3 / 4) continue;
            // Harder levels have less slack than any easier one could have.
            if (BallSolver.Solve(level, slack + 2) == null) return ToText(draft);
        }
        throw new InvalidOperationException($"No draft of level {number} is as hard as it should be.");
    }

    static string ToText(BallLevelDraft draft)
    {
        // The blank line at the end of the literal keeps a line break after the XML declaration.
        var text = new StringBuilder("""
            <?xml version="1.0" encoding="UTF-8"?>

            """);
        text.Append($"<map version=\"1.8\" tiledversion=\"1.8.2\" orientation=\"orthogonal\" renderorder=\"right-down\" ")
            .Append($"width=\"{draft.Width}\" height=\"{draft.Height}\" tilewidth=\"{PixelsPerTile}\" tileheight=\"{PixelsPerTile}\" ")
            .Append("infinite=\"0\" nextlayerid=\"3\" nextobjectid=\"1\">\n")
            .Append(" <tileset firstgid=\"1\" source=\"World1.tsx\"/>\n");
        AppendLayer(1, draft.Roofs);
        AppendLayer(2, draft.Things);
        return text.Append("</map>\n").ToString();

        void AppendLayer(int id, IReadOnlyDictionary<(int X, int Row), int> tiles)
        {
            // Drafts count rows from the bottom, but the file lists the top row first. Places
            // without a tile become 0, the empty cell.
            var rows = Enumerable.Range(0, draft.Height).Reverse()
                .Select(row => string.Join(',', Enumerable.Range(0, draft.Width).Select(x => tiles.GetValueOrDefault((x, row)))));
            text.Append($" <layer id=\"{id}\" name=\"Tile Layer {id}\" width=\"{draft.Width}\" height=\"{draft.Height}\">\n")
                .Append($"  <data encoding=\"csv\">\n{string.Join(",\n", rows)}\n</data>\n </layer>\n");
        }
    }

    static void WriteTiles(string path)
    {
        // The division drops a remainder, so the count of tiles has to fill whole rows or the last
        // ones fall outside the picture.
        var size = new SKImageInfo(BallTiles.Columns * PixelsPerTile, BallTiles.Count / BallTiles.Columns * PixelsPerTile);
        using var surface = SKSurface.Create(size);
        var canvas = surface.Canvas;
        canvas.Scale(PixelsPerTile / BallTileDrawing.TileSize);
        for (var gid = 1; gid <= BallTiles.Count; gid++)
        {
            if (BallTiles.KindOf(gid) is null or BallTile.Empty) continue;
            // Tile numbers start at 1, hence the subtraction: number `Columns` + 1 lands in row 1,
            // column 0. Skipped tiles leave their cell blank without moving the others.
            var (row, column) = Math.DivRem(gid - 1, BallTiles.Columns);
            canvas.Save();
            canvas.Translate(column * BallTileDrawing.TileSize, row * BallTileDrawing.TileSize);
            BallTileDrawing.DrawForEditor(canvas, new PlacedTile(0, 0, gid));
            canvas.Restore();
        }
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, quality: 100);
        File.WriteAllBytes(path, data.ToArray());
    }
}
