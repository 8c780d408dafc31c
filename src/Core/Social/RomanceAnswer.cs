namespace LanternStreet.Core.Social;

/// <summary>A contact's answer when the player flirts, confesses or proposes.</summary>
public abstract record RomanceAnswer;

/// <summary>The contact says no for today. Nothing is missing.</summary>
public sealed record RomanceRefusal(string Words) : RomanceAnswer;

/// <summary>The contact says no because a <see cref="RomanceCondition"/> is not met.</summary>
public sealed record RomanceDemand(string Words) : RomanceAnswer;

/// <summary>The contact asks whether the player meets the conditions.</summary>
public sealed record RomanceQuestion(ActivePre Prompt, bool IsMet) : RomanceAnswer;

/// <summary>The contact agrees to the confession or the wedding. It has not taken place yet.</summary>
public sealed record RomanceConsent : RomanceAnswer;

/// <summary>A flirt that has taken place.</summary>
/// <param name="Effect">What its lines really changed for the player.</param>
public sealed record FinishedFlirt(MeetingLine[] Lines, StatChange Effect, CloseChange? Change) : RomanceAnswer;

/// <summary>An accepted confession.</summary>
/// <param name="Place">The name of a picture in art/place.</param>
/// <param name="Opening">The lines before the player shows the lantern.</param>
/// <param name="Offer">The player's question and the contact's answer.</param>
/// <param name="Closing">The lines while both carry the lantern.</param>
/// <param name="BringsPledge">Whether the contact has not pledged money before.</param>
public sealed record FinishedConfession(string Place, MeetingLine[] Opening, MeetingLine[] Offer, MeetingLine[] Closing, bool BringsPledge);
