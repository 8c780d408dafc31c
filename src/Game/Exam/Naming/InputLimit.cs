using System.Buffers;

namespace LanternStreet.Game.Exam.Naming;

/// <summary>Which names the street accepts. The checks answer 0 yes, 1 a forbidden character, 2 too long, 3 too short.</summary>
public static class InputLimit
{
    const int CHARACTER_LIMIT = 16;
    const int COMPANYNAME_LIMIT = 8;
    const int GAMEPROJECTNAME_LIMIT = 10;

    static readonly SearchValues<char> forbidden =
        SearchValues.Create(" !\"#$%&()*+,-.:;<=>?@[]^_`~·×—―‘’“”•…、。《》！，：；？￥");

    /// <summary>The name of a role.</summary>
    public static int CreatePlayer(string name) => Check(name, least: 1, CHARACTER_LIMIT);

    public static int CreateCompanyName(string name) => Check(name, least: 2, COMPANYNAME_LIMIT);

    /// <summary>The name of a game, or of an engine for games.</summary>
    public static int CreateGameProjectName(string name) => Check(name, least: 1, GAMEPROJECTNAME_LIMIT);

    /// <summary>How much room a text takes: a Chinese character as much as two Latin letters.</summary>
    public static int GetLength(string str) => str.Sum(GetLength);

    /// <summary>A field that holds no more than the name of a role may have.</summary>
    public static TextField Field(TextStyle style) => new(room: CHARACTER_LIMIT, weigh: GetLength) { Style = style };

    // A question mark weighs two as well, which nobody notices: it is forbidden.
    static int GetLength(char sign) => char.IsAscii(sign) && sign != '?' ? 1 : 2;

    static int Check(string name, int least, int most)
    {
        if (name.AsSpan().ContainsAny(forbidden)) return 1;
        var length = GetLength(name);
        return length > most ? 2 : length < least ? 3 : 0;
    }
}
