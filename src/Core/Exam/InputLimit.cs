using System.Buffers;
using System.Globalization;
using System.Text;

namespace LanternStreet.Core.Exam;

/// <summary>Validates the names that the player types. All lengths are measured by <see cref="GetLength(string)"/>.</summary>
public static class InputLimit
{
    /// <summary>The greatest length of the player's name.</summary>
    public const int CHARACTER_LIMIT = 16;

    /// <summary>The greatest length of a company's name.</summary>
    public const int COMPANYNAME_LIMIT = 8;

    const int GAMEPROJECTNAME_LIMIT = 10;

    static readonly SearchValues<char> forbidden =
        SearchValues.Create("!\"#$%&()*+,-.:;<=>?@[]^_`~·×—―‘’“”•…、。《》！，：；？￥");

    /// <summary>Fillers that Unicode counts as letters or symbols, although they are drawn as a blank.</summary>
    static readonly SearchValues<char> blanks = SearchValues.Create("\u115F\u1160\u2800\u3164\uFFA0");

    /// <summary>
    /// The typed words with one space between them, without invisible characters. A name of several words is saved like this.
    /// </summary>
    public static string JoinWords(string typed) => string.Join(' ', WordsOf(typed));

    /// <summary>The typed words without spaces. A name of several words is validated like this.</summary>
    public static string WithoutSpaces(string typed) => string.Concat(WordsOf(typed));

    /// <summary>Validates the name of the player.</summary>
    public static NameError CreatePlayer(string name) => Validate(name, minLength: 1, CHARACTER_LIMIT);

    /// <summary>Validates the name of a company.</summary>
    public static NameError CreateCompanyName(string name) => Validate(name, minLength: 2, COMPANYNAME_LIMIT);

    /// <summary>Validates the name of a game or a game engine.</summary>
    public static NameError CreateGameProjectName(string name) => Validate(name, minLength: 1, GAMEPROJECTNAME_LIMIT);

    /// <summary>The length of a text, in which a Chinese character counts as two Latin letters.</summary>
    public static int GetLength(string str) => str.Sum(GetLength);

    /// <summary>1 for an ASCII character, otherwise 2. The question mark, forbidden in names, also counts as 2.</summary>
    public static int GetLength(char character) => char.IsAscii(character) && character != '?' ? 1 : 2;

    /// <summary>Whether the name of a company, a game or an engine can contain this character.</summary>
    public static bool AllowsInTitle(char character) => AllowsTyping(character) && !forbidden.Contains(character);

    /// <summary>Whether a field for a name takes this character. It refuses those that nobody sees, such as zero-width spaces.</summary>
    public static bool AllowsTyping(char character) =>
        !char.IsControl(character) && !(Rune.TryCreate(character, out var rune) && IsInvisible(rune));

    /// <summary>The first character that no name may contain, or null. Spaces do not count.</summary>
    public static char? FirstForbiddenIn(string name) =>
        name.AsSpan().IndexOfAny(forbidden) is >= 0 and var index ? name[index] : null;

    // Without a separator, the text is split at white space of any kind.
    static string[] WordsOf(string typed) =>
        WithoutInvisible(typed).Split(default(char[]), StringSplitOptions.RemoveEmptyEntries);

    static string WithoutInvisible(string typed) => string.Concat(typed.EnumerateRunes().Where(rune => !IsInvisible(rune)));

    /// <summary>Whether a character leaves no trace at all. White space is not among these.</summary>
    static bool IsInvisible(Rune rune) => !Rune.IsWhiteSpace(rune)
        && (Rune.GetUnicodeCategory(rune) is UnicodeCategory.Control or UnicodeCategory.Format
            || rune.IsBmp && blanks.Contains((char)rune.Value));

    /// <summary>Whether a character can be seen by itself, unlike an accent that needs a letter.</summary>
    static bool StandsAlone(Rune rune) => !IsInvisible(rune) && Rune.GetUnicodeCategory(rune)
        is not (UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark or UnicodeCategory.EnclosingMark);

    static NameError Validate(string typed, int minLength, int maxLength)
    {
        var name = WithoutInvisible(typed);
        if (FirstForbiddenIn(name) != null || name.Any(char.IsWhiteSpace)) return NameError.ForbiddenCharacter;
        var length = GetLength(name);
        if (length > maxLength) return NameError.TooLong;
        return length < minLength || !name.EnumerateRunes().Any(StandsAlone) ? NameError.TooShort : NameError.None;
    }
}
