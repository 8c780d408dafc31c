namespace LanternStreet.Core.Social;

/// <summary>An action with a contact. The values are those of <see cref="NpcActive.behavorID"/>.</summary>
public enum ActionName
{
    Locked,
    Hello,
    Chat,
    GiveGift,
    Flirt,
    Game,
    Fundraising,
    Treat,
    Date,
    Love,
    Marry,
}

/// <summary>Whether an action with a contact is possible now.</summary>
public enum OfferState
{
    Open,

    /// <summary>The action needs more hearts.</summary>
    Locked,

    /// <summary>The action was done and cannot be repeated.</summary>
    Done,

    /// <summary>The contact has refused permanently.</summary>
    Refused,
}

/// <summary>An entry of a contact's action menu, with the number of hearts that unlocks it.</summary>
public readonly record struct NpcOffer(ActionName Action, OfferState State, int Hearts);

/// <summary>Whether a contact agrees to a request, and the words in the player's language.</summary>
public readonly record struct NpcAnswer(bool Agrees, string Words);
