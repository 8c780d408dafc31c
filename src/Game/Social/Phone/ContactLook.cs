using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Social.Phone;

/// <summary>How a contact looks, and the room in which the contact is reached.</summary>
static class ContactLook
{
    public static Person Of(int contactId) => Wardrobe.Shared.GetPerson($"{contactId}");

    /// <summary>The name of a picture in art/place.</summary>
    public static string RoomOf(int contactId) => contactId switch
    {
        ContactId.Dad or ContactId.Mum => "doorstep",
        ContactId.Father => "home4",
        ContactId.Mother => "stage",
        ContactId.LogisticsBoss => "parcel",
        ContactId.NewspaperBoss => "news",
        ContactId.Recruiter or ContactId.GameStudioBoss => "kite",
        ContactId.DesignSecretary or ContactId.DesignBoss => "ruler",
        _ => BuildingInfo.All.FirstOrDefault(building => building.HostId == contactId)?.ArtName ?? "doorstep",
    };
}
