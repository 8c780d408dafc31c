using LanternStreet.Game.MiniGames.Arcade.Bugs;

namespace LanternStreet.Game.GameCompany.Release;

/// <summary>A page of code with the ladybirds that are still in it, each standing for three bugs, and the duck that hunts them.</summary>
sealed class BugsLeftPicture : Element
{
    const float PictureHeight = 220;
    const float LadybirdSize = 62;
    const float DuckSize = 116;
    const float DuckMargin = 150;
    const int MaxLadybirds = 30;

    // Multiples of these, without their whole parts, never crowd together.
    const float GoldenRatio = .618f;
    const float SecondRatio = .755f;

    readonly int ladybirds;

    public BugsLeftPicture(int bugs)
    {
        ladybirds = Math.Min((bugs + BugDodge.BugsPerLadybird - 1) / BugDodge.BugsPerLadybird, MaxLadybirds);
        BitmapCacheMargin = 0;
    }

    protected override SKSize Measure(float width) => new(width, PictureHeight);

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Save();
        canvas.ClipRoundRect(new SKRoundRect(Bounds, Corner.Picture), antialias: true);
        BugSprites.DrawPaper(canvas, Width, Height, scrolled: 0);
        for (var i = 0; i < ladybirds; i++)
        {
            // Spread evenly, and always in the same way.
            var x = float.Lerp(LadybirdSize, Width - DuckMargin - LadybirdSize / 2, (i + .5f) * GoldenRatio % 1);
            var y = float.Lerp(LadybirdSize / 2, Height - LadybirdSize / 2, (i + .5f) * SecondRatio % 1);
            BugSprites.DrawLadybird(canvas, new SKPoint(x, y), LadybirdSize, kind: i, rotation: i * 71 % 90 - 45);
        }
        BugSprites.DrawDuck(canvas, new SKPoint(Width - DuckMargin / 2, Height / 2 + 10), DuckSize, rotation: 0);
        canvas.Restore();
    }
}
