namespace LanternStreet.Core.Companies;

/// <summary>What happened when the player founded a company.</summary>
/// <param name="CompanyType">The <see cref="Ids.CompanyType"/>.</param>
/// <param name="OwnPayment">The coins that the player paid.</param>
/// <param name="OwnShare">The player's share in percent.</param>
/// <param name="IsFirst">Whether it is the first company of this life.</param>
public sealed record FoundedCompany(int CompanyType, int OwnPayment, int OwnShare, bool IsFirst);
