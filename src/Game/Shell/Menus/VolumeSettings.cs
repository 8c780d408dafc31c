namespace LanternStreet.Game.Shell.Menus;

/// <summary>The volumes of music and sound effects in the settings, each from 0 to 1.</summary>
static class VolumeSettings
{
    public const string MusicKey = "MusicVolume";
    public const string EffectsKey = "SFXVolume";
    const float DefaultVolume = .8f;

    public static float VolumeOf(this GameStage game, string key) => game.Settings.GetFloat(key, DefaultVolume);

    /// <summary>Applies the stored volumes to the sound output.</summary>
    public static void RestoreVolumes(this GameStage game)
    {
        game.Sound.MusicVolume = game.VolumeOf(MusicKey);
        game.Sound.EffectVolume = game.VolumeOf(EffectsKey);
    }
}
