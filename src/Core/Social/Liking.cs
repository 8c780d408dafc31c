namespace LanternStreet.Core.Social;

/// <summary>The kinds of things that a contact can like.</summary>
public enum LikingKind
{
    /// <summary>A row of the table ChatLike.</summary>
    Topic,

    /// <summary>A row of the table Shop.</summary>
    Gift,

    /// <summary>A row of the table OutingKind: a treat or a date.</summary>
    Outing,
}

/// <summary>A topic, a present or an outing that a contact may like.</summary>
public readonly record struct Liking(LikingKind Kind, int Id);
