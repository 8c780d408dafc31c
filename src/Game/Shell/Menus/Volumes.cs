namespace LanternStreet.Game.Shell.Menus;

/// <summary>How loud the player wants music and effects, from 0 to 1, as the machine remembers it.</summary>
static class Volumes
{
    public const string Music = "MusicVolume";
    public const string Effects = "SFXVolume";
    const float AtFirst = .8f;

    public static float VolumeOf(this GameStage game, string key) => game.Settings.GetFloat(key, AtFirst);

    /// <summary>Sets the loudspeaker as it was the last time.</summary>
    public static void RestoreVolumes(this GameStage game)
    {
        game.Sound.MusicVolume = game.VolumeOf(Music);
        game.Sound.EffectVolume = game.VolumeOf(Effects);
    }
}
