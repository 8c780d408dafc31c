/*
 * Photographs the moments of the chosen event steps and lays the pictures out on numbered JPEG
 * sheets, up to twelve on each, with captions below. Write builds a lazy query, so the camera
 * starts work only when the loop asks for the first sheet. WriteSheet then owns the pictures: it
 * draws and disposes each one and prints its problems to the console.
 */
using LanternStreet.Tests.Core.Events;
using SkiaSharp;

namespace LanternStreet.Tests.Bench.Scenes;

/// <summary>
/// Writes contact sheets of every event to artifacts/pictures/scenes, so that pictures can be compared with their texts, and prints who
/// ends in the air.
/// </summary>
static class SceneSheets
{
    const string Folder = "artifacts/pictures/scenes";
    const int Columns = 3;
    const int Rows = 4;
    const int LineHeight = 22;
    const int LinesOfCaption = 3;
    static readonly SKSizeI PictureSize = new(640, 360);
    /// <summary>
    /// Must stay below PictureSize, because static fields are initialised in the order of the text.
    /// A cell is 648 × 438: 360 + 3 * 22 + 12 = 438.
    /// </summary>
    static readonly SKSizeI CellSize = new(PictureSize.Width + 8, PictureSize.Height + LinesOfCaption * LineHeight + 12);

    /// <param name="stepIds">The steps to show, or none for all.</param>
    public static void Write(params int[] stepIds)
    {
        var tables = GameData.Load(ContentFolder.PathOf("DataAssets"));
        var camera = new SceneCamera(tables, PictureSize);
        // Sheets of an earlier, longer run would otherwise remain among the new ones.
        if (Directory.Exists(Folder)) Directory.Delete(Folder, recursive: true);
        Directory.CreateDirectory(Folder);
        // Photograph runs on several threads at once, and AsOrdered keeps the pictures in the
        // order of the steps.
        var moments = EventSteps.ReachableIn(tables)
            .DistinctBy(step => (step.Kind, step.StepId))
            .Where(step => stepIds.Length == 0 || stepIds.Contains(step.StepId))
            .AsParallel().AsOrdered()
            .SelectMany(camera.Photograph);
        var count = 0;
        foreach (var sheet in moments.Chunk(Columns * Rows)) WriteSheet(sheet, $"{Folder}/{++count:000}.jpg");
        Console.WriteLine($"{count} sheets are in {Folder}.");
    }

    static void WriteSheet(SceneMoment[] moments, string path)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Columns * CellSize.Width, Rows * CellSize.Height));
        surface.Canvas.Clear(SKColors.White);
        foreach (var (index, moment) in moments.Index())
        {
            foreach (var problem in moment.Problems) Console.WriteLine($"{moment.Caption}\n    {problem}");
            surface.Canvas.Save();
            // Cells fill row by row: index 7 is column 1 of row 2, at (648, 876).
            surface.Canvas.Translate(index % Columns * CellSize.Width, index / Columns * CellSize.Height);
            surface.Canvas.DrawImage(moment.Picture, 0, 0, SKSamplingOptions.Default);
            DrawCaption(surface.Canvas, moment.Caption);
            surface.Canvas.Restore();
            moment.Picture.Dispose();
        }
        using var image = surface.Snapshot();
        using var jpg = image.Encode(SKEncodedImageFormat.Jpeg, quality: 85);
        File.WriteAllBytes(path, jpg.ToArray());
    }

    static void DrawCaption(SKCanvas canvas, string caption)
    {
        using var font = new SKFont(SKTypeface.Default, size: 18);
        using var ink = new SKPaint { Color = SKColors.Black, IsAntialias = true };
        var rest = caption.ReplaceLineEndings(" ");
        // Text that does not fit in three lines is dropped.
        for (var line = 1; line <= LinesOfCaption && rest != ""; line++)
        {
            var length = font.BreakText(rest, PictureSize.Width);
            // Breaks after the last space that fits. The search includes the character just past
            // the fitting part, so "walk home now" with 9 fitting characters is cut after "walk
            // home ". A word without a space before it is cut where the width ends.
            if (length < rest.Length && rest.LastIndexOf(' ', length) is > 0 and var space) length = space + 1;
            canvas.DrawText(rest[..length], 0, PictureSize.Height + line * LineHeight, SKTextAlign.Left, font, ink);
            rest = rest[length..];
        }
    }
}
