using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Social.Phone;

/// <summary>The room in which a contact is reached.</summary>
static class ContactRoom
{
    /// <summary>The name of a picture in art/place.</summary>
    public static string Of(int contactId) => contactId switch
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
