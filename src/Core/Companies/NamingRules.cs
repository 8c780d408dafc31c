namespace LanternStreet.Core.Companies;

/// <summary>The names of companies, games and engines.</summary>
public sealed class NamingRules(DataManager life)
{
    /// <summary>The reason why a company cannot have this name, or null. It can have several words.</summary>
    public static Refusal? RefusalOfCompanyName(string name) => InputLimit.CreateCompanyName(InputLimit.WithoutSpaces(name)) switch
    {
        NameError.ForbiddenCharacter => Refusal.Of(Txt.ForbiddenCharacter).With(InputLimit.FirstForbiddenIn(name)!),
        NameError.TooLong => Refusal.Of(Txt.TooLong),
        NameError.TooShort => Refusal.Of(Txt.TooShort),
        _ => null,
    };

    /// <summary>The reason why a game or an engine cannot have this name, or null. Its length is limited by the input.</summary>
    public static Refusal? RefusalOfTitle(string typed) => ValidateTitle(typed) switch
    {
        NameError.ForbiddenCharacter =>
            Refusal.OfStudio(GameCommonTxt.ForbiddenCharacter).With(InputLimit.FirstForbiddenIn(typed)!),
        NameError.TooShort => Refusal.OfStudio(GameCommonTxt.NoName),
        _ => null,
    };

    /// <summary>Validates the typed name of a game or an engine. It can have several words.</summary>
    public static NameError ValidateTitle(string typed) => InputLimit.CreateGameProjectName(InputLimit.WithoutSpaces(typed));

    /// <summary>Names the player's company, or the future one. Returns false if the name is refused.</summary>
    public bool NameCompany(string name)
    {
        if (RefusalOfCompanyName(name) != null) return false;
        life.PlayerData.myCompanyName = InputLimit.JoinWords(name);
        return true;
    }

    static class Txt
    {
        public const int TooShort = 15009;
        public const int ForbiddenCharacter = 760501;
        public const int TooLong = 760503;
    }

    static class GameCommonTxt
    {
        public const int ForbiddenCharacter = 50003;
        public const int NoName = 50004;
    }
}
