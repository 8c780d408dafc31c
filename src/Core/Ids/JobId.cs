namespace LanternStreet.Core.Ids;

/// <summary>Rows of the table Job that code names.</summary>
public static class JobId
{
    public const int LabelSticker = 27;
}
