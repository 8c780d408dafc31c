namespace LanternStreet.Core.Ecommerce;

/// <summary>The advertising of the online shop. One campaign runs at a time.</summary>
public sealed class ShopAdvertRules(DataManager life)
{
    /// <summary>The visitors of a campaign are drawn in thousands.</summary>
    const int DrawUnit = 1000;

    BusinessCompanyBase Shop => life.PlayerData.businessCompanyBase;

    /// <summary>The campaign that runs now, or null.</summary>
    public ShopAdvert? Current => ShopAdvert.All.FirstOrDefault(advert => advert.Kind == Shop.ADType);

    /// <summary>The visitors that the current campaign brings in a day, with average luck.</summary>
    public int ExpectedVisitors => Current?.AverageVisitors ?? 0;

    /// <summary>The reason why a campaign cannot be bought, or null.</summary>
    public Refusal? RefusalOf(ShopAdvert advert)
    {
        if (Shop.ADEffectDays > 0) return Refusal.OfShop(BusinessCommonTxt.AdvertRuns);
        return life.ShopAccount.CanPay(advert.Price) ? null : ShopAccountRules.NotEnoughFunds;
    }

    public void Buy(ShopAdvert advert)
    {
        if (RefusalOf(advert) != null) return;
        Shop.ADType = advert.Kind;
        Shop.ADEffectDays = advert.Days;
        life.ShopAccount.Pay(advert.Price, account => ref account.adCost, report => ref report.adCost);
    }

    /// <summary>Draws the visitors that the current campaign brings today.</summary>
    internal int DrawVisitors() => Current is { } advert
        ? life.Random.Next(advert.MinVisitors / DrawUnit, advert.MaxVisitors / DrawUnit + 1) * DrawUnit
        : 0;

    /// <summary>Counts a working day of the current campaign.</summary>
    internal void PassDay()
    {
        if (Shop.ADEffectDays > 0 && --Shop.ADEffectDays == 0) Shop.ADType = 0;
    }

    static class BusinessCommonTxt
    {
        public const int AdvertRuns = 20007;
    }
}
