namespace LanternStreet.Tests.Life.Days;

/// <summary>Compares changes of the company's funds with its monthly accounts.</summary>
sealed class CompanyBookkeepingCheck(GameStage game)
{
    readonly Dictionary<object, long> months = [];
    object? company;
    long fundsBefore;

    /// <summary>Money gained or lost since the last call that no account shows.</summary>
    public long UnbookedAmount()
    {
        var player = game.PlayerData;
        var isShop = player.myCompanyType == CompanyType.OnlineShop;
        object current = isShop ? player.businessCompanyBase : player.gameCompanyBase;
        var funds = isShop ? player.businessCompanyBase.funds : player.gameCompanyBase.funds;
        var booked = 0L;
        foreach (var (month, balance) in isShop ? ShopMonths() : StudioMonths())
        {
            booked += balance - months.GetValueOrDefault(month);
            months[month] = balance;
        }
        var lost = funds - fundsBefore - booked;
        fundsBefore = funds;

        // A different record means that another company was founded or loaded. A closed one has lost its funds.
        var isOpen = player.myCompanyType != CompanyType.None;
        if (isOpen && company == current) return lost;
        company = isOpen ? current : null;
        return 0;
    }

    IEnumerable<(object Month, long Balance)> StudioMonths() =>
        from month in game.PlayerData.gameCompanyBase.FundFlus.Concat(game.PlayerData.gameCompanyBase.agedFundFlus)
        let income = month.gameIncome + month.investIncome + month.adIncome + month.awardIncome + month.otherIncome
        let costs = month.staffCost + month.devCost + month.techCost + month.adCost + month.investCost + month.rentCost + month.otherCost
        select ((object)month, income - costs);

    IEnumerable<(object Month, long Balance)> ShopMonths()
    {
        var shop = game.PlayerData.businessCompanyBase;
        foreach (var month in shop.FundFlus.Concat(shop.agedFundFlus))
        {
            var income = month.sellIncome + month.investIncome + month.adIncome + month.awardIncome + month.otherIncome;
            var costs = month.staffCost + month.devCost + month.purchaseCost + month.adCost + month.investCost + month.rentCost + month.otherCost;
            yield return (month, income - costs);
        }

        // An investor's capital is in the monthly report only, because it is not taxed.
        yield return (shop.monthly, shop.monthly.financingIncome);
    }
}
