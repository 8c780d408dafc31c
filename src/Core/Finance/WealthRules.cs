namespace LanternStreet.Core.Finance;

/// <summary>What the player owns and owes besides the cash. The account book notes it at the end of each week.</summary>
public sealed class WealthRules(DataManager life)
{
    PlayerData Player => life.PlayerData;

    /// <summary>A record with today's possessions and debts, and nothing else.</summary>
    public MoneyFlu Today
    {
        get
        {
            var today = new MoneyFlu();
            NoteIn(today);
            return today;
        }
    }

    /// <summary>Writes today's possessions and debts into the record of a week.</summary>
    internal void NoteIn(MoneyFlu week)
    {
        week.bankSave = Player.bankAccount;
        week.stockSave = life.Stocks.HoldingsValue;
        week.investSave = (int)Math.Min(life.Investments.BookValue, Total.Max);
        week.estate = Player.hasHome ? life.Homes.PriceOfCurrentHome : 0;
        week.company = ShareOfCompany;
        week.bankBorrow = Player.bankLoan;
        week.classmateBorrow = Player.npcs.Sum(life.FriendLoans.DebtTo);
    }

    /// <summary>The player's part of the company's funds.</summary>
    long ShareOfCompany => Player.myCompanyType == CompanyType.None
        ? 0
        : ShareholderRules.PartOf(life.CompanyAccount.Funds, life.Shareholders.OwnShare);
}
