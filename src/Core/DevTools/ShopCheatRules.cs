namespace LanternStreet.Core.DevTools;

/// <summary>The shortcuts of the developer panel for the online shop. They change the record directly, without the rules' limits.</summary>
public sealed class ShopCheatRules(DataManager life)
{
    const long Funds = 50_000_000;
    const int Complaints = 8;

    PlayerData Player => life.PlayerData;
    BusinessCompanyBase Shop => Player.businessCompanyBase;

    public void addMoney() => life.CompanyAccount.RefreshFunds(Funds);

    /// <summary>Adds a start-up that the company has invested in. Its price is booked, and not paid.</summary>
    public void addInvest(int id)
    {
        if (life.GameData.AllMyCompanyInvests.Find(id) is not { } startUp) return;
        life.CompanyEventEffects.InvestInStartUp(id);
        life.CompanyAccount.BookInvestment(startUp.cost * CompanyEventEffects.StartUpCostUnit);
    }

    public void DailyOrders(int orders) => Shop.DailyOrders = orders;
    public void SetLastDailyOrders(int parcels) => Shop.LastDailyOrderCompleted = parcels;

    public void addCpmplaint()
    {
        for (var i = 0; i < Complaints; i++) life.ShopComplaints.complainsLogic(ComplaintKind.Waiting);
    }
}
