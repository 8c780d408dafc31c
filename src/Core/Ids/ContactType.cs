namespace LanternStreet.Core.Ids;

/// <summary>The values of <c>Contact.type</c>.</summary>
public static class ContactType
{
    public const int Neighbour = 0;
    public const int OrdinaryParent = 1;
    public const int RichParent = 2;

    /// <summary>A person from the stories, who does not chat on the phone.</summary>
    public const int StoryFriend = 3;
}
