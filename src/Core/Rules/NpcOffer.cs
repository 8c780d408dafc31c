namespace LanternStreet.Core.Rules;

/// <summary>What one can do with somebody (NpcActive.behavorID).</summary>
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

/// <summary>Whether something can be done with somebody now.</summary>
public enum OfferState
{
    Open,

    /// <summary>It takes more hearts.</summary>
    Locked,

    /// <summary>There is no need to ask any more.</summary>
    Done,

    /// <summary>They have said no for good.</summary>
    Refused,
}

/// <summary>Something to do with somebody, and how many hearts it takes.</summary>
public readonly record struct NpcOffer(ActionName Action, OfferState State, int Hearts);
