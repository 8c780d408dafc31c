using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.MiniGames.Arcade.Ball;

/// <summary>The evening sky and the town behind the roofs, whose streets lie in mist.</summary>
sealed class BallSkyline : Node
{
    const float SkyScale = 1.7f;
    const float MaxShift = 700;
    const float MistTop = 560;
    const float StreetTop = 780;

    static readonly SKColor MistColor = Colors.Rgb(0x84609f);
    static readonly SKColor StreetColor = Colors.Rgb(0x4f4286);

    public BallSkyline()
    {
        Width = Stage.Width + MaxShift;
        Height = Stage.Height;
        BitmapCacheMargin = 0;
        Add(new SceneryPicture("city/sky", Light.Dusk, Season.Autumn)
        {
            Pivot = default,
            Scale = SkyScale,
            X = -700,
            BitmapCacheMargin = null,
        });
    }

    /// <summary>Shows the part of the town behind a part of the level: 0 is its left end, and 1 its right end.</summary>
    public void MoveTo(float progress) => X = -MaxShift * progress;

    protected override void DrawOver(SKCanvas canvas)
    {
        canvas.GradientBox(0, MistTop, Width, StreetTop - MistTop, MistColor.Fade(0), MistColor);
        canvas.GradientBox(0, StreetTop, Width, Height - StreetTop, MistColor, StreetColor);
    }
}
