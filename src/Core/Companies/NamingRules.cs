namespace LanternStreet.Core.Companies;

/// <summary>The names of companies, games and engines. A refusal names the limit or the character.</summary>
public sealed class NamingRules(DataManager life)
{
    /// <summary>Says why a company cannot have this name; null if it can.</summary>
    public string? ProblemOfCompanyName(string name) =>
        Describe(InputLimit.CreateCompanyName(name), name, Txt.CompanyNameTooLong, Txt.CompanyNameTooShort);

    /// <summary>Says why a game or an engine cannot have this name; null if it can.</summary>
    public string? ProblemOfProjectName(string name) =>
        Describe(ValidateTitle(name), WithoutSpaces(name), Txt.ProjectNameTooLong, Txt.ProjectNameMissing);

    /// <summary>Validates the typed name of a game or an engine. Unlike a company's name, it can have several words.</summary>
    public static NameError ValidateTitle(string typed) => InputLimit.CreateGameProjectName(WithoutSpaces(typed));

    /// <summary>The name of a game or an engine as it is saved: the typed words with one space between them.</summary>
    public static string TitleOf(string typed) => string.Join(' ', WordsOf(typed));

    /// <summary>Names the player's company, or the future one. Returns false if the name is refused.</summary>
    public bool NameCompany(string name)
    {
        if (ProblemOfCompanyName(name) != null) return false;
        life.PlayerData.myCompanyName = name;
        return true;
    }

    static string WithoutSpaces(string typed) => string.Concat(WordsOf(typed));

    // Without a separator, the text is split at white space of any kind.
    static string[] WordsOf(string typed) => typed.Split(default(char[]), StringSplitOptions.RemoveEmptyEntries);

    string? Describe(NameError error, string name, int tooLong, int tooShort) => error switch
    {
        NameError.ForbiddenCharacter when name.Any(char.IsWhiteSpace) => life.GetCommonContentById(Txt.HasSpace),
        NameError.ForbiddenCharacter =>
            string.Format(life.GetCommonContentById(Txt.HasForbiddenCharacter), InputLimit.FirstForbiddenIn(name)),
        NameError.TooLong => life.GetCommonContentById(tooLong),
        NameError.TooShort => life.GetCommonContentById(tooShort),
        _ => null,
    };

    static class Txt
    {
        public const int HasForbiddenCharacter = 760501;
        public const int HasSpace = 760502;
        public const int CompanyNameTooLong = 760503;
        public const int CompanyNameTooShort = 15009;
        public const int ProjectNameTooLong = 760505;
        public const int ProjectNameMissing = 760506;
    }
}
