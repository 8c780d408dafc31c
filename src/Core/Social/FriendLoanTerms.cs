namespace LanternStreet.Core.Social;

/// <summary>The loan that a contact gives: the column <see cref="Contact.loanInfo"/>.</summary>
/// <param name="ChancePercent">The chance that the contact agrees.</param>
/// <param name="Principal">The amount that is lent.</param>
/// <param name="DailyPercent">The interest of one day, as a percentage of the principal.</param>
public readonly record struct FriendLoanTerms(int ChancePercent, int Principal, decimal DailyPercent)
{
    public int InterestAfter(int days) => (int)(Principal * DailyPercent * days / 100);
}
