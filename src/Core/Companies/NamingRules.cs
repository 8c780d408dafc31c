namespace LanternStreet.Core.Companies;

/// <summary>The names of companies, games and engines. A refusal names the limit or the character.</summary>
public sealed class NamingRules(DataManager life)
{
    /// <summary>Says why a company cannot have this name; null if it can.</summary>
    public string? ProblemOfCompanyName(string name) =>
        Describe(InputLimit.CreateCompanyName(name), name, Txt.CompanyNameTooLong, Txt.CompanyNameTooShort);

    /// <summary>Says why a game or an engine cannot have this name; null if it can.</summary>
    public string? ProblemOfProjectName(string name) =>
        Describe(ValidateTitle(name), InputLimit.WithoutSpaces(name), Txt.ProjectNameTooLong, Txt.ProjectNameMissing);

    /// <summary>Validates the typed name of a game or an engine. Unlike a company's name, it can have several words.</summary>
    public static NameError ValidateTitle(string typed) => InputLimit.CreateGameProjectName(InputLimit.WithoutSpaces(typed));

    /// <summary>Names the player's company, or the future one. Returns false if the name is refused.</summary>
    public bool NameCompany(string name)
    {
        if (ProblemOfCompanyName(name) != null) return false;
        life.PlayerData.myCompanyName = name;
        return true;
    }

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
