using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.MiniGames.Arcade.Ball;

/// <summary>The evening sky and the town behind the roofs, whose streets lie in mist.</summary>
sealed class BallSkyline : Node
{
    const float SkyScale = 1.7f;
    const float SkyX = -900;
    const float MistTop = 560;
    const float StreetTop = 780;

    static readonly SKColor MistColor = Colors.Rgb(0x84609f);
    static readonly SKColor StreetColor = Colors.Rgb(0x4f4286);

    public BallSkyline()
    {
        Width = Stage.Width;
        Height = Stage.Height;
        BitmapCacheMargin = 0;
        Add(new SceneryPicture("city/sky", Light.Dusk, Season.Autumn)
        {
            Pivot = default,
            Scale = SkyScale,
            X = SkyX,
            BitmapCacheMargin = null,
        });
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        canvas.GradientBox(0, MistTop, Width, StreetTop - MistTop, MistColor.Fade(0), MistColor);
        canvas.GradientBox(0, StreetTop, Width, Height - StreetTop, MistColor, StreetColor);
    }
}
