using LanternStreet.Core.Data;
using LanternStreet.Engine.Scene;
using LanternStreet.Engine.Storage;
using LanternStreet.Engine.Text;

namespace LanternStreet.Game.Shell;

/// <summary>The stage on which Lantern Street is played: it knows the tables and what the player's machine remembers.</summary>
public sealed class GameStage : Stage
{
    const string LanguageKey = "GameLanguage";

    public GameData GameData { get; }
    public Settings Settings { get; }

    public GameStage(GameData data, Settings settings, int seed = 1) : base(seed)
    {
        (GameData, Settings) = (data, settings);
        var stored = (Language)settings.Number(LanguageKey);
        if (Enum.IsDefined(stored)) Language = stored;
        GameData.GameLanguage = (int)Language;
    }

    /// <summary>Changes the language everywhere, at once and for the next time.</summary>
    public void Speak(Language language)
    {
        Settings.Set(LanguageKey, (int)language);
        GameData.GameLanguage = (int)language;
        Language = language;
    }
}
