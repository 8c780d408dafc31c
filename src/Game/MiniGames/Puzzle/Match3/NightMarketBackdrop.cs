using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

/// <summary>The night market, darkened so that the tray stands out. Cached as one bitmap.</summary>
sealed class NightMarketBackdrop : Node
{
    public NightMarketBackdrop()
    {
        Width = Stage.Width;
        Height = Stage.Height;
        BitmapCacheMargin = 0;
        Add(new SceneryPicture("place/outing-market", Light.Night, Season.Summer) { BitmapCacheMargin = null });
    }

    protected override void DrawOver(SKCanvas canvas) => canvas.Box(0, 0, Width, Height, Colors.Rgb(0x1a1238, .45f));
}
