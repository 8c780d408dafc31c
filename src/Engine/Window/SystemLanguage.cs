using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace LanternStreet.Engine.Window;

/// <summary>Chooses the game's language from the system locale.</summary>
public static unsafe class SystemLanguage
{
    /// <summary>Returns the game language for the system's preferred locale.</summary>
    public static Language Detect()
    {
        using var locales = SDL_GetPreferredLocales();
        if (locales is not { Count: > 0 }) return Language.English;
        return FromLocale(ReadUtf8(locales[0].language), ReadUtf8(locales[0].country));
    }

    /// <summary>Maps a language and country code, such as "zh" and "TW", to a game language.</summary>
    public static Language FromLocale(string language, string country) => (language, country) switch
    {
        ("zh", "TW" or "HK" or "MO" or "Hant") => Language.Traditional,
        ("zh", _) => Language.Simplified,
        _ => Language.English,
    };

    static string ReadUtf8(byte* text) => Marshal.PtrToStringUTF8((nint)text) ?? "";
}
