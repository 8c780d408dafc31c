namespace LanternStreet.Engine.Interface;

/// <summary>Marks what has the keyboard focus.</summary>
public static class FocusRing
{
    const float Gap = 3.5f;
    const float Thickness = 5;
    const float EdgeThickness = 2;
    const float OutlineThickness = 8;

    /// <summary>Draws a ring around a box: blue between two white edges, so that it shows on light and dark ground and on any button.</summary>
    public static void DrawFocusRing(this SKCanvas canvas, SKRect box, float cornerRadius)
    {
        box.Inflate(Gap, Gap);
        Draw(SKColors.White, Thickness + 2 * EdgeThickness);
        Draw(Theme.Info, Thickness);

        void Draw(SKColor color, float thickness) =>
            canvas.Frame(box.Left, box.Top, box.Width, box.Height, color, cornerRadius + Gap, thickness);
    }

    /// <summary>Draws a ring along the outline of a picture, such as a puzzle piece. Half of it lies on the picture.</summary>
    public static void DrawFocusRing(this SKCanvas canvas, SKPath outline)
    {
        canvas.DrawPath(outline, Ink.Stroke(SKColors.White, OutlineThickness + 2 * EdgeThickness));
        canvas.DrawPath(outline, Ink.Stroke(Theme.Info, OutlineThickness));
    }
}
