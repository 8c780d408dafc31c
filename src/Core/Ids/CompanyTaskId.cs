namespace LanternStreet.Core.Ids;

/// <summary>Rows of the table CompanyTask that code names.</summary>
public static class CompanyTaskId
{
    /// <summary>The first task of a game company. Its reward can be claimed from the beginning.</summary>
    public const int FirstOfGameCompany = 10003;
}
