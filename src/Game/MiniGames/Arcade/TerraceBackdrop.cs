using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.MiniGames.Arcade;

/// <summary>The roof terrace under the night sky, cached as one bitmap.</summary>
sealed class TerraceBackdrop : Node
{
    const float SkyScale = 1.7f;
    const float SkyX = -900;

    public TerraceBackdrop()
    {
        Width = Stage.Width;
        Height = Stage.Height;
        BitmapCacheMargin = 0;
        Add(new SceneryPicture("city/sky", Light.Night, Season.Summer)
        {
            Pivot = default,
            Scale = SkyScale,
            X = SkyX,
            BitmapCacheMargin = null,
        });
        Add(new SceneryPicture("stars/terrace", Light.Dusk, Season.Summer) { BitmapCacheMargin = null });
    }
}
