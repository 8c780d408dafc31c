namespace LanternStreet.Core.Ecommerce;

/// <summary>The price and the effect of each <see cref="ShopBoost"/>. All but that for the app last to the end of the week.</summary>
public sealed class ShopBoostRules(DataManager life)
{
    const double DaysLeftAfterHelp = .8;

    BusinessCompanyBase Shop => life.PlayerData.businessCompanyBase;

    public static AttributeKind AttributeOf(ShopBoost boost) => boost switch
    {
        ShopBoost.Orders => AttributeKind.Social,
        ShopBoost.Complaints => AttributeKind.Foresight,
        ShopBoost.Parcels => AttributeKind.Passion,
        _ => AttributeKind.Iq,
    };

    /// <summary>The days that a boost still lasts, or 0.</summary>
    public int DaysLeftOf(ShopBoost boost) => boost switch
    {
        ShopBoost.Orders => Shop.OrderDays,
        ShopBoost.Complaints => Shop.ComplainDays,
        ShopBoost.Parcels => Shop.CostOrderDays,
        _ => 0,
    };

    /// <summary>The working days on which a boost counts that lasts this many days. At the end of the week, the last one still shows.</summary>
    public int WorkdaysIn(int days) => Math.Min(days, Math.Max(life.OnlineShop.CertainDaysToWork, 1));

    /// <summary>Whether a boost for this week would bring nothing any more.</summary>
    internal bool IsWeekTooShort => life.OnlineShop.IsWeekDone || life.DaysLeftInWeek == 0;

    /// <summary>Whether a boost works on the next working day.</summary>
    internal bool Works(ShopBoost boost) => DaysLeftOf(boost) > 0 && !life.OnlineShop.IsWeekDone;

    /// <summary>The reason why a boost cannot be bought, or null.</summary>
    public Refusal? RefusalOf(ShopBoost boost)
    {
        var attribute = AttributeOf(boost);
        if (boost == ShopBoost.App)
            return life.ShopApp.IsBuilding ? life.BossBoosts.RefusalOf(attribute) : Refusal.Of(Txt.NothingToBuild);
        if (DaysLeftOf(boost) > 0) return Refusal.Of(Txt.IsActive);
        return life.OnlineShop.IsWeekDone ? BossBoostRules.WeekIsOver : life.BossBoosts.RefusalForThisWeek(attribute);
    }

    /// <summary>How often the player can help with the app now, until it is finished or there are no points to spare.</summary>
    public int MaxAppHelps
    {
        get
        {
            var affordable = life.WorkWeek.SpareAttributes[AttributeOf(ShopBoost.App)] / BossBoostRules.Cost;
            return Enumerable.Range(0, affordable).TakeWhile(helps => DaysToReleaseAfter(helps) > 0).Count();
        }
    }

    /// <summary>The days until the app is finished if the player helps so many times.</summary>
    public int DaysToReleaseAfter(int helps)
    {
        var days = life.ShopApp.DaysToRelease;
        for (var i = 0; i < helps; i++) days = (int)(days * DaysLeftAfterHelp);
        return days;
    }

    public void Buy(ShopBoost boost)
    {
        if (RefusalOf(boost) != null) return;
        life.BossBoosts.Pay(AttributeOf(boost));
        var days = life.DaysLeftInWeek;
        switch (boost)
        {
            case ShopBoost.Orders:
                Shop.OrderDays = days;
                break;
            case ShopBoost.Complaints:
                Shop.ComplainDays = days;
                break;
            case ShopBoost.Parcels:
                Shop.CostOrderDays = days;
                break;
            case ShopBoost.App:
                life.ShopApp.SetDaysLeft(DaysToReleaseAfter(helps: 1));
                break;
        }
    }

    /// <summary>Daily: counts the boosts down.</summary>
    internal void PassDay()
    {
        Shop.OrderDays = Math.Max(Shop.OrderDays - 1, 0);
        Shop.ComplainDays = Math.Max(Shop.ComplainDays - 1, 0);
        Shop.CostOrderDays = Math.Max(Shop.CostOrderDays - 1, 0);
    }

    static class Txt
    {
        public const int NothingToBuild = 770010;
        public const int IsActive = 770011;
    }
}
