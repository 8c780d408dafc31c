namespace LanternStreet.Core.GameCompany;

/// <summary>What a choice of languages would bring and cost.</summary>
/// <param name="FansFactor">The part of the company's fans who would buy it on the first day, before other factors.</param>
public sealed record TranslationPlan(int Days, long Cost, float FansFactor);
