namespace LanternStreet.Game.MiniGames.Puzzle.Polygon;

/// <summary>The light around a lantern that is on. It is a node of its own, so that fading it in does not blur it anew.</summary>
sealed class LanternGlow : Node
{
    const float Blur = 60;
    const float Reach = 120;

    public LanternGlow() => BitmapCacheMargin = Reach + 3 * Blur;

    protected override void Draw(SKCanvas canvas) =>
        canvas.Glow(Width / 2, Height / 2, Width / 2 + Reach, Height / 2 + Reach, Blur, Colors.Rgb(0xffd07a, .7f));
}
