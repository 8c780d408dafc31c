namespace LanternStreet.Game.Social.Romance;

/// <summary>The particle effects of the confession and the wedding.</summary>
static class RomanceParticles
{
    const int FirstSkyLanterns = 10;
    const float SkyLanternsPerSecond = 1;
    const float SkyHeight = 420;
    const float PetalsPerSecond = 7;

    static readonly ParticleStyle SkyLantern = new(ParticleShapes.Picture("romance/sky-lantern"), SKColors.White)
    {
        Lifetime = (14, 18),
        Size = (36, 84),
        Speed = (26, 46),
        Direction = (-100, -80),
        Gravity = 0,
        Damping = 0,
        Spin = (-.6f, .6f),
        StartsUpright = true,
    };

    static readonly ParticleStyle Petal = ParticleStyle.Leaves with
    {
        Colors = [Colors.Rgb(0xff9db5), Colors.Rgb(0xffd0dc), Colors.Rgb(0xffe08a)],
        Size = (14, 24),
    };

    /// <summary>Paper lanterns that rise through the upper part of the stage.</summary>
    public static ParticleEmitter CreateSkyLanterns()
    {
        var emitter = new ParticleEmitter(SkyLantern) { Width = Stage.Width, Height = SkyHeight, Rate = SkyLanternsPerSecond };
        emitter.After(0, () => emitter.Burst(FirstSkyLanterns));
        return emitter;
    }

    /// <summary>Petals that fall from the top of the stage.</summary>
    public static ParticleEmitter CreatePetals() => new(Petal) { Width = Stage.Width, Rate = PetalsPerSecond };
}
