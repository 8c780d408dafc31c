namespace LanternStreet.Engine.Interface;

/// <summary>How long a text must stay on the screen to be read, in any language.</summary>
public static class ReadingTime
{
    const float SecondsToNotice = .8f;
    const float SecondsPerLetter = .055f;
    const char FirstChineseCharacter = '\u2e80';

    /// <summary>The seconds that a text takes to read. A Chinese character takes as long as two letters.</summary>
    public static float Of(string text) =>
        SecondsToNotice + SecondsPerLetter * text.Sum(letter => letter < FirstChineseCharacter ? 1 : 2);
}
