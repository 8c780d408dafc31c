namespace LanternStreet.Game.Social.Phone;

/// <summary>The seconds until the next line: after a contact's line, the player's line, and an option.</summary>
readonly record struct CallPace(float AfterContact, float AfterPlayer, float AfterOption)
{
    public static CallPace Of(CallChannel channel) => channel switch
    {
        CallChannel.FaceToFace => new(.5f, .5f, .25f),
        CallChannel.Messenger => new(1.2f, 1, .5f),
        _ => new(1.5f, 1.5f, 1.3f),
    };
}
