namespace LanternStreet.Core.Ids;

/// <summary>Rows of the table EventControl that code names.</summary>
public static class EventControlId
{
    /// <summary>The first of the stories that older saves do not have.</summary>
    public const int FirstAddedStory = 50001;

    public const int LastAddedStory = 50004;
}
