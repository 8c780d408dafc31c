namespace LanternStreet.Engine.Interface;

/// <summary>Marks what has the keyboard focus.</summary>
public static class FocusRing
{
    const float Thickness = 3;

    /// <summary>Draws a ring around a box: blue, which shows on light ground, with a white edge, which shows on dark ground.</summary>
    public static void DrawFocusRing(this SKCanvas canvas, SKRect box, float cornerRadius)
    {
        Draw(2, Theme.Info);
        Draw(4.5f, SKColors.White);

        void Draw(float gap, SKColor color) =>
            canvas.Frame(box.Left - gap, box.Top - gap, box.Width + 2 * gap, box.Height + 2 * gap, color, cornerRadius + gap, Thickness);
    }
}
