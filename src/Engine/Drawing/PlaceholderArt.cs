/*
 * Records the lantern once, when the class is first used, and shares the resulting artwork from
 * then on. The shapes are painted back to front in a square of fixed size, and the artwork gets an
 * empty dictionary of named rectangles.
 */
using static LanternStreet.Engine.Drawing.Colors;

namespace LanternStreet.Engine.Drawing;

/// <summary>The picture of a small lantern that is shown instead of a missing or faulty picture.</summary>
static class PlaceholderArt
{
    const float Size = 240;

    public static readonly Artwork Artwork = Draw();

    static Artwork Draw()
    {
        using var recorder = new SKPictureRecorder();
        var box = SKRect.Create(Size, Size);
        var canvas = recorder.BeginRecording(box);
        canvas.Box(8, 8, 224, 224, Rgb(0xe7e0f0), 28);
        canvas.Frame(20, 20, 200, 200, Rgb(0xc9bfdc), 20, 4);
        canvas.Line(120, 20, 120, 70, Rgb(0x726b93), 4);
        canvas.DrawOval(120, 122, 52, 46, Ink.Fill(Rgb(0xff8c69)));
        canvas.Box(96, 70, 48, 12, Rgb(0xffd166), 4);
        canvas.Box(96, 162, 48, 12, Rgb(0xffd166), 4);
        canvas.Dot(102, 114, 6, Rgb(0x35304f));
        canvas.Dot(138, 114, 6, Rgb(0x35304f));
        // Angles run clockwise from the right, so 20 to 160 degrees is the lower part of the oval:
        // a smile.
        canvas.DrawArc(SKRect.Create(106, 118, 28, 22), 20, 140, false, Ink.Stroke(Rgb(0x35304f), 5));
        return new Artwork(recorder.EndRecording(), box, new Dictionary<string, SKRect>());
    }
}
