namespace LanternStreet.Core.GameCompany;

/// <summary>Names the entry of a month's account that a sum belongs to, for example <c>month => ref month.devCost</c>.</summary>
public delegate ref long StudioAccountEntry(GameCompanyFundFlu month);

/// <summary>The game company's money. Every sum is booked in the account of the current month.</summary>
public sealed class StudioAccountRules(DataManager life)
{
    public static readonly Refusal NotEnoughFunds = Refusal.OfStudio(GameCommonTxt.NotEnoughFunds);

    public bool CanPay(long amount) => life.PlayerData.gameCompanyBase.funds >= amount;

    /// <summary>Pays a sum from the funds. If they fall below 0 while the player is in the office, the company closes.</summary>
    public void Pay(long amount, StudioAccountEntry entry)
    {
        entry(life.GameCompanyAccount()) += amount;
        life.RefreshFunds(-amount);
    }

    public void Earn(long amount, StudioAccountEntry entry)
    {
        entry(life.GameCompanyAccount()) += amount;
        life.RefreshFunds(amount);
    }

    static class GameCommonTxt
    {
        public const int NotEnoughFunds = 50026;
    }
}
