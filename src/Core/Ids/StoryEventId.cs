namespace LanternStreet.Core.Ids;

/// <summary>Rows of the table StoryEvent that code names. Each is the first step of a story.</summary>
public static class StoryEventId
{
    public const int HouseTicket = 10001;
    public const int Kite = 10101;
    public const int EndlessNoodle = 11101;
    public const int Radio = 12101;
    public const int FirstQueue = 13201;
    public const int TeaLady = 20001;
    public const int Angler = 21001;
    public const int Windmill = 22001;
    public const int WindowIsHung = 80104;
}
