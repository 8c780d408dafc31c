namespace LanternStreet.Core.Events;

/// <summary>Chooses the animation of a spoken line that names none. All languages use that of the English text.</summary>
public static class SpeechGestures
{
    public const string Speak = "speak";
    public const string Ask = "say-ask";
    public const string Exclaim = "say-exclaim";
    public const string Hesitate = "say-hesitate";
    public const string Shout = "say-shout";
    public const string Whisper = "say-whisper";

    const int MinCapitalsOfShout = 4;

    /// <summary>Whether an animation is one of these, which only show a way of speaking.</summary>
    public static bool IsSpeech(string gesture) => gesture is Speak or Ask or Exclaim or Hesitate or Shout or Whisper;

    public static string For(string english)
    {
        if (english.StartsWith("(whisper", StringComparison.Ordinal)) return Whisper;
        var capitals = english.Count(char.IsUpper);
        if (capitals >= MinCapitalsOfShout && capitals > english.Count(char.IsLower) && english.Contains('!')) return Shout;
        return english switch
        {
            [.., '?'] => Ask,
            [.., '!'] => Exclaim,
            ['…', ..] or [.., '…'] => Hesitate,
            _ => Speak,
        };
    }
}
