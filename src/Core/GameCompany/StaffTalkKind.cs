namespace LanternStreet.Core.GameCompany;

/// <summary>A kind of conversation in the game company: the values of <see cref="GameCompanyEvent.mode"/>.</summary>
public enum StaffTalkKind
{
    Suggestion = 2,
    Resignation = 3,

    /// <summary>The player orders drinks for the fridge by phone.</summary>
    FridgeOrder = 4,

    /// <summary>The company is invited to the game show by phone.</summary>
    ShowInvitation = 5,

    /// <summary>The call with which the game show begins.</summary>
    ShowBegins = 6,
}
