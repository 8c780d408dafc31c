namespace LanternStreet.Core.Ecommerce;

/// <summary>What the calendar does for the online shop, also while the player is elsewhere.</summary>
public sealed class ShopCalendarRules(DataManager life)
{
    BusinessCompanyBase Shop => life.PlayerData.businessCompanyBase;

    internal void RunDay()
    {
        life.ShopApp.BusinessCompanyDevelopLogic();
        life.ShopStaff.BusinessCompanyStaffUpLogic();
        life.ShopBoosts.PassDay();
        if (!life.IsNewDay(1, DataManager.DaysPerWeek)) return;
        Shop.warnTip = false;
        Shop.weeks++;

        // A week that was left unfinished does not go on in the next one. Its parcels are paid for then.
        if (Shop.weekState == ShopWeekState.Working) Shop.weekState = ShopWeekState.NotBegun;
    }

    internal void RunMonth()
    {
        // In this order, because the salaries belong to the report of the month that has ended.
        life.ShopStaff.BusinessCompanyStaffSalaryLogic();
        BusinessCompanyMonthlyLogic();
    }

    /// <summary>Starts the report of the new month.</summary>
    void BusinessCompanyMonthlyLogic() =>
        Shop.monthly = new BusinessCompanyMonthly { year = life.PlayerData.year, month = life.PlayerData.month };
}
