namespace LanternStreet.Core.GameCompany;

/// <summary>What mattered most in another game with the same topic.</summary>
/// <param name="TopicId">The type or the content that the games share.</param>
/// <param name="Focus">An index from 1 to 9 through all stages.</param>
public sealed record RelatedFocus(int TopicId, int Focus);
