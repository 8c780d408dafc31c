namespace LanternStreet.Core.Ecommerce;

/// <summary>What the shop can look forward to: the next good, the next office and the next investor.</summary>
public sealed class ShopProspectRules(DataManager life)
{
    /// <summary>All three, without those that are open already or that do not exist.</summary>
    public IEnumerable<ShopProspect> All =>
        new[] { NextGoods, NextOffice, NextInvestor }.OfType<ShopProspect>().Where(prospect => prospect.Current < prospect.Required);

    BusinessCompanyBase Shop => life.PlayerData.businessCompanyBase;

    ShopProspect? NextGoods => life.GameData.AllBusinessSupplys
        .Where(supply => !life.ShopStock.IsOffered(supply))
        .MinBy(supply => supply.dailyOrders) is { } next
        ? new ShopProspect(ShopProspectKind.Goods, life.ShopStock.BestDay, next.dailyOrders) { Supply = next }
        : null;

    ShopProspect NextOffice => new(ShopProspectKind.Office, Shop.funds, life.CompanyEventQueue.FundsForNextOffice);

    ShopProspect NextInvestor => new(ShopProspectKind.Investor, Shop.DailyOrders, life.ShopFinancing.RequiredOrders);
}
