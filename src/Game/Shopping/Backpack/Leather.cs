namespace LanternStreet.Game.Shopping.Backpack;

/// <summary>What the backpack is made of: leather outside, checked cloth inside, and honest stitches.</summary>
static class Leather
{
    const float Dash = 13;
    const float Check = 34;

    static readonly SKColor Hide = Colors.Rgb(0xc07a4e);
    static readonly SKColor Thread = Colors.Rgb(0xffdca8);
    static readonly SKColor Cloth = Colors.Rgb(0xf6e3c2);

    /// <summary>The whole bag, standing open, with its handle.</summary>
    public static readonly Surface Bag = (canvas, on) =>
    {
        var w = on.Width;
        var h = on.Height;
        canvas.Frame(w / 2 - 90, -44, 180, 90, Hide.Darken(.3f), 40, 20);
        canvas.Frame(w / 2 - 90, -46, 180, 90, Hide, 40, 12);
        canvas.Shadow(0, 0, w, h, 64, 28, .5f, 20);
        canvas.Box(0, 6, w, h, Hide.Darken(.38f), 64);
        canvas.GradientBox(0, 0, w, h, Hide.Lighten(.14f), Hide.Darken(.12f), 64);
        Stitch(canvas, 40, 14, w - 40, 14);
        Stitch(canvas, 40, h - 14, w - 40, h - 14);
        Stitch(canvas, 14, 60, 14, h - 60);
        Stitch(canvas, w - 14, 60, w - 14, h - 60);
    };

    /// <summary>The inside, in which the pockets are.</summary>
    public static readonly Surface Lining = (canvas, on) =>
    {
        canvas.Box(-3, -3, on.Width + 6, on.Height + 6, Hide.Darken(.34f), 30);
        canvas.Save();
        canvas.ClipRoundRect(new SKRoundRect(on.Bounds, 27), antialias: true);
        canvas.Box(0, 0, on.Width, on.Height, Cloth);
        for (var x = Check / 2; x < on.Width; x += Check) canvas.Box(x, 0, 9, on.Height, Colors.Rgb(0xe8a77a, .2f));
        for (var y = Check / 2; y < on.Height; y += Check) canvas.Box(0, y, on.Width, 9, Colors.Rgb(0xe8a77a, .2f));
        canvas.GradientBox(0, 0, on.Width, 44, Theme.Shadow.Fade(.26f), Theme.Shadow.Fade(0));
        canvas.Restore();
    };

    /// <summary>The front of a pocket.</summary>
    public static readonly Surface Pouch = (canvas, on) =>
    {
        canvas.Shadow(0, 0, on.Width, on.Height, 20, 6, .24f, 4);
        canvas.GradientBox(0, 0, on.Width, on.Height, Hide.Lighten(.36f), Hide.Lighten(.16f), 20);
        canvas.Box(0, 0, on.Width, 12, Hide, 6);
        Stitch(canvas, 12, 20, on.Width - 12, 20);
    };

    /// <summary>A seam, straight across or straight down.</summary>
    static void Stitch(SKCanvas canvas, float x1, float y1, float x2, float y2)
    {
        var length = Math.Max(x2 - x1, y2 - y1);
        var paint = Ink.Stroke(Thread.Fade(.75f), 3);
        var across = x2 > x1 ? 1 : 0;
        var down = y2 > y1 ? 1 : 0;
        for (var at = length % Dash / 2; at + Dash / 2 < length; at += Dash)
        {
            var x = x1 + at * across;
            var y = y1 + at * down;
            canvas.DrawLine(x, y, x + Dash * .5f * across, y + Dash * .5f * down, paint);
        }
    }
}
