using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace LanternStreet.Engine.Window;

/// <summary>Chooses the game's language from the system locale.</summary>
public static unsafe class SystemLanguage
{
    /// <summary>The environment variables that name the locale on Linux. The first one that is set counts.</summary>
    static readonly string[] LocaleVariables = ["LC_ALL", "LC_MESSAGES", "LANG"];

    /// <summary>Returns the game language for the system's preferred locale.</summary>
    public static Language Detect()
    {
        if (OperatingSystem.IsLinux() && FromEnvironment(Environment.GetEnvironmentVariable) is { } language) return language;
        using var locales = SDL_GetPreferredLocales();
        if (locales is not { Count: > 0 }) return Language.English;
        return FromLocale(ReadUtf8(locales[0].language), ReadUtf8(locales[0].country));
    }

    /// <summary>Reads a locale such as "zh_TW.UTF-8" from the environment. Returns null if none is set.</summary>
    public static Language? FromEnvironment(Func<string, string?> getVariable)
    {
        if (LocaleVariables.Select(getVariable).FirstOrDefault(value => value is { Length: > 0 }) is not { } locale) return null;
        var parts = locale.Split('_', '.', '@');
        return FromLocale(parts[0], parts.ElementAtOrDefault(1) ?? "");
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
