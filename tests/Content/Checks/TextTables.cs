namespace LanternStreet.Tests.Content.Checks;

/// <summary>The names of the tables that hold only texts, which code and other tables name by id.</summary>
static class TextTables
{
    public const string CommonContent = "CommonContent";
    public const string GameCommon = "GameCommon";
    public const string BusinessCommon = "BusinessCommon";

    public static readonly string[] All = [CommonContent, GameCommon, BusinessCommon];
}
