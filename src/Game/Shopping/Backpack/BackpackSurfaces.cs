namespace LanternStreet.Game.Shopping.Backpack;

/// <summary>The backgrounds of the backpack panel.</summary>
static class BackpackSurfaces
{
    const float StitchSpacing = 13;
    const float StripeSpacing = 34;

    static readonly SKColor LeatherColor = Colors.Rgb(0xc07a4e);
    static readonly SKColor ThreadColor = Colors.Rgb(0xffdca8);
    static readonly SKColor ClothColor = Colors.Rgb(0xf6e3c2);
    static readonly SKColor StripeColor = Colors.Rgb(0xe8a77a, .2f);

    /// <summary>The leather outside, with its handle and seams.</summary>
    public static readonly Surface Outside = (canvas, element) =>
    {
        var width = element.Width;
        var height = element.Height;
        canvas.Frame(width / 2 - 90, -44, 180, 90, LeatherColor.Darken(.3f), 40, 20);
        canvas.Frame(width / 2 - 90, -46, 180, 90, LeatherColor, 40, 12);
        canvas.Shadow(0, 0, width, height, 64, 28, .5f, 20);
        canvas.Box(0, 6, width, height, LeatherColor.Darken(.45f), 64);
        canvas.GradientBox(0, 0, width, height, LeatherColor.Darken(.24f), LeatherColor.Darken(.1f), 64);
        DrawSeam(canvas, 40, 14, width - 40, 14);
        DrawSeam(canvas, 40, height - 14, width - 40, height - 14);
        DrawSeam(canvas, 14, 60, 14, height - 60);
        DrawSeam(canvas, width - 14, 60, width - 14, height - 60);
    };

    /// <summary>The checked cloth behind the pockets.</summary>
    public static readonly Surface Lining = (canvas, element) =>
    {
        canvas.Box(-3, -3, element.Width + 6, element.Height + 6, LeatherColor.Darken(.45f), 30);
        canvas.Save();
        canvas.ClipRoundRect(new SKRoundRect(element.Bounds, 27), antialias: true);
        canvas.Box(0, 0, element.Width, element.Height, ClothColor);
        for (var x = StripeSpacing / 2; x < element.Width; x += StripeSpacing) canvas.Box(x, 0, 9, element.Height, StripeColor);
        for (var y = StripeSpacing / 2; y < element.Height; y += StripeSpacing) canvas.Box(0, y, element.Width, 9, StripeColor);
        canvas.GradientBox(0, 0, element.Width, 44, Theme.Shadow.Fade(.26f), Theme.Shadow.Fade(0));
        canvas.Restore();
    };

    /// <summary>The leather that covers the lower part of a good.</summary>
    public static readonly Surface PocketFront = (canvas, element) =>
    {
        canvas.Shadow(0, 0, element.Width, element.Height, 20, 6, .24f, 4);
        canvas.GradientBox(0, 0, element.Width, element.Height, LeatherColor.Lighten(.6f), LeatherColor.Lighten(.42f), 20);
        canvas.Box(0, 0, element.Width, 12, LeatherColor, 6);
        DrawSeam(canvas, 12, 6, element.Width - 12, 6);
    };

    /// <summary>Draws a dashed line. It must be horizontal or vertical.</summary>
    static void DrawSeam(SKCanvas canvas, float x1, float y1, float x2, float y2)
    {
        var length = Math.Max(x2 - x1, y2 - y1);
        var paint = Ink.Stroke(ThreadColor.Fade(.75f), 3);
        var directionX = x2 > x1 ? 1 : 0;
        var directionY = y2 > y1 ? 1 : 0;
        var stitchLength = StitchSpacing / 2;
        for (var offset = length % StitchSpacing / 2; offset + stitchLength < length; offset += StitchSpacing)
        {
            var x = x1 + offset * directionX;
            var y = y1 + offset * directionY;
            canvas.DrawLine(x, y, x + stitchLength * directionX, y + stitchLength * directionY, paint);
        }
    }
}
