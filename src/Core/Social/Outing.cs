namespace LanternStreet.Core.Social;

/// <summary>A contact's answer when the player proposes a treat or a date.</summary>
/// <param name="Refusal">The words of the refusal, or null if the contact agrees.</param>
/// <param name="Kinds">The rows of OutingKind to choose from.</param>
/// <param name="Question">What the contact asks before a first date, or null.</param>
/// <param name="MeetsCondition">Whether the player has what the question is about. Without it there are no kinds.</param>
public sealed record OutingInvitation(string? Refusal, int[] Kinds, ActivePre? Question = null, bool MeetsCondition = true);

/// <summary>What a treat or a date costs and does to the player.</summary>
public readonly record struct OutingTerms(StatChange Effect, int Hours)
{
    public int Price => Math.Max(0, -Effect.Money);
}

/// <summary>What came of proposing one kind of treat or date.</summary>
public abstract record OutingResult;

/// <summary>The contact does not like the kind.</summary>
public sealed record DeclinedOuting(string Words) : OutingResult;

/// <summary>A treat or a date that has taken place.</summary>
/// <param name="Terms">What really changed.</param>
public sealed record FinishedOuting(OutingKind Kind, MeetingLine[] Lines, OutingTerms Terms, CloseChange? Change) : OutingResult;
