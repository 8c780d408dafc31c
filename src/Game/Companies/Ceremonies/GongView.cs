using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Companies.Ceremonies;

/// <summary>A gong that swings and sounds when it is struck.</summary>
sealed class GongView : Node
{
    const string Art = "studio/gong";
    const float SwingDegrees = 13;
    const float SwingSeconds = 1.6f;

    readonly SceneryPicture disc;

    public GongView(Light light)
    {
        var frame = AddChild(new SceneryPicture(Art, light, Season.Summer, "--disc:none"));
        disc = AddChild(new SceneryPicture(Art, light, Season.Summer, "--frame:none") { Pivot = new SKPoint(.5f, .13f) });
        Width = frame.Width;
        Height = frame.Height;
        Pivot = new SKPoint(.5f, 1);
    }

    /// <summary>Puts the middle of the frame's feet on a point.</summary>
    public GongView StandAt(float x, float groundY, float scale)
    {
        X = x - Width / 2;
        Y = groundY - Height;
        Scale = scale;
        return this;
    }

    public void Strike()
    {
        Stage.Sound.Play(Sfx.Gong);
        disc.StopMotions(nameof(Strike));
        disc.Animate(SwingSeconds, progress =>
            disc.Rotation = SwingDegrees * (1 - progress) * MathF.Sin(progress * 4 * MathF.Tau)).Named(nameof(Strike));
        disc.Burst(ParticleStyle.Sparks, 16);
    }
}
