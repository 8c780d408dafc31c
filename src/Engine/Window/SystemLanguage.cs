using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace LanternStreet.Engine.Window;

/// <summary>The language in which the player's machine speaks.</summary>
public static unsafe class SystemLanguage
{
    /// <summary>The first language that the player set for the machine, as the game has it.</summary>
    public static Language Find()
    {
        using var locales = SDL_GetPreferredLocales();
        return locales is { Count: > 0 } ? Of(Word(locales[0].language), Word(locales[0].country)) : Language.English;
    }

    /// <summary>What a language and a country, such as "zh" and "TW", mean to the game.</summary>
    public static Language Of(string language, string country) => (language, country) switch
    {
        ("zh", "TW" or "HK" or "MO" or "Hant") => Language.Traditional,
        ("zh", _) => Language.Simplified,
        _ => Language.English,
    };

    static string Word(byte* letters) => Marshal.PtrToStringUTF8((nint)letters) ?? "";
}
