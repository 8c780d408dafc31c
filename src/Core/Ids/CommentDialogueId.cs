namespace LanternStreet.Core.Ids;

/// <summary>Rows of the table CommentDialogue that the player says while tidying the first room.</summary>
public static class CommentDialogueId
{
    public const int Arrival = 6001;
    public const int LastTenant = 6002;
    public const int ThreeSocks = 6003;
    public const int ThreeFeet = 6004;
    public const int Sweeping = 6005;
    public const int Spider = 6006;
    public const int RoomIsClean = 6007;
    public const int PromisedToWrite = 6008;
}
